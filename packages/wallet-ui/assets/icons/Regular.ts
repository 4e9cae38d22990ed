/*
 * Maps the app's icon names to Lucide icons drawn by `regular`, as outlines with a lighter stroke
 * than in `Bold` and without a fill. Many keys occur in `Bold` or `Fill` too and draw the same
 * shape there, so a component can switch the weight by switching the table, for instance from
 * `Regular.Eye` to `Bold.Eye`. That works only for keys that both tables hold.
 */
import Barcode from 'lucide-react-native/icons/barcode';
import Bell from 'lucide-react-native/icons/bell';
import Camera from 'lucide-react-native/icons/camera';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Eye from 'lucide-react-native/icons/eye';
import EyeClosed from 'lucide-react-native/icons/eye-closed';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileText from 'lucide-react-native/icons/file-text';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Glasses from 'lucide-react-native/icons/glasses';
import House from 'lucide-react-native/icons/house';
import Info from 'lucide-react-native/icons/info';
import Languages from 'lucide-react-native/icons/languages';
import List from 'lucide-react-native/icons/list';
import Mail from 'lucide-react-native/icons/mail';
import Plane from 'lucide-react-native/icons/plane';
import PlaneLanding from 'lucide-react-native/icons/plane-landing';
import PlaneTakeoff from 'lucide-react-native/icons/plane-takeoff';
import Plus from 'lucide-react-native/icons/plus';
import QrCode from 'lucide-react-native/icons/qr-code';
import RotateCcwClock from 'lucide-react-native/icons/rotate-ccw-clock';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Sun from 'lucide-react-native/icons/sun';
import Trash from 'lucide-react-native/icons/trash';
import User from 'lucide-react-native/icons/user';
import VenetianMask from 'lucide-react-native/icons/venetian-mask';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import X from 'lucide-react-native/icons/x';
import { regular } from './iconStyles';

/**
 * `EyeClosed` and `EyeSlash` are different drawings, a shut eye and a crossed-out one, while
 * `Airplane` and `AirplaneTilt` look the same, as do `Trash` and `TrashSimple`. `List` and
 * `EyeClosed` exist in this set alone, and there is no `Passport` here, although `Bold`, `Fill`
 * and `Ic` have one. Where a key equals the name of its import, as with `Camera`, the import is
 * the bare Lucide icon and the entry is the styled one.
 */
export const Regular = {
  AirplaneLanding: regular(PlaneLanding),
  AirplaneTakeoff: regular(PlaneTakeoff),
  AirplaneTilt: regular(Plane),
  Airplane: regular(Plane),
  Barcode: regular(Barcode),
  BellSimple: regular(Bell),
  Camera: regular(Camera),
  Cards: regular(WalletCards),
  CaretDown: regular(ChevronDown),
  CaretLeft: regular(ChevronLeft),
  CaretRight: regular(ChevronRight),
  CaretUp: regular(ChevronUp),
  CheckCircle: regular(CircleCheck),
  Check: regular(Check),
  ClockClockwise: regular(RotateCcwClock),
  DeviceMobileCamera: regular(Smartphone),
  EnvelopeSimple: regular(Mail),
  EyeClosed: regular(EyeClosed),
  EyeSlash: regular(EyeOff),
  Eye: regular(Eye),
  Eyeglasses: regular(Glasses),
  FaceMask: regular(VenetianMask),
  FileText: regular(FileText),
  Fingerprint: regular(FingerprintPattern),
  House: regular(House),
  Info: regular(Info),
  List: regular(List),
  PlusCircle: regular(CirclePlus),
  Plus: regular(Plus),
  QrCode: regular(QrCode),
  Question: regular(CircleQuestionMark),
  ShieldCheck: regular(ShieldCheck),
  Sun: regular(Sun),
  Translate: regular(Languages),
  TrashSimple: regular(Trash),
  Trash: regular(Trash),
  User: regular(User),
  X: regular(X),
};

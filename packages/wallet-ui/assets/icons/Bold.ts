/*
 * Maps the app's icon names to Lucide icons drawn with the heavy stroke of `bold`. The keys are
 * what components use, and they often differ from Lucide's names: `CaretDown` draws `ChevronDown`,
 * and `SignOut` draws `LogOut`. Changing a drawing therefore means changing the import and the
 * argument, while the key and its users stay as they are. Each icon is imported from its own
 * module, so this table does not pull in the whole Lucide set.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Ban from 'lucide-react-native/icons/ban';
import Barcode from 'lucide-react-native/icons/barcode';
import Bell from 'lucide-react-native/icons/bell';
import BookUser from 'lucide-react-native/icons/book-user';
import Camera from 'lucide-react-native/icons/camera';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleSlash from 'lucide-react-native/icons/circle-slash';
import Cog from 'lucide-react-native/icons/cog';
import Delete from 'lucide-react-native/icons/delete';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileText from 'lucide-react-native/icons/file-text';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Grip from 'lucide-react-native/icons/grip';
import Heart from 'lucide-react-native/icons/heart';
import House from 'lucide-react-native/icons/house';
import Info from 'lucide-react-native/icons/info';
import KeyRound from 'lucide-react-native/icons/key-round';
import Languages from 'lucide-react-native/icons/languages';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import LogOut from 'lucide-react-native/icons/log-out';
import Pencil from 'lucide-react-native/icons/pencil';
import Plane from 'lucide-react-native/icons/plane';
import PlaneLanding from 'lucide-react-native/icons/plane-landing';
import PlaneTakeoff from 'lucide-react-native/icons/plane-takeoff';
import Plus from 'lucide-react-native/icons/plus';
import QrCode from 'lucide-react-native/icons/qr-code';
import RotateCcwClock from 'lucide-react-native/icons/rotate-ccw-clock';
import Scan from 'lucide-react-native/icons/scan';
import ScanFace from 'lucide-react-native/icons/scan-face';
import Settings from 'lucide-react-native/icons/settings';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Sun from 'lucide-react-native/icons/sun';
import User from 'lucide-react-native/icons/user';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import X from 'lucide-react-native/icons/x';
import { bold } from './iconStyles';

/**
 * `bold` runs once per entry when the module loads, so each key keeps the same component. Calling
 * it during a render would create a new component type each time and make React remount the icon.
 * Some keys need care: `Airplane` and `AirplaneTilt` both draw `Plane` and look the same, `Gear`
 * and `GearSix` draw two different icons, and `ShieldKeyhole` draws a lock without a shield. The
 * sets do not hold the same keys: `Heart` and the arrows exist here but not in `Fill` or
 * `Regular`, so check the other table before changing an icon's weight.
 */
export const Bold = {
  AirplaneLanding: bold(PlaneLanding),
  AirplaneTakeoff: bold(PlaneTakeoff),
  AirplaneTilt: bold(Plane),
  Airplane: bold(Plane),
  ArrowLeft: bold(ArrowLeft),
  ArrowRight: bold(ArrowRight),
  ArrowUp: bold(ArrowUp),
  Backspace: bold(Delete),
  Barcode: bold(Barcode),
  BellSimple: bold(Bell),
  Camera: bold(Camera),
  Cards: bold(WalletCards),
  CaretDown: bold(ChevronDown),
  CaretLeft: bold(ChevronLeft),
  CaretRight: bold(ChevronRight),
  CaretUp: bold(ChevronUp),
  CheckCircle: bold(CircleCheck),
  Check: bold(Check),
  ClockClockwise: bold(RotateCcwClock),
  DotsThreeVertical: bold(EllipsisVertical),
  ExclamationMark: bold(CircleAlert),
  EyeSlash: bold(EyeOff),
  Eye: bold(Eye),
  FaceId: bold(ScanFace),
  FileText: bold(FileText),
  Fingerprint: bold(FingerprintPattern),
  GearSix: bold(Settings),
  Gear: bold(Cog),
  Heart: bold(Heart),
  House: bold(House),
  Info: bold(Info),
  Key: bold(KeyRound),
  Lightbulb: bold(Lightbulb),
  Numpad: bold(Grip),
  Passport: bold(BookUser),
  PencilSimple: bold(Pencil),
  PlusCircle: bold(CirclePlus),
  Plus: bold(Plus),
  ProhibitInset: bold(CircleSlash),
  Prohibit: bold(Ban),
  QrCode: bold(QrCode),
  Question: bold(CircleQuestionMark),
  Scan: bold(Scan),
  SealCheck: bold(BadgeCheck),
  ShieldCheck: bold(ShieldCheck),
  ShieldKeyhole: bold(LockKeyhole),
  SignOut: bold(LogOut),
  Sun: bold(Sun),
  Translate: bold(Languages),
  User: bold(User),
  X: bold(X),
};

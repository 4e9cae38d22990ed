/*
 * Maps the app's icon names to Lucide icons drawn by `fill`, with an outline and a translucent
 * inside of the same colour. The set leans towards things rather than controls: baggage, dangerous
 * goods, devices and airport signs stand beside a few general symbols. As in the other sets, the
 * key is the name components rely on and the argument decides the drawing. The two may be far
 * apart, as with `BeerBottle`, which draws `BottleWine`.
 */
import BaggageClaim from 'lucide-react-native/icons/baggage-claim';
import BatteryWarning from 'lucide-react-native/icons/battery-warning';
import Bell from 'lucide-react-native/icons/bell';
import Biohazard from 'lucide-react-native/icons/biohazard';
import Bomb from 'lucide-react-native/icons/bomb';
import BookUser from 'lucide-react-native/icons/book-user';
import BottleWine from 'lucide-react-native/icons/bottle-wine';
import Camera from 'lucide-react-native/icons/camera';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Clock from 'lucide-react-native/icons/clock';
import Cog from 'lucide-react-native/icons/cog';
import FileText from 'lucide-react-native/icons/file-text';
import Flame from 'lucide-react-native/icons/flame';
import Glasses from 'lucide-react-native/icons/glasses';
import Grip from 'lucide-react-native/icons/grip';
import House from 'lucide-react-native/icons/house';
import Info from 'lucide-react-native/icons/info';
import KeyRound from 'lucide-react-native/icons/key-round';
import Languages from 'lucide-react-native/icons/languages';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import LogOut from 'lucide-react-native/icons/log-out';
import Magnet from 'lucide-react-native/icons/magnet';
import Mail from 'lucide-react-native/icons/mail';
import Nfc from 'lucide-react-native/icons/nfc';
import Pencil from 'lucide-react-native/icons/pencil';
import Plane from 'lucide-react-native/icons/plane';
import PlaneLanding from 'lucide-react-native/icons/plane-landing';
import PlaneTakeoff from 'lucide-react-native/icons/plane-takeoff';
import QrCode from 'lucide-react-native/icons/qr-code';
import Radiation from 'lucide-react-native/icons/radiation';
import Rocket from 'lucide-react-native/icons/rocket';
import RotateCcwClock from 'lucide-react-native/icons/rotate-ccw-clock';
import Scan from 'lucide-react-native/icons/scan';
import ScanFace from 'lucide-react-native/icons/scan-face';
import Settings from 'lucide-react-native/icons/settings';
import Smartphone from 'lucide-react-native/icons/smartphone';
import SprayCan from 'lucide-react-native/icons/spray-can';
import Sun from 'lucide-react-native/icons/sun';
import Syringe from 'lucide-react-native/icons/syringe';
import TestTube from 'lucide-react-native/icons/test-tube';
import Tornado from 'lucide-react-native/icons/tornado';
import TowerControl from 'lucide-react-native/icons/tower-control';
import Trash from 'lucide-react-native/icons/trash';
import User from 'lucide-react-native/icons/user';
import VenetianMask from 'lucide-react-native/icons/venetian-mask';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import Wrench from 'lucide-react-native/icons/wrench';
import { fill } from './iconStyles';

/**
 * Four pairs of keys share a drawing and cannot be told apart on screen: `AirplaneTilt` and
 * `Airplane`, `DeviceMobileCamera` and `DeviceMobile`, `EnvelopeSimple` and `Envelope`,
 * `TrashSimple` and `Trash`. `PassportChip` draws the `Nfc` symbol and shows no passport, whereas
 * `Passport` draws `BookUser`, which `ScanPage` and `DocumentRow` use. The face scan symbol is
 * called `ScanSmiley` here but `FaceId` in `Bold` and `Ic`, so a change of set can need a change
 * of key too. A key removed here breaks its users at compile time, as the table's type lists the
 * exact keys.
 */
export const Fill = {
  AirTrafficControl: fill(TowerControl),
  AirplaneLanding: fill(PlaneLanding),
  AirplaneTakeoff: fill(PlaneTakeoff),
  AirplaneTilt: fill(Plane),
  Airplane: fill(Plane),
  BatteryWarningVertical: fill(BatteryWarning),
  BeerBottle: fill(BottleWine),
  BellSimple: fill(Bell),
  Biohazard: fill(Biohazard),
  Bomb: fill(Bomb),
  Camera: fill(Camera),
  Cards: fill(WalletCards),
  CheckCircle: fill(CircleCheck),
  ClockClockwise: fill(RotateCcwClock),
  Clock: fill(Clock),
  DeviceMobileCamera: fill(Smartphone),
  DeviceMobile: fill(Smartphone),
  EnvelopeSimple: fill(Mail),
  Envelope: fill(Mail),
  Eyeglasses: fill(Glasses),
  FaceMask: fill(VenetianMask),
  FileText: fill(FileText),
  Flame: fill(Flame),
  GearSix: fill(Settings),
  Gear: fill(Cog),
  House: fill(House),
  Info: fill(Info),
  Key: fill(KeyRound),
  Lightbulb: fill(Lightbulb),
  Magnet: fill(Magnet),
  Numpad: fill(Grip),
  PassportChip: fill(Nfc),
  Passport: fill(BookUser),
  PencilSimple: fill(Pencil),
  QrCode: fill(QrCode),
  Question: fill(CircleQuestionMark),
  Radioactive: fill(Radiation),
  RocketLaunch: fill(Rocket),
  ScanSmiley: fill(ScanFace),
  Scan: fill(Scan),
  SignOut: fill(LogOut),
  SprayBottle: fill(SprayCan),
  Sun: fill(Sun),
  Syringe: fill(Syringe),
  TestTube: fill(TestTube),
  Tornado: fill(Tornado),
  Translate: fill(Languages),
  TrashSimple: fill(Trash),
  Trash: fill(Trash),
  TrolleySuitcase: fill(BaggageClaim),
  User: fill(User),
  Wrench: fill(Wrench),
};

/*
 * Maps names to Lucide icons drawn by `pictogram`, with a thin line and a faint tint.
 */
import BookUser from 'lucide-react-native/icons/book-user';
import FileLock from 'lucide-react-native/icons/file-lock';
import Files from 'lucide-react-native/icons/files';
import Languages from 'lucide-react-native/icons/languages';
import Luggage from 'lucide-react-native/icons/luggage';
import ScanFace from 'lucide-react-native/icons/scan-face';
import TowerControl from 'lucide-react-native/icons/tower-control';
import Wallet from 'lucide-react-native/icons/wallet';
import { pictogram } from './iconStyles';

/**
 * `Passport`, `FaceId` and `Translate` draw the same shapes as their namesakes in `Bold`, in a
 * lighter style. `WalletPassport` draws a plain wallet. `FacePage` passes `FaceId` as the picture
 * of a message.
 */
export const Ic = {
  Encrypted: pictogram(FileLock),
  FaceId: pictogram(ScanFace),
  Files: pictogram(Files),
  Qvx: pictogram(TowerControl),
  Passport: pictogram(BookUser),
  Tourist: pictogram(Luggage),
  Translate: pictogram(Languages),
  WalletPassport: pictogram(Wallet),
};

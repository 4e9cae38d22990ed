// The app loads this file at start. Screens, texts and pictures must be reached only through `import()`.
export {
  walletNotInstalledCallbackRegistry,
  walletWithoutTravelDocumentCallbackRegistry,
  walletWithTravelDocumentCallbackRegistry,
} from './flows/callbackRegistries';
export { walletFlowLoaders } from './flows/flowLoaders';
export { initializeWalletUI, setLocale } from './texts/locale';
export { WalletUIProvider } from './WalletUIProvider';

import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { type ModalOptions, useModal } from '../../providers/modal/modalContext';
import type { InAppBrowserModalProps } from './browserProps';
import { InAppBrowserModal } from './InAppBrowserModal';

type BrowserOptions = Pick<InAppBrowserModalProps, 'url'> & Partial<InAppBrowserModalProps>;

/**
 * Gives the function that opens a page, and answers with the one that closes it. Without its tool bar the browser gets
 * the modal's header to close it.
 */
export function useInAppBrowser() {
  const { t } = useSprintfTranslation();
  const { openModal, closeModal } = useModal();

  // The key makes each opening start afresh, also while the last browser is still sliding away.
  return (options: BrowserOptions, modalOptions?: ModalOptions) =>
    openModal(<InAppBrowserModal key={Date.now()} closeModal={closeModal} {...options} />, {
      showHeader: Boolean(options.hideToolBar),
      label: t('webview_page_label'),
      ...modalOptions,
    });
}

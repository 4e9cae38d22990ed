/*
 * Holds the sheets of the tag detail page and connects their buttons to the actions that end a
 * link or a registration. The parent opens a sheet by name through `sheets`, and `propsOf` gives
 * each one its visibility and dismissal, so one shows at a time. The actions and their progress
 * come from `useTagEndings`, which receives the same props as this component. Buttons show that
 * progress while an action runs.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { COMMON_PERMISSION_STATUS_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useMetaContentfulLuggoProConfigQuery } from '@tarvo/core/domains/content/queries/configs';
import { isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openExternalBrowserAfterDismiss } from '@tarvo/core/links/openLinks';
import type { SheetButton } from '@tarvo/ui/organisms/bottomSheet/SheetButtons';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { FlightLinkStatusChangePendingBottomSheetModal } from '../../components/FlightLinkStatusChangePendingBottomSheetModal';
import { HelpOptionsSheet } from '../../components/HelpOptionsSheet';
import { useLuggoHelpLinks } from '../../hooks/useLuggoHelpLinks';
import { TagIdHelpSheet } from './TagIdHelpSheet';
import type { TagEndingsInput } from './useTagEndings';
import { useTagEndings } from './useTagEndings';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoDetailScreen;
const { PROCEED, CANCEL } = COMMON_PERMISSION_STATUS_MAPPING;

/**
 * All sheets are rendered at all times and differ in `visible`, so each can play out its own
 * closing while another opens.
 */
export function DetailSheets(props: TagEndingsInput) {
  const { tag, sheets } = props;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap({ tagid: tag.id });
  const endings = useTagEndings(props);
  const { openUserGuide } = useLuggoHelpLinks();
  const [proConfig] = useMetaContentfulLuggoProConfigQuery();
  // This sheet's FAQ comes from the Pro configuration, while the user guide comes from
  // `useLuggoHelpLinks`. Until the address has loaded, a press on the FAQ does nothing.
  const faqUrl = proConfig?.json?.luggoProFAQ;

  // Has no `dismissOnPress`, unlike `cancel`: the sheet is not closed by the press itself and can
  // show the button as loading while the action runs.
  const proceed: SheetButton = {
    children: t('generic_proceed'),
    variant: 'tertiaryWhite',
    isActiveOpacityDisabled: true,
  };
  const cancel: SheetButton = {
    children: t('luggo_register_lost_cancel'),
    variant: 'tertiaryBlue',
    isActiveOpacityDisabled: true,
    dismissOnPress: true,
  };

  // Builds the pair of buttons for a sheet whose choice is reported to analytics. Both buttons
  // report under the same tap name and differ in `selected`. `state` is spread after the defaults
  // and can override them, but not `onPress`, which comes last.
  const reportedButtons = (tap: ButtonName, act: () => void, state: SheetButton): SheetButton[] => [
    {
      ...proceed,
      ...state,
      // Reports the tap before acting, so the choice is logged whether the action then succeeds or
      // fails.
      onPress() {
        logTap(tap, { selected: PROCEED });
        act();
      },
    },
    { ...cancel, onPress: () => logTap(tap, { selected: CANCEL }) },
  ];

  // The unlink button is disabled as soon as the tag no longer counts as linked, and the
  // unregister button once `isUnregistered` is set, so a sheet that is still up cannot repeat a
  // finished action. The sheet for a tag that cannot be unregistered has a single button, which
  // merely closes it.
  return (
    <>
      <HelpOptionsSheet
        {...sheets.propsOf('options')}
        isActiveOpacityDisabled
        onUserGuidePress={openUserGuide}
        onFAQPress={() => faqUrl && openExternalBrowserAfterDismiss(faqUrl)}
      />
      <CustomBottomSheetModal
        {...sheets.propsOf('unlink')}
        title={t('luggo_unlink_flight_popup_title')}
        message={t('flight_detail_unlink_luggo_popup_message')}
        buttons={[
          {
            ...proceed,
            children: t('luggo_link_flight_popup_proceed'),
            isLoading: endings.isUnlinking,
            disabled: !isTagLinked(tag),
            onPress: endings.unlink,
            testID: IDS.UNLINK_FLIGHT_PROCEED_BUTTON,
          },
          { ...cancel, testID: IDS.UNLINK_FLIGHT_CANCEL_BUTTON },
        ]}
      />
      <CustomBottomSheetModal
        {...sheets.propsOf('reportLost')}
        title={t('luggo_detail_report_lost_confirmation_title')}
        message={t('luggo_detail_report_lost_confirmation_subtitle')}
        buttons={reportedButtons('luggoDetailDetailLostToasterTap', endings.reportLost, {
          isLoading: endings.isReporting,
        })}
      />
      <CustomBottomSheetModal
        {...sheets.propsOf('unregister')}
        title={t('luggo_detail_unregister_popup_title')}
        message={t('luggo_detail_unregister_popup_subtitle')}
        buttons={reportedButtons('luggoDetailDetailUnregisterToasterTap', endings.unregister, {
          isLoading: endings.isUnregistering,
          disabled: endings.isUnregistered,
        })}
      />
      <CustomBottomSheetModal
        {...sheets.propsOf('unableToUnregister')}
        title={t('luggo_detail_unable_to_remove_tag_alert_title')}
        message={t('luggo_detail_unable_to_remove_tag_alert_message')}
        buttons={[{ children: t('luggo_detail_find_id_continue_button'), dismissOnPress: true }]}
      />
      <TagIdHelpSheet {...sheets.propsOf('idHelp')} isPro={isLuggoPro(tag)} />
      <FlightLinkStatusChangePendingBottomSheetModal {...sheets.propsOf('linkPending')} />
    </>
  );
}

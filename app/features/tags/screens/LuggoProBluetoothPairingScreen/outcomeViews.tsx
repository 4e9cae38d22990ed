/*
 * Draws the pages on which a search or an attempt comes to rest: nothing found, a tag linked
 * elsewhere, and a lost tag recovered. Each view supplies its texts, picture and buttons to the
 * shared Outcome, which lays them out inside PairingPage. None of them decides what happens next;
 * presses go to the callbacks from the screen.
 */
import { EXTERNAL_LINK_TITLES } from '@tarvo/core/domains/content/ids/externalLinks';
import { useMetaExternalLinkByIdQuery } from '@tarvo/core/domains/content/queries/links';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { replaceStringWithElement } from '@tarvo/core/text/replaceStringWithElement';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { LinkText } from '@tarvo/ui/atoms/LinkText';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useAnnouncement } from '@tarvo/ui/hooks/useAnnouncement';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PairingPage, sharedStyles } from './PairingPage';

interface OutcomeProps {
  title: TranslationKey;
  picture: ImageKey;
  /**
   * The order counts: the first button gets the primary look and the others the secondary one. The
   * label is also the React key, so two buttons on one page must not share a label.
   */
  buttons: { label: TranslationKey; onPress(): void }[];
  /**
   * Rendered inside a Typography, so this should be text or elements that can stand within text.
   */
  children: ReactNode;
}

/**
 * Takes translation keys for the title and the button labels but finished content for the body,
 * because two of the views mix elements into their text or style a part of it.
 */
function Outcome({ title, picture, buttons, children }: OutcomeProps) {
  const { t } = useSprintfTranslation();
  useAnnouncement(t(title), true);
  return (
    <PairingPage title={title} titleVariant="header3Heavy">
      <View style={sharedStyles.centred}>
        <Picture name={picture} height={186} />
      </View>
      <Typography variant="body6" style={sharedStyles.centredText}>
        {children}
      </Typography>
      <View style={sharedStyles.atBottom}>
        {buttons.map(({ label, onPress }, index) => (
          <PillButton
            key={label}
            variant={index === 0 ? 'primaryBlue' : 'secondaryBlue'}
            isCompact={false}
            onPress={onPress}
          >
            {t(label)}
          </PillButton>
        ))}
      </View>
    </PairingPage>
  );
}

export function NoDevicesView({ onRetry }: { onRetry(): void }) {
  const { t } = useSprintfTranslation();
  // The key is there because the element is to be placed among pieces of text, where React may
  // meet it as an item of a list.
  const on = (
    <Typography key="on" variant="body6" style={styles.on}>
      ON
    </Typography>
  );
  // The word to be replaced is the literal ON, so the styling depends on the translated body
  // containing exactly that word.
  return (
    <Outcome
      title="luggo_pro_no_pro_devices_found_title"
      picture="LuggoPro/luggopro_no_devices_detected/luggopro_no_devices_detected"
      buttons={[{ label: 'generic_retry', onPress: onRetry }]}
    >
      {replaceStringWithElement(t('luggo_pro_no_devices_found_body_on'), 'ON', on)}
    </Outcome>
  );
}

/**
 * Retry starts a new search, which helps once the other account has released the tag; cancel
 * leaves the pairing.
 */
export function OccupiedDeviceView({ onRetry, onCancel }: { onRetry(): void; onCancel(): void }) {
  const { t } = useSprintfTranslation();
  // Undefined until the query has delivered the link. The press handler below checks for that, so
  // an early press does nothing.
  const [howToUnregister] = useMetaExternalLinkByIdQuery(EXTERNAL_LINK_TITLES.HOW_TO_UNREGISTER_LUGGO_PRO);
  const { onPress: openLink } = useContentfulQuickLinkItem();
  return (
    <Outcome
      title="luggo_pro_already_linked_header"
      picture="LuggoPro/luggopro_already_linked/lgp_already_linked"
      buttons={[
        { label: 'luggo_pro_already_linked_message_retry', onPress: onRetry },
        { label: 'luggo_pro_already_linked_message_cancel', onPress: onCancel },
      ]}
    >
      {t('luggo_pro_already_linked_message')}{' '}
      <LinkText variant="button6" onPress={() => howToUnregister && openLink(howToUnregister)}>
        {t('luggo_pro_already_linked_message_how')}
      </LinkText>
    </Outcome>
  );
}

/**
 * Reached when a tag marked as lost was picked and its lost mark has been removed. No Bluetooth
 * connection is made on that path, so the only step left is to leave.
 */
export function RecoveryView({ onConfirm }: { onConfirm(): void }) {
  const { t } = useSprintfTranslation();
  return (
    <Outcome
      title="luggo_register_lost_title"
      picture="LuggoPro/luggopro_re-activated/luggopro_re-activated"
      buttons={[{ label: 'generic_done', onPress: onConfirm }]}
    >
      {t('luggo_register_lost_body')}
    </Outcome>
  );
}

const styles = StyleSheet.create({ on: { color: COLORS.darkYellow, fontWeight: '700' } });

/*
 * Assembles the e-mail form from the address, code and terms sections, or shows only the transfer
 * notice in transfer mode. The invalid-address flag is kept here because two sections affect it:
 * the address section through blur and edits, the code section through the request it starts.
 */
import { validateEmail } from '@tarvo/core/text/validators';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { AddressFieldProps } from './AddressSection';
import { AddressSection } from './AddressSection';
import type { CodeFieldProps } from './CodeSection';
import { CodeSection } from './CodeSection';
import { LuggoTransferDeviceView } from './LuggoTransferDeviceView';
import { TermsSection } from './TermsSection';

interface LuggoEmailVerificationViewProps extends AddressFieldProps, CodeFieldProps {
  isAccountTransfer: boolean;
  style?: StyleProp<ViewStyle>;
  /** Resolves with false when the service refuses the address. */
  onGetCodeButtonPress(address: string): Promise<boolean>;
}

export function LuggoEmailVerificationView({
  isAccountTransfer,
  style,
  onGetCodeButtonPress,
  ...fields
}: LuggoEmailVerificationViewProps) {
  const [isErrorShown, setIsErrorShown] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  async function getCode() {
    setIsLoading(true);
    const isAccepted = await onGetCodeButtonPress(fields.email);
    setIsLoading(false);
    // Works in both directions: an accepted address also clears an error left by a blur, and a
    // refused one raises the flag even if the address is well formed.
    setIsErrorShown(!isAccepted);
  }

  // Switching to the transfer notice unmounts the sections, so CodeSection loses its own edited
  // state, while the two flags above live on with this view.
  return (
    <View style={[styles.form, style]}>
      {isAccountTransfer ? (
        <LuggoTransferDeviceView />
      ) : (
        <>
          <AddressSection {...fields} isErrorShown={isErrorShown} onErrorShownChange={setIsErrorShown} />
          <CodeSection
            {...fields}
            canRequest={validateEmail(fields.email)}
            isLoading={isLoading}
            onRequest={() => void getCode()}
          />
          <TermsSection />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: SPACINGS.c20, paddingVertical: SPACINGS.c24, gap: SPACINGS.c32 },
});

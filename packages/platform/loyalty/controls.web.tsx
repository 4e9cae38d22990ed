/*
 * Adds a panel section with two buttons that post a scan status, New or Invalid, to a control
 * endpoint; a failed post only logs a warning.
 */
import { defineControls } from '../simulator/controls';
import { Action } from '../simulator/panelInputs';

const scanAtTill = (status: string) =>
  void fetch('/__control/rewards/till', { method: 'POST', body: JSON.stringify({ status }) }).catch(
    console.warn,
  );

export default defineControls({
  section: 'Shop till',
  Panel: () => (
    <>
      <Action label="Scan the coupon code" onPress={() => scanAtTill('New')} />
      <Action label="Refuse the coupon code" onPress={() => scanAtTill('Invalid')} />
    </>
  ),
});

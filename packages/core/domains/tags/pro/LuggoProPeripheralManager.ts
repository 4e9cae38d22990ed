/*
 * Runs the dialogue with one tag. A request claims an answer slot, queues its action and adds a
 * step that finds the characteristic, then writes a challenge or, once authenticated, drains the
 * queue. Frames return through one subscription: a valid challenge answer starts a drain, and
 * later frames settle the slot of their kind or are only logged. The steps share one promise
 * chain, so they never overlap, and a step that fails rejects whatever is waiting in any slot.
 */
import { bluetooth } from '@tarvo/platform/bluetooth';
import type { BluetoothDevice, Characteristic } from '@tarvo/platform/bluetooth/types';
import { debugLogger } from '../../../logging/debugLogger';
import { AnswerSlot } from './AnswerSlot';
import { CommunicationCode } from './CommunicationCode';
import {
  codeOf,
  decodeRequestActivationResponse,
  decodeResponse,
  decodeSystemCheckResponse,
  decodeSystemStatusResponse,
  UUID_CHARACTERISTIC,
  UUID_SERVICE,
} from './frames';
import { LuggoProCommunicationHelper } from './LuggoProCommunicationHelper';
import type { LuggoProSystemCheck } from './systemCheck';

const debug = debugLogger('tarvo:core:models:LuggoProPeripheralManager');

/** A frame is built when it is written, because the status request carries the time. */
const FRAME_BUILDERS = {
  RequestSystemStatus: 'getStatusRequestData',
  RequestActivation: 'getActivationData',
  RequestSystemCheck: 'getSystemCheckData',
} as const;

type LuggoProPeripheralAction = keyof typeof FRAME_BUILDERS;

/**
 * The conversation with one tag over one connection. Requests queue until the tag has passed the challenge.
 * Every request settles: with its answer, or with whatever keeps that from coming.
 */
export class LuggoProPeripheralManager {
  private readonly communicationHelper = new LuggoProCommunicationHelper();
  private readonly actionsToPerform: LuggoProPeripheralAction[] = [];
  private readonly slots = {
    tagId: new AnswerSlot<string>(),
    firmwareVersion: new AnswerSlot<string>(),
    activation: new AnswerSlot<boolean>(),
    systemCheck: new AnswerSlot<LuggoProSystemCheck>(),
  };
  private isAuthenticated = false;
  /**
   * Challenges sent without an answer so far. Two early requests can bring it to 2; the first
   * answer then fails against the newer challenge and lowers it to 1, which rejects nobody.
   */
  private unansweredChallenges = 0;
  private tagId?: string;
  private tagFirmwareVersion?: string;
  private unsubscribe?: () => void;
  private isClosed = false;
  /**
   * The end of the chain of steps. It has to stay resolved, or no later step would run.
   */
  private work = Promise.resolve();

  constructor(private readonly device: BluetoothDevice) {}

  async getTagId() {
    // An empty id counts as unknown, so it is asked for again.
    return this.tagId || this.request('RequestSystemStatus', this.slots.tagId);
  }

  async getTagFirmwareVersion() {
    // The same status request serves both the id and the version, each of which comes back in a
    // frame of its own.
    return this.tagFirmwareVersion || this.request('RequestSystemStatus', this.slots.firmwareVersion);
  }

  requestActivation() {
    return this.request('RequestActivation', this.slots.activation);
  }

  requestHealthCheck() {
    return this.request('RequestSystemCheck', this.slots.systemCheck);
  }

  close() {
    // Set before the rest, so that a step still in progress sees it after its next await and
    // stops.
    this.isClosed = true;
    this.unsubscribe?.();
    this.failWaiters(new Error('The tag is no longer connected'));
  }

  private request<Answer>(action: LuggoProPeripheralAction, slot: AnswerSlot<Answer>) {
    // Waiting begins before any work, so a failure in the step below reaches this request. It also
    // rejects an earlier caller that still waits on the same slot.
    const answer = slot.wait();
    this.actionsToPerform.push(action);
    this.inTurn(() => this.discoverAndMonitorCharacteristic());
    return answer;
  }

  /** Two drains side by side would write the same request twice. */
  private inTurn(step: () => Promise<void>) {
    // The catch turns a failed step into rejected waiters and leaves the chain usable for the next
    // request.
    this.work = this.work.then(step).catch((error) => this.failWaiters(error));
  }

  private failWaiters(error: unknown) {
    for (const slot of Object.values(this.slots)) slot.fail(error);
  }

  private async discoverAndMonitorCharacteristic() {
    const characteristic = (await bluetooth.discover(this.device.id)).find(
      ({ service, uuid }) => service === UUID_SERVICE && uuid === UUID_CHARACTERISTIC,
    );
    if (!characteristic) throw new Error('The device does not offer the tag service');
    if (this.isAuthenticated) return this.processActions(characteristic);

    // Later challenges reuse the first subscription; a second one would handle each frame twice.
    this.unsubscribe ??= await bluetooth.subscribe(characteristic, (frame) =>
      this.handleCharacteristicUpdate(frame, characteristic),
    );
    // close() may have run while the subscription was being made and found nothing to end. Calling
    // it again ends the late one.
    if (this.isClosed) return this.close();
    // Counted before the write, so that an answer arriving before the write resolves is already
    // accounted for.
    this.unansweredChallenges += 1;
    await bluetooth.write(characteristic, await this.communicationHelper.getAuthenticationData());
  }

  /** A request whose write fails stays queued, with those after it. */
  private async processActions(characteristic: Characteristic) {
    // Works on a copy because shift() shortens the queue during the loop. The steps run in turn,
    // so the head of the queue is the action just written.
    for (const action of [...this.actionsToPerform]) {
      // Checked before each write, since a failed challenge answer or a close can come in while
      // the previous write is pending.
      if (!this.isAuthenticated || this.isClosed) return;
      await bluetooth.write(characteristic, this.communicationHelper[FRAME_BUILDERS[action]]());
      this.actionsToPerform.shift();
    }
  }

  private handleCharacteristicUpdate(frame: Uint8Array, characteristic: Characteristic) {
    try {
      // Before authentication only the answer to a challenge is heeded, and other frames are
      // dropped without a trace.
      if (codeOf(frame) === CommunicationCode.RequestAuthentication) this.authenticate(frame, characteristic);
      else if (this.isAuthenticated) this.readAnswer(frame);
    } catch (error) {
      // The waiter stays in its slot after a bad frame, so a good one can still settle it within
      // the time limit.
      debug('Unreadable answer', error);
    }
  }

  private authenticate(frame: Uint8Array, characteristic: Characteristic) {
    this.isAuthenticated = this.communicationHelper.isAuthenticationResponseValid(frame);
    // The floor of 0 keeps an answer that no challenge asked for from making the count negative.
    this.unansweredChallenges = this.isAuthenticated ? 0 : Math.max(0, this.unansweredChallenges - 1);
    if (this.isAuthenticated) this.inTurn(() => this.processActions(characteristic));
    // The answer to a challenge that has been replaced is bound to fail, and says nothing about the tag.
    else if (this.unansweredChallenges === 0) this.failWaiters(new Error('The tag failed the challenge'));
  }

  private readAnswer(frame: Uint8Array) {
    const code = codeOf(frame);
    switch (code) {
      case CommunicationCode.TagId:
        // Remembered even when nobody waits, so that a later getTagId() needs no request.
        this.tagId = decodeResponse(frame);
        return this.slots.tagId.deliver(this.tagId);
      case CommunicationCode.FirmwareVersion:
        this.tagFirmwareVersion = decodeResponse(frame);
        return this.slots.firmwareVersion.deliver(this.tagFirmwareVersion);
      case CommunicationCode.RequestActivation:
        return this.slots.activation.deliver(decodeRequestActivationResponse(frame));
      case CommunicationCode.SystemCheck:
        // Decoding comes first and throws on a short frame, before the slot gives up its waiter.
        return this.slots.systemCheck.deliver(decodeSystemCheckResponse(frame));
      case CommunicationCode.SystemStatus:
        return debug('System status', decodeSystemStatusResponse(frame));
      case CommunicationCode.SigfoxId:
      case CommunicationCode.BleMac:
      case CommunicationCode.OtherIdentity:
        return debug('Identity', code, decodeResponse(frame));
      default:
        return debug('Unexpected statusCode', code);
    }
  }
}

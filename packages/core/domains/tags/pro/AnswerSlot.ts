/** Well past the point at which the health check gives up, since a late answer still counts there. */
export const ANSWER_TIME_LIMIT_MS = 15_000;

interface Waiter<Answer> {
  resolve(answer: Answer): void;
  reject(error: unknown): void;
  timer: ReturnType<typeof setTimeout>;
}

/** Frames carry no request number, so only one caller can wait for each kind of answer. */
export class AnswerSlot<Answer> {
  private waiter?: Waiter<Answer>;

  wait() {
    this.fail(new Error('A newer request took the place of this one'));
    return new Promise<Answer>((resolve, reject) => {
      const timer = setTimeout(() => this.fail(new Error('The tag did not answer')), ANSWER_TIME_LIMIT_MS);
      this.waiter = { resolve, reject, timer };
    });
  }

  deliver(answer: Answer) {
    this.takeWaiter()?.resolve(answer);
  }

  fail(error: unknown) {
    this.takeWaiter()?.reject(error);
  }

  private takeWaiter() {
    const { waiter } = this;
    clearTimeout(waiter?.timer);
    this.waiter = undefined;
    return waiter;
  }
}

import { PlatParams } from "../PlatParams";
import type { PayData } from "./records";
import { type StatusCallback, superSdk } from "./superSdk";

/** Shows an order, and pays it when the player agrees. The answer is the server's code, 0 when it is paid. */
export type LocalStore = (order: PayData, pay: () => Promise<number>) => void;

/** What the player can't have any more. */
const REFUSED = 409;

/** The web has no account or report services; what needs a platform is a form of the game's own backend. */
export class WebSdk extends superSdk {
  /** Root of the web backend. */
  backend = "";

  /** Nothing is charged on this machine, and the store says so. The game's features set it. */
  static store: LocalStore | null = null;

  override androidPay(data: PayData): void {
    WebSdk.store?.(data, async () => {
      const answer = await this.send("/local/pay", data);
      if (!answer.ok && answer.status !== REFUSED) throw new Error(`/local/pay: ${answer.status}`);
      const { code } = (await answer.json()) as { readonly code: number };
      return code;
    });
  }

  override realName(answered: StatusCallback): void {
    this.ask("/local/realName", {}, answered);
  }

  override watchVideo(answered: StatusCallback): void {
    this.ask("/local/video", {}, answered);
  }

  override sendPhoneCode(phone: string, answered: StatusCallback): void {
    this.ask("/local/phoneCode", { phone }, answered);
  }

  override bindPhone(phone: string, code: string, answered: StatusCallback): void {
    this.ask("/local/bindPhone", { phone, code }, answered);
  }

  /** Does something for the player's account. */
  private ask(path: string, body: object, answered: StatusCallback): void {
    this.post(path, { account: PlatParams.userId, ...body }).then(
      () => answered(0, null),
      (error) => answered(1, error),
    );
  }

  private async post(path: string, body: object): Promise<void> {
    const answer = await this.send(path, body);
    if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  }

  private send(path: string, body: object): Promise<Response> {
    const headers = { "content-type": "application/json" };
    return fetch(this.backend + path, { method: "POST", headers, body: JSON.stringify(body) });
  }
}

import { PlatParams } from "../PlatParams";
import type { PayData } from "./records";
import { type PayCallback, type StatusCallback, superSdk } from "./superSdk";

/** The web has no account or report services; what needs a platform is a form of the game's own backend. */
export class WebSdk extends superSdk {
  /** Root of the web backend. */
  backend = "";

  override androidPay(data: PayData, answered?: PayCallback): void {
    this.post("/local/pay", data).catch((error) => {
      console.error("the payment:", error);
      answered?.("支付失败，请稍后重试");
    });
  }

  override realName(answered: StatusCallback): void {
    this.ask("/local/realName", {}, answered);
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
    const headers = { "content-type": "application/json" };
    const answer = await fetch(this.backend + path, { method: "POST", headers, body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  }
}

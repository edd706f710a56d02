import type { PayData } from "./records";
import { type PayCallback, superSdk } from "./superSdk";

/** The web has no account or report services; its payment is a form of the game's own backend. */
export class WebSdk extends superSdk {
  /** Root of the web backend. */
  backend = "";

  override androidPay(data: PayData, answered?: PayCallback): void {
    fetch(`${this.backend}/local/pay`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify(data),
    })
      .then((answer) => {
        if (!answer.ok) throw new Error(`${answer.status}`);
      })
      .catch((error) => {
        console.error("the payment:", error);
        answered?.("支付失败，请稍后重试");
      });
  }
}

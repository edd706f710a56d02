import { PlatParams } from "../../base/platform/PlatParams";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";

const FIRST_PAY = 118;

/** Buys a product; who has never paid is shown the better offer first, where there is one. */
export function buyAfterFirstPay(index: number): void {
  const windows = WindowManager.instance;
  if (firstPayFacts.giveState() === 0 && windows.canOpen(FIRST_PAY)) windows.open(FIRST_PAY);
  else PlatParams.pay(index);
}

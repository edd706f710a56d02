import { PlatParams } from "../../base/platform/PlatParams";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";

const FIRST_PAY = 118;

/** Who has never paid is shown the better offer first, where there is one. */
export function afterFirstPay(go: () => void): void {
  const windows = WindowManager.instance;
  if (firstPayFacts.giveState() === 0 && windows.canOpen(FIRST_PAY)) windows.open(FIRST_PAY);
  else go();
}

export const buyAfterFirstPay = (index: number): void => afterFirstPay(() => PlatParams.pay(index));

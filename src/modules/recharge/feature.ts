import type { Feature } from "../core/Feature";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";

const RECHARGE = 111;
const FIRST_PAY = 118;

export default {
  windowRules: {
    [RECHARGE]: {
      way: () => (firstPayFacts.giveState() <= 0 && WindowManager.instance.canOpen(FIRST_PAY) ? FIRST_PAY : RECHARGE),
    },
  },
} satisfies Feature;

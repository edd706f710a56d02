import type { Feature } from "../core/Feature";
import { firstPayFacts } from "../firstPay/facts";

const RECHARGE = 111;
const FIRST_PAY = 118;

export default {
  windowRules: {
    [RECHARGE]: { way: () => (firstPayFacts.giveState() <= 0 ? FIRST_PAY : RECHARGE) },
  },
} satisfies Feature;

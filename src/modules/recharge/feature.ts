import type { Feature } from "../core/Feature";
import { featureFacts } from "../player/roleFacts";

const RECHARGE = 111;
const FIRST_PAY = 118;

export default {
  windowRules: {
    [RECHARGE]: { way: () => (featureFacts.firstPayState() <= 0 ? FIRST_PAY : RECHARGE) },
  },
} satisfies Feature;

import type { Feature } from "../core/Feature";
import { firstPayFacts } from "../firstPay/facts";

export default {
  entries: {
    241: { isOver: () => firstPayFacts.giveState() === 0 },
  },
} satisfies Feature;

import type { Feature } from "../core/Feature";
import { firstPayFacts } from "../firstPay/facts";
import { moneyCatFacts } from "./facts";

export default {
  entries: {
    73010: { isOver: () => firstPayFacts.giveState() === 0 || moneyCatFacts.isOver() },
  },
} satisfies Feature;

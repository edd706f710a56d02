import type { Feature } from "../core/Feature";
import { firstPayFacts } from "../firstPay/facts";

const isOver = (): boolean => firstPayFacts.giveState() === 0;

export default {
  entries: { 240: { isOver }, 24010: { isOver }, 24020: { isOver }, 24030: { isOver } },
} satisfies Feature;

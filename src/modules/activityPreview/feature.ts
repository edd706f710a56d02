import type { Feature } from "../core/Feature";

export default {
  windowRules: { 288: { rank: 5, isToldBy: 2499 } },
} satisfies Feature;

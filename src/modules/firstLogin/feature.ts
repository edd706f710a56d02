import type { Feature } from "../core/Feature";

export default {
  windowRules: { 363: { rank: 1 } },
} satisfies Feature;

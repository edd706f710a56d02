/*
 * Gives window 96 a rank of 2 and registers nothing else.
 */
import type { Feature } from "../core/Feature";

export default {
  windowRules: { 96: { rank: 2 } },
} satisfies Feature;

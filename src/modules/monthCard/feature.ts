import type { Feature } from "../core/Feature";
import { monthCardFacts } from "./facts";

export default {
  entries: {
    40: { isOver: () => monthCardFacts.isOwned() },
  },
} satisfies Feature;

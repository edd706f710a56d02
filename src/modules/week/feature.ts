import type { Feature } from "../core/Feature";
import { weekFacts } from "./facts";

export default {
  entries: {
    479: { isOver: () => weekFacts.isCarnivalOver() },
    5600: { isOver: () => weekFacts.isOver() },
  },
} satisfies Feature;

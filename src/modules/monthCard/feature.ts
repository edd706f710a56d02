import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";

export default {
  entries: {
    40: { isOver: () => entryFacts.monthCardFlag() === 1 },
  },
} satisfies Feature;

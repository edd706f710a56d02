import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";

export default {
  entries: {
    77000: { isOver: () => !entryFacts.hasWenjuan(), isNew: () => true },
  },
} satisfies Feature;

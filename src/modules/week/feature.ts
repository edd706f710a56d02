import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";

export default {
  entries: {
    479: { isOver: () => entryFacts.isWeekCarnivalHidden() },
    5600: { isOver: () => entryFacts.isWeekHidden() },
  },
} satisfies Feature;

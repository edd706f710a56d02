import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";
import { featureFacts } from "../player/roleFacts";

export default {
  entries: {
    73010: { isOver: () => featureFacts.firstPayState() === 0 || entryFacts.isMoneyCatOver() },
  },
} satisfies Feature;

import type { Feature } from "../core/Feature";
import { featureFacts } from "../player/roleFacts";

export default {
  entries: {
    241: { isOver: () => featureFacts.firstPayState() === 0 },
  },
} satisfies Feature;

import { gotoVip, SVIP } from "../common/vip";
import type { Feature } from "../core/Feature";

export default {
  windowRules: {
    59: { isClosedInReview: true },
    [SVIP]: { openByFunction: gotoVip },
  },
} satisfies Feature;

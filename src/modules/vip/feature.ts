import { gotoVip, SVIP } from "../common/vip";
import type { Feature } from "../core/Feature";
import { VipCtrl } from "./VipCtrl";

export default {
  controllers: [() => VipCtrl.instance],
  windowRules: {
    59: { isClosedInReview: true },
    [SVIP]: { openByFunction: gotoVip },
  },
} satisfies Feature;

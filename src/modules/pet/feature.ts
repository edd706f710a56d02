import type { Feature } from "../core/Feature";
import type { Way } from "../core/windowRules";
import { PetCtrl } from "./PetCtrl";

/** Before the egg has hatched all ways to the pets lead to it. */
const byTheEgg =
  (leadsTo = 0): Way =>
  (funcId) =>
    PetCtrl.instance.showEgg() ? 0 : leadsTo || funcId;

export default {
  controllers: [() => PetCtrl.instance],
  ways: {
    295: byTheEgg(),
    296: byTheEgg(),
    297: byTheEgg(),
    298: byTheEgg(),
    299: byTheEgg(310),
    310: byTheEgg(),
  },
  entries: {
    310: {
      bar: { icon: "zhujiemian/icon_zjm_chongwu.png", sprints: [501, 521] },
      flyFuncs: [2, 3, 4, 12, 13, 14, 122, 126, 103],
    },
  },
} satisfies Feature;

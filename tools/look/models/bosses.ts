import { lord, shownLord } from "../world/kin";
import type { Models } from "../world/models";

/** Those over whom players fight. Windows show a larger likeness. */
export default {
  "monster/5401": lord("stoneLion", "#2a1206", "#d9923c", 2.1),
  "still/5401": shownLord("stoneLion", "#2a1206", "#d9923c", 1.05),
  "monster/5402": lord("snake", "#2c040a", "#d8443a", 2.3),
  "still/5402": shownLord("snake", "#2c040a", "#d8443a", 1.1),
  "monster/5403": lord("bandit", "#0a1026", "#5878c8", 1.8),
  "still/5403": shownLord("bandit", "#0a1026", "#5878c8", 0.9),
  "monster/5404": lord("bronzeGeneral", "#04201a", "#4fae84", 1),
  "still/5404": shownLord("bronzeGeneral", "#04201a", "#4fae84", 0.62),
  "monster/5405": lord("lanternGhost", "#1c0626", "#a04ac8", 2.1),
  "still/5405": shownLord("lanternGhost", "#1c0626", "#a04ac8", 1.05),
  "monster/5406": lord("tombGuardian", "#061c34", "#3f9ad8", 1.1),
  "still/5406": shownLord("tombGuardian", "#061c34", "#3f9ad8", 0.7),
  "monster/5407": lord("bronzeGeneral", "#12061e", "#7a3fb0", 1.1),
  "still/5407": shownLord("bronzeGeneral", "#12061e", "#7a3fb0", 0.62),
  "monster/5408": lord("terracottaSoldier", "#2c0e06", "#b8563a", 1.9),
  "still/5408": shownLord("terracottaSoldier", "#2c0e06", "#b8563a", 1.05),
  "monster/5409": lord("tombRat", "#2c1c04", "#c89a34", 2.5),
  "still/5409": shownLord("tombRat", "#2c1c04", "#c89a34", 1.3),
  "monster/5410": lord("jadeScarab", "#04261e", "#2fae84", 2.6),
  "still/5410": shownLord("jadeScarab", "#04261e", "#2fae84", 1.2),
} satisfies Models;

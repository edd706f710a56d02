import { kin, shownKin } from "../world/kin";
import type { Models } from "../world/models";

/** Those over whom players fight. Windows show a larger likeness. */
export default {
  "monster/5401": kin("stoneLion", "#4a2a10", "#ffd890", 2.1),
  "still/5401": shownKin("stoneLion", "#4a2a10", "#ffd890", 1.05),
  "monster/5402": kin("snake", "#4a0c14", "#ff9a68", 2.3),
  "still/5402": shownKin("snake", "#4a0c14", "#ff9a68", 1.1),
  "monster/5403": kin("bandit", "#101c3c", "#9fc4ff", 1.8),
  "still/5403": shownKin("bandit", "#101c3c", "#9fc4ff", 0.9),
  "monster/5404": kin("bronzeGeneral", "#0c3428", "#a8ffc8", 1),
  "still/5404": shownKin("bronzeGeneral", "#0c3428", "#a8ffc8", 0.62),
  "monster/5405": kin("lanternGhost", "#3c0c3c", "#ffb0e8", 2.1),
  "still/5405": shownKin("lanternGhost", "#3c0c3c", "#ffb0e8", 1.05),
  "monster/5406": kin("tombGuardian", "#0a2c4c", "#a0e8ff", 1.1),
  "still/5406": shownKin("tombGuardian", "#0a2c4c", "#a0e8ff", 0.7),
  "monster/5407": kin("bronzeGeneral", "#1c0c34", "#c89aff", 1.1),
  "still/5407": shownKin("bronzeGeneral", "#1c0c34", "#c89aff", 0.62),
  "monster/5408": kin("terracottaSoldier", "#4c2412", "#f0b488", 1.9),
  "still/5408": shownKin("terracottaSoldier", "#4c2412", "#f0b488", 1.05),
  "monster/5409": kin("tombRat", "#4c3808", "#ffe078", 2.5),
  "still/5409": shownKin("tombRat", "#4c3808", "#ffe078", 1.3),
  "monster/5410": kin("jadeScarab", "#0c3c30", "#90ffd0", 2.6),
  "still/5410": shownKin("jadeScarab", "#0c3c30", "#90ffd0", 1.2),
} satisfies Models;

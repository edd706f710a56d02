import { kin, shownKin } from "../world/kin";
import type { Models } from "../world/models";

/** Who guards the ladders. Those whom a page shows have a larger likeness, too. */
export default {
  "monster/5301": kin("stoneLion", "#5a3a10", "#ffe9a0", 1.7),
  "monster/5302": kin("terracottaSoldier", "#2c3438", "#b9c8cc", 1.1),
  "monster/5303": kin("lanternGhost", "#0c2a6b", "#a8f0ff", 1.9),
  "monster/5304": kin("lanternGhost", "#123a6b", "#8fd8ff", 1),
  "monster/5311": kin("thief", "#1c2a44", "#dfe9ff", 1.4, 0.45),
  "still/5311": shownKin("thief", "#1c2a44", "#dfe9ff", 0.95, 0.45),
  "monster/5312": kin("jadePrincess", "#3a2410", "#e9b860", 1.4, 0.5),
  "still/5312": shownKin("jadePrincess", "#3a2410", "#e9b860", 0.95, 0.5),
  "monster/5313": kin("digger", "#3a2210", "#e8b070", 1.35, 0.5),
  "still/5313": shownKin("digger", "#3a2210", "#e8b070", 0.95, 0.5),
  "monster/5314": kin("seer", "#5c1c10", "#ffd08a", 1.45, 0.45),
  "still/5314": shownKin("seer", "#5c1c10", "#ffd08a", 0.95, 0.45),
  "monster/5315": kin("general", "#5c1010", "#ffb08a", 1.35, 0.45),
  "still/5315": shownKin("general", "#5c1010", "#ffb08a", 0.95, 0.45),
  "monster/5321": kin("tombGuardian", "#12343a", "#a8ffe8", 1),
  "still/5321": shownKin("tombGuardian", "#12343a", "#a8ffe8", 0.7),
  "monster/5322": kin("jadeScarab", "#3a1458", "#d8a8ff", 2.4),
  "still/5322": shownKin("jadeScarab", "#3a1458", "#d8a8ff", 1.2),
  "monster/5323": kin("stoneLion", "#10305c", "#a8d0ff", 1.8),
  "still/5323": shownKin("stoneLion", "#10305c", "#a8d0ff", 1.05),
  "monster/5324": kin("bronzePuppet", "#5c0c10", "#ff9a78", 1.7),
  "still/5324": shownKin("bronzePuppet", "#5c0c10", "#ff9a78", 0.95),
  "monster/5331": kin("tombGuardian", "#2c0634", "#ff7ae0", 0.9),
  "monster/5332": kin("lanternGhost", "#340606", "#ff7a4a", 1.8),
  "monster/5333": kin("bronzePuppet", "#061c2c", "#4ae0ff", 1.4),
} satisfies Models;

import { kin, shownKin } from "../world/kin";
import type { Models } from "../world/models";

/** Who is met in the copies that bring material: kin of others, in colours of their own. */
export default {
  "monster/5201": kin("deer", "#3a4a6c", "#f2f8ff", 1.15, 0.25),
  "monster/5202": kin("deer", "#5a3410", "#fff0c4", 2.2, 0.35),
  "monster/5203": kin("thief", "#231633", "#c8a0ff", 1.45, 0.45),
  "monster/5204": kin("jadePrincess", "#5c1c48", "#ffd0e4", 1.05, 0.4),
  "monster/5205": kin("jadePrincess", "#7a1238", "#ffe0b0", 1.6, 0.5),
  "monster/5206": kin("jadeScarab", "#2c1458", "#c79bff", 2.4),
  "monster/5207": kin("terracottaSoldier", "#2c0a10", "#d8543a", 1.2),
  "still/5207": shownKin("terracottaSoldier", "#2c0a10", "#d8543a", 1),
  "monster/5209": kin("cub", "#2f6a44", "#eaffc4", 1.1, 0.35),
  "monster/5210": kin("cub", "#1c4a2c", "#d8ffb0", 2.4, 0.3),
  "monster/5208": kin("stoneLion", "#3a0a12", "#ff8a5c", 1.7),
  "still/5208": shownKin("stoneLion", "#3a0a12", "#ff8a5c", 1.05),
  "monster/5211": kin("lanternGhost", "#123c4a", "#a8fff0"),
  "monster/5212": kin("general", "#14463c", "#c8ffe6", 1.5, 0.15),
} satisfies Models;

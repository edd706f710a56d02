import { kin } from "../world/kin";
import type { Models } from "../world/models";

/** Who is met in the copies that bring material: kin of others, in colours of their own. */
export default {
  "monster/5201": kin("stoneLion", "#4a3320", "#e9c98c", 0.9),
  "monster/5202": kin("tombGuardian", "#274a52", "#eafff6"),
  "monster/5203": kin("bandit", "#231633", "#b58cff", 1.6),
  "monster/5204": kin("lanternGhost", "#5c1c48", "#ffc4dc"),
  "monster/5205": kin("lanternGhost", "#7a1238", "#ffe0b0", 1.9),
  "monster/5206": kin("jadeScarab", "#2c1458", "#c79bff", 2.4),
  "monster/5207": kin("terracottaSoldier", "#2c0a10", "#d8543a", 1.2),
  "monster/5209": kin("jadeScarab", "#1f5c38", "#e4ff9c", 1.1),
  "monster/5210": kin("tombGuardian", "#2f5a24", "#ffe9a0"),
  "monster/5208": kin("stoneLion", "#3a0a12", "#ff8a5c", 1.7),
  "monster/5211": kin("lanternGhost", "#123c4a", "#a8fff0"),
  "monster/5212": kin("stoneLion", "#14463c", "#c8ffe6", 1.8),
} satisfies Models;

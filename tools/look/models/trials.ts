/*
 * Recolours four borrowed monsters, takes the toad in its own colours, and lists them under
 * monster and still names. The helpers leave the place open, so one dye can serve both a plain
 * entry and a large, turned one.
 */
import { between, dyed } from "../world/dyed";
import type { Models } from "../world/models";
import { monsters } from "../world/monsters";
import { hex } from "../world/palette";
import { join, type Place, size, turn } from "../world/shapes";
import { goldenToad } from "../world/toad";

/**
 * Parsed once here, while the helpers below parse their own colours at each call.
 */
const [umberGold, lightGold] = [hex("#6b3f12"), hex("#ffdc73")] as const;
const goldenRat = (place?: Place) => dyed(monsters.tombRat(), between(umberGold, lightGold, 0.1), place);
/** A guard of clay, now only a light in his shape. */
const gateSpirit = (place?: Place) => dyed(monsters.terracottaSoldier(), between(hex("#143a6b"), hex("#a8f0ff"), 0.08), place, { glow: 0.45 });
/**
 * The place differs by use: size 1.15 for the monster, turned and at 0.78 for the still.
 */
const bloodSoul = (place?: Place) => dyed(monsters.tombGuardian(), between(hex("#3a0610"), hex("#ff6a48"), 0.12), place);
const leech = (place?: Place) => dyed(monsters.snake(), between(hex("#2c0710"), hex("#d8343a"), 0.08), place);

/** Large, and turned to who looks at a window. */
const shown = (grown: number): Place => join(turn(0, -45), size(grown));

export default {
  "monster/5101": { figure: () => goldenRat() },
  "monster/5102": { figure: goldenToad },
  "monster/5103": { figure: () => gateSpirit(size(1.25)) },
  "monster/5104": { figure: () => bloodSoul(size(1.15)) },
  "monster/5105": { figure: () => leech(size(0.8)) },
  "still/5102": { figure: () => dyed(goldenToad(), (color) => color, shown(0.95)) },
  "still/5103": { figure: () => gateSpirit(shown(1.1)) },
  "still/5104": { figure: () => bloodSoul(shown(0.78)) },
} satisfies Models;

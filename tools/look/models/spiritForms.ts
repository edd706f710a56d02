import { bosses } from "../world/bosses";
import type { Models } from "../world/models";
export default {
  "psychic/*": { figure: () => bosses.tombGuardian() },
  "monster/600*": { figure: () => bosses.tombGuardian() },
  "skin/artefact_*": { figure: () => bosses.tombGuardian() },
} satisfies Models;

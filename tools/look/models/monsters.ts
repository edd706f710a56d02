import { bosses } from "../world/bosses";
import type { Models } from "../world/models";
import { monsters } from "../world/monsters";

/**
 * The list at the end is read from `monsters`, so a figure added there joins it by itself; those
 * of `bosses` stay out.
 */
export default {
  "monster/3001": { figure: monsters.tombRat },
  "monster/3002": { figure: monsters.snake },
  "monster/3003": { figure: monsters.bandit },
  "monster/3004": { figure: monsters.terracottaSoldier },
  "monster/3005": { figure: monsters.jadeScarab },
  "monster/3006": { figure: monsters.lanternGhost },
  "monster/3007": { figure: monsters.bronzePuppet },
  "monster/3008": { figure: monsters.stoneLion },
  "monster/3101": { figure: bosses.tombGuardian },
  "monster/3102": { figure: bosses.bronzeGeneral },
  "monster/*": Object.values(monsters).map((figure) => ({ figure })),
} satisfies Models;

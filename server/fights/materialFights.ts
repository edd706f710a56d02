import { copyMonsterId } from "../../content/copyMonster";
import { transmitted } from "../../src/game/scene/messages";
import type { Copy, Run } from "../features/copies";
import type { Beast, Mind } from "../scene/Beast";
import { hunts } from "../scene/leadBeast";
import { flees } from "../scene/minds";
import { at } from "../scene/Room";

/** How many come with each wave; the lord comes with the last one, and with these around him. */
interface Fight {
  readonly waves: readonly number[];
  /** Tells the monsters of a wave what to do. The lord is only in the last one. */
  readonly comes: (run: Run, guards: readonly Beast[], lord: Beast | undefined) => void;
}

const alive = (beasts: readonly Beast[]): number => beasts.filter(({ isDead }) => !isDead).length;
const all = (beasts: readonly Beast[], mind: Mind): void => {
  for (const beast of beasts) beast.mind = mind;
};
const stands: Mind = () => {};

/** Runs `once` each time that another of so many equal shares of its life is gone. */
function withEachShare(shares: number, once: (beast: Beast) => void): Mind {
  let left = shares;
  return (room, beast, now) => {
    const share = Math.ceil((beast.life / beast.maxLife) * shares);
    if (share < left) {
      left = share;
      once(beast);
    }
    hunts(room, beast, now);
  };
}

/** Even who is far too strong for a copy gets to see what its lord can do. */
const LAYERS = 12;
const HERD_RUNS = 1.6;
const TOTEM_RAGE = 0.3;
const GRIEF = 0.15;
const HALF = 0.5;
const [NEAR, FAR] = [120, 420];

const fights: Readonly<Record<number, Fight>> = {
  /** A herd: many at once, and fast. */
  2071: {
    waves: [6, 8, 4],
    comes: (_run, guards) => {
      for (const beast of guards) beast.speed *= HERD_RUNS;
    },
  },
  /** A parent: each of its young that falls makes it fiercer. */
  2081: {
    waves: [4, 5, 4],
    comes: (_run, guards, lord) => {
      if (!lord) return;
      lord.mind = (room, beast, now) => {
        beast.rage = 1 + GRIEF * (guards.length - alive(guards));
        hunts(room, beast, now);
      };
    },
  },
  /** The lord can't be hurt before the formation around him is broken. */
  2301: {
    waves: [3, 4, 4],
    comes: (_run, guards, lord) => {
      if (!lord) return;
      lord.mind = (room, beast, now) => {
        beast.isShielded = alive(guards) > 0;
        hunts(room, beast, now);
      };
    },
  },
  /** Thieves: they run with what they have. Their chief turns round only when he is hurt. */
  2311: {
    waves: [4, 5, 3],
    comes: (_run, guards, lord) => {
      all(guards, flees);
      if (lord) lord.mind = (...now) => (lord.life > lord.maxLife * HALF ? flees : hunts)(...now);
    },
  },
  /** With each third of its life the lord leaves a likeness of itself behind. */
  2321: {
    waves: [3, 5, 0],
    comes: (run, _guards, lord) => {
      if (!lord) return;
      lord.mind = withEachShare(3, ({ cell }) => {
        for (let i = 0; i < 2; i++) {
          run.spawn(copyMonsterId(run.room.sceneId, run.level), run.room.grid.around(cell, 0, NEAR));
        }
      });
    },
  },
  /** The lord is somewhere else after each quarter of its life. */
  2331: {
    waves: [4, 4, 2],
    comes: ({ room }, _guards, lord) => {
      if (!lord) return;
      lord.mind = withEachShare(4, (beast) => {
        beast.cell = room.grid.around(beast.cell, NEAR, FAR);
        room.tell(transmitted, [beast.id, at(beast.cell)]);
      });
    },
  },
  /** Each totem that still stands makes the lord fiercer. */
  2341: {
    waves: [3, 4, 3],
    comes: (_run, guards, lord) => {
      if (!lord) return;
      all(guards, stands);
      lord.mind = (room, beast, now) => {
        beast.rage = 1 + TOTEM_RAGE * alive(guards);
        hunts(room, beast, now);
      };
    },
  },
  /** A shy lord: it keeps away for as long as others stand before it. */
  2421: {
    waves: [4, 5, 5],
    comes: (_run, guards, lord) => {
      if (lord) lord.mind = (...now) => (alive(guards) > 0 ? flees : hunts)(...now);
    },
  },
};

const PLAIN: Fight = { waves: [3, 4, 0], comes: () => {} };

/** Every copy that brings material is a fight of its own. */
export function materialFight(mapId: number): Pick<Copy, "waves" | "comes"> {
  const { waves, comes } = fights[mapId] ?? PLAIN;
  return {
    waves: ({ level }) =>
      waves.map((count, i) => [
        ...new Array<number>(count).fill(copyMonsterId(mapId, level)),
        ...(i === waves.length - 1 ? [copyMonsterId(mapId, level, true)] : []),
      ]),
    comes: (run, beasts) => {
      const lord = beasts.find(({ row }) => row.bossType > 0);
      if (lord) lord.layers = LAYERS;
      comes(
        run,
        beasts.filter((beast) => beast !== lord),
        lord,
      );
    },
  };
}

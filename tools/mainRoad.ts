/**
 * Walks the main road gate by gate and prints at which level what opens, and what a role has in its purse by then:
 * `npx tsx tools/mainRoad.ts`. For whoever changes `content/plan`.
 */
import "../src/engine/platform/node";
import { pathToFileURL } from "node:url";
import { type FunctionId, plan } from "../content/plan/openings";
import { opens } from "../content/plan/opens";
import { give } from "../server/features/bag";
import { isFunctionOpen } from "../server/features/functions";
import { passGate, takeGateRewards } from "../server/features/gates";
import { growth } from "../server/features/player";
import "../server/features/supplies";
import type { Player } from "../server/game/Player";
import { World } from "../server/game/World";
import { DataCfg } from "../src/modules/config/DataCfg";
import { COPPER, EXPERIENCE } from "../src/modules/player/currencies";
import { loadRows } from "./tables/build";
import { useTables } from "./tables/useTables";

const LAST_GATE = 74;
const WAVE = 3;
const [LEVEL, GATES] = [1, 2];
const SILENT = 0;

export interface Station {
  readonly gate: number;
  readonly level: number;
  /** The lines of the plan that open here. */
  readonly opened: readonly number[];
}

/** All functions of the plan, as if every feature were there, beside the rows that there are. */
export async function tablesOfThePlan() {
  const all = Object.fromEntries(plan.flatMap(([, , ...functions]) => functions.map(([id]) => [id, {}])));
  const rows = (await loadRows()).map(({ action_open, action_preview, ...rest }) => rest);
  return [...rows, opens(all as { [Id in FunctionId]: object })];
}

/** Gate after gate with the waves before it, each task as soon as it is done. Nothing is bought. */
export function* walkMainRoad(player: Player): Generator<Station> {
  const tasks = DataCfg.rows("task").slice(0, -1);
  const isOpen = (line: number): boolean => isFunctionOpen(player, plan[line]?.[2][0] ?? 0);
  let closed = plan.map((_, line) => line);
  for (let gate = 1; gate <= LAST_GATE; gate++) {
    const waves = DataCfg.rows("scene_copy_tianguan")[gate - 1]?.waves ?? 0;
    for (let kills = WAVE * waves; kills > 0; kills--) give(player, worthOf(growth(player).level), SILENT);
    give(player, passGate(player), SILENT);
    takeGateRewards(player, gate);
    while (tasks[0] && isDone(tasks[0].conditions[0], growth(player).level, gate)) {
      give(player, tasks.shift()?.rewards ?? [], SILENT);
    }
    const opened = closed.filter(isOpen);
    closed = closed.filter((line) => !opened.includes(line));
    yield { gate, level: growth(player).level, opened };
  }
}

/** Kills are made on the way. */
const isDone = ([kind, [goal = 0]]: readonly [number, readonly number[]] = [0, []], level: number, gate: number) =>
  kind === LEVEL ? level >= goal : kind !== GATES || gate >= goal;

function worthOf(level: number): [number, number][] {
  const kinds = DataCfg.rows("monster").filter((row) => row.home === 0 && row.bossType === 0 && row.level <= level);
  const [best] = kinds.sort((a, b) => b.level - a.level);
  return best
    ? [
        [EXPERIENCE, best.exp],
        [COPPER, best.copper],
      ]
    : [];
}

export function newcomer(): Player {
  const { store } = World.open(null);
  return World.instance.take(store.create({ account: "road", serverId: 3, name: "霁月", sex: 1 }));
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  await useTables(...(await tablesOfThePlan()));
  const player = newcomer();
  for (const { gate, level, opened } of walkMainRoad(player)) {
    const { copper, boundIngot } = growth(player);
    const names = opened.map(
      (line) =>
        `${plan[line]?.[1] ? "*" : ""}${plan[line]
          ?.slice(2)
          .map((f) => (f as [number, string])[1])
          .join("、")}`,
    );
    console.log(`gate ${gate}, level ${level}: ${names.join(" | ") || "-"} (${copper} copper, ${boundIngot} ingots)`);
  }
  process.exit(0);
}

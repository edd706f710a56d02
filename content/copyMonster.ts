import { matchAt } from "./plan/strength";
import type { Content } from "./table";

/** Bosses stand behind the others of their copy. */
const BOSS = 500;

/** The id of who is met on a level of a copy. */
export const copyMonsterId = (mapId: number, level: number, isBoss = false): number =>
  11_000_000 + (mapId - 2000) * 1000 + (isBoss ? BOSS : 0) + level;

interface Kind {
  readonly name: string;
  readonly isBoss?: boolean;
  /** The level of a player whom it is a match for; that of the copy if nothing is said. */
  readonly strength?: number;
  /** It is a match only for who has spent what the main road brings, not for every role of that level. */
  readonly isHard?: boolean;
  readonly lines?: readonly string[];
  readonly scale?: number;
  readonly speed?: number;
  /** Of the life that others of its strength have. */
  readonly toughness?: number;
  /** What kind of boss it is, where bosses are fought for. */
  readonly bossType?: number;
  /** What is said of it when it comes back. */
  readonly note?: string;
  /** Where on its map it stands and waits. */
  readonly cell?: readonly [column: number, row: number];
}

/** Both rows of a monster in a copy. It gives nothing: what a copy is worth stands in its settlement. */
export function copyMonster(
  mapId: number,
  level: number,
  model: number,
  { name, isBoss = false, strength = level, isHard = false, lines = [], scale = 1, toughness = 1, ...rest }: Kind,
): Required<Pick<Content, "monster" | "monster_res">> {
  const { speed = isBoss ? 120 : 130, bossType = isBoss ? 1 : 0, cell = [], note = "" } = rest;
  const id = copyMonsterId(mapId, level, isBoss);
  const more = isHard ? matchAt(strength) : { life: 0, attack: 0 };
  const [life, attack] = isBoss
    ? [180 + 90 * strength + more.life, 34 + 9 * strength + more.attack]
    : [36 + 18 * strength + more.life / 5, 12 + 3 * strength + more.attack / 3];
  const worth = { life: Math.round(life * toughness), attack: Math.round(attack), defence: 2 * strength };
  const fight = { ...worth, home: mapId, cell, bossType, speed };
  const look = { model, icon: model, reach: isBoss ? 200 : 150, scale, lines, speaks: 5, note };
  return {
    monster: [{ id, name, level: strength, ...fight }],
    monster_res: [{ id, name, level: strength, kind: isBoss ? 1 : 0, lifeLayers: isBoss ? 4 : 1, ...look }],
  };
}

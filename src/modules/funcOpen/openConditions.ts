import { PlayerModel } from "../player/PlayerModel";

/** [kind, needed value] */
export type OpenCondition = readonly [type: number, value: number];
/** Any group whose conditions all hold opens the function. */
export type OpenCondGroups = readonly (readonly OpenCondition[])[];

interface Kind {
  /** What the player has reached on the way to the needed value. */
  readonly reached: (value: number) => number;
  readonly text: (value: number) => string;
}

const kinds = new Map<number, Kind>([
  [1, { reached: () => PlayerModel.instance.level, text: (n) => `${n}级开启` }],
  [4, { reached: () => PlayerModel.instance.openDay, text: (n) => `开服第${n}天开启` }],
  [6, { reached: () => PlayerModel.instance.eraLevel, text: (n) => `${n}转开启` }],
]);

/** Adds a kind of condition that another feature keeps count of: 2 gates, 3 main tasks, 5 SVIP levels. */
export function registerOpenCondition(type: number, kind: Kind): void {
  kinds.set(type, kind);
}

const holds = ([type, value]: OpenCondition): boolean => (kinds.get(type)?.reached(value) ?? 0) >= value;

export const isMet = (groups: OpenCondGroups): boolean =>
  groups.length === 0 || groups.some((group) => group.every(holds));

/** The text of the first condition that does not hold; "" when all do. */
export function unmetText(groups: OpenCondGroups): string {
  if (isMet(groups)) return "";
  const missing = groups[0]?.find((condition) => !holds(condition));
  return missing ? (kinds.get(missing[0])?.text(missing[1]) ?? "功能未开启") : "";
}

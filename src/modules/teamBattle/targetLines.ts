import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { DataCfg } from "../config/DataCfg";

type Target = RowOf<"team_target">;

/** A line of the tree of targets: a copy with all its levels, or one of them. */
export interface TargetLine {
  readonly kind: typeof MAIN | typeof SUB;
  readonly name: string;
  readonly group: readonly Target[];
  readonly isOpen: boolean;
  readonly isChosen: boolean;
}
export const [MAIN, SUB] = [0, 1] as const;

/** Copies without levels are chosen by their own line; the levels of the others show when it is open. */
export function targetLines(opened: number, chosen: Target | null): TargetLine[] {
  const groups = [...groupBy(DataCfg.rows("team_target"), ({ sceneID }) => sceneID)];
  return groups.flatMap(([mapId, group]) => {
    const hasLevels = group.some(({ title }) => title !== "");
    const isOpen = opened === mapId;
    const main = { kind: MAIN, name: group[0]?.name ?? "", group, isOpen, isChosen: !hasLevels && group[0] === chosen };
    const subs = group.map((row) => {
      return { kind: SUB, name: row.title, group: [row], isOpen: false, isChosen: row === chosen } as const;
    });
    return isOpen && hasLevels ? [main, ...subs] : [main];
  });
}

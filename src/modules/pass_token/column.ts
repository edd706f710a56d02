import type { RowOf } from "../../../content/table";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import type { BaseItem } from "../item/BaseItem";
import { AwardState, type LevelStates } from "./messages";

type LevelRow = RowOf<"pass_level">;
type Award = readonly (readonly [itemId: number, count: number])[];

/** What every column of a pass has: the award for everybody above the one for who has activated it. */
export interface Column {
  readonly reward1: BaseItem;
  readonly reward2: BaseItem;
  readonly imgBgDark: Image;
  /** Takes the tap that claims. */
  readonly btnAlpha: Image | Button;
}

/** How far the player is with a pass, of whatever kind. */
type Progress = readonly [
  passId: number,
  level: number,
  exp: number,
  isActivated: boolean,
  normal: LevelStates,
  extra: LevelStates,
  ...more: readonly unknown[],
];

const stateOf = (states: LevelStates, level: number): number =>
  states.find(([of]) => of === level)?.[1] ?? AwardState.notYet;

function fillSlot(slot: BaseItem, [award]: Award, state: number, isOpen: boolean, isLocked: boolean): void {
  slot.visible = award !== undefined;
  slot.dataSource = award ? [...award, 0, null] : null;
  slot.rpImg.visible = state === AwardState.claimable && isOpen;
  slot.setSelectImg(state === AwardState.claimed);
  slot.lockBtn.visible = isLocked;
}

/** Shows a level of a pass, as far as the player has come. */
export function fillColumn(column: Column, row: LevelRow, pass: Progress | null): void {
  const [, level, , isActivated, normalStates, extraStates] = pass ?? [0, 0, 0, false, [], []];
  const normal = stateOf(normalStates, row.level);
  const extra = stateOf(extraStates, row.level);
  const isBeyond = row.level > level;
  fillSlot(column.reward1, row.award, normal, true, isBeyond);
  fillSlot(column.reward2, row.extraAward, extra, isActivated, isBeyond || !isActivated);
  column.imgBgDark.visible = normal !== AwardState.notYet;
  column.btnAlpha.visible = [normal, extra].includes(AwardState.claimable);
}

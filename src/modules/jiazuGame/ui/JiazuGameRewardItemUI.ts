/*
 * Lays out a reward row with a name on the left and three item cells on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { ground, heading } from "../../jiazu/ui/guildParts";

export interface RewardRow {
  readonly name: string;
  /**
   * Pairs of item id and count; the row has three cells, so a fourth pair would find no place.
   */
  readonly reward: readonly (readonly [itemId: number, count: number])[];
}

const item = { type: BaseItem, y: 14, scaleX: 0.8, scaleY: 0.8 } as const;

export class JiazuGameRewardItemUI extends layout(ItemRender<RewardRow>, { width: 640, height: 110 }, [
  { ...ground, width: 640, height: 110 },
  { ...heading, var: "nameTxt", x: 30, y: 40, width: 240 },
  { ...item, var: "item1", x: 330 },
  { ...item, var: "item2", x: 430 },
  { ...item, var: "item3", x: 530 },
]) {}

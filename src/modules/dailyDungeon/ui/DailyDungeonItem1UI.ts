/*
 * Lays out one list row for a copy, with four reward slots, two small round-off buttons and a
 * challenge button with a line for the attempts below it. The element names become the fields that
 * a subclass fills.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * The row carries just these two ids; further details of the copy can be looked up by its map in
 * dailyCopies.
 */
export type CopyOfDay = readonly [mapId: number, funcId: number];

/**
 * Shared by the four slots, which stand 98 apart: 22, 120, 218, 316.
 */
const reward = { type: BaseItem, y: 72, scaleX: 0.9, scaleY: 0.9 } as const;
const small = { type: "Button", y: 14, width: 44, height: 44 } as const;

export class DailyDungeonItem1UI extends layout(ItemRender<CopyOfDay>, { width: 660, height: 184 }, [
  { type: "Image", var: "bgImg", width: 660, height: 184 },
  { type: "HTMLDivElement", var: "nameText", x: 26, y: 20, width: 420, height: 36, mouseThrough: true },
  { ...reward, var: "item1", x: 22 },
  { ...reward, var: "item2", x: 120 },
  { ...reward, var: "item3", x: 218 },
  { ...reward, var: "item4", x: 316 },
  { ...small, var: "lookBtn", skin: "common/btn_common_detail.png", x: 544 },
  { ...small, var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 598 },
  { ...goldButton, var: "petChallengeBtn", x: 460, y: 74, width: 180, height: 62 },
  { type: "HTMLDivElement", var: "petTimesTxt", x: 440, y: 144, width: 220, height: 28, mouseThrough: true },
]) {}

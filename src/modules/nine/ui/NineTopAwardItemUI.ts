/*
 * Lays out one reward tier: its places at the left and four item slots at the right.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { teamText } from "../../teamBattle/ui/teamParts";

const slot = { type: BaseItem, y: 6, scaleX: 0.8, scaleY: 0.8 } as const;

/**
 * Slots stand 94 apart and run from left to right, so filling from the last one keeps short
 * rewards at the right edge.
 */
export class NineTopAwardItemUI extends layout(BaseView, { width: 548, height: 96 }, [
  { type: "Image", var: "rankImg", x: 20, y: 8, width: 92, height: 92, scaleX: 0.8, scaleY: 0.8 },
  { ...teamText, var: "rankTxt", x: 4, y: 30, width: 140, fontSize: 28, color: "#ffffff" },
  { ...slot, var: "item0", x: 172 },
  { ...slot, var: "item1", x: 266 },
  { ...slot, var: "item2", x: 360 },
  { ...slot, var: "item3", x: 454 },
  { type: "Image", skin: "common/line_dasai_fgx.png", y: 92, width: 548, height: 3 },
]) {}

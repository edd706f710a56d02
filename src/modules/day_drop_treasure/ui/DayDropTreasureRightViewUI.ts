/*
 * Lays out a small panel anchored to the bottom right with three rows, 34 apart, of a fixed label
 * and a value with no text yet. Labels start at 14; the values are given no x of their own here.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "../../zhandou/ui/listParts";

const label = { ...onWorld, type: "Label", x: 14, height: 30, fontSize: 20, color: "#ffe9b8" } as const;
const value = { ...onWorld, type: "Label", height: 30, fontSize: 20, color: "#55ff28" } as const;

export class DayDropTreasureRightViewUI extends layout(MainPanel, { width: 236, height: 118, right: 0, bottom: 464 }, [
  { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 236, height: 118, sizeGrid: "12,40,12,40" },
  { ...label, var: "nameTxt", text: "宝箱刷新时间:", y: 10 },
  { ...value, var: "valueTxt", y: 10 },
  { ...label, var: "nameTxt1", text: "已采集数量:", y: 44 },
  { ...value, var: "valueTxt1", y: 44 },
  { ...label, var: "nameTxt2", text: "剩余时间:", y: 78 },
  { ...value, var: "valueTxt2", y: 78 },
]) {}

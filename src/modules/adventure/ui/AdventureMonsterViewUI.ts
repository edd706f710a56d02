/*
 * Lays out the strip for what has dropped, with a heading in the middle and an arrow button at
 * either end.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Common to both arrows. Placed at 24 and 448 and 48 wide, they leave 24 free on each side of the
 * 520.
 */
const arrow = { type: "Button", stateNum: 1, y: 106, width: 48, height: 48 } as const;

export class AdventureMonsterViewUI extends layout(BaseView, { width: 520, height: 190 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    y: 36,
    width: 520,
    height: 150,
    alpha: 0.85,
  },
  {
    type: "Text",
    text: "本次所得",
    x: 160,
    y: 48,
    width: 200,
    align: "center",
    fontSize: 24,
    bold: true,
    color: "#ffd592",
  },
  { ...arrow, var: "preBtn", skin: "common/btn_common_zuo.png", x: 24 },
  { ...arrow, var: "nextBtn", skin: "common/btn_common_you.png", x: 448 },
]) {}

/*
 * Lays out one teammate in the small team panel: a reduced head, an outlined name and a health
 * bar.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";

/**
 * barHp comes after its ground and sits 2 pixels inside it on each side; its full width is 100.
 */
export class ZDCompTeamPlayerUI extends layout(BaseView, { width: 120, height: 122 }, [
  { type: CompHead, var: "compHead", x: 21, scaleX: 0.7, scaleY: 0.7 },
  {
    type: "Text",
    var: "txtName",
    y: 76,
    width: 120,
    height: 22,
    align: "center",
    fontSize: 18,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#10181c",
  },
  {
    type: "Image",
    skin: "zhujiemian/pro_zhandou_bg.png",
    x: 8,
    y: 100,
    width: 104,
    height: 16,
    sizeGrid: "10,14,10,14",
  },
  {
    type: "Image",
    var: "barHp",
    skin: "jiumenliansai/pro_jmls_txjd1.png",
    x: 10,
    y: 102,
    width: 100,
    height: 12,
    sizeGrid: "8,12,8,12",
  },
]) {}

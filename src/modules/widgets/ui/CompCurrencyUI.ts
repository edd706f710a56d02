/*
 * Lays out a row of three alike entries, each an icon, a number and a green arrow that starts
 * hidden. The three share the same child constants, so within a box the children carry names,
 * while the boxes themselves have vars of their own.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const entry = { type: "HBox", space: 5, align: "middle", height: 40 } as const;
const coin = { type: "Image", name: "imgCoin", width: 40, height: 40 } as const;
const amount = { type: "Text", name: "txtNum", fontSize: 24, color: "#ffffff" } as const;
const arrow = {
  type: "Image",
  name: "imgArrow",
  skin: "common/icon_zongzi_jiantougreen.png",
  width: 26,
  height: 26,
  visible: false,
} as const;

/** Hidden until its screen shows it. */
export class CompCurrencyUI extends layout(BaseView, { width: 800, height: 62, visible: false }, [
  {
    type: "HBox",
    var: "boxContainer",
    y: 11,
    height: 40,
    space: 20,
    align: "middle",
    child: [
      { ...entry, var: "box1", child: [coin, amount, arrow] },
      { ...entry, var: "box2", child: [coin, amount, arrow] },
      { ...entry, var: "box3", child: [coin, amount, arrow] },
    ],
  },
]) {}

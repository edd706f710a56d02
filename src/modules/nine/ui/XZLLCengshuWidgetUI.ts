/*
 * Lays out the small widget with the current floor, its score and the lives left.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { teamText } from "../../teamBattle/ui/teamParts";

/**
 * Values start at 130, near the end of their labels, and must keep the same y as these: 44 for the
 * score, 78 for the lives.
 */
const value = { ...teamText, x: 130, width: 96, color: "#2be45e" } as const;

/**
 * The empty node1 starts hidden; the texts stand in node2.
 */
export class XZLLCengshuWidgetUI extends layout(BaseView, { width: 236, height: 119 }, [
  { type: "Image", skin: "zhujiemian/pro_dl_jdtduanbg.png", width: 236, height: 119 },
  { type: "Box", var: "node1", visible: false },
  {
    type: "Box",
    var: "node2",
    child: [
      { ...teamText, var: "dangqiancengshu", y: 6, width: 236, align: "center", fontSize: 30, color: "#ffd592" },
      { ...teamText, text: "本层积分：", x: 12, y: 44, width: 120 },
      { ...value, var: "bencengjifen", y: 44 },
      { ...teamText, text: "剩余生命：", x: 12, y: 78, width: 120 },
      { ...value, var: "shengyushengming", y: 78 },
    ],
  },
]) {}

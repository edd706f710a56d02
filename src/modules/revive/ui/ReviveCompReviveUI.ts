/*
 * Lays out a revive button with an effect line above and a cost row of icon and amount below. Both
 * effectTxt and costTxt start without text and have to be filled at run time.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

export class ReviveCompReviveUI extends layout(BaseView, { width: 300, height: 150 }, [
  { type: "Text", var: "effectTxt", width: 300, height: 30, align: "center", fontSize: 22, color: "#f3ead2" },
  { ...goldButton, var: "reviveBtn", label: "立即复活", x: 50, y: 36 },
  { type: "Image", skin: "common/2_s.png", x: 96, y: 114, width: 32, height: 32 },
  { type: "Text", var: "costTxt", x: 134, y: 114, width: 120, height: 32, valign: "middle", fontSize: 24, stroke: 2 },
]) {}

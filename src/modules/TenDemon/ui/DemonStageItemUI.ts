/*
 * Lays out one row of a stage list as plain data: layout() turns it into a base class, and each
 * var names a child that a subclass can reach. The two buttons, the claimed picture and the lock
 * text share the right side of the row, so they overlap if more than one is visible.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import type { DemonStage } from "../../config/SceneCopyTenDemonCfg";
import { ItemRender } from "../../core/ItemRender";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 24 } as const;
/**
 * Spread into both buttons after their style, so they cover exactly the same spot and these values
 * win over the style's own.
 */
const action = { x: 470, y: 52, width: 170, height: 64, labelSize: 26 } as const;

export class DemonStageItemUI extends layout(ItemRender<DemonStage>, { width: 664, height: 170 }, [
  { type: "Image", var: "ground", width: 664, height: 164 },
  { ...text, var: "nameTxt", x: 26, y: 14, width: 250, fontSize: 26, bold: true, color: "#ffe9b8" },
  { ...text, var: "powerTxt", x: 270, y: 14, width: 190, align: "right", fontSize: 20, color: "#b8bfc9" },
  { type: "Box", var: "awardBox", x: 22, y: 54, width: 440, height: 99 },
  { ...goldButton, ...action, var: "goBtn", label: "挑战" },
  { ...jadeButton, ...action, var: "claimBtn", label: "领取", child: [{ ...redDot, x: 152, y: -8, visible: true }] },
  { type: "Image", var: "claimedImg", skin: "lilian/img_demon_claimed.png", x: 480, y: 44, width: 150, height: 80 },
  { ...text, var: "lockTxt", x: 466, y: 66, width: 180, align: "center", fontSize: 20, color: "#8795a3" },
]) {}

/*
 * Arranges one row of the weapon skill list: the condition on top, then icon, scrollable
 * description and, at the right, the skill's state or what can be done about it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { SkillIcon } from "../../skill/SkillIcon";
import type { SkillRecord } from "../skillRows";
import { text, well } from "./parts";

/**
 * The three state pictures share one place and start hidden, so at most one should be shown at a
 * time.
 */
const state = { type: "Image", x: 506, y: 52, width: 120, height: 90, visible: false } as const;

/**
 * The Panel keeps a long description within 122 to 488, clear of the right column. There
 * txtCondition and sureBtn both start at 498, 70 and neither is hidden by the layout, so the code
 * that fills a row has to choose between them and the state pictures, also when a row is reused.
 */
export class GutongjingSkillItemUI extends layout(ItemRender<SkillRecord>, { width: 652, height: 158 }, [
  { ...well, width: 652, height: 154 },
  { type: "HTMLDivElement", var: "htmlSkillCondition", x: 22, y: 12, width: 600, height: 30 },
  { type: SkillIcon, var: "skillIcon", x: 22, y: 50, scaleX: 0.8, scaleY: 0.8 },
  {
    type: "Panel",
    var: "htmlSkillPanel",
    x: 122,
    y: 50,
    width: 366,
    height: 94,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "htmlSkillDesc", width: 366, height: 94 }],
  },
  { ...state, var: "imgActive", skin: "gutongjing/img_gutongjing_yijihuo.png" },
  { ...state, var: "imgLvlUp", skin: "gutongjing/img_gutongjing_yishengji.png" },
  { ...state, var: "imgLvlMax", skin: "gutongjing/img_gutongjing_yimanji.png" },
  {
    ...text,
    var: "txtCondition",
    text: "激活其它技能可提升等级",
    x: 498,
    y: 70,
    width: 136,
    fontSize: 20,
    align: "center",
    wordWrap: true,
    leading: 6,
  },
  { ...goldButton, var: "sureBtn", label: "马上升级", x: 498, y: 70, width: 140, height: 58, labelSize: 24 },
]) {}

/*
 * Lays out a story dialog of 720 by 300 with a centred name, the wrapped story and a closing hint.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The hint starts at y 312, which is 12 below the dialog's height of 300; a taller ground has to
 * push it down.
 */
export class PartnerInfomationStoryUI extends layout(BaseDialog, { width: 720, height: 300 }, [
  { type: "Image", skin: "partner_star/floor_zj_zhuanjier.png", width: 720, height: 300, mouseEnabled: true },
  {
    type: "Text",
    var: "nameTxt",
    langCode: 758001,
    y: 34,
    width: 720,
    align: "center",
    fontSize: 32,
    bold: true,
    color: "#5a3a1a",
  },
  {
    type: "Text",
    var: "storyTxt",
    langCode: 758002,
    x: 70,
    y: 92,
    width: 580,
    wordWrap: true,
    fontSize: 24,
    leading: 8,
    color: "#3e3730",
  },
  {
    type: "Text",
    text: "点击空白处退出",
    langCode: 758003,
    y: 312,
    width: 720,
    align: "center",
    fontSize: 22,
    color: "#b8bfc9",
  },
]) {}

/*
 * Lays out a dialog with a wide picture area, a name that runs down a narrow plate, a level in
 * picture digits and two attribute lines beneath. PsychicWeaponShowDialog fills the named parts
 * from its opening parameter and hangs its model on bg. The closing hint lies at y 734, below the
 * frame's lower edge at 718.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Shared by both attribute lines, which add their own x and y; 440 wide at x 140, they are centred
 * in the dialog's 720.
 */
const text = { type: "Text", width: 440, align: "center", fontSize: 28, bold: true, color: "#ffffff" } as const;

/** An artefact with what it gives at a level. */
export class PsychicWeaponShowUI extends layout(BaseDialog, { width: 720, height: 718 }, [
  { ...dialogFrame, x: 20, width: 680, height: 718 },
  { ...dialogTitle, text: "属性加成", langCode: 816001, x: 110, width: 500 },
  { ...dialogClose, x: 652, y: -12 },
  {
    type: "Image",
    var: "bg",
    skin: "cizhoutianshen/bg_tianshen_shenqibg.png",
    x: 60,
    y: 92,
    width: 600,
    height: 400,
    mouseEnabled: false,
  },
  { type: "Image", skin: "ride/img_zuoqi_jieduan.png", x: 84, y: 116, width: 62, height: 250 },
  {
    type: "Text",
    var: "nameTex",
    text: "南海灵鲲",
    langCode: 816003,
    x: 98,
    y: 138,
    width: 34,
    height: 210,
    wordWrap: true,
    align: "center",
    valign: "middle",
    fontSize: 28,
    bold: true,
    color: "#ffe9b8",
  },
  {
    type: "FontClip",
    var: "lvTex",
    skin: "ride/font_zuoqi_jie.png",
    sheet: "0123456789ab",
    x: 560,
    y: 120,
  },
  { ...text, var: "attr1", text: "伤害", langCode: 816004, x: 140, y: 536 },
  { ...text, var: "attr2", x: 140, y: 590 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 816002, x: 160, y: 734, width: 400 },
]) {}

/*
 * Sets out a dialog that shows one skill: a headline, then an icon with its level and a pause
 * button on the upper ground, and two texts on the lower one. Nothing here fills them; the parts
 * with a `var` are there for the code that uses this layout.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { outlined, plain, rowGround } from "./parts";

/**
 * Children are listed from back to front, so a part that overlaps another has to come after it.
 * The icon of 158 pixels sits centred in the frame of 180, 11 in from each side, and the level's
 * ground and number follow because they cover the icon's lower right corner.
 */
export class SixSectsSkillPreviewAlertUI extends layout(BaseDialog, { width: 670, height: 800 }, [
  { ...dialogFrame, width: 670, height: 800 },
  { ...dialogTitle, text: "技能预览", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  {
    ...outlined,
    var: "headTxt",
    text: "逐日派·幽魂阴风",
    langCode: 922001,
    y: 100,
    width: 670,
    align: "center",
    fontSize: 28,
    color: "#ffd592",
  },
  { ...rowGround, x: 40, y: 156, width: 590, height: 330 },
  { type: "Image", skin: "common/frame_common_skill.png", x: 245, y: 226, width: 180, height: 180 },
  { type: "Image", var: "iconImg", x: 256, y: 237, width: 158, height: 158 },
  { type: "Image", skin: "common/img_tongling_heidi1.png", x: 352, y: 362, width: 62, height: 32 },
  { ...outlined, var: "lvTxt", text: "10", langCode: 922001, x: 352, y: 365, width: 62, align: "center", fontSize: 24 },
  {
    type: "Button",
    var: "pauseBtn",
    skin: "liuzhuanyangcheng/btn_lzyc_zanting.png",
    stateNum: 1,
    x: 560,
    y: 420,
    width: 52,
    height: 52,
  },
  { ...rowGround, x: 40, y: 500, width: 590, height: 250 },
  {
    ...plain,
    var: "effectTxt",
    langCode: 922001,
    x: 70,
    y: 524,
    width: 530,
    height: 130,
    fontSize: 24,
    color: "#ffffff",
    wordWrap: true,
    leading: 8,
  },
  { type: "HTMLDivElement", var: "htmlTxt", x: 70, y: 670, width: 530, height: 60, mouseEnabled: false },
  { ...dialogHint, text: "点击空白处退出", x: 135, y: 820, width: 400 },
]) {}

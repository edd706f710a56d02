/*
 * Lays out the page shown for the unlocking tasks: the avatar with its name above, four task rows
 * in a frame below, and a button between them. The box with that button starts hidden, so code has
 * to show it when its time comes.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { PsychicTaskItem } from "../PsychicTaskItem";

/**
 * The rows fall at 722, 820, 918 and 1016. The frame ends at 1130, so a fifth row at 1114 would
 * not fit.
 */
const FIRST = 722;
const STEP = 98;
const row = { type: PsychicTaskItem, x: 30 } as const;

/**
 * The name field is 28 wide for a font of 26, so wrapping sets Chinese characters one below the
 * other.
 */
export class PsychicTaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "tongling/bg_tongling_renwu.jpg" },
  { ...pageTitle, var: "txtFuncName", text: "通灵任务", langCode: 811001 },
  {
    type: "Image",
    skin: "tongling/img_tongling_huoyan.png",
    x: 60,
    y: 380,
    width: 600,
    height: 300,
    mouseEnabled: false,
  },
  { type: "Box", var: "conAvatar", width: 720, height: 700, mouseEnabled: false },
  { type: "Image", skin: "tongling/slogan_tongling_tittle.png", x: 90, y: 104, width: 540, height: 96 },
  {
    type: "Image",
    skin: "common/img_zongzi_mingzi.png",
    x: 40,
    y: 220,
    width: 56,
    height: 230,
    child: [
      {
        type: "Text",
        var: "txtRideName",
        langCode: 811002,
        x: 14,
        y: 22,
        width: 28,
        height: 186,
        align: "center",
        valign: "middle",
        wordWrap: true,
        fontSize: 26,
        leading: 6,
        bold: true,
        color: "#ffe9b8",
      },
    ],
  },
  { ...actionFrame, y: 706, height: 424 },
  { ...row, var: "item_0", y: FIRST },
  { ...row, var: "item_1", y: FIRST + STEP },
  { ...row, var: "item_2", y: FIRST + STEP * 2 },
  { ...row, var: "item_3", y: FIRST + STEP * 3 },
  {
    type: "Box",
    var: "boxActive",
    x: 240,
    y: 604,
    width: 240,
    height: 104,
    visible: false,
    child: [{ type: "Button", var: "btn", skin: "tongling/btn_tongling_jihuo.png", width: 240, height: 104 }],
  },
]) {}

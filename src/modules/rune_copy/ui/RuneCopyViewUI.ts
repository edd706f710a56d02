/*
 * Lays out what the rune tower adds to ChallengePanel: two reward boxes on the right, dial and
 * daily award on the left, floor and fight button below. RuneCopyPanel puts an item slot into each
 * reward box and fills the texts. The hint for the finished tower lies over the fight button and
 * starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { ChallengePanel } from "../../bigTower/ChallengePanel";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";

const text = { type: "Text", height: 32, align: "center", valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Centred at 28 + 44 = 72, as are the texts below, at 8 + 64.
 */
const round = { type: "Button", x: 28, width: 88, height: 88 } as const;
/**
 * Box and ground have the same size and place but are siblings. Were the ground a child of the
 * box, index 1 would no longer put the slot above the light.
 */
const box = { type: "Box", x: 540, width: 164, height: 216 } as const;
const ground = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  width: 164,
  height: 216,
} as const;
/**
 * Its middle is at 82, 96 within the box, and the slot's position in RuneCopyPanel depends on it.
 * A change here needs one there.
 */
const light = { type: "Image", skin: "rune_copy/img_halo.png", x: 2, y: 16, width: 160, height: 160 } as const;

/** The slots of the big rewards stand second in their boxes, above the light. */
export class RuneCopyViewUI extends layout(ChallengePanel, { width: 720, height: 1280 }, [
  { ...text, var: "nameText", x: 20, y: 380, width: 164, fontSize: 20, color: "#ffffff" },
  { ...ground, x: 540, y: 214 },
  { ...box, var: "awardBox_0", y: 214, child: [{ ...light, var: "lightImg1" }] },
  { ...text, var: "bigAwardTxt", x: 540, y: 384, width: 164 },
  { ...ground, x: 540, y: 444 },
  { ...box, var: "awardBox_1", y: 444, child: [{ ...light, var: "lightImg2" }] },
  { ...text, var: "nameTex", x: 540, y: 614, width: 164 },
  { ...redDot, var: "rpImg", x: 688, y: 206 },
  {
    ...round,
    var: "dialBtn",
    skin: "rune_copy/btn_dial.png",
    y: 470,
    child: [{ ...redDot, var: "dialDot", x: 68, y: -6 }],
  },
  { ...text, var: "dialTxt", x: 8, y: 558, width: 128, fontSize: 20 },
  {
    ...round,
    var: "dailyAwardBtn",
    skin: "rune_copy/btn_daily_award.png",
    y: 600,
    child: [{ ...redDot, var: "dailyDot", x: 68, y: -6 }],
  },
  { ...text, var: "dailyTxt", x: 8, y: 688, width: 128, fontSize: 20 },
  { type: "Button", var: "aboutBtn", skin: "common/btn_common_wenhao.png", x: 640, y: 684, width: 56, height: 56 },
  {
    type: "Button",
    var: "runeEnterBtn",
    skin: "rune_copy/btn_rune_enter.png",
    x: 566,
    y: 670,
    width: 72,
    height: 72,
    child: [{ ...redDot, var: "dotImg_3", x: 56, y: -6 }],
  },
  { ...text, var: "floorTxt", x: 210, y: 768, width: 300, height: 44, fontSize: 32, bold: true, color: "#ffd592" },
  { ...goldButton, var: "goBtn", label: "挑战", x: 260, y: 1012 },
  {
    ...text,
    var: "maxLvHintTxt",
    text: "已登顶，敬请期待新的塔层",
    x: 110,
    y: 1030,
    width: 500,
    fontSize: 26,
    color: "#2be45c",
    visible: false,
  },
]) {}

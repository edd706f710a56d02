/*
 * Lays out the partner trial: a list of levels on top, the monster with its speech bubble in the
 * middle, and a frame below with the description, two groups of awards and a button. It extends
 * BaseView directly, so it has none of the attempt counters or merging controls of the other trial
 * pages.
 */
import { layout } from "../../../engine/layout/layout";
import { challengeTabs } from "../../bigTower/ui/challengeTabs";
import { cinnabarButton, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { HuobanCell } from "../HuobanCell";

/**
 * Shared by the two award captions, which add only their place, width and text or name.
 */
const heading = {
  type: "Text",
  height: 30,
  align: "center",
  valign: "middle",
  fontSize: 22,
  color: "#ffd592",
} as const;

/**
 * The list fits five cells exactly: 5 times 126 plus 4 gaps of 8 make 662. Start and claim lie on
 * the same spot, and claim is hidden at first, so whoever shows one has to hide the other. The red
 * dot is a child of the start button and disappears with it.
 */
export class HuobanDupViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", var: "bgImg", skin: "big_tower/bg_partner.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "伙伴试炼" },
  challengeTabs,
  { type: "List", var: "m_list", x: 29, y: 212, width: 662, height: 164, spaceX: 8, cell: HuobanCell },
  { type: "Box", var: "m_spMode", x: 360, y: 690, mouseEnabled: false },
  {
    type: "Box",
    var: "sayBox",
    x: 400,
    y: 400,
    width: 290,
    height: 100,
    child: [
      { type: "Image", skin: "lilian/img_huoban_say.png", width: 290, height: 100 },
      {
        type: "Text",
        var: "sayTex",
        x: 22,
        y: 12,
        width: 246,
        height: 66,
        wordWrap: true,
        valign: "middle",
        fontSize: 22,
        color: "#382b25",
      },
    ],
  },
  { ...actionFrame, y: 752, height: 374 },
  { type: "Image", skin: "lilian/img_huoban_paper.png", x: 40, y: 770, width: 640, height: 88 },
  { type: "HTMLDivElement", var: "desTex", x: 62, y: 778, width: 600, height: 72, mouseEnabled: false },
  { ...heading, text: "本关奖励", x: 50, y: 866, width: 240 },
  { type: "Box", var: "levelAwards", x: 50, y: 898, width: 240, height: 99 },
  { ...heading, var: "bigAwardTxt", x: 330, y: 866, width: 340 },
  { type: "Box", var: "bigAwards", x: 330, y: 898, width: 340, height: 99 },
  {
    ...goldButton,
    var: "m_btnStart",
    label: "挑战",
    x: 260,
    y: 1028,
    child: [{ ...redDot, var: "m_redDotImg", x: 182, y: -8 }],
  },
  { ...cinnabarButton, var: "m_btnClaim", label: "领取大奖", x: 260, y: 1028, visible: false },
]) {}

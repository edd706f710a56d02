/*
 * Lays out the guild hall: the guild's emblem and figures at the top, its members in a scrolling
 * list, and a row of entries at the bottom. Three small boxes of choices come after `goTop` and
 * therefore lie above it. They start hidden, and the code that uses the view opens them and fills
 * in what is left empty here, such as the label of `btn_other`.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { JiazuDatingMenberItem } from "../JiazuDatingMenberItem";
import { bar, barGround, emblem, fight, ground, heading, label, outlined, value } from "./guildParts";

/**
 * Shared by the ground, the filling and the text of the progress bar, so that the three stay in
 * line. The filling has its full width here.
 */
const BAR = 332;
/**
 * The buttons in `entries` set `y` back to 0, because a child's place counts from its parent, and
 * that box already stands at 1024. Without this they would end up at 2048, below the view. Six
 * buttons of 92 with gaps of 17 take 637 of the 720.
 */
const entry = { type: "Image", y: 1024, width: 92, height: 104, mouseEnabled: true } as const;
/**
 * Hidden until asked for, and open to taps, so that their buttons can be reached once they show.
 */
const choices = { type: "Box", visible: false, mouseEnabled: true } as const;
/**
 * Fits boxes 204 wide: 12 + 180 + 12. With two buttons, at 12 and 80, the height is 80 + 60 + 12 =
 * 152; with one it is 12 + 60 + 12 = 84. Another button needs 68 more.
 */
const choice = { x: 12, width: 180, height: 60, labelSize: 24 } as const;

/**
 * `box_jzcaozuo` has a fixed place and ends at 1020, just above the entries at 1024.
 * `box_cycaozuo` and `box_other` are given none, so they would open in the upper left corner
 * unless they are placed first. The list shows five whole rows and part of a sixth, as a row takes
 * 112 + 4 of its 660. `goTop` spans the whole view and lets taps on its empty parts through to
 * what lies beneath.
 */
export class JiazuDatingViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Text", var: "titleTxt", text: "帮会大厅", bold: true },
  {
    type: "Box",
    var: "goTop",
    width: 720,
    height: 1280,
    mouseThrough: true,
    child: [
      { ...ground, x: 30, y: 130, width: 660, height: 204 },
      {
        type: "Box",
        var: "emblemBox",
        x: 46,
        y: 144,
        width: 176,
        height: 176,
        mouseEnabled: true,
        child: emblem(0, 0, 176),
      },
      { ...heading, var: "txt_jiazuname", x: 246, y: 144, width: 320, fontSize: 30, color: "#fff3d6" },
      { ...heading, var: "txt_lv", x: 570, y: 148, width: 100, align: "right" },
      { ...barGround, x: 246, y: 190, width: BAR, height: 28 },
      { ...bar, var: "img_jinduprg", x: 246, y: 190, width: BAR, height: 28 },
      { ...value, ...outlined, var: "txt_jindu", x: 246, y: 192, width: BAR, align: "center", fontSize: 20 },
      { ...label, text: "族长", x: 246, y: 232 },
      { ...value, var: "txt_zzname", x: 306, y: 232, width: 200 },
      { ...label, text: "人数", x: 520, y: 232 },
      { ...value, var: "txt_renshu", x: 580, y: 232, width: 92, align: "right" },
      { ...label, text: "战力", x: 246, y: 280 },
      { ...fight, var: "fc_pingfennum", x: 306, y: 274, scaleX: 0.8, scaleY: 0.8 },
      {
        type: "List",
        var: "list_content",
        x: 40,
        y: 350,
        width: 640,
        height: 660,
        repeatX: 1,
        spaceY: 4,
        vScrollBarSkin: "",
        cell: JiazuDatingMenberItem,
      },
      {
        type: "HBox",
        var: "entries",
        centerX: 0,
        y: 1024,
        height: 104,
        space: 17,
        child: [
          {
            ...entry,
            y: 0,
            var: "btnJiazuRule",
            skin: "jiazu/btn_jiazu_huodong.png",
            child: [{ ...redDot, var: "rpRule", x: 66, y: -6 }],
          },
          {
            ...entry,
            y: 0,
            var: "btnJiazuReward",
            skin: "jiazu/btn_jiazu_jiangli.png",
            child: [{ ...redDot, var: "rpLevel", x: 66, y: -6 }],
          },
          { ...entry, y: 0, var: "img_paihang", skin: "jiazu/btn_jiazu_paihang.png" },
          {
            ...entry,
            y: 0,
            var: "btnActivity",
            skin: "jiazu/btn_jiazu_guanming.png",
            visible: false,
            child: [{ ...redDot, var: "rpActivity", x: 66, y: -6 }],
          },
          {
            ...entry,
            y: 0,
            var: "img_shenqing",
            skin: "jiazu/btn_jiazu_shenqing.png",
            child: [{ ...redDot, var: "img_rp_shenpi", x: 66, y: -6 }],
          },
          { ...entry, y: 0, var: "btn_caozuo", skin: "jiazu/btn_jiazu_caozuo.png" },
        ],
      },
    ],
  },
  {
    ...choices,
    var: "box_jzcaozuo",
    x: 480,
    y: 868,
    width: 204,
    height: 152,
    child: [
      { ...ground, width: 204, height: 152 },
      { ...goldButton, ...choice, var: "btn_gaiming", label: "帮会改名", y: 12 },
      { ...cinnabarButton, ...choice, var: "btn_jiesan", label: "解散帮会", y: 80 },
    ],
  },
  {
    ...choices,
    var: "box_cycaozuo",
    width: 204,
    height: 152,
    child: [
      { ...ground, width: 204, height: 152 },
      { ...goldButton, ...choice, var: "btn_zzzhuanrang", label: "转让族长", y: 12 },
      { ...cinnabarButton, ...choice, var: "btn_yichu", label: "移出帮会", y: 80 },
    ],
  },
  {
    ...choices,
    var: "box_other",
    width: 204,
    height: 84,
    child: [
      { ...ground, width: 204, height: 84 },
      { ...jadeButton, ...choice, var: "btn_other", y: 12 },
    ],
  },
]) {}

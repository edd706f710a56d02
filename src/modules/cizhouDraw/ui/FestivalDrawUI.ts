/*
 * Lays out a full 720 by 1280 draw screen, with positions, skins and names but no behaviour.
 * Repeated looks are kept in constants that each entry spreads first, so that the keys written
 * after the spread add to them or override them. The entries run from back to front: backgrounds
 * come first, strips before the ticker and carousel they carry, and the groove of the luck bar
 * before its fill and its label. Moving an entry in the list can therefore hide another.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityView } from "../../common/BaseActivityView";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { AvatarClip } from "../../widgets/AvatarClip";
import { CarouselList } from "../../widgets/CarouselList";
import { Ticker } from "../../widgets/Ticker";

/**
 * The dark outline keeps light text readable over whatever picture lies behind it. The const
 * assertion matters here and below: without it the type would widen to a plain string and no
 * longer tell the layout which kind of part is meant.
 */
const onPicture = { type: "Text", valign: "middle", stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The size grid keeps 12 pixels at each edge unstretched, so one small picture serves both the 540
 * by 62 strip and the 648 by 96 one.
 */
const strip = { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12" } as const;
/**
 * The icon of a cost. Its middle is at 930 + 18 = 948, the same height as the middle of the amount
 * beside it, 932 + 16.
 */
const cost = { type: "Image", y: 930, width: 36, height: 36 } as const;
/**
 * The amount beside a cost icon. It starts 6 pixels after the icon ends: 150 + 36 + 6 = 192 for
 * the first and 450 + 36 + 6 = 492 for the second.
 */
const held = { ...onPicture, y: 932, width: 130, height: 32, fontSize: 24, bold: true } as const;
/**
 * Both arrows keep the same distance from the screen's edges: the left one starts at 48, and the
 * right one ends at 616 + 56 = 672, which is 48 short of 720.
 */
const arrow = { type: "Button", y: 420, width: 56, height: 72 } as const;
/**
 * Groove and fill share this place and height, so the fill covers the groove exactly at full width
 * and uncovers it from the right when it is made narrower.
 */
const bar = { type: "Image", sizeGrid: "8,8,8,8", x: 111, y: 888, height: 20 } as const;
/**
 * Full width of the luck bar, shared by groove, fill and label. It is centred by x 111, since 111
 * + 498 + 111 = 720; a change of the width needs a new x in the bar and in labLuck.
 */
export const LUCK_WIDTH = 498;
/** Where the feet of a model stand. */
export const GROUND = 650;

/** A draw of the festival: what can be won in the middle, what others have won above, and the ways to draw below. */
export class FestivalDrawUI extends layout(BaseActivityView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Image", var: "imgBg", x: 24, y: 112, width: 672, height: 1024 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: 20,
    y: 108,
    width: 680,
    height: 1032,
  },
  { type: "Text", var: "titleTxt", bold: true },
  { ...strip, x: 44, y: 130, width: 540, height: 62 },
  { type: Ticker, var: "ticker", x: 60, y: 134, width: 510, height: 54 },
  { type: "Button", var: "btnRuler", skin: "common/btn_common_wenhao.png", x: 612, y: 132, width: 56, height: 56 },
  { ...jadeButton, var: "btnReward", label: "概率", x: 594, y: 204, width: 92, height: 48, labelSize: 22 },
  { ...onPicture, var: "labTime", x: 48, y: 200, width: 380, height: 32, fontSize: 22, color: "#2be45c" },
  { type: "Image", var: "imgSton", x: 250, y: 360, width: 220, height: 220 },
  { type: "Box", var: "modelShowBox", x: 360, y: GROUND, child: [{ type: AvatarClip, var: "avatar" }] },
  { type: "Box", var: "goEffect", x: 360, y: 470 },
  {
    type: "Box",
    var: "bubbleBox",
    x: 400,
    y: 262,
    width: 270,
    height: 100,
    child: [
      {
        type: "Image",
        skin: "common/talk_common_liaotian.png",
        sizeGrid: "20,40,30,40",
        width: 270,
        height: 100,
      },
      {
        type: "Text",
        var: "labBubble",
        x: 18,
        y: 12,
        width: 234,
        height: 62,
        valign: "middle",
        wordWrap: true,
        leading: 4,
        fontSize: 22,
        color: "#382b25",
      },
    ],
  },
  { ...arrow, var: "btnLeft", skin: "common/btn_common_zuo.png", x: 48 },
  { ...arrow, var: "btnRight", skin: "common/btn_common_you.png", x: 616 },
  {
    ...onPicture,
    var: "descTitle",
    x: 210,
    y: 660,
    width: 300,
    height: 36,
    align: "center",
    fontSize: 26,
    color: "#ffe9b8",
  },
  { ...strip, x: 36, y: 700, width: 648, height: 96 },
  { type: CarouselList, var: "rewards", x: 44, y: 706 },
  /** Kinds of stones, bags, or what a god has besides. */
  { type: "Box", var: "kindBox", x: 36, y: 800, width: 648, height: 84 },
  { ...bar, var: "luckBg", skin: "common/pro_common_jindubg.png", width: LUCK_WIDTH },
  { ...bar, var: "imgProgress", skin: "common/pro_common_jindu.png", width: LUCK_WIDTH },
  {
    ...onPicture,
    var: "labLuck",
    x: 111,
    y: 882,
    width: LUCK_WIDTH,
    height: 32,
    align: "center",
    fontSize: 20,
    color: "#ffffff",
  },
  { ...cost, var: "cost0", x: 150 },
  { ...held, var: "labHasCount", x: 192 },
  { ...cost, var: "cost1", x: 450 },
  { ...held, var: "labHasCount0", x: 492 },
  {
    ...jadeButton,
    var: "btnWish1",
    x: 110,
    y: 970,
    child: [{ ...redDot, var: "rp1", x: 178, y: -8 }],
  },
  { ...goldButton, var: "btnWish10", x: 410, y: 970, child: [{ ...redDot, var: "rp10", x: 178, y: -8 }] },
  {
    type: "CheckBox",
    var: "selectjump",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 560,
    y: 616,
    width: 32,
    height: 32,
    label: "跳过",
    labelSize: 22,
    labelColors: "#ffffff",
    labelPadding: "0,0,0,8",
  },
]) {}

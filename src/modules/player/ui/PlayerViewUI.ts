/*
 * Lays out the role screen as one list of elements, where later ones are drawn over earlier ones.
 * Elements with a `var` become fields, which the code that extends the class fills, shows and
 * listens to. Ten equipment parts stand in two columns around the model, and a scrolling strip of
 * entries into other systems runs below. Because the model and the worn equipment are put in by
 * position, adding, removing or moving any of the first nineteen elements shifts them to a wrong
 * depth. The constants above the class hold what repeated elements share, and each use adds its
 * own place and name.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { CompShenJia } from "../../widgets/CompShenJia";

/**
 * Left edge of the column with parts 1 to 5, which covers 30 to 130 as a part is 100 wide.
 */
const LEFT = 30;
/**
 * Left edge of the column with parts 6 to 10, which ends at 686 and so leaves 34 of the 720 free.
 * The red dots and plus signs are placed from these two edges as well, so moving a column takes
 * them along.
 */
const RIGHT = 586;
/**
 * Tops of the five rows, 128 apart: 100 for the part and 28 between. The last part ends at 849,
 * just above `compSHenjia` at 862, so a larger step would make the two overlap. Both columns use
 * the same rows: part 2 and part 7 both start at 365.
 */
const ROWS = [237, 365, 493, 621, 749] as const;

/**
 * Background of a part, seen while nothing is worn there. It asks for the mouse itself, so that an
 * empty part can be clicked too. `as const` keeps `type` as the literal "Image"; without it the
 * type would widen to string and no longer tell which kind of element this is.
 */
const emptyPart = {
  type: "Image",
  skin: "item/img_fenjie_daojuk.png",
  width: 100,
  height: 100,
  mouseEnabled: true,
} as const;
/**
 * A child of the part, so `y` counts from the part's top, and the width equals the part's for the
 * text to be centred in it.
 */
const partName = {
  type: "Text",
  y: 36,
  width: 100,
  align: "center",
  fontSize: 22,
  color: "#8d99a3",
} as const;

/**
 * Plus sign over parts 8 to 10, the same parts that rareParts.ts numbers 0 to 2. It starts hidden
 * and has to be shown by code. Placed at RIGHT + 30, its 40 cover 616 to 656, the middle of the
 * part, and at 60 below the row's top it ends level with the part's lower edge. It comes after the
 * worn equipment in the list, so a worn item doesn't cover it.
 */
const hint = {
  type: "Button",
  skin: "common/img_shuzhi_jiahao.png",
  width: 40,
  height: 40,
  visible: false,
} as const;

/**
 * One picture serves both directions: `preBtn` is mirrored with scaleX -1 and therefore reaches
 * leftwards from its x, from 72 to 32, while `nextBtn` covers 648 to 688. That leaves 32 free at
 * both sides and keeps the arrows clear of the panel, which runs from 74 to 646.
 */
const arrow = { type: "Button", skin: "common/btn_common_jiantou.png", y: 986, width: 40, height: 40 } as const;

/** A way into a system that makes the role stronger: its picture, with its name below. */
const entry = { y: 4, width: 88, height: 88, visible: false } as const;
/**
 * Says that it takes the mouse, which the button variant below leaves to its own type. Like that
 * one it inherits `visible: false`, so an entry stays hidden until code shows it.
 */
const entryImage = { ...entry, type: "Image", mouseEnabled: true } as const;
/**
 * With 88 for an entry and 8 between, six entries take 568 of the panel's 572. All thirteen would
 * take 1240, which is why they sit in a panel that scrolls.
 */
const entryButton = { ...entry, type: "Button" } as const;
/**
 * Wider than the picture by 6 on each side, so x is -6 to keep the text centred under it. It
 * starts at 92 within the panel, 4 for the entry and 88 for the picture, which leaves 32 of the
 * panel's 124 for the text. A larger font or offset soon runs out of that height.
 */
const entryName = {
  type: "Text",
  x: -6,
  y: 88,
  width: 100,
  align: "center",
  fontSize: 20,
  bold: true,
  color: "#fff3d6",
  stroke: 3,
  strokeColor: "#14100c",
} as const;
/**
 * The place is written after the spread, so it wins over one that `redDot` might bring. At -2 the
 * dot rises above its picture but still starts at 2 inside the panel, because entries begin at y
 * 4; with entries at 0 its top would be cut off.
 */
const entryDot = { ...redDot, x: 66, y: -2 } as const;
/**
 * Without x and y it sits in the top left corner of its entry. It ends at 52 and the dot begins at
 * 66, so both can show at once. Just five entries carry it, each under its own `var`.
 */
const sprintSign = {
  type: "Image",
  skin: "common/quality_chongbang.png",
  width: 52,
  height: 52,
  visible: false,
} as const;

/** The model comes in as the fifth child, the worn equipment as the twenty-first. */
export class PlayerViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "player/bg_juese_lanyuan.jpg", width: 720, height: 1280, mouseEnabled: true },
  { type: "Image", skin: "player/img_juese_guangxiao.png", x: 148, y: 270, width: 440, height: 440 },
  { type: "Image", skin: "resources/batch_image/shadow.png", x: 258, y: 680, width: 220, height: 60 },
  { type: "Image", skin: "player/img_juese_mzdi.png", x: 180, y: 104, width: 360, height: 52 },

  { ...emptyPart, var: "part1", x: LEFT, y: ROWS[0], child: [{ ...partName, text: "武器" }] },
  { ...emptyPart, var: "part2", x: LEFT, y: ROWS[1], child: [{ ...partName, text: "头部" }] },
  { ...emptyPart, var: "part3", x: LEFT, y: ROWS[2], child: [{ ...partName, text: "胸部" }] },
  { ...emptyPart, var: "part4", x: LEFT, y: ROWS[3], child: [{ ...partName, text: "臂部" }] },
  { ...emptyPart, var: "part5", x: LEFT, y: ROWS[4], child: [{ ...partName, text: "足部" }] },
  { ...emptyPart, var: "part6", x: RIGHT, y: ROWS[0], child: [{ ...partName, text: "腿部" }] },
  { ...emptyPart, var: "part7", x: RIGHT, y: ROWS[1], child: [{ ...partName, text: "腰部" }] },
  { ...emptyPart, var: "part8", x: RIGHT, y: ROWS[2], child: [{ ...partName, text: "手部" }] },
  { ...emptyPart, var: "part9", x: RIGHT, y: ROWS[3], child: [{ ...partName, text: "摸金符" }] },
  { ...emptyPart, var: "part10", x: RIGHT, y: ROWS[4], child: [{ ...partName, text: "霁川尺" }] },

  { type: "Text", var: "titleTxt", text: "角色", bold: true },
  {
    type: "Text",
    var: "nameTxt",
    x: 180,
    y: 104,
    width: 360,
    height: 52,
    align: "center",
    valign: "middle",
    fontSize: 26,
    bold: true,
    color: "#fbe6b4",
  },
  { type: CompPower, var: "compPower", centerX: 0, y: 166 },
  { type: CompShenJia, var: "compSHenjia", x: 206, y: 862 },
  {
    type: "Image",
    var: "entryGround",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 934,
    width: 672,
    height: 152,
  },

  { ...redDot, var: "partRP1", x: LEFT + 80, y: ROWS[0] - 8 },
  { ...redDot, var: "partRP2", x: LEFT + 80, y: ROWS[1] - 8 },
  { ...redDot, var: "partRP3", x: LEFT + 80, y: ROWS[2] - 8 },
  { ...redDot, var: "partRP4", x: LEFT + 80, y: ROWS[3] - 8 },
  { ...redDot, var: "partRP5", x: LEFT + 80, y: ROWS[4] - 8 },
  { ...redDot, var: "partRP6", x: RIGHT + 80, y: ROWS[0] - 8 },
  { ...redDot, var: "partRP7", x: RIGHT + 80, y: ROWS[1] - 8 },
  { ...redDot, var: "partRP8", x: RIGHT + 80, y: ROWS[2] - 8 },
  { ...redDot, var: "partRP9", x: RIGHT + 80, y: ROWS[3] - 8 },
  { ...redDot, var: "partRP10", x: RIGHT + 80, y: ROWS[4] - 8 },
  { ...hint, var: "addTipsBtn1", x: RIGHT + 30, y: ROWS[2] + 60 },
  { ...hint, var: "addTipsBtn2", x: RIGHT + 30, y: ROWS[3] + 60 },
  { ...hint, var: "addTipsBtn3", x: RIGHT + 30, y: ROWS[4] + 60 },

  { ...goldButton, var: "equipBtn", x: 250, y: 777, width: 216, height: 68, label: "一键穿戴" },
  { type: "Button", var: "WealthBtn", skin: "common/btn_common_detail.png", x: 464, y: 866, width: 48, height: 48 },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56, mouseEnabled: true },

  { ...arrow, var: "preBtn", x: 72, scaleX: -1 },
  { ...arrow, var: "nextBtn", x: 648 },
  {
    type: "Panel",
    var: "entryPanel",
    x: 74,
    y: 948,
    width: 572,
    height: 124,
    hScrollBarSkin: "",
    child: [
      {
        type: "HBox",
        var: "entryBox",
        space: 8,
        child: [
          {
            ...entryImage,
            var: "fuwenImg",
            skin: "player/btn_juese_fuwen.png",
            child: [
              { ...entryName, text: "符文" },
              { ...entryDot, var: "fwDotImg" },
            ],
          },
          {
            ...entryButton,
            var: "immortalsBtn",
            skin: "player/btn_juese_shenwu.png",
            child: [
              { ...entryName, text: "神武" },
              { ...sprintSign, var: "img_cb_shenwu" },
            ],
          },
          {
            ...entryButton,
            var: "wingBtn",
            skin: "player/btn_juese_beishi.png",
            child: [
              { ...entryName, text: "背饰" },
              { ...entryDot, var: "BackdecorationRP" },
              { ...sprintSign, var: "img_cb_beishi" },
            ],
          },
          {
            ...entryButton,
            var: "artifactBtn",
            skin: "player/btn_juese_baozhu.png",
            child: [
              { ...entryName, text: "神器" },
              { ...entryDot, var: "artifactRP" },
            ],
          },
          {
            ...entryButton,
            var: "skyEyeBtn",
            skin: "player/btn_juese_tianyan.png",
            child: [
              { ...entryName, text: "天眼" },
              { ...entryDot, var: "heavenlyEyeRP" },
              { ...sprintSign, var: "img_cb_tianyan" },
            ],
          },
          {
            ...entryButton,
            var: "tattooBtn",
            skin: "player/btn_juese_wenshen.png",
            child: [
              { ...entryName, text: "纹身" },
              { ...entryDot, var: "tattooingRP" },
              { ...sprintSign, var: "img_cb_wenshen" },
            ],
          },
          {
            ...entryButton,
            var: "RideBtn",
            skin: "player/btn_juese_zuoqi.png",
            child: [
              { ...entryName, text: "座驾" },
              { ...entryDot, var: "mountRP" },
              { ...sprintSign, var: "img_cb_zuoqi" },
            ],
          },
          {
            ...entryImage,
            var: "suitImg",
            skin: "player/btn_juese_taozhuang.png",
            child: [
              { ...entryName, text: "套装" },
              { ...entryDot, var: "suitRP" },
            ],
          },
          {
            ...entryImage,
            var: "fasionImg",
            skin: "player/btn_juese_shizhuang.png",
            child: [
              { ...entryName, text: "时装" },
              { ...entryDot, var: "fasionRp" },
            ],
          },
          {
            ...entryImage,
            var: "fightTalismanImg",
            skin: "player/btn_juese_fabao.png",
            child: [
              { ...entryName, text: "战斗法宝" },
              { ...entryDot, var: "fightTalismanRP" },
            ],
          },
          {
            ...entryImage,
            var: "moneyCatImg",
            skin: "player/btn_juese_zhaocai.png",
            child: [
              { ...entryName, text: "招财猫" },
              { ...entryDot, var: "moneyCatRP" },
            ],
          },
          {
            ...entryButton,
            var: "glovesBtn",
            skin: "player/btn_juese_jiezhi.png",
            child: [
              { ...entryName, text: "鬼玺" },
              { ...entryDot, var: "glovesRP" },
            ],
          },
          {
            ...entryButton,
            var: "zhizunBtn",
            skin: "player/btn_juese_zhizun.png",
            child: [{ ...entryName, text: "至尊特权" }],
          },
        ],
      },
    ],
  },
]) {}

/*
 * Lays out the main arena view: five opponents, side buttons, and a lower panel with the player's
 * rank, rewards, power and remaining challenges. The constants hold shared looks, and `opponents`
 * turns a table of positions into five boxes that are spread into the view. Some parts share the
 * same place, so the code that drives the view must switch their visibility.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/**
 * The `sizeGrid` keeps the borders of the picture unstretched, so one skin serves both the 220 by
 * 72 name plates and the 688 by 236 panel.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * An outline for texts that lie straight on the background picture instead of on a `well`.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * `sheet` lists the characters in the order of the font picture, so its order must match the skin.
 */
const fight = { type: "FontClip", skin: "common/num_common_zl.png", sheet: ".1234567890百千万亿古戈尔" } as const;
const name = { ...text, y: 326, fontSize: 20, bold: true } as const;
const image = { type: "Image", mouseEnabled: true } as const;
/**
 * Cells are drawn at 0.72 of their size, which lets two of them stand 78 apart, at x 140 and 218.
 */
const slot = { type: BaseItem, y: 990, scaleX: 0.72, scaleY: 0.72 } as const;

/** The two best stand behind the others. */
const places = [
  [1, 104, 96],
  [2, 344, 96],
  [3, 16, 490],
  [4, 250, 490],
  [5, 484, 490],
] as const;

/**
 * Each place yields a box whose part names end in its number: `[3, 16, 490]` gives `fightBox3`,
 * `rank3`, `nameTxt3` and `fightClip3` at x 16, y 490. The inner `as const` keeps these names as
 * literal types instead of plain strings. The plate comes first among the children so that the
 * texts are drawn over it.
 */
const opponents = places.map(
  ([i, x, y]) =>
    ({
      type: "Box",
      var: `fightBox${i}`,
      x,
      y,
      width: 220,
      height: 388,
      child: [
        { ...well, y: 316, width: 220, height: 72 },
        { ...name, var: `rank${i}`, x: 12, width: 84, color: "#ffd592" },
        { ...name, var: `nameTxt${i}`, x: 90, width: 120, align: "right", color: "#ffffff" },
        { ...text, text: "战力", x: 12, y: 356, fontSize: 20 },
        { ...fight, var: `fightClip${i}`, x: 62, y: 354, scaleX: 0.56, scaleY: 0.56 },
      ],
    }) as const,
);

/**
 * `refreshBox` and `coolDownBox` cover the same 270 by 110 area and both start visible, so one has
 * to be hidden while the other is used. `unpaidTxt` starts hidden because it lies where the two
 * reward cells stand. `btnMiaosha` has `toggle` off, which leaves its tick to be set by code.
 */
export class JiuMenArenaViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "arena/bg_arena.jpg" },
  { type: "Text", var: "titleTxt", text: "竞技场", bold: true },
  ...opponents,
  { ...text, ...onPicture, text: "榜首", x: 20, y: 60, bold: true, color: "#ffd592" },
  { ...text, ...onPicture, var: "top_name", text: "虚位以待", x: 72, y: 60, width: 200, color: "#ffffff" },
  { ...image, var: "rankBtn", skin: "arena/btn_arena_paihang.png", x: 612, y: 110, width: 92, height: 104 },
  { ...image, var: "recordsBtn", skin: "arena/btn_arena_zhanbao.png", x: 612, y: 222, width: 92, height: 104 },
  { ...image, var: "honorBtn", skin: "arena/btn_arena_shangdian.png", x: 612, y: 334, width: 92, height: 104 },
  { ...image, var: "btnLoulan", skin: "arena/btn_arena_loulan.png", x: 16, y: 150, width: 92, height: 104 },
  { ...redDot, var: "loulanRP", x: 88, y: 150 },
  { ...well, x: 16, y: 892, width: 688, height: 236 },
  { ...text, text: "当前排名", x: 40, y: 912 },
  { ...text, var: "curRankTxt", x: 140, y: 910, width: 130, fontSize: 24, bold: true, color: "#ffd592" },
  { ...text, text: "历史最高", x: 40, y: 946 },
  { ...text, var: "maxRankTxt", x: 140, y: 944, width: 130, fontSize: 24, bold: true, color: "#ffffff" },
  { ...text, text: "每日奖励", x: 40, y: 1014 },
  { ...text, var: "unpaidTxt", text: "上榜后每日发放", x: 140, y: 1014, visible: false },
  { ...slot, var: "item1", x: 140 },
  { ...slot, var: "item2", x: 218 },
  { ...text, text: "我的战力", x: 40, y: 1086 },
  { ...fight, var: "myFightTxt", x: 140, y: 1082, scaleX: 0.64, scaleY: 0.64 },
  { ...text, text: "挑战次数", x: 420, y: 912 },
  { ...text, var: "timesTxt", x: 520, y: 910, width: 60, fontSize: 24, bold: true, color: "#ffffff" },
  { ...redDot, var: "jingjiRP", x: 576, y: 900 },
  { ...image, var: "addBtn", skin: "common/btn_common_jia.png", x: 612, y: 904, width: 40, height: 40 },
  {
    type: "Box",
    var: "refreshBox",
    x: 420,
    y: 952,
    width: 270,
    height: 110,
    child: [
      { ...goldButton, var: "refreshBtn", label: "更换对手", x: 14, y: 34, width: 220, height: 74 },
      { type: "Image", var: "refreshImg", x: 74, y: 0, width: 32, height: 32 },
      { ...text, var: "txtRefreshCost", x: 110, y: 4, width: 100, color: "#ffffff" },
    ],
  },
  {
    type: "Box",
    var: "coolDownBox",
    x: 420,
    y: 952,
    width: 270,
    height: 110,
    child: [
      { ...text, text: "冷却中", x: 26, y: 4 },
      { ...text, var: "cdTxt", x: 100, y: 4, width: 140, color: "#ff3e3e" },
      { ...jadeButton, var: "resetCDBtn", label: "消除冷却", x: 14, y: 34, width: 220, height: 74 },
    ],
  },
  {
    type: "CheckBox",
    var: "btnMiaosha",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    toggle: false,
    label: "直接挑战，不再确认",
    x: 430,
    y: 1076,
    width: 36,
    height: 36,
    labelSize: 22,
    labelColors: "#ffffff",
  },
]) {}

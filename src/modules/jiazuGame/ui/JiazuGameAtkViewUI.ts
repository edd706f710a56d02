/*
 * Lays out the panel shown during a match: time and scores at the top, the map of strongholds, two
 * skills, round buttons, and messages in the middle. The shared constants come first and are
 * spread into the tree, where keys written after a spread override it. Parts with visible false
 * start hidden and wait for the code that uses the panel.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { bar, barGround, heading, label, outlined, value } from "../../jiazu/ui/guildParts";

/**
 * The common look of the stronghold and skill choice buttons. Each use adds its own var and
 * position, and the choice buttons also widen it to 82.
 */
const place = {
  type: "Button",
  skin: "jiazuliansai/btn_jzls_judian.png",
  stateNum: 1,
  width: 76,
  height: 40,
  labelSize: 20,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#14100c",
} as const;
/** Between the way out and the chat. */
const area = { ...place, width: 68 } as const;
/**
 * The column at the right edge: 622 + 76 = 698, inside the width of 720. The upper three stand 92
 * apart, 4 more than their height.
 */
const round = { type: "Image", x: 622, width: 76, height: 88, mouseEnabled: true } as const;
/**
 * Has no position, so it sits in the corner of its skill box, which is equally wide.
 */
const skillIcon = { type: "Image", width: 80, height: 80 } as const;
/**
 * Wider than the icon, to give longer words room, yet centred on it: -14 + 108 / 2 = 40, the
 * middle of 80.
 */
const skillText = { ...value, ...outlined, x: -14, width: 108, align: "center", fontSize: 18 } as const;
/**
 * Covers the icon exactly and has to follow it in the child list, because later children are drawn
 * over earlier ones.
 */
const shadow = { type: "Image", skin: "jiazuliansai/img_jzls_zhezhao.png", width: 80, height: 80 } as const;

/**
 * Children with a negative y lie above the panel's own top edge. The number in a pos name is an
 * area id from AREAS, not a running index, so pos10 stands next to pos5. Map buttons are 69 apart
 * and 68 wide, and the last ends at 140 + 68 = 208 of 210. The texts txtAreaName and imgAreaBig
 * share one place and would overlap if both were shown, while barBg must come before bar to lie
 * beneath it. The box goTreasureRefreshTip starts at x 720, just past the right edge.
 */
export class JiazuGameAtkViewUI extends layout(BaseView, { width: 720, height: 635, mouseThrough: true }, [
  // Beside the heads of the companions: further down it would lie over the player's own.
  { type: "Image", skin: "common/img_common_heidi.png", x: 370, y: -312, width: 300, height: 44 },
  { ...label, ...outlined, var: "txtTimeLbl", x: 370, y: -304, width: 140, align: "right" },
  { ...heading, ...outlined, var: "startTex", x: 524, y: -304, width: 120 },
  {
    type: "Box",
    var: "scoreBox",
    x: 350,
    y: -266,
    width: 340,
    height: 34,
    child: [
      { ...value, ...outlined, var: "ownScore", width: 150, align: "right", color: "#2be45e" },
      { ...value, ...outlined, text: ":", x: 150, width: 40, align: "center" },
      { ...value, ...outlined, var: "otherScore", x: 190, width: 150, color: "#ef432c" },
    ],
  },
  {
    type: "Box",
    x: 114,
    y: 455,
    width: 210,
    height: 176,
    child: [
      { type: "Image", skin: "jiazuliansai/img_jzls_ditu.png", width: 210, height: 176 },
      { ...area, var: "pos5", x: 2, y: 12 },
      { ...area, var: "pos10", x: 71, y: 12 },
      { ...area, var: "pos2", x: 140, y: 12 },
      { ...area, var: "pos4", x: 71, y: 68 },
      { ...area, var: "pos6", x: 2, y: 124 },
      { ...area, var: "pos9", x: 71, y: 124 },
      { ...area, var: "pos3", x: 140, y: 124 },
    ],
  },
  {
    type: "Box",
    x: 326,
    y: 264,
    width: 380,
    height: 150,
    mouseThrough: true,
    child: [
      {
        type: "Box",
        var: "jiazuSkill",
        x: 176,
        y: 10,
        width: 80,
        height: 130,
        mouseEnabled: true,
        child: [
          { ...skillIcon, var: "skill1" },
          { ...shadow, var: "shadow1" },
          { ...skillText, var: "name1", y: 84 },
          { ...skillText, var: "use1", y: 108 },
        ],
      },
      {
        type: "Box",
        var: "personSkill",
        x: 290,
        y: 10,
        width: 80,
        height: 130,
        mouseEnabled: true,
        child: [
          { ...skillIcon, var: "skill2" },
          { ...shadow, var: "shadow2" },
          { ...skillText, var: "name2", y: 84 },
          { ...skillText, var: "use2", y: 108 },
        ],
      },
    ],
  },
  // The main screen has buttons of its own further down, and the companion's beside the map.
  { ...round, var: "commandBtn", skin: "jiazuliansai/btn_jzls_xunluo.png", y: -16 },
  { ...round, var: "rankBtn", skin: "jiazuliansai/btn_jzls_jifen.png", y: 76 },
  { ...round, var: "helpBtn", skin: "jiazuliansai/btn_jzls_bangzhu.png", y: 168 },
  { ...round, var: "gatherBtn", skin: "jiazuliansai/btn_jzls_caiji.png", y: 428, visible: false },
  {
    type: "Box",
    var: "choiceBox",
    x: 320,
    y: 84,
    width: 290,
    height: 76,
    visible: false,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 290, height: 76 },
      { ...place, var: "buff0", label: "破军", x: 14, y: 18, width: 82 },
      { ...place, var: "buff1", label: "铁壁", x: 104, y: 18, width: 82 },
      { ...place, var: "buff2", label: "回春", x: 194, y: 18, width: 82 },
    ],
  },
  { ...barGround, var: "barBg", x: 210, y: 236, width: 300, height: 26, visible: false },
  { ...bar, var: "bar", x: 210, y: 236, width: 300, height: 26, visible: false },
  { type: "Box", var: "logBox", x: 110, y: 130, width: 500, height: 160, mouseEnabled: false },
  { type: "Image", var: "killImg", x: 200, y: -220, width: 320, height: 120, visible: false },
  {
    type: "Image",
    var: "centerBox",
    skin: "jiazuliansai/img_jmls_zhanling2.png",
    x: 130,
    y: -90,
    width: 460,
    height: 84,
    visible: false,
    child: [
      { ...heading, ...outlined, var: "ownTex", x: 30, y: 12, width: 80, text: "我方" },
      { ...heading, ...outlined, var: "txtAreaActionName", x: 104, y: 12, width: 70 },
      { ...heading, ...outlined, var: "txtAreaName", x: 170, y: 12, width: 220 },
      { ...heading, ...outlined, var: "imgAreaBig", text: "大据点", x: 170, y: 12, width: 220, color: "#ffd592" },
      { type: "HTMLDivElement", var: "decTex", x: 20, y: 50, width: 420, height: 28, mouseEnabled: false },
    ],
  },
  {
    type: "Box",
    var: "goTip",
    x: 110,
    y: -126,
    width: 500,
    height: 40,
    visible: false,
    child: [{ type: "HTMLDivElement", var: "txtTip", width: 500, height: 40, mouseEnabled: false }],
  },
  {
    type: "Box",
    var: "goTreasureRefreshTip",
    x: 720,
    y: -150,
    width: 520,
    height: 44,
    visible: false,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", width: 520, height: 44 },
      { type: "HTMLDivElement", var: "txtTreasureTip", y: 8, width: 520, height: 32, mouseEnabled: false },
    ],
  },
]) {}

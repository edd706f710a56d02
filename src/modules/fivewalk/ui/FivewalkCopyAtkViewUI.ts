/*
 * Lays out the screen of a run. The map, its five area buttons and its markers are all placed from
 * LEFT, TOP and the cell sizes in SMALL_MAP, so a change of scale moves them together. The markers
 * lie in a box of their own above the map, with the mouse off so that clicks reach the buttons
 * beneath. Below the team, the boss, the tokens and the line for an empty place share one plate
 * and overlap, so the view has to choose which of them is visible.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { FivewalkCopyHeadView } from "../FivewalkCopyHeadView";
import { HealthCom } from "../HealthCom";
import { SMALL_MAP } from "../realm";
import { line, outlined, plate } from "./realmParts";

/**
 * Cells along each side of the map that the picture covers.
 */
const COLUMNS = 64;
/**
 * With cells of 3.6 by 2.8, the map measures 230.4 by 179.2.
 */
const [WIDE, HIGH] = [COLUMNS * SMALL_MAP.cellWidth, COLUMNS * SMALL_MAP.cellHeight];
/** Where the small map lies, so that markers stand on the cells that they mean. */
const [LEFT, TOP] = [476, 330];
/**
 * The box of markers is moved left and up by half of this, 14, so a marker's x and y name the
 * point under its centre and not under its corner.
 */
const MARKER = 28;

/** The four altars and the centre on the small map, in cells. */
const areas = [
  [50, 34],
  [32, 52],
  [14, 34],
  [32, 16],
  [32, 34],
] as const;
/**
 * Half of this is taken off to centre a button on its cell: cell [50, 34] puts the corner at 50 *
 * 3.6 - 31 = 149 and 34 * 2.8 - 31 = 64.2.
 */
const AREA = 62;
/**
 * The part that the three markers share. Later children are drawn over earlier ones, so people0,
 * listed last, stays visible where markers meet.
 */
const marker = { type: "Image", width: MARKER, height: MARKER } as const;
/**
 * The type parameters keep the name and x as literals, so that item1 and item2 can become typed
 * members of the view; a plain string would lose them. The children have the same names in both
 * boxes and so must be looked up within their own box. At a width of 110, the places 8 and 118 set
 * the two side by side without a gap.
 */
const token = <V extends "item1" | "item2", X extends number>(name: V, x: X) =>
  ({
    type: "Box",
    var: name,
    x,
    width: 110,
    height: 112,
    mouseEnabled: true,
    child: [
      { type: "Image", name: "light", x: 18, width: 74, height: 74 },
      { type: "Image", name: "icon", x: 20, y: 2, width: 70, height: 70 },
      { ...outlined, name: "name", y: 76, width: 110, align: "center", fontSize: 20 },
    ],
  }) as const;

/** What stands over the world in the realm: the lord's life, a small map to go by, the team, and the tokens nearby. */
export class FivewalkCopyAtkViewUI extends layout(
  BaseView,
  { width: 720, height: 1280, centerX: 0, centerY: 0, mouseThrough: true },
  [
    { type: HealthCom, var: "hpCom", y: 136 },
    {
      type: "Box",
      var: "mapBox",
      x: LEFT,
      y: TOP,
      width: WIDE,
      height: HIGH,
      child: [
        { type: "Image", skin: "wuxinghuanjing/img_wxhj_ditu.png", width: WIDE, height: HIGH, mouseEnabled: true },
        ...areas.map(
          ([x, y], i) =>
            ({
              type: "Button",
              var: `btn${(i + 1) as 1 | 2 | 3 | 4 | 5}`,
              skin: "wuxinghuanjing/img_wxhj_quyu.png",
              stateNum: 1,
              x: x * SMALL_MAP.cellWidth - AREA / 2,
              y: y * SMALL_MAP.cellHeight - AREA / 2,
              width: AREA,
              height: AREA,
            }) as const,
        ),
      ],
    },
    {
      type: "Box",
      // Markers are told from the corner of the map.
      x: LEFT - MARKER / 2,
      y: TOP - MARKER / 2,
      width: WIDE,
      height: HIGH,
      mouseEnabled: false,
      child: [
        { ...marker, var: "people1", skin: "wuxinghuanjing/img_wxhj_duiyou.png" },
        { ...marker, var: "people2", skin: "wuxinghuanjing/img_wxhj_duiyou.png" },
        { ...marker, var: "people0", skin: "wuxinghuanjing/img_wxhj_ziji.png" },
      ],
    },
    { ...outlined, var: "curTex", x: LEFT, y: TOP - 36, width: 140, fontSize: 22, color: "#ffd592" },
    { ...outlined, var: "timeTex", x: LEFT + 130, y: TOP - 36, width: 100, align: "right", fontSize: 22 },
    {
      type: "Button",
      var: "attrBtn",
      skin: "wuxinghuanjing/btn_wxhj_wuxing.png",
      x: LEFT - 80,
      y: TOP + 4,
      width: 72,
      height: 72,
    },

    { type: FivewalkCopyHeadView, var: "role1", x: LEFT, y: TOP + 190 },
    { type: FivewalkCopyHeadView, var: "role2", x: LEFT, y: TOP + 260 },
    { type: FivewalkCopyHeadView, var: "role3", x: LEFT, y: TOP + 330 },

    {
      type: "Box",
      x: LEFT,
      y: TOP + 404,
      width: 236,
      height: 128,
      child: [
        { ...plate, width: 236, height: 128 },
        {
          type: "Box",
          var: "bossBox",
          width: 236,
          height: 128,
          child: [
            { type: "Image", var: "bossImg", x: 78, y: 6, width: 80, height: 80 },
            { ...outlined, var: "nameTex", y: 88, width: 236, align: "center", fontSize: 20 },
          ],
        },
        {
          type: "Box",
          var: "gatherBox",
          y: 8,
          width: 236,
          height: 112,
          child: [token("item1", 8), token("item2", 118)],
        },
        { ...line, var: "noTex", text: "此处没有五行令", y: 48, width: 236, align: "center", fontSize: 20 },
      ],
    },
    {
      type: "Box",
      var: "curBox",
      x: 302,
      y: 780,
      width: 116,
      height: 116,
      mouseEnabled: false,
      child: [
        { type: "Image", skin: "wuxinghuanjing/img_wxhj_caiji.png", width: 116, height: 116 },
        { type: "Image", var: "curImg", x: 18, y: 18, width: 80, height: 80 },
        { type: "Sprite", var: "maskSp", x: 58, y: 58 },
      ],
    },
    { type: "Box", var: "newsBox", width: 720, height: 1280, mouseEnabled: false },
  ],
) {}

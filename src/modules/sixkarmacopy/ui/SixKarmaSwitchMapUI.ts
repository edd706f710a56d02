/*
 * Describes the window for changing maps: three map buttons on top, two tabs below them, and a
 * grid of six areas. Area n goes to column (n - 1) % 3, and to the second row when n is above 3,
 * so area 5 lands at x 240, y 578. The parts within an area have a `name` and no `var`, since the
 * same names occur in all six boxes and must be looked up inside their own.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { note } from "./pathParts";

/**
 * These texts lie over the button of their area, so they leave the mouse to it. They stay hidden
 * until code has something to show.
 */
const small = {
  ...note,
  width: 170,
  height: 26,
  align: "center",
  fontSize: 18,
  visible: false,
  mouseEnabled: false,
} as const;

/** The part of a timed map that belongs to a sect. */
const area = <N extends 1 | 2 | 3 | 4 | 5 | 6>(n: N) =>
  ({
    type: "Box",
    var: `box${n}`,
    x: 40 + 200 * ((n - 1) % 3),
    y: 478 + (n > 3 ? 100 : 0),
    width: 180,
    height: 90,
    child: [
      {
        type: "Button",
        name: "btn",
        skin: `liudaolunhui/btn_ldlh_quyu${n}.png`,
        width: 180,
        height: 88,
      },
      { ...small, name: "txtNameNum", x: 5, y: 8 },
      { ...small, name: "txtNum", x: 5, y: 34 },
      { ...small, name: "txtNotOpen", x: 5, y: 60 },
    ],
  }) as const;

/**
 * Skin and `x` are added by each button.
 */
const map = { type: "Button", width: 186, height: 150 } as const;

/**
 * The buttons stand 201 apart, and `mapBoss2` is the leftmost, so the numbers do not follow the
 * places.
 */
export class SixKarmaSwitchMapUI extends layout(BaseDialog, { width: 660, height: 720 }, [
  { ...dialogFrame, width: 660, height: 720 },
  { ...dialogTitle, text: "地图切换", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...map, var: "mapBoss2", skin: "liudaolunhui/btn_ldlh_map6002.png", x: 36, y: 90 },
  { ...map, var: "mapBossCollect", skin: "liudaolunhui/btn_ldlh_map6000.png", x: 237, y: 90 },
  { ...map, var: "mapBoss1", skin: "liudaolunhui/btn_ldlh_map6003.png", x: 438, y: 90 },
  { ...note, var: "txtDescChoose", x: 40, y: 268, width: 580, align: "center", fontSize: 24, color: "#ffd592" },
  { ...pageTab, var: "tabSouth", label: "南岭魔窟", x: 166, y: 310 },
  { ...pageTab, var: "tabNorth", label: "北绝神殿", x: 342, y: 310 },
  { type: "Image", var: "imgSide", x: 40, y: 378, width: 580, height: 90 },
  area(1),
  area(2),
  area(3),
  area(4),
  area(5),
  area(6),
  { ...dialogHint, x: 130, y: 736, width: 400 },
]) {}

/*
 * Lays out a lucky wheel with ten cells in a circle, a blessing ring with a reward in the middle,
 * a ticker below, and two draw buttons with their costs. The wheel's parts are computed from one
 * middle point, and the cells from angleOf, which is exported along with that point so that other
 * code can use the same geometry.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CircularBaseItem } from "../../item/CircularBaseItem";
import { Ticker } from "../../widgets/Ticker";
import { ServiceTabs } from "../ServiceTabs";
import { ground, outlined, strong } from "./parts";

/**
 * Wheel, frame, cells, ring, reward and bar text are placed from this point and move together with
 * it.
 */
export const [MIDDLE_X, MIDDLE_Y] = [360, 420];
/**
 * The names run from item1 to item10 while cells count from 0, hence the number - 1 where the
 * cells are placed.
 */
const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
/**
 * SLOT is the edge length assumed for a cell; half of it turns a cell's centre into its top left
 * corner.
 */
const [RADIUS, SLOT] = [222, 100];
const RING = 192;
/** Where a cell stands, clockwise from straight up; cells count from 0. */
export const angleOf = (cell: number): number => 16 + 36 * cell;

/**
 * The angle runs clockwise from straight up and y grows downwards, so sine goes to x and cosine is
 * taken away from y. Cell 0 at 16 degrees has its centre about 61 right of and 213 above the
 * middle, which puts its corner near x 371, y 157. Ten cells 36 degrees apart close the circle.
 */
const placeOf = (cell: number) => {
  const angle = (angleOf(cell) * Math.PI) / 180;
  return { x: MIDDLE_X + RADIUS * Math.sin(angle) - SLOT / 2, y: MIDDLE_Y - RADIUS * Math.cos(angle) - SLOT / 2 };
};
/**
 * Builds a picture and a price text in a box that takes clicks. The const type parameters keep the
 * three names literal, so that the page's members are typed by them.
 */
const cost = <const B extends string, const I extends string, const T extends string>(
  box: B,
  image: I,
  text: T,
  x: number,
) =>
  ({
    type: "Box",
    var: box,
    x,
    y: 978,
    width: 200,
    height: 40,
    mouseEnabled: true,
    child: [
      { type: "Image", var: image, x: 36, width: 40, height: 40 },
      { ...strong, ...outlined, var: text, x: 84, y: 4, width: 116 },
    ],
  }) as const;

/**
 * frameImg is anchored at its centre, so its x and y are the middle itself and a rotation turns it
 * around the wheel; the other pictures are placed by their corner. ringImg lies exactly over its
 * ground, and its child maskSp is a mask: what is drawn there decides how much of the ring shows.
 */
export class FactionWealViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "家族福利", bold: true },
  {
    type: "Image",
    skin: "jiumen/bg_jm_zhuanpan.png",
    x: MIDDLE_X - 292,
    y: MIDDLE_Y - 292,
    width: 584,
    height: 584,
  },
  {
    type: "Image",
    var: "frameImg",
    skin: "jiumen/img_jm_xuanzhong.png",
    x: MIDDLE_X,
    y: MIDDLE_Y,
    width: 560,
    height: 560,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  ...SLOTS.map((number) => ({ type: CircularBaseItem, var: `item${number}`, ...placeOf(number - 1) }) as const),
  {
    type: "Image",
    skin: "jiumen/img_jm_zhufudi.png",
    x: MIDDLE_X - RING / 2,
    y: MIDDLE_Y - RING / 2,
    width: RING,
    height: RING,
  },
  {
    type: "Image",
    var: "ringImg",
    skin: "jiumen/img_jm_zhufu.png",
    x: MIDDLE_X - RING / 2,
    y: MIDDLE_Y - RING / 2,
    width: RING,
    height: RING,
    child: [{ type: "Sprite", var: "maskSp", renderType: "mask" }],
  },
  { type: BaseItem, var: "rewardIcon", x: MIDDLE_X - 42, y: MIDDLE_Y - 52, scaleX: 0.84, scaleY: 0.84 },
  {
    ...strong,
    ...outlined,
    var: "barTxt",
    x: MIDDLE_X - 100,
    y: MIDDLE_Y + 34,
    width: 200,
    align: "center",
    fontSize: 20,
  },

  { ...ground, x: 90, y: 728, width: 540, height: 128 },
  { type: Ticker, var: "severPanel", x: 110, y: 736, width: 500, height: 112 },
  {
    type: "CheckBox",
    var: "selectjump",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 290,
    y: 866,
    width: 32,
    height: 32,
    label: "跳过动画",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { ...jadeButton, var: "oneBtn", x: 130, y: 904 },
  { ...goldButton, var: "tenBtn", label: "抽奖十次", x: 390, y: 904 },
  cost("onePropBox", "onePropImg", "onePropTxt", 130),
  cost("tenPropBox", "tenPropImg", "tenPropTxt", 390),
  { type: ServiceTabs, var: "tabs", x: 36, y: 1040 },
]) {}

/*
 * Lays out the elixir view: four elixirs around the middle, a box for attributes below them and
 * the shared growth step at the bottom.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { GrowthStep } from "../../widgets/GrowthStep";
import { SixSectsFaXiangItem } from "../SixSectsFaXiangItem";
import { rowGround } from "./parts";

/** Two elixirs on each side of the golden body. */
const places = [
  [1, 56, 196],
  [2, 560, 196],
  [3, 56, 430],
  [4, 560, 430],
] as const;

/**
 * Spreading the places yields item1 to item4, and the const assertion keeps those names as literal
 * types instead of plain strings.
 */
export class SixSectsFaXiangViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "liuzhuanyangcheng/floor_lzyc_faxiang.jpg" },
  { type: "Text", var: "titleTxt", text: "六派法相", bold: true },
  ...places.map(([place, x, y]) => ({ type: SixSectsFaXiangItem, var: `item${place}`, x, y }) as const),
  { ...rowGround, x: 40, y: 706, width: 640, height: 190 },
  { type: "Box", var: "attriBox", x: 66, y: 722, width: 600, height: 160 },
  { type: GrowthStep, var: "step", x: 260, y: 912 },
]) {}

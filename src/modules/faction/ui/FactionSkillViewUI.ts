/*
 * Places six skill items as a hexagon in the upper part of a 720 by 1280 page, and under them a
 * panel with a name, two values joined by an arrow, a cost and a button. The class body is empty:
 * the node list given to layout is the whole content, and var names the nodes that code can reach.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { FactionSkillItem } from "../FactionSkillItem";
import { ServiceTabs } from "../ServiceTabs";
import { body, ground, heading, outlined, strong } from "./parts";

/** Around the shrine in the middle of the hall. */
const PLACES = [
  [285, 178],
  [508, 290],
  [508, 500],
  [285, 612],
  [62, 500],
  [62, 290],
] as const;
/**
 * The union type lets the compiler refuse a place outside the six of PLACES. As an example, at(1)
 * stands at x 508, y 290.
 */
const at = (place: 0 | 1 | 2 | 3 | 4 | 5) =>
  ({ type: FactionSkillItem, x: PLACES[place][0], y: PLACES[place][1] }) as const;
/**
 * Shared by nowTxt and nextTxt, so that both stay on one line; x is left to them.
 */
const value = { ...strong, y: 862, width: 250, fontSize: 26 } as const;

/**
 * costImg, costTxt and fullTxt lie over the same spot, and nothing here hides one of them, so code
 * that fills the page has to choose.
 */
export class FactionSkillViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "jiumen/bg_jm_jineng.jpg" },
  { type: "Text", var: "titleTxt", text: "家族技能", bold: true },
  { ...at(0), var: "skill0" },
  { ...at(1), var: "skill1" },
  { ...at(2), var: "skill2" },
  { ...at(3), var: "skill3" },
  { ...at(4), var: "skill4" },
  { ...at(5), var: "skill5" },
  { ...ground, x: 30, y: 796, width: 660, height: 232 },
  { ...heading, ...outlined, var: "nameTxt", x: 60, y: 814, width: 400 },
  { ...value, var: "nowTxt", x: 60 },
  {
    type: "Image",
    var: "arrowImg",
    skin: "common/icon_zongzi_jiantougreen.png",
    x: 330,
    y: 864,
    width: 26,
    height: 26,
  },
  { ...value, var: "nextTxt", x: 380, color: "#2be45c" },
  { type: "Image", var: "costImg", x: 60, y: 944, width: 40, height: 40 },
  { ...strong, var: "costTxt", x: 110, y: 948, width: 260 },
  { ...goldButton, var: "btn", label: "升级", x: 456, y: 926 },
  { ...body, var: "fullTxt", text: "已达最高等级", x: 60, y: 948, width: 260, fontSize: 24 },
  { type: ServiceTabs, var: "tabs", x: 36, y: 1040 },
]) {}

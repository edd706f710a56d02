/*
 * Lays out the souls screen of a growth line. Four soul icons stand in two columns over the
 * drawing, and below them come the name, power, attributes and raising step of a soul. The title,
 * tabs and buttons are shared with the other two screens through faceParts.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { GrowthStep } from "../../widgets/GrowthStep";
import { BinghunItem } from "../BinghunItem";
import { about, caption, close, link, tabs, title } from "./faceParts";

const LEFT = 100;
/**
 * With icons 146 wide, 474 + 146 = 620 leaves 100 free at the right, the same as LEFT.
 */
const RIGHT = 474;

/** The souls stand around the thing that they live in, the third at the bottom left. */
export class ImmortalFuhunViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Box", var: "fuhunPanel", width: 720, height: 700 },
  title,
  close,
  ...tabs,
  about,
  { type: BinghunItem, var: "binghun_1", x: LEFT, y: 216 },
  { type: BinghunItem, var: "binghun_2", x: RIGHT, y: 216 },
  { type: BinghunItem, var: "binghun_3", x: LEFT, y: 434 },
  { type: BinghunItem, var: "binghun_4", x: RIGHT, y: 434 },
  { ...caption, var: "soulTxt", y: 640, fontSize: 30 },
  { type: CompPower, var: "atkMsz", centerX: 0, y: 684 },
  { ...link, var: "sumAttrBtn", x: 596, y: 700 },
  { type: AttrLines, var: "attrLines", x: 40, y: 750 },
  { type: GrowthStep, var: "step", x: 260, y: 914 },
  { ...caption, var: "refineConTxt", y: 1046, fontSize: 22, color: "#ff9b37" },
]) {}

/*
 * Lays out one soul slot: a base that takes the tap, an icon, stars and a red dot. The state
 * picture covers the same 92 by 92 square as the base, so it has to be hidden for the icon to be
 * seen.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { SpiritStars } from "../SpiritStars";

export class GodSoulSlotUI extends layout(BaseView, { width: 106, height: 112 }, [
  {
    type: "Image",
    var: "btn",
    name: "btn",
    skin: "tongling/img_lingpo_di.png",
    x: 7,
    width: 92,
    height: 92,
    mouseEnabled: true,
  },
  { type: "Image", var: "icon", x: 20, y: 13, width: 66, height: 66 },
  { type: SpiritStars, var: "stars", y: 86, scaleX: 0.41, scaleY: 0.41 },
  {
    type: "Image",
    var: "stateImg",
    name: "stateImg",
    skin: "tongling/img_lingpo_suo.png",
    x: 7,
    width: 92,
    height: 92,
  },
  { ...redDot, var: "dot", name: "dot", x: 76, y: -4 },
]) {}

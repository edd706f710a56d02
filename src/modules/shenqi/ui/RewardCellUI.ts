import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/** A reward of a record; its parts are found by their names. */
export class RewardCellUI extends layout(BaseView, { width: 120, height: 120 }, [
  { type: BaseItem, name: "baseItem", x: 10, y: 10 },
  { type: "Image", name: "imgGot", skin: "common/img_common_yilingqu.png", x: 8, y: 32, width: 104, height: 60 },
  { ...redDot, name: "imgRed", x: 96, y: -2 },
]) {}

/*
 * Lays out the page that skin pages build on: a large figure with its quality, stars, name and
 * values above, and a framed area for cards and cost below. The parts with a `var` are the ones
 * code can reach by name. The frame runs from 744 to 1138, and the cost, 176 high from 962, ends
 * exactly at its lower edge.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CommonShareBtn } from "../../widgets/CommonShareBtn";
import { CompPageTabList } from "../../widgets/CompPageTabList";
import { CompPower } from "../../widgets/CompPower";
import { CompShenJia } from "../../widgets/CompShenJia";
import { SkinCost } from "../skin/SkinCost";
import { actionFrame, namePlate, pageTitle, plateText } from "./pageParts";

const star = { type: "Image", x: 646, width: 48, height: 48 } as const;
/**
 * Stars are 48 high, which leaves a gap of 4. The fifth starts at 178 + 208 = 386 and ends at 434,
 * just above the share button at 436.
 */
const STAR_STEP = 52;

export class CardPageUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Image", var: "partnerQualityBG", x: 130, y: 160, width: 460, height: 460, alpha: 0.5 },
  { type: "Box", var: "conAvatar", width: 720, height: 640, mouseEnabled: false },
  { ...pageTitle, var: "funcName" },
  { type: CompPageTabList, var: "compPageTab", x: 120, y: 102 },
  { type: "Image", var: "partnerQualityIcon", x: 20, y: 172, width: 118, height: 60 },
  { ...star, var: "iconStar1", y: 178 },
  { ...star, var: "iconStar2", y: 178 + STAR_STEP },
  { ...star, var: "iconStar3", y: 178 + STAR_STEP * 2 },
  { ...star, var: "iconStar4", y: 178 + STAR_STEP * 3 },
  { ...star, var: "iconStar5", y: 178 + STAR_STEP * 4 },
  { type: CommonShareBtn, var: "btnShare", x: 620, y: 436 },
  { ...namePlate, x: 195, y: 620, child: [{ ...plateText, var: "txtRideName", width: 330 }] },
  { type: CompPower, var: "compPower", x: 184, y: 680 },
  { type: CompShenJia, var: "compSHenjia", x: 410, y: 680 },
  { ...actionFrame, y: 744, height: 394 },
  { type: "Box", var: "listCon", x: 42, y: 750, width: 635, height: 205 },
  { type: SkinCost, var: "cost", x: 40, y: 962 },
]) {}

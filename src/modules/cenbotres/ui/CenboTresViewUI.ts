/*
 * Lays out the event's window from top to bottom: title, points and time left, the bar with its
 * milestones, the days, the type tabs and the list of claims. `pointsBox` and `daysBox` start
 * empty; CenboTresPanel fills them.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { ClaimList } from "../../widgets/ClaimList";
import { CompPageTabList } from "../../widgets/CompPageTabList";

const text = { type: "Text", fontSize: 22, color: "#ffffff", stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * The bar sits 3 inside its 620 wide track, which leaves 614. CenboTresPanel multiplies that same
 * number by the share reached, so BAR_WIDTH there must follow a change here.
 */
export class CenboTresViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { ...pageTitle, var: "titleTxt" },
  { type: "Image", skin: "claims/bg_claims.jpg", x: 24, y: 116, width: 672, height: 92 },
  { ...text, var: "activeTxt", x: 48, y: 132, width: 400, fontSize: 28, bold: true, color: "#ffe9b8" },
  { ...text, var: "endTxt", x: 48, y: 172, width: 500, color: "#2be45c" },
  { ...actionFrame, y: 216, height: 164 },
  { type: "Image", skin: "treasure/pro_xingyun_bg.png", x: 50, y: 312, width: 620, height: 18 },
  { type: "Image", var: "barImg", skin: "treasure/pro_xingyun.png", x: 53, y: 315, width: 614, height: 12 },
  { type: "Box", var: "pointsBox", x: 20, y: 236, width: 680, height: 130 },
  { type: "Box", var: "daysBox", x: 30, y: 392, width: 660, height: 96 },
  { type: CompPageTabList, var: "typeTabs", x: 30, y: 492 },
  { type: ClaimList, var: "list", x: 30, y: 560, width: 660, height: 570 },
]) {}

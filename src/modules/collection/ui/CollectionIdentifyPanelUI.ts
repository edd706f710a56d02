/*
 * Lays out the appraisal page, with four places one below the other and the appraisal level with
 * its growth step beneath them.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { GrowthStep } from "../../widgets/GrowthStep";
import { AppraisalSlot } from "../AppraisalSlot";

/**
 * `place` counts from 0 while the names count from 1, so `slot1` has place 0.
 */
const slot = { type: AppraisalSlot, x: 20 } as const;
const FIRST = 118;
/**
 * A slot is 146 high, which leaves a gap of 12. The four begin at 118, 276, 434 and 592, and the
 * last ends at 738, above the frame at 776.
 */
const STEP = 158;
const line = { type: "Text", x: 50, width: 380, fontSize: 24, color: "#b8bfc9" } as const;

export class CollectionIdentifyPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "ride/bg_collection.jpg" },
  { ...pageTitle, text: "鉴宝" },
  { ...slot, var: "slot1", y: FIRST, place: 0 },
  { ...slot, var: "slot2", y: FIRST + STEP, place: 1 },
  { ...slot, var: "slot3", y: FIRST + STEP * 2, place: 2 },
  { ...slot, var: "slot4", y: FIRST + STEP * 3, place: 3 },
  { ...actionFrame, y: 776, height: 330 },
  { type: "Text", var: "levelTxt", x: 50, y: 806, width: 380, fontSize: 34, bold: true, color: "#ffd592" },
  { ...line, var: "savedTxt", y: 866 },
  { ...line, var: "nextTxt", y: 904, color: "#2be45c" },
  { ...line, text: "每次鉴定都能获得鉴宝心得，\n积累心得可提升鉴宝等级。", y: 968, height: 80, leading: 10 },
  { type: GrowthStep, var: "step", x: 460, y: 830 },
  { ...redDot, var: "dotLevel", x: 644, y: 936 },
]) {}

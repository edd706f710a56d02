/*
 * Lays out the dialog of the trial hunt as data. Shared parts are spread first, so the keys after
 * them win. The dialog class reaches the parts through their var names, which must stay in step
 * with it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Starting at 50 with a width of 560 leaves 50 on the right as well, in a dialog 660 wide.
 */
const text = { type: "Text", width: 560, x: 50, align: "center", fontSize: 24, wordWrap: true, leading: 8 } as const;
const cost = { type: "Image", width: 36, height: 36, y: 552 } as const;
const costText = { type: "Text", y: 556, width: 120, height: 30, fontSize: 24, valign: "middle", bold: true } as const;

/**
 * The digit in costImg0, costTxt0, costImg1 and costTxt1 is the grade, from which the dialog
 * builds these names. freeImg is a child of oneBtn, so its position counts from the button.
 */
export class LilianXunBaoWealAlertUI extends layout(BaseDialog, { width: 660, height: 620 }, [
  { ...dialogFrame, width: 660, height: 620 },
  { ...dialogTitle, text: "试炼寻宝", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...text, text: "每日通关任意副本后，可免费寻宝一次", y: 92, color: "#ffd592" },
  { ...text, var: "stateTxt", y: 130, color: "#b8bfc9" },
  {
    type: "List",
    var: "list",
    x: 48,
    y: 184,
    width: 580,
    height: 240,
    repeatX: 5,
    spaceX: 16,
    spaceY: 20,
    cell: BaseItem,
  },
  { ...jadeButton, var: "oneBtn", x: 90, y: 466, child: [{ ...redDot, var: "freeImg", x: 180, y: -8 }] },
  { ...goldButton, var: "tenBtn", label: "寻宝10次", x: 370, y: 466 },
  { ...cost, var: "costImg0", x: 140 },
  { ...costText, var: "costTxt0", x: 182 },
  { ...cost, var: "costImg1", x: 420 },
  { ...costText, var: "costTxt1", x: 462 },
  { ...dialogHint, x: 130, y: 640, width: 400 },
]) {}

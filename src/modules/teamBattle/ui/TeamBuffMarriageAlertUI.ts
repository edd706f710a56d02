/*
 * Lays out the marriage halo's dialog: two member icons, 120 apart, over one block of text with 40
 * free on either side.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { haloFrame, haloMember } from "./teamHalos";

export class TeamBuffMarriageAlertUI extends layout(BaseDialog, { width: 600, height: 560 }, [
  ...haloFrame("情缘光环", "鸳鸯祝福", 1023001),
  { ...haloMember, x: 195 },
  { ...haloMember, var: "iconMarriage1", x: 315 },
  { type: "HTMLDivElement", var: "txtContent", x: 40, y: 276, width: 520, height: 170, mouseEnabled: false },
]) {}

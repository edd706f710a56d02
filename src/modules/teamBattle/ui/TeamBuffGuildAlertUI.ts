/*
 * Lays out the guild halo's dialog, with three member icons above two columns of text.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { haloFrame, haloMember } from "./teamHalos";

/**
 * The icons stand 120 apart. Both columns are 270 wide and meet at 300, the middle of the dialog.
 */
export class TeamBuffGuildAlertUI extends layout(BaseDialog, { width: 600, height: 560 }, [
  ...haloFrame("家族光环", "群贤祝福", 1022001),
  { ...haloMember, x: 135 },
  { ...haloMember, var: "iconMarriage1", x: 255 },
  { ...haloMember, var: "iconMarriage2", x: 375 },
  { type: "HTMLDivElement", var: "txtContent1", x: 30, y: 280, width: 270, height: 160, mouseEnabled: false },
  { type: "HTMLDivElement", var: "txtContent2", x: 300, y: 280, width: 270, height: 160, mouseEnabled: false },
]) {}

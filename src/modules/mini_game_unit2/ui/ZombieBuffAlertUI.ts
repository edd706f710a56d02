/*
 * Lays out a dialog of 640 by 800 in two parts: listBuff for the choices on top and, under a
 * heading, listOwn for what is already owned. Both boxes are empty here and rely on other code to
 * fill them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", mouseEnabled: false, fontSize: 24, color: "#b8bfc9" } as const;

export class ZombieBuffAlertUI extends layout(BaseDialog, { width: 640, height: 800 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "选择一项强化", x: 120, width: 400 },
  { type: "Box", var: "listBuff", x: 30, y: 92, width: 580, height: 480 },
  { ...text, text: "已有强化", y: 590, width: 640, align: "center", bold: true, color: "#ffd592" },
  { type: "Box", var: "listOwn", x: 50, y: 630, width: 540, height: 150 },
]) {}

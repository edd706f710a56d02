/*
 * Lays out a full-size dialog with a turning light, a box for the model, a name and the shared
 * hint. The light stands before the box so that the model is drawn over it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { TurningLight } from "../../widgets/TurningLight";

export class SecretaryShowUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { type: TurningLight, x: 360, y: 620 },
  { type: "Box", var: "modelBox", mouseEnabled: false },
  {
    type: "Text",
    var: "txtName",
    x: 110,
    y: 200,
    width: 500,
    align: "center",
    fontSize: 44,
    bold: true,
    stroke: 4,
    strokeColor: "#14100c",
  },
  { ...dialogHint, x: 160, y: 1090, width: 400 },
]) {}

/*
 * Holds the one list that Climb fills, with a FloorStep as its cell.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { FloorStep } from "../FloorStep";

export class ClimbUI extends layout(BaseView, { width: 330, height: 450 }, [
  { type: "List", var: "list", width: 330, height: 450, spaceY: 4, cell: FloorStep },
]) {}

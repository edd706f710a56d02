import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

/** The room below the buttons reaches to the edge of the result. */
export class CompBtnLeaveUI extends layout(BaseView, { width: 720, height: 154 }, [
  { ...jadeButton, var: "otherBtn", y: 20 },
  { ...goldButton, var: "mainBtn", y: 20 },
]) {}

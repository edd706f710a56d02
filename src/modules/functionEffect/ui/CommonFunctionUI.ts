/*
 * Lays out a single HTML text field that fills the whole view.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CommonFunctionUI extends layout(BaseView, { width: 560, height: 40 }, [
  { type: "HTMLDivElement", var: "desTex", width: 560, height: 40 },
]) {}

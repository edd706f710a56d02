/*
 * Lays out a low strip with one HTML text, indented 90 on both sides.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class ReviveCompDesUI extends layout(BaseView, { width: 720, height: 60 }, [
  { type: "HTMLDivElement", var: "ruleTxt", x: 90, width: 540, mouseEnabled: false },
]) {}

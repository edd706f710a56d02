/*
 * Places the shared countdown dial near the middle of a full-width view.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { dialNodes } from "./dialNodes";

export class ReviveCompTimeUI extends layout(BaseView, { width: 720, height: 236 }, dialNodes(362, 146)) {}

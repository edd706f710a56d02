/*
 * Places the shared countdown dial near the right edge; mouseThrough lets clicks beside it reach
 * what lies below.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { dialNodes } from "./dialNodes";

export class ReviveTimeWidgetUI extends layout(
  BaseView,
  { width: 720, height: 236, right: 0, top: 253, mouseThrough: true },
  dialNodes(632, 146),
) {}

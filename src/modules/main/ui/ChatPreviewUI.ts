/*
 * Lays out a preview, hidden at first, whose rich text sits in a panel 84 high.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The ground is held at the lower edge and gets no height here.
 */
export class ChatPreviewUI extends layout(BaseView, { width: 386, height: 92, visible: false }, [
  { type: "Image", var: "groundImg", skin: "common/alpha_60.png", width: 386, bottom: 0 },
  {
    type: "Panel",
    y: 4,
    width: 386,
    height: 84,
    mouseThrough: true,
    child: [{ type: "HTMLDivElement", var: "linesHtml", x: 10, width: 370, mouseEnabled: false }],
  },
]) {}

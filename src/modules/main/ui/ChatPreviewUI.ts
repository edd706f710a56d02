import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const line = { type: "HTMLDivElement", x: 10, width: 390, height: 26, mouseEnabled: false } as const;

export class ChatPreviewUI extends layout(BaseView, { width: 410, height: 92, visible: false }, [
  { type: "Image", skin: "common/alpha_60.png", width: 410, height: 92 },
  {
    type: "Panel",
    width: 400,
    height: 92,
    mouseThrough: true,
    child: [
      { ...line, var: "line1", y: 6 },
      { ...line, var: "line2", y: 34 },
      { ...line, var: "line3", y: 62 },
    ],
  },
]) {}

/*
 * Lays out the dialog for picking a face: two tabs, an empty box for the faces and a bottom line
 * about how many sends are left.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Spread first in the texts of the bottom line, so a key written after it wins: timeTxt turns
 * green that way while its neighbours stay grey.
 */
const note = { type: "Text", fontSize: 20, color: "#b8bfc9" } as const;

export class ChatFaceViewUI extends layout(BaseDialog, { width: 720, height: 400 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...pageTab, var: "normalBtn", label: "普通", x: 30, y: 11 },
  { ...pageTab, var: "expertBtn", label: "高级", x: 193, y: 11 },
  { type: "Box", var: "listBox", x: 34, y: 92, width: 652, height: 240 },
  {
    type: "Box",
    var: "timeBox",
    y: 346,
    width: 720,
    child: [
      { ...note, text: "剩余发送高级表情次数:", x: 34 },
      { ...note, var: "timeTxt", text: "0/4", x: 246, color: "#2be45c" },
      { ...note, text: "SVIP4无限制", x: 486, width: 200, align: "right" },
    ],
  },
]) {}

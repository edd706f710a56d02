/*
 * Lays out the notice that shows two heads side by side over a picture, with their names as rich
 * text below. The effect box comes first, so effects play behind the rest.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { CompHead } from "../../widgets/CompHead";

export class MarriageNoticeAlertUI extends layout(BaseDialog, { width: 720, height: 420 }, [
  { type: "Box", var: "effectBox", width: 720, height: 420 },
  { type: "Image", skin: "qingyuan/img_qingyuan_xijie.png", x: 120, width: 480, height: 420 },
  { type: CompHead, var: "head1", x: 204, y: 150 },
  { type: CompHead, var: "head2", x: 404, y: 150 },
  { type: "HTMLDivElement", var: "htmlName", x: 210, y: 286, width: 300, height: 60 },
]) {}

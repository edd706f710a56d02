import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** A line of news that rises and fades. */
export class JiazuGameAtkItemUI extends layout(BaseView, { width: 500, height: 36 }, [
  { type: "Image", var: "logImg", skin: "common/img_common_heidi.png", right: 0, width: 500, height: 36 },
  { type: "HTMLDivElement", var: "logTex", width: 490, height: 32, y: 4, mouseEnabled: false },
]) {}

import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** Its middle is where the finger first touched. */
export class StickViewUI extends layout(BaseView, { width: 0, height: 0, mouseEnabled: false }, [
  { type: "Image", skin: "zhujiemian/img_zjm_yaogandi.png", x: -90, y: -90, width: 180, height: 180 },
  { type: "Image", var: "knob", skin: "zhujiemian/img_zjm_yaogan.png", x: -36, y: -36, width: 72, height: 72 },
]) {}

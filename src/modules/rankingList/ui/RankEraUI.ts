import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** A ranked value in letters of its own. */
export class RankEraUI extends layout(BaseView, { width: 200, height: 40, mouseEnabled: false }, [
  { type: "Image", var: "eraImg", y: 2, width: 62, height: 34 },
  { type: "FontClip", var: "eraTex", x: 68, y: 2, scaleX: 0.8, scaleY: 0.8 },
]) {}

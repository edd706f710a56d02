/*
 * A view that is nothing but one share button, which fills its 64 by 64 pixels.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CommonShareBtnUI extends layout(BaseView, { width: 64, height: 64 }, [
  { type: "Button", var: "btnShare", skin: "common/btn_common_fenxiang.png", width: 64, height: 64 },
]) {}

/*
 * Puts the cooldown picture last, so that it covers the icon. The width of 106 is that of skillBox
 * in ZombieGameViewUI, whose height holds three.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class ZombieSkillIconUI extends layout(BaseView, { width: 106, height: 106, mouseEnabled: false }, [
  { type: "Image", skin: "zombie/img_jineng_di.png", width: 106, height: 106 },
  { type: "Image", var: "iconImg", x: 11, y: 11, width: 84, height: 84 },
  { type: "Image", var: "cdImg", skin: "zombie/img_jineng_lengque.png", x: 7, y: 7, width: 92, height: 92 },
]) {}

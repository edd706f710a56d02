/*
 * Stacks two HTML lines over the full width, killerTxt above lineTxt, neither of which takes the
 * mouse.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class ReviveCompTargetUI extends layout(BaseView, { width: 720, height: 44 }, [
  { type: "HTMLDivElement", var: "killerTxt", width: 720, height: 32, mouseEnabled: false },
  { type: "HTMLDivElement", var: "lineTxt", y: 38, width: 720, height: 32, mouseEnabled: false },
]) {}

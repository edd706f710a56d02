import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { runePlace } from "./parts";

/** A place for a rune. */
export class RuneInlayItemUI extends layout(BaseView, { width: 100, height: 112, mouseEnabled: true }, runePlace) {}

import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** Nothing but the room in which gains rise. */
export class KunLunGainViewUI extends layout(BaseView, { width: 400, height: 500, mouseEnabled: false }, []) {}

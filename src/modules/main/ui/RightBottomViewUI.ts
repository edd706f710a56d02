import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../MainPanel";

/** Nothing but a corner from which the buttons hang. */
export class RightBottomViewUI extends layout(MainPanel, { width: 90, height: 0, right: 0, bottom: 685 }, []) {}

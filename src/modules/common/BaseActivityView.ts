import { BaseView } from "../core/BaseView";
import { activitySkin } from "./activitySkin";

/** The base of panels whose activity has several editions. */
export class BaseActivityView extends activitySkin(BaseView) {}

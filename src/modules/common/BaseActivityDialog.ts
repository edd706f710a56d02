import { BaseDialog } from "../core/BaseDialog";
import { activitySkin } from "./activitySkin";

/** The base of dialogs whose activity has several editions. */
export class BaseActivityDialog extends activitySkin(BaseDialog) {}

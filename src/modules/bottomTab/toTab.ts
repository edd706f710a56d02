import type { Way } from "../core/windowRules";
import { BottomTabCtrl } from "./BottomTabCtrl";

/** A function leads to its page among the tabs, with the item that the player wants to use there. */
export const toTab =
  (windowId: number): Way =>
  (_funcId, itemId) => {
    BottomTabCtrl.instance.openTabByPanel(windowId, itemId);
    return 0;
  };

import { WindowManager } from "./WindowManager";

/** Opens a window of another feature, which may not be there yet. */
export function openIfBuilt(windowId: number, param: unknown = null): void {
  if (WindowManager.instance.getWindowConfigById(windowId)) WindowManager.instance.open(windowId, param);
}

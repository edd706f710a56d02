import { PANEL, WindowConfig } from "./WindowConfig";
import { WindowManager } from "./WindowManager";

const CLOSES_OTHERS = 1;

/** Whether a window fills the screen. */
export function isCovered(): boolean {
  const config = WindowConfig.instance;
  return config.ids.some((id) => {
    const row = config.getWindowConfigById(id);
    return row?.[1] === PANEL && row[4] === CLOSES_OTHERS && WindowManager.instance.isOpened(id);
  });
}

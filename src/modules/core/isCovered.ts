import { DIALOG, PANEL, WindowConfig, type WindowRow } from "./WindowConfig";
import { WindowManager } from "./WindowManager";

const CLOSES_OTHERS = 1;

/** Whether a window fills the screen. */
export const isCovered = (): boolean => isAnyOpen((row) => row[1] === PANEL && row[4] === CLOSES_OTHERS);

/** Whether a dialog waits for the player. */
export const hasDialog = (): boolean => isAnyOpen((row) => row[1] === DIALOG);

function isAnyOpen(test: (row: WindowRow) => boolean): boolean {
  const config = WindowConfig.instance;
  return config.ids.some((id) => {
    const row = config.getWindowConfigById(id);
    return !!row && test(row) && WindowManager.instance.isOpened(id);
  });
}

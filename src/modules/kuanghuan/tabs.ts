/*
 * Gives the three revelry dialogs their common tabs and countdown. A view passes itself as Tabbed,
 * and the index of a button leads to the page at the same place in pages. Turning a page closes
 * one window and opens another.
 */
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { updateCdTxt } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { KuangHuanModel } from "./KuangHuanModel";

/** The pages of the revelry, as their tabs stand beside each other. */
export const pages = [
  { funcId: 27260, windowId: 2509, redPoint: "kuanghuanLoginRP" },
  { funcId: 27250, windowId: 2510, redPoint: "kuanghuanLotteryRP" },
  { funcId: 27270, windowId: 2529, redPoint: "kuanghuanLimitRP" },
] as const;

/**
 * Width of the dialog and the space between two tabs.
 */
const [WIDTH, GAP] = [700, 10];

export interface Tabbed {
  readonly btnLogin: Button;
  readonly btnLottery: Button;
  readonly btnLimit: Button;
  readonly RPLogin: Image;
  readonly RPLottery: Image;
  readonly RPLimit: Image;
  readonly timeTex: Text;
}

/**
 * Must keep the order of pages, since tabs and pages are joined by index.
 */
export const tabsOf = ({ btnLogin, btnLottery, btnLimit }: Tabbed): readonly Button[] => [
  btnLogin,
  btnLottery,
  btnLimit,
];

/** Only pages that are open have a tab; the one that is shown stands out. */
export function showTabs(view: Tabbed, shown: number): void {
  const tabs = tabsOf(view).filter((tab, i) => {
    tab.selected = pages[i]?.windowId === shown;
    // The assignment both shows or hides the tab and is the answer for the filter.
    return (tab.visible = FuncOpenModel.instance.getFuncIsOpen(pages[i]?.funcId ?? 0));
  });
  // Starts at -GAP because the last tab has no gap after it. Three tabs of 160 take 500 and stand
  // at 100, 270 and 440; two take 330 and stand at 185 and 355.
  const width = tabs.reduce((sum, tab) => sum + tab.width + GAP, -GAP);
  for (const [i, tab] of tabs.entries()) tab.x = (WIDTH - width) / 2 + i * (tab.width + GAP);
}

export function turnTo(index: number, from: number): void {
  const page = pages[index];
  // A click on the tab of the shown page does nothing.
  if (!page || page.windowId === from) return;
  WindowManager.instance.close(from);
  WindowManager.instance.open(page.windowId);
}

/** Pages show it anew every so many milliseconds. */
export const SECOND = 1000;

export function showEnd(text: Text): void {
  updateCdTxt(text, KuangHuanModel.instance.end);
  // Relies on updateCdTxt having just written the bare time; otherwise the prefix would pile up
  // with each tick.
  text.text = `活动倒计时：${text.text}`;
}

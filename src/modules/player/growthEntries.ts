/*
 * Describes the buttons that lead from the role panel to other systems, and decides whether each
 * is shown and how it opens. PlayerPanel walks the table, asks isEntryShown on opening and calls
 * openEntry on a click.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { WindowManager } from "../core/WindowManager";
import { fightTalismanFacts } from "../fight_talisman/facts";
import { glovesFacts } from "../gloves/facts";
import { moneyCatFacts } from "../money_cat/facts";
import { zhizunFacts } from "../shangyehua/facts";

/** A way from the role panel into a system that makes the role stronger. */
export interface GrowthEntry {
  /**
   * An entry names either a window or a function; where both are given, the window wins.
   */
  readonly windowId?: number;
  readonly funcId?: number;
  /** Grey until the player has bought it. */
  readonly isOwned?: () => boolean;
  readonly hiddenInReview?: boolean;
}

/**
 * Each key must be the name of a button on PlayerPanel, which looks it up by that name.
 */
export const growthEntries = {
  fuwenImg: { windowId: 135 },
  immortalsBtn: { windowId: 901402 },
  wingBtn: { windowId: 1011 },
  artifactBtn: { funcId: 123 },
  skyEyeBtn: { windowId: 901406 },
  tattooBtn: { windowId: 1013 },
  RideBtn: { windowId: 126 },
  suitImg: { windowId: 304 },
  fasionImg: { windowId: 442 },
  fightTalismanImg: { windowId: 379, isOwned: () => fightTalismanFacts.isOwned(), hiddenInReview: true },
  moneyCatImg: { windowId: 381, isOwned: () => moneyCatFacts.isOwned(), hiddenInReview: true },
  glovesBtn: { funcId: 241, isOwned: () => glovesFacts.isOwned(), hiddenInReview: true },
  zhizunBtn: { windowId: 351, isOwned: () => zhizunFacts.isActive(), hiddenInReview: true },
} satisfies Readonly<Record<string, GrowthEntry>>;

/** Whether the entry leads anywhere for this player now. */
export function isEntryShown({ windowId = 0, funcId = 0, hiddenInReview }: GrowthEntry): boolean {
  // Comes first, so such an entry stays hidden even if its window could be opened.
  if (hiddenInReview && DeviceInfoManager.isIOSShenhe()) return false;
  // An entry with only a funcId, such as artifactBtn with 123, is judged by the panel belonging to
  // that function.
  return WindowManager.instance.canOpen(windowId || GlobalData.getPanelIDByFuncID(funcId));
}

export function openEntry({ windowId, funcId = 0 }: GrowthEntry): void {
  if (windowId) BottomTabCtrl.instance.openTabByPanel(windowId);
  else WindowManager.instance.openByActionId(funcId);
}

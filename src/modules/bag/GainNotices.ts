import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import type { ItemRecord } from "../player/messages";

const CENTRE_SOURCES = 71005;
const BOTTOM_SOURCES = 71006;
const REWARDS_WINDOW = 20;
const PANEL_LAYER = 4;
const FIGHT = 2;
const TREASURE_HUNT = 37;
const MERGED_TREASURE_HUNT = 350;
/** Draws and wheels: their gains wait for the end of the animation. */
const HELD_BACK = [60, 135, 81, 112, 151, 136, 292, 293, 256, 174];
/** The server fills these bags without a word. */
const SILENT_BAGS = [4, 6];

/** How a gain is announced: not at all, in the middle of the screen or at its bottom. */
export type ShowRewardType = 0 | 1 | 2;
export type DelayedItem = readonly [bagId: number, source: number, record: ItemRecord];

/** Decides by its source how the player hears of a gain. */
export class GainNotices {
  private readonly _noTipListCenter = BlendCfg.instance.getIntParam(CENTRE_SOURCES) ?? [];
  private readonly _noTipListBottom = BlendCfg.instance.getIntParam(BOTTOM_SOURCES) ?? [];
  /** Gains of these sources are announced as always while the rewards window is open. */
  private readonly _mailFilterList = [2, 1];
  private _delayedItems: DelayedItem[] = [];

  getShowRewardType(source: number): ShowRewardType {
    if (WindowManager.instance.isOpened(REWARDS_WINDOW) && !this._mailFilterList.includes(source)) return 1;
    if (this._noTipListCenter.includes(source)) return 1;
    return this._noTipListBottom.includes(source) ? 2 : 0;
  }

  /** True when the gain has to wait for the end of an animation. */
  holdBack(bagId: number, source: number, record: ItemRecord): boolean {
    if (!HELD_BACK.includes(source)) return false;
    this._delayedItems.push([bagId, source, record]);
    return true;
  }

  announce(bagId: number, source: number, record: ItemRecord, isManual: boolean): void {
    const type = this.getShowRewardType(source);
    const isShown = source === FIGHT ? !isPanelOpen() : !SILENT_BAGS.includes(bagId);
    if (type === 0 || !isShown) return;
    const isHunt = !isManual && source === TREASURE_HUNT;
    const isMergedHunt = !isManual && source === MERGED_TREASURE_HUNT;
    DropNoticeManager.instance.addItem(record, type, isHunt, isMergedHunt);
  }

  clearDelayedItems(): DelayedItem[] {
    const items = this._delayedItems;
    this._delayedItems = [];
    return items;
  }
}

const isPanelOpen = (): boolean => (LayerManager.instance.getLayerById(PANEL_LAYER)?.numChildren ?? 0) > 0;

import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import type { Component } from "../../engine/ui/Component";
import { timeStampToS } from "../common/timeFormats";
import { bossTypeOf } from "../config/bossTypeOf";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ZhizunModel } from "../shangyehua/ZhizunModel";
import type { BossMaps } from "./BossMaps";
import type { BossUnit } from "./unitTypes";

const SUPREME = 351;

interface Panel {
  readonly btnFollow: Button;
  readonly btnChallenge: Button;
  readonly timeTex: Text;
  readonly aiBtn: Component;
}

/** What the entrance to boss maps lets the player do with the unit that he has chosen. */
export class UnitActions<Unit extends BossUnit> {
  unit: Unit | null = null;
  /** The function that opens the maps which are shown. */
  funcId: number;

  constructor(
    private readonly panel: Panel,
    /** They let the role go for such units by itself. */
    private readonly toggles: () => readonly Button[],
    private readonly maps: BossMaps,
    /** Whoever leaves its maps may come back at once. */
    private readonly localFuncId: number,
  ) {
    this.funcId = localFuncId;
  }

  /** Says what opens the maps that are shown; false while they are closed. */
  isOpen(): boolean {
    const functions = FuncOpenModel.instance;
    const isOpen = functions.getFuncIsOpen(this.funcId);
    if (!isOpen) SystemNoticeManager.instance.addNotice(functions.getFuncOpenTipById(this.funcId), true);
    return isOpen;
  }

  follow(): void {
    const { btnFollow } = this.panel;
    if (!this.unit || !this.isOpen()) return;
    btnFollow.selected = !btnFollow.selected;
    DungeonCtrl.instance.setFollowBoss(this.unit.occ, btnFollow.selected);
  }

  fightAlone(): void {
    if (!hasSupreme() || !this.unit) return;
    const on = !this.isAuto;
    for (const toggle of this.toggles()) toggle.selected = on;
    DungeonCtrl.instance.setAutoFightBoss(bossTypeOf(this.unit.occ), on);
  }

  private get isAuto(): boolean {
    return DungeonModel.instance.bosses.getAutoBossById(bossTypeOf(this.unit?.occ ?? 0))?.[1] ?? false;
  }

  /** What the player has chosen for the unit. */
  showChoices(): void {
    const { btnFollow, aiBtn } = this.panel;
    btnFollow.selected = DungeonModel.instance.bosses.isFollowed(this.unit?.occ ?? 0);
    for (const toggle of this.toggles()) toggle.selected = this.isAuto;
    aiBtn.gray = ZhizunModel.instance.state !== 1;
  }

  /** Who has just left must rest before he comes back. */
  showRest(): void {
    const { btnChallenge, timeTex } = this.panel;
    const rests = this.funcId !== this.localFuncId && this.maps.cdTime > GlobalData.serverTime;
    btnChallenge.visible = !rests;
    timeTex.visible = rests;
    if (rests) timeTex.text = `${timeStampToS(this.maps.cdTime)}秒后可进入`;
  }
}

/** Offers the privilege to who is without it. */
export function hasSupreme(): boolean {
  const has = ZhizunModel.instance.leftTime > 0;
  if (!has) WindowManager.instance.openDialog(SUPREME);
  return has;
}

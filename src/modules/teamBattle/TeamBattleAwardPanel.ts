/*
 * Shows the rewards of the current wave beside a chest that a tap opens and closes. The event
 * refills the slots, the tap flips isOpen, and both end in showSlots, which alone decides what is
 * visible.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatItemData } from "../common/items";
import { SceneCopyTeamCfg } from "../config/SceneCopyTeamCfg";
import { BaseItem } from "../item/BaseItem";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamBattleAwardViewUI } from "./ui/TeamBattleAwardViewUI";

const MAIN_UI = 3;
/**
 * The slots run from right to left, at x -90, -193 and -296.
 */
const [SLOTS, FIRST_X, STEP, SLOT_Y] = [3, -90, 103, 7];

/** What the wave brings that is fought now; a tap on the chest shows it. */
export class TeamBattleAwardPanel extends TeamBattleAwardViewUI {
  private readonly slots: readonly BaseItem[] = Array.from({ length: SLOTS }, () => BaseItem.create());
  private filled = 0;
  private isOpen = false;

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.right = 8;
    this.bottom = 470;
    for (const [i, slot] of this.slots.entries()) {
      slot.nameVisible = false;
      this.addChild(slot.pos(FIRST_X - STEP * i, SLOT_Y));
    }
    this.awardBoxBtn.on("click", this, this.toggle);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_BATTLE_LEVEL_UPDATE", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.isOpen = false;
    // Hides the slots even if refresh finds no row and returns early.
    this.showSlots();
    this.refresh();
  }

  private toggle(): void {
    this.isOpen = !this.isOpen;
    this.showSlots();
  }

  private refresh(): void {
    // Before the first wave the number may be 0; the rewards of wave 1 are shown then.
    const wave = Math.max(1, TeamBattleModel.Instance.currWave);
    const row = SceneCopyTeamCfg.instance.getCfgByWare(wave);
    if (!row) return;
    const rewards = formatItemData(row.rewards).slice(0, SLOTS);
    for (const [i, reward] of rewards.entries()) {
      const slot = this.slots[i];
      if (slot) slot.dataSource = reward;
    }
    // Slots beyond this keep their old item but stay hidden. After three rewards and then two, the
    // third slot still holds the old one.
    this.filled = rewards.length;
    this.levelName.text = `第${wave}波`;
    this.showSlots();
  }

  private showSlots(): void {
    this.bgImg.visible = this.isOpen;
    for (const [i, slot] of this.slots.entries()) slot.visible = this.isOpen && i < this.filled;
  }
}

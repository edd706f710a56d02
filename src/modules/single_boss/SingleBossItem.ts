/*
 * Draws one boss in a list, knowing just its level. setData looks up the table row and the monster
 * and fills in what stays the same, while showTimes fills in the times left and the revival. It
 * runs once from setData and then every second after opening, as a boss can revive with no message
 * from the server.
 */
import { GlobalData } from "../../base/GlobalData";
import { getMonsterIconByID } from "../common/heads";
import { formatItemData } from "../common/items";
import { timeStampToMMSS } from "../common/timeFormats";
import { SceneCopySingleBossCfg } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { BaseItem } from "../item/BaseItem";
import { PlayerModel } from "../player/PlayerModel";
import { ZongZiBossModel } from "../zongzi/ZongZiBossModel";
import { type BossCopies, isBossOpen } from "./BossCopies";
import { SingleBossModel } from "./SingleBossModel";
import { SingleBossItemUI } from "./ui/SingleBossItemUI";

const SECOND = 1000;
const [SLOT, STEP] = [0.68, 73];

type Row = NonNullable<ReturnType<SceneCopySingleBossCfg["getCfgByLv"]>>;

/** A boss that the player meets alone. */
export class SingleBossItem extends SingleBossItemUI {
  /**
   * Four slots are made once and reused for each boss, at x 0, 73, 146 and 219. Rewards after the
   * fourth aren't shown.
   */
  private readonly slots = [0, 1, 2, 3].map((i) => {
    const slot = BaseItem.create();
    slot.nameVisible = false;
    slot.scale(SLOT, SLOT);
    slot.x = i * STEP;
    return slot;
  });

  protected override initialize(): void {
    super.initialize();
    for (const slot of this.slots) this.awardBox.addChild(slot);
    this.challengeBtn.on("click", this, this.challenge);
  }

  override setData(level: number | null): void {
    super.setData(level);
    const row = this.row;
    const look = row && MonsterResCfg.instance.getCfgById(row.occ);
    // Without a table row or a monster the drawing stops here.
    if (!row || !look) return;
    this.bossHead.skin = getMonsterIconByID(look.icon);
    this.nameTxt.text = look.name;
    this.eraLevel.text = `Lv.${look.level}`;
    const rewards = formatItemData(row.rewards);
    for (const [i, slot] of this.slots.entries()) {
      // Null empties a slot that the boss shown before may have filled.
      slot.dataSource = rewards[i] ?? null;
      slot.visible = i < rewards.length;
    }
    const isOpen = isBossOpen(level ?? 0);
    this.lockImg.visible = !isOpen;
    this.challengeBtn.visible = isOpen;
    this.eraLvPoint.text = isOpen ? "" : lockOf(row);
    this.showTimes();
  }

  protected override removeListeners(): void {
    // Ends the loop that onOpened starts; the same owner and method must be named in both.
    this.clearTimer(this, this.showTimes);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.timerLoop(SECOND, this, this.showTimes);
  }

  private get row(): Row | null {
    // Levels count from 1 and the lookup from 0, so level 1 asks for 0.
    return SceneCopySingleBossCfg.instance.getCfgByLv((this.data ?? 0) - 1);
  }

  private get model(): BossCopies {
    // A level without a row falls to the personal bosses.
    return this.row?.isStory ? ZongZiBossModel.instance : SingleBossModel.instance;
  }

  private showTimes(): void {
    const [, timesLeft = 0, revives = 0] = this.model.getSingleBossDic().get(this.data ?? 0) ?? [];
    const isBack = revives < GlobalData.serverTime;
    this.challengeCount.text = `${timesLeft}`;
    this.challengeCount.color = timesLeft > 0 ? "#2be45c" : "#ef432c";
    // The time of revival matters just while the boss is gone and tries remain; with none left it
    // is hidden.
    this.resurrectionTime.visible = !isBack && timesLeft > 0;
    if (!isBack) this.resurrectionTime.text = `复活时间：${timeStampToMMSS(revives)}`;
    this.challengeBtn.disabled = !isBack || timesLeft <= 0;
  }

  private challenge(): void {
    const { row, data } = this;
    // A missing row, or a level of null or 0, sends nothing. Entering runs on its own and isn't
    // waited for.
    if (row && data) void DungeonCtrl.instance.reqEnterScene(row.mapId, data);
  }
}

/**
 * Names the first condition that fails, in the order era, level, pass. It is meant for a boss that
 * isBossOpen has refused: if era and level suffice there, the pass is what is lacking.
 */
function lockOf({ era, needLevel, needsMonthPass }: Row): string {
  const { eraLevel, level } = PlayerModel.instance;
  // The era picks its numeral by position, so 3 gives 三转开启; the string covers 0 to 9.
  if (eraLevel < era) return `${"零一二三四五六七八九"[era]}转开启`;
  return level < needLevel || needsMonthPass !== 1 ? `${needLevel}级开启` : "月卡专属";
}

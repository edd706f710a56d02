/*
 * Draws one boss with portrait, life and state, and lets the player go for it. setData fills in
 * what stays the same and starts the clock; refresh then redraws what changes, on each
 * DUNGEON_BOSS_UPDATE too. Whether the boss is dead comes from the ReviveClock, its life and
 * contenders from DungeonModel.
 */
import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BossDungeonModel } from "../bossDungeon/BossDungeonModel";
import { ReviveClock } from "../bossDungeon/ReviveClock";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { BOSS_LIST } from "./bossList";
import { ZDBossListItemUI } from "./ui/ZDBossListItemUI";

const [BAR, HEAD] = [240, 41];

/** A boss of the scene with its portrait; its button sends the role and closes the list. */
export class ZDBossListItem extends ZDBossListItemUI {
  private clock!: ReviveClock;

  protected override initialize(): void {
    super.initialize();
    this.clock = new ReviveClock(this.processValue, this.fuhuoTIME);
    setHeadIconMask(this.iconIMG, HEAD, HEAD, HEAD);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_UPDATE", this, this.refresh);
    this.addAutoListener(this.fightBTN, "click", this, this.fight);
  }

  protected override removeListeners(): void {
    this.clock.stop();
    super.removeListeners();
  }

  override setData(id: number | null): void {
    super.setData(id);
    const row = MonsterResCfg.instance.getCfgById(id ?? 0);
    if (!id || !row) return;
    this.rankName.text = `${row.name} Lv.${row.level}`;
    this.iconIMG.skin = getMonsterIconByID(row.icon);
    // The clock gets the id first, since refresh reads isDead from it.
    this.clock.show(id);
    this.refresh();
  }

  private refresh(): void {
    if (!this.data) return;
    this.clock.update(this.data);
    // A boss without a record counts as unhurt with no contenders, so it isn't marked as fought.
    const [, life, , contenders] = DungeonModel.instance.bosses.getBossInfoById(this.data)?.[2] ?? [false, 1, 0, 0];
    const isHere = !this.clock.isDead;
    // Contenders alone aren't enough: at full life the boss doesn't count as fought yet.
    const isFought = isHere && contenders > 0 && life < 1;
    for (const part of [this.processBG, this.hpBAR, this.fightBTN]) part.visible = isHere;
    this.fuhuoING.visible = !isHere;
    this.fightING.visible = this.fightINGIMG.visible = isFought;
    // A life of 0.25 gives 60 pixels and "25%"; the bar never gets narrower than 1 pixel.
    this.hpBAR.width = Math.max(1, life * BAR);
    this.processValue.text = `${Math.ceil(life * 100)}%`;
  }

  private fight(): void {
    if (!this.data) return;
    RoleComponent.canExeAI = true;
    // The choice is kept in the model as well, so it outlasts this row, whose window closes below.
    BossDungeonModel.instance.selectLastBoss = this.data;
    targetChoosers.get(SceneUtil.currScene)?.(this.data, true);
    WindowManager.instance.close(BOSS_LIST);
  }
}

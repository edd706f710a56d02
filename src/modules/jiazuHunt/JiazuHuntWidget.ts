/*
 * Shows the guild's score and an estimate of the points the player's own damage is worth. While
 * its listeners are on, a timer asks for the boss ranking every second, and the ranking event
 * leads to showOwn, which does the sum. The guild's score is written only on opening.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { SceneModel } from "../../game/scene/SceneModel";
import { BlendCfg } from "../config/BlendCfg";
import { FamilyHuntCfg } from "../config/huntTables";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { JiazuModel } from "../jiazu/JiazuModel";
import { HUNT_MAP, P } from "../jiazu/params";
import { PlayerModel } from "../player/PlayerModel";
import { jiazuHuntWidgetUI } from "./ui/jiazuHuntWidgetUI";

const OVER_THE_WORLD = 3;
/** Above the chat. */
const ABOVE_BOTTOM = 332;
const SECOND = 1000;

/** What the player's blows are worth for the guild so far. */
export class JiazuHuntWidget extends jiazuHuntWidgetUI {
  private occ = 0;
  /** The boss's whole life as it was last seen. */
  private life = 0;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = 0;
    this.bottom = ABOVE_BOTTOM;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_RANKS_UPDATENEW", this, this.showOwn);
    this.timerLoop(SECOND, this, this.ask);
  }

  protected override removeListeners(): void {
    // Undoes the loop from addListeners, so that the ranking is not asked for after the widget has
    // gone.
    this.clearTimer(this, this.ask);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Life and occ must be set before showOwn reads them; the reset keeps the life of an earlier
    // boss out of this hunt.
    this.life = 0;
    this.occ = FamilyHuntCfg.instance.getConfig(HUNT_MAP, SceneModel.instance.currentLevelID)?.occ ?? 0;
    this.txtValueJiazu.text = `${JiazuModel.instance.weilieScoreFamily}`;
    this.showOwn();
  }

  private ask(): void {
    DungeonCtrl.instance.getSceneBossRankNew(0);
  }

  private showOwn(): void {
    const [most = 20, least = 6] = BlendCfg.instance.getIntParam(P.huntValues) ?? [];
    const own = DungeonModel.instance.ranking.ranksNew.find(([id]) => id === PlayerModel.instance.actorId);
    const damage = own?.[2] ?? 0;
    // Once the boss can no longer be found, the last life seen stays in use and the estimate
    // holds.
    this.life = GameCenter.instance.getRoleByOcc(this.occ)?.property.get("hp")?.[1] ?? this.life;
    const worth = this.life > 0 ? Math.floor((damage / this.life) * most) : 0;
    // Any damage earns at least the least value and none earns 0. With 20 and 6, half the boss's
    // life gives 10, while a tenth gives 2 and is raised to 6.
    this.txtValueSelf.text = `${damage > 0 ? Math.max(least, Math.min(most, worth)) : 0}`;
  }
}

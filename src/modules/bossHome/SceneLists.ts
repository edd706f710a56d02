/*
 * Fills two lists for the current scene, its bosses and the rival players, and turns a choice in
 * either into a target for the role. The scene decides which row classes are used and whether this
 * window handles the choice. Bosses are listed once on opening, players again whenever ownership,
 * attacks or player details change.
 */
import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossesHere } from "../bossDungeon/bossesHere";
import { type PlayerRow, rivalsHere } from "../bossDungeon/rivals";
import { DataCfg } from "../config/DataCfg";
import { HOLY_DOMAIN } from "../dungeon/bossPlaces";
import { ShengYuBossListItemItem } from "../sheng_yu/ShengYuBossListItemItem";
import { ShengYuBossPlayerListItemItem } from "../sheng_yu/ShengYuBossPlayerListItemItem";
import { CustomList } from "../widgets/CustomList";
import { BossListItem } from "./BossListItem";
import { PlayerListItem } from "./PlayerListItem";
import { SceneListsUI } from "./ui/SceneListsUI";

const GAP = 4;

/** Who is in a boss scene: its bosses, and the players who want them too. The role goes for whom the player chooses. */
export class SceneLists extends SceneListsUI {
  private bosses!: CustomList;
  private players!: CustomList<PlayerRow>;

  /** The rows of the holy domain send the role themselves. */
  protected override initialize(): void {
    super.initialize();
    const isDomain = SceneUtil.currScene === HOLY_DOMAIN;
    const [boss, player] = isDomain
      ? [ShengYuBossListItemItem, ShengYuBossPlayerListItemItem]
      : [BossListItem, PlayerListItem];
    this.bosses = CustomList.create("v", 0, 0, 316, 480, boss, GAP);
    this.players = CustomList.create("v", 0, 0, 256, 480, player, GAP) as CustomList<PlayerRow>;
    this.bossBox.addChild(this.bosses);
    this.playerBox.addChild(this.players);
    this.bosses.selectEnable = this.players.selectEnable = true;
    this.players.fadeInTween = false;
    // In the holy domain no select handler is attached, otherwise both the row and this window
    // would send the role.
    if (isDomain) return;
    this.bosses.on("select", this, () => this.go(Number(this.bosses.selectedData), true));
    this.players.on("select", this, () => {
      const { selectedItem } = this.players;
      // A row may refuse to be chosen, as PlayerListItem does for oneself and guild members, so
      // the role goes only if the row really is selected.
      if (selectedItem?.selected) this.go(this.players.selectedData?.[0] ?? -1, false);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["BOSS_OWN_UPDATE", "BOSS_ATTACK_UPDATE", "BOSS_SHOW_PLAYER_INFO"] as const) {
      // The refresh is deferred through callLater and not done inside the event.
      this.addAutoListener(GlobalData.dispatcher, event, this, () => this.callLater(this.showPlayers));
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = SceneUtil.sceneCfg?.name ?? "";
    const ids = bossesHere();
    const isDomain = SceneUtil.currScene === HOLY_DOMAIN;
    // The domain's rows take whole config rows, narrowed to the bosses present; BossListItem takes
    // the bare ids.
    this.bosses.datas = isDomain ? DataCfg.rows("scene_temple_boss").filter(({ occ }) => ids.includes(occ)) : ids;
    this.showPlayers();
  }

  private showPlayers(): void {
    const rows = rivalsHere();
    this.players.datas = rows;
    this.emptyTxt.visible = rows.length === 0;
  }

  /**
   * Lets the role act by itself, then hands the choice to the chooser registered for the current
   * scene. A scene without a chooser gets no target from here.
   */
  private go(id: number, isBoss: boolean): void {
    RoleComponent.canExeAI = true;
    targetChoosers.get(SceneUtil.currScene)?.(id, isBoss);
  }
}

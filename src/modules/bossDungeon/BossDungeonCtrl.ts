import { targetChoosers } from "../../game/ai/targetChoosers";
import type { Dead } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneRoleModel } from "../../game/scene/SceneRoleModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { isHere } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";
import { PlayerModel } from "../player/PlayerModel";
import { BossDungeonModel } from "./BossDungeonModel";
import { bossDungeonFacts } from "./facts";
import { selectTarget } from "./selectTarget";

const MONSTERS = 1;
const NOBODY = -1;
/** Whom the role fights besides monsters: all but those whom the player spares. */
const PLAYERS_TOO = 2;
/** Here nothing but bosses is worth a fight. */
const ONLY_BOSSES = [12, 31, 44];
/** Boss home, the holy domain, the contest of the snakes and the cloud-dream realm. */
const BOSS_SCENES = [12, 44, 31, 48, 21];

/** Leads the role to the bosses that the player hunts. */
export class BossDungeonCtrl extends BaseCtrl {
  static get instance(): BossDungeonCtrl {
    return BaseCtrl.single(BossDungeonCtrl);
  }

  override setup(): void {
    const model = BossDungeonModel.instance;
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    for (const type of BOSS_SCENES) targetChoosers.set(type, selectTarget);
    bossDungeonFacts.autoAtk = () => this.autoAtk();
    bossDungeonFacts.autoAtkPlayer = () => this.autoAtkPlayer();
    bossDungeonFacts.palyerPos = (id) => this.palyerPos(id);
    bossDungeonFacts.selectTargetPos = () => model.selectTargetPos;
    bossDungeonFacts.setAutoFindWay = (liveBefore) => this.setAutoFindWay(liveBefore);
    bossDungeonFacts.setAutoFindWayFuHuo = () => this.setAutoFindWayFuHuo();
    bossDungeonFacts.setBeAttackId = (id) => model.setBeAttackId(id);
    bossDungeonFacts.setPlayAttackId = (id) => model.setPlayAttackId(id);
    bossDungeonFacts.isShownAsOwner = (id) => model.playerIsMeAttackGuiShu(id);
  }

  /** The boss that was chosen last is the wrong one for another layer. */
  enterScene(): void {
    const last = BossDungeonModel.instance.selectLastBoss;
    if (BOSS_SCENES.includes(SceneUtil.currScene) && !isHere(last)) BossDungeonModel.instance.selectLastBoss = NOBODY;
  }

  /** The chosen boss has fallen: the role goes on to the next one. */
  died([, , , , occ]: Dead): void {
    const player = PlayerModel.instance;
    const isChosen = player.selectTargetType === MONSTERS && player.selectTargetId === occ;
    if (isChosen && BOSS_SCENES.includes(SceneUtil.currScene)) player.selectTarget(MONSTERS, NOBODY);
  }

  /** Bosses have died or come back: while one of those that are hunted lives, the role turns to it. */
  setAutoFindWay(liveCount: number): void {
    const { bosses } = DungeonModel.instance;
    const { selectTargetType, selectTargetId } = PlayerModel.instance;
    const isBusy = selectTargetType !== MONSTERS || bosses.bossIsLive(selectTargetId);
    if (!this.isHunting || isBusy || (liveCount === 0 && bosses.liveCount() === 0)) return;
    this.hunt();
  }

  setAutoFindWayFuHuo(): void {
    this.hunt();
  }

  /** Where a player was last seen who is out of view. */
  palyerPos(roleId: number): readonly [column: number, row: number] | null {
    const cell = SceneRoleModel.instance.playerCells.get(roleId);
    return cell ? [cell.x, cell.y] : null;
  }

  /** The role strikes back wherever players are fought. */
  autoAtk(): number {
    return PlayerModel.instance.pkMode === PLAYERS_TOO ? 1 : 0;
  }

  autoAtkPlayer(): boolean {
    return ONLY_BOSSES.includes(SceneUtil.currScene);
  }

  private get isHunting(): boolean {
    const { searchBossType } = BossDungeonModel.instance;
    return searchBossType > 0 && searchBossType === SceneUtil.currSceneId;
  }

  /** The brain of the role walks to the boss that is chosen. */
  private hunt(): void {
    const { searchBossIds, selectLastBoss } = BossDungeonModel.instance;
    const { bosses } = DungeonModel.instance;
    const wanted = searchBossIds.find((id) => bosses.bossIsLive(id)) ?? selectLastBoss;
    if (bosses.getBossInfoById(wanted)) selectTarget(wanted, true);
  }
}

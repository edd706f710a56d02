import { GlobalData } from "../../../base/GlobalData";
import { Joystick } from "../../../modules/joystick/Joystick";
import { storyFacts } from "../../../modules/story/facts";
import type { Role } from "../../entity/Role";
import { RoleComponent } from "../../entity/RoleComponent";
import { GameCenter, GUIDE_BOSS } from "../../GameCenter";
import { CONTROLLED } from "../../roles/status";
import { GroundTaps } from "../../scene/GroundTaps";
import { SceneUtil } from "../../scene/SceneUtil";
import { AbnormalAction } from "../actions/AbnormalAction";
import { AssistAction } from "../actions/AssistAction";
import { ChaseAndAttack } from "../actions/ChaseAndAttack";
import { DeathAction } from "../actions/DeathAction";
import { KillMonster } from "../actions/KillMonster";
import { MoveToGuideBoss, revealBoss } from "../actions/MoveToGuideBoss";
import { MoveToMonster } from "../actions/MoveToMonster";
import { MoveToNextFloorPoint } from "../actions/MoveToNextFloorPoint";
import { NpcTriggerAction } from "../actions/NpcTriggerAction";
import { PlayerChaseAndAttack } from "../actions/PlayerChaseAndAttack";
import { RevengeAction } from "../actions/RevengeAction";
import { TaskMoveCoorAction } from "../actions/TaskMoveCoorAction";
import { switches } from "../switches";
import { CONTROL, DEATH, RoleSceneAIComponent, SELECTION } from "./RoleSceneAIComponent";

const SIGHT = 1000;
const REST_MS = 1000;
/** Scenes where bosses come before all monsters. */
const BOSS_SCENES = [4, 10, 12, 21, 31, 44, 48, 52, 53, 54, 55, 64, 66, 67, 68, 69, 70];

/** The mind of the player's role wherever no scene brings its own: it finds its way and its enemies. */
export class HumanBrainComponent extends RoleSceneAIComponent {
  private wasEnabled: boolean | null = null;

  constructor(owner: Role) {
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(CONTROL, new AbnormalAction(owner)),
      when(SELECTION, new NpcTriggerAction(owner)),
      new FirstMeeting(owner),
      new AssistAction(owner),
      new MoveToNextFloorPoint(owner),
      new TaskMoveCoorAction(owner),
      new MoveToMonster(owner, SIGHT),
      new PlayerChaseAndAttack(owner),
      BOSS_SCENES.includes(SceneUtil.currScene) ? new KillMonster(owner, SIGHT) : new ChaseAndAttack(owner, SIGHT),
      new RevengeAction(owner, REST_MS),
    ]);
  }

  static get isOpenAutoFight(): boolean {
    return switches.isOpenAutoFight;
  }

  static set isOpenAutoFight(value: boolean) {
    switches.isOpenAutoFight = value;
  }

  static get execute(): boolean {
    return switches.execute;
  }

  static set execute(value: boolean) {
    switches.execute = value;
  }

  override update(): void {
    this.tellSwitch();
    if (!switches.execute || storyFacts.hearsStory) return;
    if (this.isSteered) meetWithoutPush();
    else super.update();
  }

  /** The common switch is set in many places; whoever shows it is told here. */
  private tellSwitch(): void {
    const { canExeAI } = RoleComponent;
    if (this.wasEnabled === canExeAI) return;
    this.wasEnabled = canExeAI;
    GlobalData.dispatcher.event("HUMAN_BRAIN_AI_ENABLE");
  }

  /** The player's finger leads, as long as the role can walk at all. */
  private get isSteered(): boolean {
    const isHeld = ((this.getProp("actorState") ?? 0) & CONTROLLED) !== 0;
    const isLed = Joystick.instance.isMoving() || GroundTaps.instance.aim !== null;
    return isLed && !this.owner.isDeath() && !isHeld;
  }
}

/** The guide's boss, as long as the scene keeps it hidden. */
function hiddenBoss(): Role | null {
  if (GameCenter.instance.checkUnitVisibleByOcc(GUIDE_BOSS)) return null;
  const boss = GameCenter.instance.getRoleByOcc(GUIDE_BOSS);
  return boss?.property.get("visible") === false ? boss : null;
}

/** The boss doesn't wait until the player's finger is off the role, nor does it take the role out of his hand. */
function meetWithoutPush(): void {
  const boss = hiddenBoss();
  if (boss) revealBoss(boss);
}

class FirstMeeting extends MoveToGuideBoss {
  protected override onEnter(): boolean {
    return hiddenBoss() !== null && super.onEnter();
  }
}

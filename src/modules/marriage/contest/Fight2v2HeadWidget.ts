/*
 * Shows four fighters with name, strength, head and life. When humans or monsters arrive,
 * updateSceneRoles works out who belongs in which place, follow ties a life follower to each role,
 * and updatePlayerInfo fills in the rest. After that the followers report life through setLife
 * without any scene event. Roles, bars and followers count from 0, while the parts of the layout
 * count from 1.
 */
import { GlobalData } from "../../../base/GlobalData";
import { DeviceInfoManager } from "../../../base/platform/DeviceInfoManager";
import type { FontClip } from "../../../engine/text/FontClip";
import type { Text } from "../../../engine/text/Text";
import type { Image } from "../../../engine/ui/Image";
import type { Role } from "../../../game/entity/Role";
import { GameCenter } from "../../../game/GameCenter";
import { SceneModel } from "../../../game/scene/SceneModel";
import { SceneUtil } from "../../../game/scene/SceneUtil";
import { getMonsterIconByID, setHeadBg, setHeadIconMask } from "../../common/heads";
import { pownerNumToString } from "../../common/numbers";
import { MonsterCfg } from "../../config/MonsterCfg";
import { MonsterResCfg } from "../../config/MonsterResCfg";
import { LifeFollower } from "../../targetBar/LifeFollower";
import { ProgressBarCtrl } from "../../widgets/ProgressBarCtrl";
import { MarriageModel } from "../MarriageModel";
import { Match } from "../messages";
import { SPARRING_SCENE } from "./maps";
import { Fight2v2HeadWidgetUI } from "./ui/Fight2v2HeadWidgetUI";

const MAIN_UI = 3;
const BELOW_TOP = 158;
const [HEAD_MIDDLE, HEAD_RADIUS] = [50.5, 48];
/** The only opponent stands between the places of two. */
const [FIRST_ROW, BETWEEN] = [15, 66];
const SLOTS = [1, 2, 3, 4] as const;

/** The four who fight, with their lives: the player, an opponent, the partner, another opponent. */
export class Fight2v2HeadWidget extends Fight2v2HeadWidgetUI {
  private roles: readonly (Role | null)[] = [];
  private bars: readonly ProgressBarCtrl[] = [];
  /**
   * Built once, each bound to its place; later only the roles change. A share reported for place 2
   * goes to bars[2] and proTxt3.
   */
  private readonly followers = SLOTS.map((_, place) => new LifeFollower((share) => this.setLife(place, share)));

  /**
   * Finds a part of the layout by name and number: "proBar" and 3 give proBar3. The cast hides the
   * name from the compiler, so a misspelt one shows up only at run time.
   */
  private at<T>(name: string, slot: number): T {
    return (this as unknown as Readonly<Record<string, T>>)[`${name}${slot}`] as T;
  }

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.centerX = 0;
    this.top = DeviceInfoManager.getTopSafeValue() + BELOW_TOP;
    this.bars = SLOTS.map((slot) => {
      const bar = this.at<Image>("proBar", slot);
      setHeadIconMask(this.at<Image>("player_icon", slot), HEAD_MIDDLE, HEAD_MIDDLE, HEAD_RADIUS);
      return ProgressBarCtrl.createProgressBar(bar, bar.width);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ADD_HUMANS", this, this.updateSceneRoles);
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ADD_MONSTERS", this, this.updateSceneRoles);
    // The fighters may have arrived before the widget listened, and no event would tell of them
    // again.
    this.updateSceneRoles();
  }

  protected override removeListeners(): void {
    // An empty list gives every follower null, so none keeps hold of a role after the widget has
    // gone.
    this.follow([]);
    super.removeListeners();
  }

  private updateSceneRoles(): void {
    const me = GameCenter.instance.getMyRole();
    if (SceneUtil.currScene !== SPARRING_SCENE || !me) return;
    const side = me.property.get("organizationId");
    // A human whose role can't be found yet yields an empty list, which flatMap drops; the place
    // stays empty until a later event finds the role.
    const present = SceneModel.instance.humans.flatMap(([, , , , , [id]]) => GameCenter.instance.getRole(id) ?? []);
    const others = present.filter((role) => role !== me);
    const partner = others.find((role) => role.property.get("organizationId") === side) ?? null;
    // Whoever has another organizationId than the player is an opponent; the partner is the first
    // other human with the same one.
    let [first = null, second = null] = others.filter((role) => role.property.get("organizationId") !== side);
    const isGuard = MarriageModel.instance._CopyMarriageSparringDataReplyResult === Match.monster;
    if (isGuard) {
      // Against a guard, the first monster with a role fills the opponent's place, unless a human
      // already holds it.
      first ??= SceneModel.instance.monsters.flatMap(([id]) => GameCenter.instance.getRole(id) ?? [])[0] ?? null;
      second = null;
    }
    this.paleyrIcon_bg4.visible = !isGuard;
    this.paleyrIcon_bg2.y = isGuard ? BETWEEN : FIRST_ROW;
    // This order is fixed by the layout: slots 1 and 3 are the couple, 2 and 4 the opponents. That
    // is why the guard is looked for at index 1 below and slot 4 is hidden for it.
    this.follow([me, first, partner, second]);
    for (const [i, role] of this.roles.entries()) this.updatePlayerInfo(i + 1, role, isGuard && i === 1);
  }

  private follow(roles: readonly (Role | null)[]): void {
    this.roles = roles;
    for (const [i, follower] of this.followers.entries()) {
      // Back to zero first, so that a place doesn't go on showing the life of the role it had
      // before.
      this.setLife(i, 0);
      follower.follow(null);
      follower.follow(roles[i] ?? null);
    }
  }

  private setLife(place: number, share: number): void {
    const bar = this.bars[place];
    if (bar) bar.value = share;
    // Rounds up, so any life left reads at least 1%: a share of 0.001 gives 1%, and only 0 gives
    // 0%.
    this.at<Text>("proTxt", place + 1).text = `${Math.ceil(share * 100)}%`;
  }

  private updatePlayerInfo(slot: number, role: Role | null, isMonster: boolean): void {
    // For a monster this is its id in the tables, for a player the number of the head picture.
    const occ = role?.property.get("occ") ?? 0;
    const row = isMonster ? MonsterCfg.instance.getCfgById(occ) : null;
    this.at<Text>("playerName", slot).text = role?.property.get("name") ?? "";
    const fight = row ? row[4] : (role?.property.get("fight") ?? 0);
    this.at<FontClip>("scoreTxt", slot).value = pownerNumToString(fight);
    const head = isMonster
      ? getMonsterIconByID(MonsterResCfg.instance.getCfgById(occ)?.icon ?? 0)
      : `resources/icon/head/${occ}.png`;
    // An empty place gets no picture; its occ has fallen back to 0, which would otherwise make a
    // path to 0.png.
    this.at<Image>("player_icon", slot).skin = role ? head : "";
    setHeadBg(this.at<Image>("player_iconkuang", slot), role?.property.get("headShot") ?? 0);
  }
}

/*
 * Draws the head, name and life bar of one fighter and follows the life as it changes. setData
 * binds the item to a role, and from then on the role's hp event runs updateProgress. The listener
 * has to be removed both when another role comes in and when the item is destroyed, or the old
 * role would keep updating it.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { CombatComponent } from "../../game/roles/CombatComponent";
import { setHeadIcon, setHeadIconMask } from "../common/heads";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { GutongjingBossHeadUI } from "./ui/GutongjingBossHeadUI";

const [BAR, RADIUS] = [119, 50];
/** Players are 1 and 2, all others monsters. */
const WOMAN = 2;
const [FRIEND, FOE] = ["resources/icon/showinfo/60001.png", "common/frame_common_gongji.png"];
const [GREEN, RED] = ["zhujiemian/pro_zhandou_xuetiaolv.png", "gutongjing/pro_gutongjing_xuetiaohong.png"];

/** Somebody who fights in the mirror, with his life; a mark shows whom the player strikes. */
export class GutongjingBossSceneHead extends GutongjingBossHeadUI {
  /**
   * Created with the first role and kept for later ones, since it works on the same image.
   */
  private bar: ProgressBarCtrl | null = null;
  private shownHead = "";

  protected override initialize(): void {
    super.initialize();
    const outlined = { stroke: 3, strokeColor: "#0a1416" };
    Object.assign(this.htmlName.style, { color: "#ffffff", fontSize: 20, align: "center", ...outlined });
    setHeadIconMask(this.headImg, RADIUS, RADIUS, RADIUS);
  }

  override setData(role: Role | null): void {
    // Has to run before super.setData, as this.data still means the previous role here.
    this.data?.property.off("hp", this, this.updateProgress);
    super.setData(role);
    if (!role) return;
    const me = GameCenter.instance.getMyRole();
    const { property } = role;
    // Friend or foe depends on the organization alone and decides the bar's colour and the frame.
    const isFriend = me?.property.get("organizationId") === property.get("organizationId");
    const name = escapeHtml(property.get("name") ?? "");
    this.imgBlood.skin = isFriend ? GREEN : RED;
    this.bar ??= ProgressBarCtrl.createProgressBar(this.imgBlood, BAR);
    const occ = property.get("occ") ?? 0;
    // For monsters occ is also the key into their table. Their icon from there comes first, then
    // the role's own headIcon, then 0.
    const monster = occ > WOMAN ? MonsterResCfg.instance.getCfgById(occ) : null;
    this.setHeadIcon(monster?.icon ?? property.get("headIcon") ?? 0, occ);
    this.headBg.skin = isFriend ? FRIEND : FOE;
    // The name was escaped above, so just the colour markup added here takes effect.
    this.htmlName.innerHTML = role === me ? formatHtmlStrByColor("#ffd592", name) : name;
    property.on("hp", this, this.updateProgress);
    this.updateProgress();
  }

  setHeadIcon(icon: number, occ: number): void {
    // The same icon and occ are not set a second time. Both belong to the key, because setHeadIcon
    // depends on both.
    if (this.shownHead === `${icon}/${occ}`) return;
    this.shownHead = `${icon}/${occ}`;
    setHeadIcon(this.headImg, occ, icon, false);
  }

  protected override onDestroy(): void {
    this.data?.property.off("hp", this, this.updateProgress);
    super.onDestroy();
  }

  private updateProgress(): void {
    const [now, most] = this.data?.property.get("hp") ?? [1, 1];
    // 30 of 120 gives 0.25. Values outside 0 to 1 are cut off, and a maximum of 0 gives an empty
    // bar instead of a division by zero.
    if (this.bar) this.bar.value = most > 0 ? Math.min(1, Math.max(0, now / most)) : 0;
    this.imgDead.visible = now <= 0;
    const target = GameCenter.instance.getMyRole()?.getComponent(CombatComponent)?.target;
    // The mark goes away with the fighter's death, even while the player's target is still set.
    this.imgBattle.visible = now > 0 && target === this.data;
  }
}

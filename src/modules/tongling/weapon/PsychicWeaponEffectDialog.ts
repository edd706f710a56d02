/*
 * Shows a spirit's skill beside a model that performs it on demand. Opening turns the skill id
 * into the skin that owns it, places the model by that skin's artefact row and puts it at rest. A
 * tap hides the button and plays the strike, and the end of the chain returns to rest.
 */
import { SHOW, SKILL1 } from "../../../game/avatar/AvatarConst";
import { PsychicSkinCfg } from "../../config/PsychicSkinCfg";
import { PsychicArtifactCfg } from "../../config/psychicTables";
import { SkillCfg } from "../../config/SkillCfg";
import { AvatarClip } from "../../widgets/AvatarClip";
import { PsychicWeaponEffectUI } from "../ui/PsychicWeaponEffectUI";

/** The divine skill of a spirit; a tap lets it strike. */
export class PsychicWeaponEffectDialog extends PsychicWeaponEffectUI {
  private readonly model = AvatarClip.create();

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.decTex.style, { fontSize: 24, color: "#b8bfc9", align: "left", leading: 8 });
    this.bg.addChild(this.model);
    this.playBtn.on("click", this, this.play);
  }

  protected override setOpenParam(skillId: number | null): void {
    const showId = PsychicSkinCfg.instance.getSkinId(skillId ?? 0);
    const skill = SkillCfg.instance.getCfgById(skillId ?? 0);
    const [x = 0, y = 0, scale = 1] = PsychicArtifactCfg.instance.getCfgByPsyhic(showId)?.pos ?? [];
    this.model.reset(showId);
    this.model.pos(x, y).scale(scale, scale);
    // Also brings back the play button, which an unfinished strike may have left hidden.
    this.rest();
    this.skillImg.skin = `resources/icon/skill/${skill?.icon}.png`;
    this.nameTex.text = skill?.name ?? "";
    // The last two digits of a skill id are its level: an id ending in 03 shows 3.
    this.lvTex.text = `${(skillId ?? 0) % 100}级`;
    this.decTex.innerHTML = skill?.des ?? "";
  }

  private play(): void {
    this.playBtn.visible = false;
    // The strike plays twice, and the button stays hidden until the chain ends, so taps can't
    // start a second chain over it.
    this.model.avatar.playActionChain([SKILL1, SKILL1], () => this.rest());
  }

  private rest(): void {
    this.model.avatar.playAction(SHOW);
    this.playBtn.visible = true;
  }
}

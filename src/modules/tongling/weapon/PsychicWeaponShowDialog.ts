/*
 * Presents one artefact from a pair of its id and a level: model, name, level and up to two
 * attributes scaled to that level. PsychicWeaponUpDialog opens it for a first level.
 */
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { PsychicArtifactCfg } from "../../config/psychicTables";
import { AvatarClip } from "../../widgets/AvatarClip";
import { PsychicWeaponShowUI } from "../ui/PsychicWeaponShowUI";
import { attrTexts } from "./artefacts";

/** Presents an artefact: how it looks, and what it gives at a level. */
export class PsychicWeaponShowDialog extends PsychicWeaponShowUI {
  private readonly model = AvatarClip.create();

  protected override initialize(): void {
    super.initialize();
    this.bg.addChild(this.model).pos(300, 330);
  }

  protected override setOpenParam(param: readonly [artefactId: number, level: number] | null): void {
    const [id, level] = param ?? [0, 0];
    this.model.reset(id);
    this.nameTex.text = ExteriorCfg.instance.getCfgById(id)?.name ?? "";
    // The font's sheet is 0123456789ab, so the trailing a draws the picture that follows the digit
    // 9.
    this.lvTex.value = `${level}a`;
    const lines = attrTexts(PsychicArtifactCfg.instance.getCfg(id)?.attrs ?? [], level);
    [this.attr1.text = "", this.attr2.text = ""] = lines.map(([name, value]) => `${name}:  ${value}`);
  }
}

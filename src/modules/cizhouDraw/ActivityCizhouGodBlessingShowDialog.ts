/*
 * Fills a dialog with the artefact that belongs to a look: its figure, name, level limit and up to
 * two attributes. The look's id is the open parameter, and an unknown one leaves the dialog
 * unfilled.
 */
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PsychicArtifactCfg } from "../config/psychicTables";
import { attrTexts } from "../tongling/weapon/artefacts";
import { ActivityCizhouGodBlessingShowDialogUI } from "./ui/GodDialogsUI";

/** The artefact of a god, and what it gives. */
export class ActivityCizhouGodBlessingShowDialog extends ActivityCizhouGodBlessingShowDialogUI {
  protected override setOpenParam(skinId: number | null): void {
    const row = PsychicArtifactCfg.instance.getCfgByPsyhic(skinId ?? 0);
    if (!row) return;
    this.avatar.reset(row.showId);
    this.nameTxt.text = ExteriorCfg.instance.getCfgById(row.showId)?.name ?? "";
    this.lvTex.value = `${row.levelLimit}a`;
    const lines = attrTexts(row.attrs, row.levelLimit);
    // The defaults empty a label that has no line, so no text from an earlier opening stays
    // behind.
    [this.attr1.text = "", this.attr2.text = ""] = lines.map(([name, value]) => `${name}:  ${value}`);
  }
}

import { AttrUtil } from "../common/AttrUtil";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PsychicArtifactCfg } from "../config/psychicTables";
import { ActivityCizhouGodBlessingShowDialogUI } from "./ui/GodDialogsUI";

/** The artefact of a god, and what it gives. */
export class ActivityCizhouGodBlessingShowDialog extends ActivityCizhouGodBlessingShowDialogUI {
  protected override setOpenParam(skinId: number | null): void {
    const row = PsychicArtifactCfg.instance.getCfgByPsyhic(skinId ?? 0);
    if (!row) return;
    this.avatar.reset(row.showId);
    this.nameTxt.text = ExteriorCfg.instance.getCfgById(row.showId)?.name ?? "";
    for (const [i, shown] of [this.attr1, this.attr2].entries()) {
      const [id, value] = row.attrs[i] ?? [0, 0];
      const name = AttrItemCfg.instance.getCfgById(id)?.name;
      shown.text = name ? `${name}:  ${AttrUtil.formatFloatNum(value * row.levelLimit)}%` : "";
    }
  }
}

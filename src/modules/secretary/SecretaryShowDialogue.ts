/*
 * Shows one secretary with her name in the colour of her quality, and closes on a tap. The opener
 * passes her id; the model is created with the dialog and gets its look when the id arrives.
 */
import { getColorByQuality } from "../common/colours";
import { SecretaryCfg } from "../config/SecretaryCfg";
import { SecretaryStage } from "./SecretaryStage";
import { SecretaryShowUI } from "./ui/SecretaryShowUI";

const PLACE = [350, 730] as const;

/** A secretary by herself. */
export class SecretaryShowDialogue extends SecretaryShowUI {
  private readonly model = SecretaryStage.create();

  protected override initialize(): void {
    super.initialize();
    this.model.pos(...PLACE);
    this.modelBox.addChild(this.model);
    this.on("click", this, () => this.close());
  }

  protected override setOpenParam(id: number | null): void {
    // Her row of level 1 is used whatever her real level. Without such a row the name and model
    // stay as they were.
    const row = SecretaryCfg.instance.getCfgByGroupAndLv(id ?? 0, 1);
    if (!row) return;
    this.txtName.text = row.name;
    this.txtName.color = getColorByQuality(row.quality);
    this.model.show(row.modelId);
  }
}

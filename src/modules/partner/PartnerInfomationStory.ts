/*
 * Shows a partner's introduction, looked up by the name the window was opened with; the first row
 * with that name counts, and an unknown name leaves the text empty.
 */
import { DataCfg } from "../config/DataCfg";
import { PartnerInfomationStoryUI } from "./ui/PartnerInfomationStoryUI";

/** Who a partner was before the player met them. */
export class PartnerInfomationStory extends PartnerInfomationStoryUI {
  protected override setOpenParam(param: readonly [name: string, unused: number] | null): void {
    const [name = ""] = param ?? [];
    this.nameTxt.text = name;
    this.storyTxt.text = DataCfg.rows("partner").find((row) => row.name === name)?.introduce ?? "";
  }
}

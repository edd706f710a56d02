/*
 * Turns one log entry into a time, a sentence and two reward lists. The flag hasHelped tells
 * whether the player was the helper or the one helped, and picks the wording.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { formatItemData } from "../common/items";
import { FairyCfg } from "../config/FairyCfg";
import type { EscortLog } from "./messages";
import { FairyLogItemUI } from "./ui/FairyLogItemUI";

/**
 * Pads to two digits: 7 becomes 07.
 */
const two = (value: number): string => `${value}`.padStart(2, "0");

/** Who has helped whom, and what both have got. */
export class FairyLogItem extends FairyLogItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txtDesc.style, { fontSize: 20, color: "#ffffff" });
  }

  override setData(entry: EscortLog | null): void {
    super.setData(entry);
    if (!entry) return;
    const [time, hasHelped, name, kind, helper, owner] = entry;
    // Hours and minutes are those of the device's time zone.
    const at = new Date(time);
    this.txtTime.text = `${two(at.getHours())}:${two(at.getMinutes())}`;
    // A kind missing from the table gives an empty name in the colour of quality 0.
    const row = FairyCfg.instance.getCfgById(kind);
    const escort = formatHtmlStrByColor(getColorByQuality(row?.quality ?? 0), row?.name ?? "");
    // The player's name goes into innerHTML, where a < in it would be read as markup, so it is
    // escaped first.
    const who = formatHtmlStrByColor("#ffd592", escapeHtml(name));
    this.txtDesc.innerHTML = hasHelped ? `你协助了${who}的${escort}` : `${who}协助了你的${escort}`;
    // The lists keep their order, helper first and owner second; just the captions change sides.
    this.txtReward1.text = hasHelped ? "你获得" : "对方获得";
    this.txtReward2.text = hasHelped ? "对方获得" : "你将获得";
    this.listReward1.array = formatItemData(helper);
    this.listReward2.array = formatItemData(owner);
  }
}

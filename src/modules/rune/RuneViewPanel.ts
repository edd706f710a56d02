/*
 * Shows the runes listed on a player's card in eleven pits, with name, level, icon and attributes
 * of the selected one. The card arrives through setOpenParam, and onOpened spreads its runes over
 * the pits and puts off the first selection with callLater. From then on the button group's change
 * event drives showRune, which reads everything from the selected pit's runeData.
 */
import { type CardTuple, chatFacts } from "../chat/facts";
import { AttrUtil } from "../common/AttrUtil";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { RuneRefineCfg } from "../config/itemTables";
import { BtnGroup } from "../widgets/BtnGroup";
import type { RuneViewPit } from "./RuneViewPit";
import { RuneViewDialogUI } from "./ui/RuneViewDialogUI";

const GREEN = "#2be45c";

/** Another player's runes, as his card has them. */
export class RuneViewPanel extends RuneViewDialogUI {
  private readonly group = new BtnGroup<RuneViewPit>();
  private card: CardTuple | null = null;

  protected override initialize(): void {
    super.initialize();
    const { style } = this.htmlAttr;
    style.fontSize = 20;
    style.align = "center";
    style.color = "#b8bfc9";
    style.leading = 8;
    // The order carries meaning: the pit at index i stands for slot i + 1, and onOpened relies on
    // that.
    const pits = [
      this.runeItem_1,
      this.runeItem_2,
      this.runeItem_3,
      this.runeItem_4,
      this.runeItem_5,
      this.runeItem_6,
      this.runeItem_7,
      this.runeItem_8,
      this.runeItem_9,
      this.runeItem_10,
      this.runeItem_11,
    ];
    this.group.setBtns(...pits);
    this.group.on("change", this, this.showRune);
  }

  protected override setOpenParam(param: readonly [card: CardTuple] | null): void {
    // Opened without a card, the window falls back on the one that chatFacts holds.
    this.card = param?.[0] ?? chatFacts.card();
  }

  override onOpened(): void {
    super.onOpened();
    const runes = this.card?.[22] ?? [];
    // A slot that the card doesn't list gets null, which the pit draws as locked; a listed slot
    // with rune 0 is open but empty.
    for (const [i, pit] of this.group.btns.entries()) pit.runeData = runes.find(([slot]) => slot === i + 1) ?? null;
    this.group.selectedIndex = -1;
    this.callLater(this.selectFirst);
  }

  protected override onDestroy(): void {
    this.group.destroy();
    super.onDestroy();
  }

  private selectFirst(): void {
    // Empty and locked pits are passed over. With runes in slots 2 and 5 alone, index 1 is
    // selected; with none at all, the index stays at -1.
    const first = this.group.btns.findIndex(({ runeData }) => (runeData?.[1] ?? 0) > 0);
    if (first >= 0) this.group.selectedIndex = first;
  }

  private showRune(): void {
    const { oldSelectedBtn, selectedBtn } = this.group;
    // The old frame goes off before the new one comes on, so a pit that is both old and new keeps
    // its frame.
    if (oldSelectedBtn) oldSelectedBtn.frameImg.visible = false;
    if (selectedBtn) selectedBtn.frameImg.visible = true;
    const rune = selectedBtn?.runeData?.[1] ?? 0;
    this.iconImg.visible = rune > 0;
    // The last four digits of the id are the level: 74060001 reads as Lv.1.
    this.txtRuneName.text = rune > 0 ? `${getNameById(rune)} Lv.${rune % 10_000}` : "";
    this.txtRuneName.color = getColorById(rune);
    if (rune > 0) this.iconImg.skin = getIconById(rune);
    const attrs = rune > 0 ? (RuneRefineCfg.instance.getCfgById(rune)?.attrs ?? []) : [];
    this.htmlAttr.innerHTML = attrs
      .map((attr) => {
        const [name, value] = AttrUtil.getResultByAttr(attr);
        return `${name}：${formatHtmlStrByColor(GREEN, value)}&nbsp;&nbsp;`;
      })
      .join("");
  }
}

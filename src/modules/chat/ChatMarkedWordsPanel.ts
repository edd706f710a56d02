/*
 * Offers a random handful of the configured phrases above the input and closes itself on a press
 * elsewhere. Each opening shuffles the whole set anew and hands the first few to the list, whose
 * items do the sending.
 */
import type { Sprite } from "../../engine/display/Sprite";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import { BlendCfg } from "../config/BlendCfg";
import { CustomList } from "../widgets/CustomList";
import { aboveInput } from "./aboveInput";
import { ChatMarkedWordsItem } from "./ChatMarkedWordsItem";
import type { Phrase } from "./ui/ChatMarkedWordsItemUI";
import { ChatMarkedWordsViewUI } from "./ui/ChatMarkedWordsViewUI";

const SHOWN = 8;

/** Phrases for who doesn't want to type, or may not yet; others each time. */
export class ChatMarkedWordsPanel extends ChatMarkedWordsViewUI {
  private readonly list = CustomList.create<CustomList<Phrase>>("v", 0, 0, 672, 470, ChatMarkedWordsItem, 3);

  protected override initialize(): void {
    super.initialize();
    this.isModal = this.popupCenter = false;
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
  }

  override onOpened(): void {
    super.onOpened();
    aboveInput(this);
    // The index is stored before shuffling, because ChatMarkedWordsItem sends it as the phrase's
    // id.
    const phrases = BlendCfg.instance.chatMarkedWords.map((text, i): Phrase => [i, text]);
    // Swapping from the end with a random place up to and including i gives every order the same
    // chance.
    for (let i = phrases.length - 1; i > 0; i--) {
      const other = Math.floor(Math.random() * (i + 1));
      [phrases[i], phrases[other]] = [phrases[other] as Phrase, phrases[i] as Phrase];
    }
    this.list.datas = phrases.slice(0, SHOWN);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(Stage.instance, "mousedown", this, this.pressed);
  }

  private pressed({ target }: PointerInfo): void {
    let at: Sprite | null = target;
    // Climbs from the pressed sprite to the root. Meeting this panel or a sprite named hotArea
    // keeps the panel open; running out of parents closes it.
    while (at && at !== this && at.name !== "hotArea") at = at.parent as Sprite | null;
    if (!at) this.close();
  }
}

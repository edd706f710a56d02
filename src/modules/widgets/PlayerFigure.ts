import { GlobalData } from "../../base/GlobalData";
import { type CardTuple, chatFacts } from "../chat/facts";
import { AvatarClip } from "./AvatarClip";
import { dress } from "./dress";

/** Another player as he looks, by his id. Raises "change" when his card has come. */
export class PlayerFigure extends AvatarClip {
  private wanted = 0;
  private _card: CardTuple | null = null;

  constructor() {
    super();
    this.mouseEnabled = false;
    this.visible = false;
    this.on("display", this, this.listen);
    this.on("undisplay", this, this.leave);
  }

  /** Who he is, once the server has told it. */
  get card(): CardTuple | null {
    return this._card;
  }

  /** 0 shows nobody. The card is asked for once: two open views that ask in turn would never stop. */
  set playerId(id: number) {
    if (this.wanted === id) return;
    this.wanted = id;
    this._card = null;
    this.visible = false;
    if (this.displayedInStage) this.ask();
  }

  protected override onDestroy(): void {
    this.leave();
    super.onDestroy();
  }

  private listen(): void {
    GlobalData.dispatcher.on("OTHER_PLAYER_INFO", this, this.take);
    if (!this._card) this.ask();
  }

  private ask(): void {
    if (this.wanted > 0 && !this.take()) chatFacts.askPlayer(this.wanted);
  }

  private leave(): void {
    GlobalData.dispatcher.off("OTHER_PLAYER_INFO", this, this.take);
  }

  /** Cards of others pass by. */
  private take(): boolean {
    const card = chatFacts.card();
    if (!card || card[1][0] !== this.wanted) return false;
    this._card = card;
    const [, [, , occ], , , , , , skins, , , , , , , dragon] = card;
    const worn = (kind: number): number => skins?.[kind]?.[0] ?? 0;
    const [weapon, wing, clothes, tattoo] = [1, 2, 3, 4].map(worn) as [number, number, number, number];
    dress(this, { occ, clothes, weapon, wing, tattoo, dragon: dragon ?? 0 });
    this.visible = true;
    this.event("change");
    return true;
  }
}

import type { Make } from "../../engine/layout/blueprint";
import { Tween } from "../../engine/time/Tween";
import { Component } from "../../engine/ui/Component";
import type { ItemRender } from "../core/ItemRender";
import { createRow } from "./createRow";

/** A card that can slide; it stands on its middle. */
type Card<T> = ItemRender<T> & { tweenX: number };

const PICKED = "PickSelectListClick";
const MOVE_MS = 500;
/** How large a card is beside the chosen one, and behind it. */
const SCALES = [1, 0.84, 0.68, 0.5] as const;
/** How far its middle stands from the middle, in widths of a card. */
const PLACES = [0, 0.92, 1.62, 0] as const;

/** Cards on a ring that turns until the chosen one is in front. Raises "change" after each choice. */
export class PickSelectList<T = unknown> extends Component {
  /** More room between the cards. */
  space = 0;
  /** Cards in view. */
  count = 1;
  selectedItem: Card<T> | null = null;
  private render: Make<Card<T>> | null = null;
  private cards: Card<T>[] = [];
  private _datas: readonly T[] = [];
  private _selectIndex = -1;

  setItemRender(render: Make<Card<T>>): void {
    this.render = render;
  }

  get datas(): readonly T[] {
    return this._datas;
  }

  set datas(value: readonly T[]) {
    this._datas = value;
    for (const card of this.cards) card.destroy();
    this.cards = value.map((data, i) => this.makeCard(data, i));
    this._selectIndex = -1;
    this.selectedItem = null;
  }

  get selectIndex(): number {
    return this._selectIndex;
  }

  set selectIndex(index: number) {
    const isShown = this._selectIndex >= 0;
    this._selectIndex = index;
    this.selectedItem = this.cards[index] ?? null;
    for (const [i, card] of this.cards.entries()) {
      card.selected = i === index;
      this.place(card, this.stepsFrom(i, index), isShown);
    }
    this.event("change");
  }

  private makeCard(data: T, index: number): Card<T> {
    if (!this.render) throw new Error("PickSelectList: there is no class for its cards");
    const card = this.addChild(createRow(this.render)) as Card<T>;
    card.index = index;
    card.data = data;
    card.clickEventType = PICKED;
    card.on(PICKED, this, this.picked);
    return card;
  }

  private picked(index: number): void {
    if (index !== this._selectIndex) this.selectIndex = index;
  }

  /** The shorter way round. */
  private stepsFrom(index: number, chosen: number): number {
    const total = this.cards.length;
    const steps = (index - chosen + total) % total;
    return steps > total / 2 ? steps - total : steps;
  }

  private place(card: Card<T>, steps: number, slides: boolean): void {
    const away = Math.min(Math.abs(steps), SCALES.length - 1);
    const scale = SCALES[away] ?? 1;
    const x = this.width / 2 + Math.sign(steps) * (PLACES[away] ?? 0) * (card.width + this.space);
    card.zOrder = -away;
    card.visible = 2 * Math.abs(steps) <= this.count;
    if (slides) {
      card.tweenX = x;
      new Tween<Card<T>>(card).to({ scaleX: scale, scaleY: scale }, MOVE_MS).start();
    } else card.pos(x, this.height / 2).scale(scale, scale);
  }
}

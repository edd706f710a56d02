import { List } from "../../engine/ui/List";
import { ClassRow } from "./ClassRow";

export interface ClassNode {
  readonly id: number;
  readonly name: string;
  readonly hasDot?: boolean;
  /** Can't be chosen yet: a tap goes to `refused`. */
  readonly isGray?: boolean;
}

export interface TopClass extends ClassNode {
  readonly subs: readonly ClassNode[];
}

export interface ClassRowData {
  readonly node: ClassNode;
  readonly isTop: boolean;
  readonly isOpen: boolean;
  readonly isChosen: boolean;
}

type Choice = readonly [topClass: number, subClass: number];

/**
 * Classes with their sub classes below them, of which one is chosen. Its class is open until the player closes it; the
 * choice stays then.
 */
export class ClassList extends List {
  /** The player has chosen a sub class. */
  chosen: ((...choice: Choice) => void) | null = null;
  refused: ((...choice: Choice) => void) | null = null;
  /** Which sub class a class opens with: its first one that isn't grey, unless its owner knows better. */
  firstOf: (top: TopClass) => number = ({ subs }) => (subs.find(({ isGray }) => !isGray) ?? subs[0])?.id ?? 0;
  private classes: readonly TopClass[] = [];
  private places: Choice[] = [];
  private _topClass = 0;
  private _subClass = 0;
  private isClosed = false;

  protected override initialize(): void {
    super.initialize();
    this.cell = ClassRow;
    this.repeatX = 1;
    this.spaceY = 4;
    this.vScrollBarSkin = "";
    this.selectEnable = true;
    this.selectHandler = (index) => this.tapped(index);
  }

  /** 0 before there has been a choice. */
  get topClass(): number {
    return this._topClass;
  }

  get subClass(): number {
    return this._subClass;
  }

  /** Shows classes, with the choice that was made as long as it is among them. */
  setClasses(classes: readonly TopClass[]): void {
    this.classes = classes;
    const top = classes.find(({ id }) => id === this._topClass);
    if (!top) this._topClass = 0;
    if (!top?.subs.some(({ id }) => id === this._subClass)) this._subClass = 0;
    this.draw();
  }

  /** Opens a class and chooses one of its sub classes, as a tap does. */
  choose(topClass: number, subClass = 0): void {
    const top = this.classes.find(({ id }) => id === topClass);
    if (!top) return;
    this._topClass = topClass;
    this._subClass = subClass || this.firstOf(top);
    this.isClosed = false;
    this.draw();
    this.chosen?.(this._topClass, this._subClass);
  }

  private draw(): void {
    const rows: ClassRowData[] = [];
    this.places = [];
    for (const top of this.classes) {
      const isOpen = top.id === this._topClass && !this.isClosed;
      rows.push({ node: top, isTop: true, isOpen, isChosen: false });
      this.places.push([top.id, 0]);
      for (const sub of isOpen ? top.subs : []) {
        rows.push({ node: sub, isTop: false, isOpen: false, isChosen: sub.id === this._subClass });
        this.places.push([top.id, sub.id]);
      }
    }
    this.array = rows;
  }

  private tapped(index: number): void {
    this.selectedIndex = -1;
    const [topClass, subClass] = this.places[index] ?? [0, 0];
    const top = this.classes.find(({ id }) => id === topClass);
    const node = subClass ? top?.subs.find(({ id }) => id === subClass) : top;
    if (node?.isGray) this.refused?.(topClass, subClass);
    else if (subClass || topClass !== this._topClass) this.choose(topClass, subClass);
    else {
      this.isClosed = !this.isClosed;
      this.draw();
    }
  }
}

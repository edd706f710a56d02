import type { Sprite } from "../../engine/display/Sprite";

/** What each kind of component is told. Features add the kinds that they show. */
// biome-ignore lint/suspicious/noEmptyInterface: kinds are added by declaration merging
export interface CompData {}

export type CompType = keyof CompData;

type Entry = { [K in CompType]: readonly [kind: K, data: CompData[K]] }[CompType];

/** Describes a dialog that is put together from components: results of copies, the question after a death. */
export class CommonResultDlgVO {
  readonly compList: Entry[] = [];
  readonly customSpriteList: Sprite[] = [];

  constructor(public titleStr = "") {}

  addComponent<K extends CompType>(kind: K, data: CompData[K]): this {
    this.compList.push([kind, data] as unknown as Entry);
    return this;
  }

  addCustomSprite(sprite: Sprite): void {
    this.customSpriteList.push(sprite);
  }

  /** The data of the first component of a kind. */
  getComponent<K extends CompType>(kind: K): CompData[K] | undefined {
    return this.compList.find(([known]) => known === kind)?.[1] as CompData[K] | undefined;
  }
}

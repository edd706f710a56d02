import type { HeadVO } from "./PartnerHead";
import { PartnerHeadGroupUI } from "./ui/PartnerHeadGroupUI";

export interface HeadGroupVO {
  /** Is told the position whenever one is chosen, and for the current one when new heads come. */
  readonly selectIndexFuc: (type: number) => void;
  /** For attack, defence and support. */
  readonly headVOList: readonly HeadVO[];
}

/** The heads of the three positions at the top of a page. */
export class PartnerHeadGroup extends PartnerHeadGroupUI {
  private _curSelectIndex = 1;
  private selectIndexFuc: HeadGroupVO["selectIndexFuc"] | null = null;

  protected override initialize(): void {
    super.initialize();
    for (const [i, head] of this.heads.entries()) head.on("click", this, this.choose, [i + 1]);
  }

  private get heads() {
    return [this.head1, this.head2, this.head3];
  }

  setData({ selectIndexFuc, headVOList }: HeadGroupVO): void {
    this.selectIndexFuc = selectIndexFuc;
    for (const [i, head] of this.heads.entries()) {
      const shown = headVOList[i];
      if (shown) head.show(shown);
    }
    this.curSelectIndex = this._curSelectIndex;
  }

  /** The chosen position, from 1. */
  get curSelectIndex(): number {
    return this._curSelectIndex;
  }

  set curSelectIndex(type: number) {
    this._curSelectIndex = type;
    for (const [i, head] of this.heads.entries()) head.selected = i + 1 === type;
    this.selectIndexFuc?.(type);
  }

  private choose(type: number): void {
    this.curSelectIndex = type;
  }
}

/*
 * Lets the player pick the pieces that raise a member to the next star, and sends the choice to
 * the server. Opening stores the member, previews the power and lists the fitting materials. Each
 * tick then updates `taken`, from which the missing amounts are worked out anew. The sure button
 * sends the request only when nothing is missing, and the dialog closes on the event that a star
 * has risen, not on the click.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById, getItemQualityById } from "../common/items";
import type { Member } from "../config/CompanionCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CustomList } from "../widgets/CustomList";
import { AwakeItem, type AwakeVO } from "./AwakeItem";
import type { CompanionCtrl } from "./CompanionCtrl";
import type { MemberHead } from "./messages";
import { PartnerAwakeUI } from "./ui/PartnerAwakeUI";

const IN_ROW = 5;
const GAP = 14;

/** The player chooses the pieces that an awakening takes. */
export abstract class AwakeDialog extends PartnerAwakeUI {
  readonly list = CustomList.create<CustomList<AwakeVO<number>>>("v", 82, 560, 560, 300, AwakeItem, GAP, IN_ROW);
  /**
   * Null until the dialog is opened with a card; without it `costs` finds no member and `awaken`
   * does nothing.
   */
  private member: Member | null = null;
  /** How many pieces of each item go. */
  private readonly taken = new Map<number, number>();

  protected abstract get ctrl(): CompanionCtrl;

  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
    this.addChild(this.list);
    this.tipTxt.text = `请选择${this.ctrl.model.kind.title}碎片放入`;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnCancel, "click", this, this.close);
    this.addAutoListener(this.btnSure, "click", this, this.awaken);
    // Closing waits for the server's success, so after a refusal the dialog stays open with the
    // choice intact.
    this.addAutoListener(GlobalData.dispatcher, this.ctrl.model.kind.events.starRaised, this, this.end);
  }

  /**
   * Without a card nothing is drawn. `member` must be set before `fill`, because `costs` reads it.
   */
  protected override setOpenParam(param: readonly [card: CardVO<Member>, record: MemberHead] | null): void {
    const [card] = param ?? [];
    if (!card) return;
    this.member = card.data;
    const { cfg } = this.ctrl.model;
    // Power that comes from the star alone, taken from the configuration.
    const powerAt = (star: number): number => cfg.getSkinPower(cfg.getStarCfg(card.data.occ, star), star);
    // What else makes him strong stays.
    const own = this.ctrl.model.getData(card.data.occ)?.[2] ?? powerAt(card.star);
    // Only the share of the star is exchanged. With 1000 in all, 500 from the present star and 650
    // from the next, the preview is 1000 + 650 - 500 = 1150.
    this.compPower.setValue(own + powerAt(card.star + 1) - powerAt(card.star));
    for (const [cell, star] of [[this.cardItem1, card.star] as const, [this.cardItem2, card.star + 1] as const]) {
      cell.setData(CardItem.GetItemVO(card.quality, star, card.icon, false, false, card.data, false, `${star}星`));
    }
    this.fill();
  }

  /**
   * Prices of the next star as pairs of quality and count; any item of the quality will do. Empty
   * when there is no such star or it has no `awake`.
   */
  private get costs(): readonly (readonly [quality: number, count: number])[] {
    const { model } = this.ctrl;
    const { occ } = this.member ?? { occ: 0 };
    return model.cfg.getStarCfg(occ, model.getStar(occ) + 1)?.awake ?? [];
  }

  private fill(): void {
    // The new cells start without ticks and at 0, so an old choice must not survive them.
    this.taken.clear();
    const wanted = this.costs.map(([quality]) => quality);
    const fit = this.ctrl.model.getMaterials().filter(([id]) => wanted.includes(getItemQualityById(id)));
    this.list.datas = fit.map(([id, count]) =>
      AwakeItem.getVO(getIconById(id), getItemQualityById(id), 0, count, true, false, true, this.tick, id),
    );
  }

  /** A tick takes as many pieces as are still missing of the quality. */
  private readonly tick = (cell: AwakeItem, isTicked: boolean): void => {
    // The item id travels in `userData`, the last argument given to `getVO` in `fill`.
    const itemId = Number(cell.vo?.userData);
    // Its own earlier amount goes first, or `missing` would count it against the new one.
    this.taken.delete(itemId);
    if (isTicked) {
      // If 10 are needed, a stack of 6 gives 6 and a following stack of 7 gives only 4. A third
      // finds nothing missing, and its tick is taken back.
      const count = Math.min(cell.maxNum, this.missing(getItemQualityById(itemId)));
      if (count > 0) this.taken.set(itemId, count);
      else cell.setSelect(false);
    }
    cell.curNum = this.taken.get(itemId) ?? 0;
  };

  /**
   * Sums the price entries of a quality and subtracts what is chosen of it, over all items of that
   * quality.
   */
  private missing(quality: number): number {
    const needed = this.costs.reduce((sum, [of, count]) => (of === quality ? sum + count : sum), 0);
    const chosen = [...this.taken].reduce(
      (sum, [id, count]) => (getItemQualityById(id) === quality ? sum + count : sum),
      0,
    );
    return needed - chosen;
  }

  private end(): void {
    this.close();
  }

  /**
   * Names the first quality that is still short, or sends the pieces one by one: 2 of item 501 and
   * 1 of item 502 become [501, 501, 502].
   */
  private awaken(): void {
    const { member } = this;
    if (!member) return;
    const short = this.costs.find(([quality]) => this.missing(quality) > 0);
    if (short) SystemNoticeManager.instance.addNotice(`还需放入${this.missing(short[0])}个碎片`, true);
    else
      this.ctrl.gartnerActReq(
        member.occ,
        [...this.taken].flatMap(([id, count]) => Array<number>(count).fill(id)),
      );
  }
}

/*
 * Introduces one partner and lists the story awards of its stars. The window is opened with a card
 * and the player's record; the card leads to the config row, and each award becomes one archive
 * row made of partner, award and record. The rows then keep themselves up to date, since this
 * window doesn't listen for changes.
 */
import type { Member } from "../config/CompanionCfg";
import { DataCfg } from "../config/DataCfg";
import { PartnerCfg } from "../config/PartnerCfg";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CommonHtmlTextItem } from "../widgets/CommonHtmlTextItem";
import { CustomList } from "../widgets/CustomList";
import type { PartnerRecord } from "./messages";
import { type ArchiveRow, PartnerInfomationItem } from "./PartnerInfomationItem";
import { PartnerInfomationUI } from "./ui/PartnerInfomationUI";

const INTRODUCTION = { x: 240, y: 164, width: 400, height: 160 } as const;
const ARCHIVE = { x: 35, y: 364, width: 630, height: 402, gap: 5 } as const;

/** Who a partner is, and what the story pays star by star. */
export class PartnerInfomation extends PartnerInfomationUI {
  private readonly introduction = listAt(INTRODUCTION, CommonHtmlTextItem);
  readonly archive = CustomList.create<CustomList<ArchiveRow>>(
    "v",
    ARCHIVE.x,
    ARCHIVE.y,
    ARCHIVE.width,
    ARCHIVE.height,
    PartnerInfomationItem,
    ARCHIVE.gap,
  );

  protected override initialize(): void {
    super.initialize();
    this.addChildren(this.introduction, this.archive);
  }

  protected override setOpenParam(param: readonly [card: CardVO<Member>, record: PartnerRecord | null] | null): void {
    const [card, record] = param ?? [];
    const partner = DataCfg.getCfgById("partner", card?.data.occ ?? 0);
    // Without a card, or with a card whose partner isn't in the config, the window keeps what it
    // shows.
    if (!card || !partner) return;
    const { quality, star, icon, data } = card;
    this.cardItem1.setData(CardItem.GetItemVO(quality, star, icon, star === 0, false, data));
    this.nameTxt.text = partner.name;
    const html = `<span style="font-size:24px;color:#3e3730">${partner.introduce}</span>`;
    // The list serves as a text area of one row, which is given its width along with the text.
    this.introduction.datas = [[html, INTRODUCTION.width]];
    // Whoever hasn't been met yet has a story all the same.
    const own = record ?? unmet(partner.occ);
    this.archive.datas = PartnerCfg.instance
      .getStarStoryAwardCfgByOcc(partner.occ)
      .map((award) => [partner, award, own]);
  }
}

/**
 * Stands in for the record of a partner who isn't owned. Star 0 and an empty list of claimed
 * awards are what the archive rows read, so awards that need a star show as not reached and none
 * as claimed. The places must match `PartnerRecord`.
 */
const unmet = (id: number): PartnerRecord => [id, 0, 0, [], null, null, [], 0, null, 0];

/**
 * Being a constant below the class, it works for the field initialisers because they run when an
 * instance is made, after the module has been evaluated. A static field calling it would fail.
 */
const listAt = ({ x, y, width, height }: typeof INTRODUCTION, row: typeof CommonHtmlTextItem) =>
  CustomList.create<CustomList<readonly [html: string, width: number]>>("v", x, y, width, height, row);

/*
 * Shows the mirror's ranking: the first player with a model, the further places in a list, and the
 * player's own standing beside a rival. The ranking is requested when the open parameters are set,
 * and RANK_UPDATE redraws everything from PlayerRankingModel. Drawing also asks for the look of
 * the first player, and the model stays hidden until that second reply arrives. Rows without a
 * reply count as an empty ranking, so the panel can be drawn before the server answers.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { PlayerModel } from "../player/PlayerModel";
import type { RankRow } from "../rankingList/messages";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { AvatarClip } from "../widgets/AvatarClip";
import { dress } from "../widgets/dress";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GutongjingRankItem } from "./GutongjingRankItem";
import { edition, MIRROR_RANK } from "./mirror";
import { partsText, totalText } from "./scoreTexts";
import { GutongjingRankViewUI } from "./ui/GutongjingRankViewUI";

const THIS_SERVER = 0;

/** Who has gone furthest into the mirror, with the best weapons. */
export class GutongjingRankPanel extends GutongjingRankViewUI {
  private readonly model = AvatarClip.create(1024, 1024, 1024);

  protected override initialize(): void {
    super.initialize();
    this.conAvatar.addChild(this.model);
    this.listBox.itemRender = GutongjingRankItem;
    this.listBox.spaceY = 6;
    for (const line of [this.topNum, this.desTex]) {
      Object.assign(line.style, { color: "#b8bfc9", fontSize: 20, align: "center" });
    }
    // The rewards of first place come from the settings and not from the ranking, so filling them
    // once is enough.
    fillSlots([this.item1, this.item2, this.item3, this.item4], RankEmailCfg.instance.getRankItem(MIRROR_RANK, 1));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.updateRank);
    this.addAutoListener(GlobalData.dispatcher, "GET_ACTOR_RANK_SHOW_REPLY", this, this.updateshow);
    this.addAutoListener(this.goBtn, "click", this, this.go);
  }

  protected override setOpenParam(): void {
    PlayerRankingCtrl.instance.getRank(MIRROR_RANK, THIS_SERVER);
  }

  override onOpened(): void {
    super.onOpened();
    GuTongJingCtrl.instance.ReqPassTeam();
    this.redImg.visible = RedPointCtrl.instance.getRPProperty("gutongjingBossRp");
    this.updateRank();
  }

  private get rows(): readonly RankRow[] {
    return PlayerRankingModel.instance.getRanksByType(MIRROR_RANK, THIS_SERVER) ?? [];
  }

  /** The last place but those that everybody shares. */
  private get listed(): number {
    // The last bracket is the shared one, so the end of the bracket before it counts. With
    // brackets ending at 1, 10, 50 and 999 the result is 50; with fewer than two brackets it is 0.
    return RankEmailCfg.instance.getRankCfgByType(MIRROR_RANK).at(-2)?.rankRange[1] ?? 0;
  }

  private updateRank(): void {
    const { rows, listed } = this;
    const [first] = rows;
    // The answer comes back through GET_ACTOR_RANK_SHOW_REPLY and is handled by updateshow.
    if (first) PlayerRankingCtrl.instance.getActorRankShow(THIS_SERVER, first[0]);
    this.topBox.visible = first !== undefined;
    this.noTop.visible = !first;
    // Hides the previous model, so that it never stands under a new name while the look is on its
    // way.
    this.model.visible = false;
    if (first) {
      this.topName.text = first[2];
      this.topNum.innerHTML = totalText(first);
      this.desTex.innerHTML = partsText(first);
    }
    // First place has its own box, so the list begins at 2 and is one shorter: 50 listed places
    // leave 49. The lower bound keeps the length from turning negative when nothing is listed.
    this.listBox.datas = RankEmailCfg.instance.getRankListData(MIRROR_RANK, rows, 2, Math.max(0, listed - 1));
    this.showOwn(rows, listed);
  }

  /** Where the player stands, and whom he has to overtake. */
  private showOwn(rows: readonly RankRow[], listed: number): void {
    // Gives -1 for a player who is not in the rows; rows[-1] is undefined, which the lines below
    // treat as having no rank and a score of 0.
    const at = rows.findIndex(([id]) => id === PlayerModel.instance.actorId);
    const own = rows[at];
    // A player can be in the rows and still count as unlisted, when the rank lies beyond the last
    // listed place.
    const isListed = own !== undefined && own[4] <= listed;
    this.myRankTxt.text = `我的排名：${isListed ? own[4] : "未上榜"}`;
    this.myNum.text = `我的积分：${own ? bigNumToString(own[5]) : 0}`;
    const last = rows.at(-1);
    // A listed player is compared with the row just before: index 3 looks at index 2. The first
    // has nobody ahead and sees his own row, while an unlisted player sees the last row.
    const rival = isListed ? (own[4] === 1 ? own : rows[at - 1]) : last;
    const place = isListed ? rival?.[4] : rows.length;
    // With no rows at all, the last listed place is shown as still free.
    this.otherRankTxt.text = rival ? `第${place}名：${rival[2]}` : `第${listed}名：虚位以待...`;
    this.otherNum.text = rival ? `积分：${bigNumToString(rival[5])}` : "";
  }

  private updateshow(): void {
    const [look, actorId] = PlayerRankingModel.instance.rankShowRely ?? [];
    // A reply can belong to somebody else, for instance when first place changed after the
    // request, and such a look is ignored.
    if (!look || actorId !== this.rows[0]?.[0]) return;
    const [, clothes, weapon, wing, , , , occ, , , , dragon, tattoo] = look;
    this.model.visible = true;
    dress(this.model, { occ, clothes, weapon, wing, tattoo, dragon });
  }

  private go(): void {
    const { activity, normal } = edition;
    // The panel's own id decides which entrance opens, so the button stays within the edition
    // whose ranking is on screen.
    WindowManager.instance.open(this.panelId === activity.ranking ? activity.entrance : normal.entrance);
  }
}

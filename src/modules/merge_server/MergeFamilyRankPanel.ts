/*
 * Shows a ranking in one of two forms, told apart by panelId: the guilds of the server or the
 * members of the own guild. Opening asks for the matching places and draws at once from what
 * MergeModel already holds; the answer raises MERGE_PERSON_RANK_REPLY, which draws again. News
 * about the challenge only leads to another ask, so the list changes when the new places arrive.
 */
import { GlobalData } from "../../base/GlobalData";
import { pownerNumToString } from "../common/numbers";
import { jiazuFacts } from "../jiazu/facts";
import { showRankPlace } from "../widgets/showRankPlace";
import { ThreeWorldsRankItemUI } from "../widgets/ui/ThreeWorldsRankItemUI";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel } from "./MergeModel";
import { askGuildPlaces, askMemberPlaces, type GuildPlace } from "./messages";
import { MergeFamilyRankUI } from "./ui/MergeFamilyRankUI";

const GUILDS = 902462;

class PlaceItem extends ThreeWorldsRankItemUI {
  override setData(place: unknown): void {
    super.setData(place);
    if (!place) return;
    const [rank, name, points] = place as GuildPlace;
    showRankPlace(rank, this.rankImg, this.rankTxt);
    this.nameTxt.text = name;
    this.damageTxt.text = pownerNumToString(points);
  }
}

/** The members of the own guild or, in the other window, the guilds of the server. */
export class MergeFamilyRankPanel extends MergeFamilyRankUI {
  private get isOfGuilds(): boolean {
    return this.panelId === GUILDS;
  }

  protected override initialize(): void {
    super.initialize();
    this.listBox.itemRender = PlaceItem;
    this.listBox.spaceY = 5;
    this.figure.avatarScale = 0.66;
  }

  protected override addListeners(): void {
    super.addListeners();
    // Guild places and member places both raise this one event in MergeModel, so it serves either
    // window.
    this.addAutoListener(GlobalData.dispatcher, "MERGE_PERSON_RANK_REPLY", this, this.show);
    // Points have come in, or a new week has begun without any.
    this.addAutoListener(GlobalData.dispatcher, "MERGE_FAMILY_INFO_REPLY", this, this.ask);
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = this.isOfGuilds ? "帮会排行" : "个人排名";
    super.onOpened();
    this.strip.show(this.panelId);
    this.ask();
    this.title1.text = this.isOfGuilds ? "帮会" : "玩家";
    this.title2.text = this.isOfGuilds ? "挑战积分" : "贡献积分";
    this.show();
  }

  private ask(): void {
    MergeCtrl.instance.ask(this.isOfGuilds ? askGuildPlaces : askMemberPlaces);
  }

  private show(): void {
    const { guildPlaces, personRank, ownPlace } = MergeModel.instance;
    // Member places are cut down to the rank, name and points of a guild place, so that PlaceItem
    // can draw both kinds.
    const members = personRank.map(([, , name, , rank, points]): GuildPlace => [rank, name, points]);
    const places = this.isOfGuilds ? guildPlaces : members;
    const ownGuild = guildPlaces.find(([, name]) => name === jiazuFacts.guildName());
    // The name stays empty because only rank and points are read from it below. Whoever isn't
    // listed ends up as 未上榜 with 0 points.
    const own = this.isOfGuilds ? ownGuild : ownPlace && ([ownPlace[4], "", ownPlace[5]] as const);
    this.listBox.datas = places;
    this.emptyTxt.visible = places.length === 0;
    this.topTxt.text = places[0]?.[1] ?? "虚位以待";
    // Guild places carry no player id, hence the 0 in that window.
    this.figure.playerId = this.isOfGuilds ? 0 : (MergeModel.instance.getPersonTopRank()?.[0] ?? 0);
    this.leftTxt.text = `我的排名：${own?.[0] ?? "未上榜"}`;
    this.rightTxt1.text = pownerNumToString(own?.[2] ?? 0);
  }
}

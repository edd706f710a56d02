/*
 * Shows the ranking of players or of guilds, depending on the chosen tab, and the player's own
 * place below it. Opening, a change of tab and a new ranking all end in showRanks, which builds
 * the whole list from SnakeModel and keeps no copy.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import type { RankResultRow } from "../result/CommonRankResultPnlInfo";
import { BtnGroup } from "../widgets/BtnGroup";
import { PLAYER_RANKS } from "./rules";
import { SnakeModel } from "./SnakeModel";
import { SnakeRankAlertUI } from "./ui/SnakeRankAlertUI";

const PLAYERS = 0;

/** Who has most crystals: players with what their places bring, and guilds. */
export class SnakeRankAlert extends SnakeRankAlertUI {
  private readonly tabs = new BtnGroup<Button>();

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.playersBtn, this.guildsBtn);
    // Selected before the listener is attached, so this choice doesn't draw anything yet; onOpened
    // does the first drawing.
    this.tabs.selectedIndex = PLAYERS;
    this.tabs.on("change", this, this.showRanks);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SNAKE_GAME_RANK_UPDATE", this, this.showRanks);
  }

  override onOpened(): void {
    super.onOpened();
    this.showRanks();
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  private showRanks(): void {
    const { instance: model } = SnakeModel;
    const isPlayers = this.tabs.selectedIndex === PLAYERS;
    const players = model
      .getGameRank(1)
      .map(([id, name, crystals]) => ({ name, crystals, isOwn: id === PlayerModel.instance.actorId }));
    // Guild rows are matched by name, player rows by id.
    const guilds = model
      .getGameRank(2)
      .map(([name, crystals]) => ({ name, crystals, isOwn: name === jiazuFacts.guildName() }));
    const entries = isPlayers ? players : guilds;
    this.list.array = entries.map(({ name, crystals }, i): RankResultRow => {
      // Places count from 1, the index from 0. Guilds get an empty list of rewards.
      const rewards = isPlayers ? RankEmailCfg.instance.getRankItem(PLAYER_RANKS, i + 1) : [];
      return [i + 1, `${name}\n${crystals}龙晶`, rewards];
    });
    this.emptyTxt.visible = entries.length === 0;
    // Not being found gives -1, hence 0 here, which the next line turns into the words for
    // unranked; index 4 gives place 5.
    const place = entries.findIndex(({ isOwn }) => isOwn) + 1;
    this.ownTxt.text = `${isPlayers ? "我的" : "帮会"}排名：${place || "未上榜"}`;
  }
}

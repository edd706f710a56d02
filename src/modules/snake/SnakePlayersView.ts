/*
 * Lists the miners over the world in the order SnakeModel holds them, and draws them again with
 * each new ranking. It stays open when other windows open or close others.
 */
import { GlobalData } from "../../base/GlobalData";
import { FoldingList } from "../zhandou/FoldingList";
import type { Miner } from "./messages";
import { SnakeModel } from "./SnakeModel";
import { SnakeRoleItem } from "./SnakeRoleItem";

const OVER_THE_WORLD = 3;
const [LEFT, BOTTOM] = [10, 239];

/** Who is in the mine, with what he has won. */
export class SnakePlayersView extends FoldingList<Miner> {
  protected override readonly row = SnakeRoleItem;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.decTex.text = "龙晶排名";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SNAKE_GAME_RANK_UPDATE", this, this.showMiners);
  }

  override onOpened(): void {
    super.onOpened();
    this.left = LEFT;
    this.bottom = BOTTOM;
    // The ranking may have arrived before the view opened, so the stored one is shown without
    // waiting for an event.
    this.showMiners();
  }

  private showMiners(): void {
    this.list.datas = SnakeModel.instance.allRole;
  }
}

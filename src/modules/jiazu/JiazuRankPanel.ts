/*
 * Shows the ranking from JiazuModel on opening and whenever a new list arrives. It does not sort:
 * the first entry is taken as the top guild, so the panel relies on the model's order.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiazuModel } from "./JiazuModel";
import { JiazuRankViewUI } from "./ui/JiazuRankViewUI";

/** All guilds by their power, with the head of the first one above them. */
export class JiazuRankPanel extends JiazuRankViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_LIST_RES", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const { familylist, selfFamilyInfo } = JiazuModel.instance;
    const [first] = familylist;
    // A missing guild and a rank of 0 both give the fallback text.
    this.txt_mineRank.text = `我的帮会排名：${selfFamilyInfo?.[15] || "未上榜"}`;
    this.txt_first.text = first ? `${first[1]} · ${first[14]}` : "";
    this.list_content.array = familylist;
    this.figure.playerId = first?.[19] ?? 0;
  }
}

/*
 * Lists the guilds and lets the player apply to them or open the creation dialog. The rows come
 * from JiazuModel, filtered by the checkbox in showRows or complete in showAll when a new list
 * arrives. Once the player belongs to a guild, enter closes the panel and opens the guild's tab.
 */
import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { WindowManager } from "../core/WindowManager";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import type { Guild } from "./messages";
import { JiazuListViewUI } from "./ui/JiazuListViewUI";

const GUILD = 456;
const CREATION = 2433;

/** All guilds, for who looks for one. */
export class JiazuListPanel extends JiazuListViewUI {
  protected override initialize(): void {
    super.initialize();
    this.btn_create.on("click", this, () => WindowManager.instance.openDialog(CREATION));
    this.btn_shenqing.on("click", this, this.apply);
    this.cb_sel.selected = true;
    this.cb_sel.on("change", this, this.showRows);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_LIST_RES", this, this.showAll);
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_HURT_RES", this, this.enter);
  }

  override onOpened(): void {
    super.onOpened();
    JiazuCtrl.instance.FamilyListReq();
    this.showRows();
  }

  private showRows(): void {
    // Checked shows every guild; unchecked leaves out the full ones.
    this.fill(JiazuModel.instance.familylist.filter((guild) => this.cb_sel.selected || !isFull(guild)));
  }

  private showAll(): void {
    // A fresh list is shown whole, so the checkbox is set to agree with it.
    this.cb_sel.selected = true;
    this.fill(JiazuModel.instance.familylist);
  }

  private fill(guilds: readonly Guild[]): void {
    this.list_content.array = guilds;
    this.box_nojiazu.visible = guilds.length === 0;
  }

  private apply(): void {
    // The ids come from the model's whole list, whatever the checkbox keeps out of view.
    const ids = JiazuModel.instance.getAllJzUUid();
    if (ids.length > 0) JiazuCtrl.instance.familyApplyReq(ids);
  }

  /** Somebody has taken the player in. */
  private enter(): void {
    // Other windows redraw on the same event, so it alone does not prove that the player has
    // joined.
    if (!JiazuModel.instance.hasAdd) return;
    this.close();
    BottomTabCtrl.instance.openTabByFunc(GUILD);
  }
}

/**
 * Index 5 is the level and 8 the member count. With room for 30, 30 members are full and 29 are
 * not; a level without a row has room for 0 and counts as full.
 */
const isFull = ([, , , , , level, , , members]: Guild): boolean =>
  members >= JiazuModel.instance.getMaxPopulationByLevel(level);

/*
 * Draws one player's row: the name, red while fighting, a sign for whoever owns the drops, and a
 * mark on the role's current target. setData hides an empty row and otherwise calls showMark and
 * showName, which also run on target and rename events.
 */
import { GlobalData } from "../../base/GlobalData";
import { isFighting, ownsDrops, type PlayerRow } from "../bossDungeon/rivals";
import { isTongXianMeng } from "../common/isTongXianMeng";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RenameModel } from "../rename/RenameModel";
import { PlayerListItemUI } from "./ui/PlayerListItemUI";

/**
 * Compared with the target type, so that a boss whose id equals a player's does not mark that
 * player.
 */
const PLAYERS = 2;

/** A player in a boss scene. Neither oneself nor who is of the own guild can be chosen. */
export class PlayerListItem extends PlayerListItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RENAME_NAME_UPDATE", this, this.showName);
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_TARGET_CHANGE", this, this.showMark);
  }

  override setData(row: PlayerRow | null): void {
    super.setData(row);
    this.visible = row !== null;
    if (!row) return;
    this.showMark();
    this.showName();
  }

  /** Rows change places while the fight goes on: the mark is with whom the role attacks. */
  private showMark(): void {
    const { selectTargetType, selectTargetId } = PlayerModel.instance;
    this.isSelect.visible = selectTargetType === PLAYERS && selectTargetId === this.data?.[0];
  }

  private showName(): void {
    if (!this.data) return;
    const [id, name, state] = this.data;
    const [renamed, newName] = RenameModel.instance.updateNameReply ?? [0, ""];
    // The latest rename wins over the name in the row if the ids match: a reply of 7 and "B" turns
    // row 7, "A" into "B". Without a reply the id is 0 and the row's name stands.
    this.playerName.text = renamed === id ? newName : name;
    this.playerName.color = isFighting(state) ? "#e6372e" : "#ffffff";
    this.isOwnTxt.visible = ownsDrops(state);
  }

  /**
   * A refused choice returns before super, so the row does not become selected; SceneLists reads
   * that state before it sends the role.
   */
  override setSelected(value: boolean): void {
    const id = this.data?.[0] ?? 0;
    if (id === PlayerModel.instance.actorId) return;
    // Tested only when selecting, so a row can still be deselected.
    if (value && isTongXianMeng(id)) {
      SystemNoticeManager.instance.addNotice("不可攻击同一帮会玩家", true);
      return;
    }
    super.setSelected(value);
    this.isSelect.visible = value;
  }
}

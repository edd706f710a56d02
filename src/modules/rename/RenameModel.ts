/*
 * Keeps the last settings list and the last change of name and of class, and tells views of them
 * through the global dispatcher. RenameCtrl hands over what the server sends; each write stores
 * first and then sends its event, so a listener that reads back gets the new value.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { noticeError } from "../notice/noticeError";
import type { Setting } from "./messages";

/** The player's settings as the server keeps them, and the latest names and classes that have changed. */
export class RenameModel {
  static get instance(): RenameModel {
    return ModulesUtil.getInstance(RenameModel);
  }

  private settings: readonly Setting[] = [];
  private _renameInfo: unknown = null;
  private _updateNameReply: readonly [actorId: number, name: string] | null = null;
  private _updateOccReply: readonly [actorId: number, occupation: number] | null = null;

  /**
   * A property in spite of its name: it is read without a call and gives the list itself, not a
   * copy.
   */
  get getSettingData(): readonly Setting[] {
    return this.settings;
  }

  getSettingsRes([list]: readonly [list: readonly Setting[]]): void {
    // Replaces the list whole; an id absent from the new one is gone.
    this.settings = list;
    GlobalData.dispatcher.event("SETTING_RES");
  }

  /** The list that follows tells what is stored now. */
  getSettingsSetRes([code]: readonly [code: number]): void {
    if (code !== 0) noticeError(code);
  }

  /** 0 for a setting that was never stored. */
  getSettingInfoByID(id: number): number {
    // With [[1, 60], [2, 0]] id 1 gives 60, while 2 and 9 both give 0, so stored 0 and never
    // stored can't be told apart here.
    return this.settings.find(([known]) => known === id)?.[1] ?? 0;
  }

  getSettingCfgListByGroup(groupId: number): RowOf<"setting">[] {
    return DataCfg.rows("setting").filter(({ group }) => group === groupId);
  }

  get renameInfo(): unknown {
    return this._renameInfo;
  }

  set renameInfo(value: unknown) {
    this._renameInfo = value;
    GlobalData.dispatcher.event("RENAME_INFO_UPDATE");
  }

  get updateNameReply(): readonly [actorId: number, name: string] | null {
    return this._updateNameReply;
  }

  set updateNameReply(value: readonly [actorId: number, name: string] | null) {
    // The event goes out even if the same value is set again.
    this._updateNameReply = value;
    GlobalData.dispatcher.event("RENAME_NAME_UPDATE");
  }

  get updateOccReply(): readonly [actorId: number, occupation: number] | null {
    return this._updateOccReply;
  }

  set updateOccReply(value: readonly [actorId: number, occupation: number] | null) {
    this._updateOccReply = value;
    GlobalData.dispatcher.event("RENAME_OCC_UPDATE");
  }
}

/*
 * Shows one invitation into a team as a coloured sentence beside the inviter's head, with a button
 * to accept it and one to refuse. setData draws the row, and both buttons later act on the record
 * it was given, so they answer what is on screen. A rename event changes the row only if the id in
 * the reply is the inviter's.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { SceneCfg } from "../config/SceneCfg";
import { RenameModel } from "../rename/RenameModel";
import type { Invitation } from "./messages";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamCopyAskItemUI } from "./ui/TeamCopyAskItemUI";

const [NEW, RENAMED] = ["#ffd592", "#b15315"];

/** Somebody calls the player into his team. */
export class TeamCopyAskItem extends TeamCopyAskItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txt.style, { color: "#ffffff", font: "SimHei", fontSize: 24, leading: 8 });
    this.compHead.showVip(false);
    this.canBtn.on("click", this, this.canBtnHandler);
    this.cantBtn.on("click", this, this.cantBtnHandler);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RENAME_NAME_UPDATE", this, this.updateName);
    this.addAutoListener(GlobalData.dispatcher, "RENAME_OCC_UPDATE", this, this.updateOcc);
  }

  override setData(record: Invitation | null): void {
    super.setData(record);
    if (!record) return;
    const [, , , name, , occ, icon, frame] = record;
    this.compHead.clearData();
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    this.say(name, NEW);
  }

  private say(name: string, colour: string): void {
    const mapName = SceneCfg.instance.getCfgById(this.data?.[4] ?? 0)?.name ?? "";
    // Escaping comes before colouring: the result goes into innerHTML, and escaping afterwards
    // would turn the colour tags into visible text.
    const [who, what] = [escapeHtml(name), mapName].map((text) => formatHtmlStrByColor(colour, text));
    this.txt.innerHTML = `盟友${who}邀您挑战${what},是否接受?`;
  }

  canBtnHandler(): void {
    if (!this.data) return;
    const [, teamId, , , mapId] = this.data;
    // The model gets the whole invitation before the request goes out, so it can already be found
    // there while the join is under way.
    TeamBattleModel.Instance.tempSelectTeam = this.data;
    TeamBattleCtrl.instance.joinTeam(teamId, mapId);
  }

  cantBtnHandler(): void {
    TeamBattleModel.Instance.delAskList(this.data);
  }

  updateName(): void {
    const [id, name = ""] = RenameModel.instance.updateNameReply ?? [];
    // With no reply, or no record in the row, the id on that side is undefined; the first test
    // keeps two undefined values from passing as a match.
    if (id !== undefined && id === this.data?.[2]) this.say(name, RENAMED);
  }

  updateOcc(): void {
    const [id, occ = 0] = RenameModel.instance.updateOccReply ?? [];
    if (id !== undefined && id === this.data?.[2]) this.compHead.setHeadIcon(this.data[6], occ);
  }
}

/*
 * Applies buff messages to the player's own list and to the avatars of roles. updateBuffList takes
 * the changes in order: keep alters the list if the role is the player's, then show starts or ends
 * effects. The event comes once, after all changes, so listeners read the finished list. showAgain
 * sends the kept list through show as if just added, but without tips.
 */
import { GlobalData } from "../../base/GlobalData";
import type { RoleAvatar } from "../../game/avatar/RoleAvatar";
import { GameCenter } from "../../game/GameCenter";
import { ModulesUtil } from "../common/ModulesUtil";
import { EffectCfg } from "../config/EffectCfg";
import { PlayerModel } from "../player/PlayerModel";
import type { BuffChange, BuffEntry, BuffUpdate } from "./messages";

const ADD = 1;
const REMOVE = 2;

/** What lasts on the roles in view for a while; the list is that of the player's own. */
export class BuffModel {
  static get instance(): BuffModel {
    return ModulesUtil.getInstance(BuffModel);
  }

  private _buffs: BuffEntry[] = [];

  get buffs(): readonly BuffEntry[] {
    return this._buffs;
  }

  updateBuffList(update: BuffUpdate | null): void {
    const changes = update?.[0] ?? [];
    const isOwn = ([, , roleId]: BuffChange): boolean => roleId === PlayerModel.instance.actorId;
    for (const change of changes) {
      if (isOwn(change)) this.keep(change);
      this.show(change);
    }
    if (changes.some(isOwn)) GlobalData.dispatcher.event("UPDATE_BUFF_LIST");
  }

  /** A new avatar shows what still lasts. */
  showAgain(): void {
    this.show([ADD, this._buffs, PlayerModel.instance.actorId], false);
  }

  private keep([kind, entries]: BuffChange): void {
    // An empty list clears all, whatever its kind. The effects must end before the list goes, as
    // it tells which ones to end; show then has no entries left to act on.
    if (entries.length === 0) {
      const avatar = GameCenter.instance.getMyRoleAvatar();
      for (const [, buffId] of this._buffs) avatar?.removeFrontEffectByID(effectOf(buffId));
      this._buffs = [];
    } else if (kind === ADD) this._buffs.push(...entries);
    else {
      // Matched by instance, not by buffId, so of two equal buffs only the named one goes. An
      // unknown instance is passed over.
      for (const [instance] of entries) {
        const place = this._buffs.findIndex(([known]) => known === instance);
        if (place >= 0) this._buffs.splice(place, 1);
      }
    }
  }

  private show([kind, entries, roleId]: BuffChange, withTips = true): void {
    const role = GameCenter.instance.getRole(roleId);
    const avatar = role?.property.get("avatar") as RoleAvatar | undefined;
    for (const [, buffId] of entries) {
      // Without a role or an effect row nothing is shown, though keep may have listed the buff
      // already.
      if (!role || !EffectCfg.instance.getCfgById(buffId)) continue;
      if (kind === ADD) {
        avatar?.showFrontEffectByID(effectOf(buffId), true);
        if (withTips) role.publish("bufftip", buffId);
      } else if (kind === REMOVE) avatar?.removeFrontEffectByID(effectOf(buffId));
    }
  }
}

/**
 * 0 without a row, which can happen as keep clears the list, since it doesn't check the ids first.
 */
const effectOf = (buffId: number): number => EffectCfg.instance.getCfgById(buffId)?.res ?? 0;

import { SOUTH } from "../../base/animation/directions";
import { Effect2D } from "../../base/animation/Effect2D";
import { AppConfig } from "../../base/platform/AppConfig";
import { DataCfg } from "../config/DataCfg";
import { Effect2dChildgroup } from "./Effect2dChildgroup";
import type { Effect2dGroup, EffectRow } from "./Effect2dGroup";
import { Effect2dRectangleRun } from "./Effect2dRectangleRun";

export type AnyEffect = Effect2D | Effect2dGroup;

const FOLDER = "resources/effect/";

/** Makes the effects of the world. Those that play once end by themselves, looping ones live until they are removed. */
export class ParticlePool2D {
  static readonly instance = new ParticlePool2D();
  private readonly kept = new Map<number, AnyEffect>();

  /** The frames of a folder, for a direction where there is one. */
  loadParticle(url: string, loop = false, dir = -1, isGroup = false, row: EffectRow | null = null): Effect2D {
    const effect = Effect2D.getInstance();
    effect.loop = loop;
    effect.dir = dir < 0 ? SOUTH : dir;
    // Frames that are here already show at once.
    if (row) place(effect, row);
    effect.setFolderURL(url);
    if (!isGroup) this.own(effect, loop);
    return effect;
  }

  /** One atlas that has no directions. */
  loadParticeNoDir(url: string, loop = false): Effect2D {
    const effect = Effect2D.getInstance();
    effect.loop = loop;
    effect.loadAtlas(url);
    this.own(effect, loop);
    return effect;
  }

  /** An effect of the table. In a group it belongs to the group. */
  loadParticleByID(id: number, loop = false, dir = -1, isGroup = false): AnyEffect | null {
    const row = DataCfg.getCfgById("effect2d", id);
    const effect = row
      ? this.fromRow(row, loop, dir, isGroup)
      : this.loadParticle(`${FOLDER}${id}/`, loop, SOUTH, isGroup);
    if (effect && !AppConfig.isRelease) effect.name = `Eff ${id}`;
    return effect;
  }

  getEffByGUID(guid: number): AnyEffect | null {
    return this.kept.get(guid) ?? null;
  }

  removeByEffGUID(guid: number): void {
    this.kept.get(guid)?.destroy();
    this.kept.delete(guid);
  }

  clear(): void {
    for (const effect of this.kept.values()) effect.destroy();
    this.kept.clear();
  }

  private fromRow(row: EffectRow, asked: boolean, askedDir: number, isGroup: boolean): AnyEffect | null {
    const dir = row.hasDir !== 1 || askedDir <= 0 ? SOUTH : askedDir;
    const loop = row.loop > 0 ? row.loop === 1 : !isGroup && asked;
    if (row.type === 1) {
      const group = row.data ? new Effect2dRectangleRun() : new Effect2dChildgroup();
      // A looping group is kept even inside another one; then both may end it.
      if (loop || !isGroup) this.own(group, loop);
      group.setData(row, dir);
      return group;
    }
    if (row.type !== 0) return null;
    return this.loadParticle(`${FOLDER}${row.path}/`, loop, dir, isGroup, row);
  }

  private own(effect: AnyEffect, loop: boolean): void {
    if (loop) this.kept.set(effect.guid, effect);
    else effect.once("complete", effect, effect.destroy);
  }
}

function place(effect: Effect2D, { scale, delay, offsetX, offsetY, rotate }: EffectRow): void {
  if (scale) effect.scale(scale);
  Object.assign(effect, { delay, offsetX, offsetY, rotate });
}

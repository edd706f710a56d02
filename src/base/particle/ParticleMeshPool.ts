import { loader } from "../../engine/loader/LoaderManager";
import { type AssetDone, AssetPoolBase } from "../assets/AssetPoolBase";
import { ParticleMesh } from "./ParticleMesh";

/** So many meshes wait for their next use. */
const PARKED = 10;

/** Shares the meshes of particles. */
export class ParticleMeshPool extends AssetPoolBase<ParticleMesh> {
  private static _instance: ParticleMeshPool | null = null;

  static get instance(): ParticleMeshPool {
    ParticleMeshPool._instance ??= new ParticleMeshPool();
    return ParticleMeshPool._instance;
  }

  constructor() {
    super("ParticleMeshPool", PARKED);
  }

  load(url: string, callback: AssetDone<ParticleMesh>): void {
    if (!this.checkNeedLoad(url, callback)) return;
    loader.load(url, (data) => this.loaded(url, data), { cache: false });
  }

  cancel(url: string, callback: AssetDone<ParticleMesh>): void {
    this.findNeedCancelEntry(url, callback);
  }

  /** Emitters copy a mesh to the GPU for themselves: there is nothing to free but its numbers. */
  protected doRecover(): void {}

  private loaded(url: string, data: unknown): void {
    let mesh: ParticleMesh | null = null;
    try {
      if (data) mesh = ParticleMesh.from(data);
    } catch (error) {
      console.error("the mesh", url, error);
    }
    this.onComplete(url, mesh, mesh ? 1 : 0);
  }
}

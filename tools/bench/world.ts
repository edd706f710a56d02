import { measurePaths } from "./world/paths";

export default async function world(): Promise<void> {
  measurePaths();
}

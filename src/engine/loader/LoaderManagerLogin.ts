import { LoaderLogin } from "./LoaderLogin";
import { LoaderManager } from "./LoaderManager";

/** Loads for the login screen of the native app shell, before the game's own pools are there. */
export class LoaderManagerLogin extends LoaderManager {
  protected override readonly Kind = LoaderLogin;
}

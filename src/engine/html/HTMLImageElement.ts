import { Image } from "../ui/Image";

/** A picture inside HTML text. */
export class HTMLImageElement extends Image {
  get src(): string {
    return this.skin;
  }

  set src(value: string) {
    this.skin = value;
  }
}

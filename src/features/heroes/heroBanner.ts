// Heroes who stand at the end of a strip, where no text is: languages from right to left see it mirrored.
import { App } from '#core/hub/App';
import type { Loader } from '#kit/index';

export function showBanner(loader: Loader, picture: string): void {
  loader.url = picture;
  loader.setPivot(0.5, 0.5);
  loader.scaleX = App.isRTFModel ? -1 : 1;
}

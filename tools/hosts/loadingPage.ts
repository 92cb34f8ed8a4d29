// The screen that a mini-game host shows until the client has drawn the city.
import type { HostPage } from '../../src/core/channel/page';
import { ask } from './dialog';

export function installLoadingPage(page: HostPage): void {
  const screen = document.createElement('div');
  screen.style.cssText =
    'position:fixed;inset:0;z-index:9;background:#101b33;color:#f4e3c1;display:grid;place-content:center;font:22px sans-serif';
  const show = (text: string): void => {
    screen.textContent = text;
  };
  addEventListener('DOMContentLoaded', () => document.body.append(screen));
  page.hostLoadingPage = {
    setVersion: show,
    showPage: (number) => show(`Loading … (${number})`),
    setPercent: (percent) => show(`${percent}%`),
    showProgressBar: () => {},
    close: () => screen.remove(),
    showModal: (text, onOk, owner) => void ask(text, 'OK').then(() => onOk.call(owner)),
  };
}

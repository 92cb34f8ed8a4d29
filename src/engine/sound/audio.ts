// The page's way to the loudspeaker. Browsers keep it shut until the player taps, and shut it again after a phone call.

let context: AudioContext | null = null;

export function audio(): AudioContext {
  context ??= new AudioContext();
  return context;
}

const wake = (): void => {
  if (audio().state !== 'running') void audio().resume();
};
for (const type of ['pointerup', 'keydown']) globalThis.addEventListener?.(type, wake);

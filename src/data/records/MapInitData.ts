// How far the city map is with its preparations.

export const enum MapInitStep {
  Waiting = 0,
  Running = 1,
  Done = 2,
}

export class MapInitData {
  initBgImage = MapInitStep.Waiting;
  initWellImage = MapInitStep.Waiting;
  initTileCell = MapInitStep.Waiting;
  initCloudCell = MapInitStep.Waiting;
  initObjectCell = MapInitStep.Waiting;
  initMenuCell = MapInitStep.Waiting;
  private wasComplete = false;

  /** Stays true once everything was done. */
  get IsComplete(): boolean {
    // Once this is true, `||=` no longer looks at the steps, so a part that goes back to `Running`
    // changes nothing. The memory is set only by reading: completeness that nobody asked about
    // isn't kept.
    this.wasComplete ||=
      this.initBgImage === MapInitStep.Done &&
      this.initWellImage === MapInitStep.Done &&
      this.initTileCell === MapInitStep.Done &&
      this.initCloudCell === MapInitStep.Done &&
      this.initObjectCell === MapInitStep.Done &&
      this.initMenuCell === MapInitStep.Done;
    return this.wasComplete;
  }
}

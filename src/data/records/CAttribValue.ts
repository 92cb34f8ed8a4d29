// A line of the role profile's pages of attributes.

export class CAttribValue {
  readonly value: number;

  /** A percentage is given in hundredths of a percent and shown with one decimal, rounded up. */
  constructor(
    readonly name: string,
    value: number,
    readonly isPercent = true,
  ) {
    this.value = isPercent ? Math.ceil(value / 10) / 10 : value;
  }
}

// What the installed client and the update server say of their versions: the same four records on both sides.

/** Under the app's channel name and package version. */
type ByBuild<T> = Record<string, Record<string, T>>;

/** Brings a client of version `pv` or later up to date in one file. */
export interface PackageEntry {
  pv?: string;
  filePath: string;
}

export interface VersionRecord {
  version: string;
  /** Files in the order in which they are applied. */
  update?: string[];
  packageList?: PackageEntry[];
  /** Builds under review stay as they are. */
  tiShenVersion?: ByBuild<boolean>;
  /** Failures after which the player can only leave. */
  checkDownNum?: number;
  /** For loading behind the game: how long the speed is measured (ms), and the part of it that may be used. */
  limitDownTime?: number;
  limitDownTimeAdds?: number;
}

export interface Versions {
  version: VersionRecord;
  resVersion?: { version: string; packageList?: PackageEntry[] };
  baseResVersion?: { update?: ByBuild<string[]> };
  exBaseResversion?: { version: string; update?: string };
}

/** The app's build, as records name it. */
export interface Build {
  channel: string;
  version: string;
}

/** "1.2.3" as a number that grows with the version. */
export const versionIndex = (version = ''): number =>
  version.split('.').reduce((index, part) => index * 1000 + Number(part), 0);

/** Two dots could lead out of the game's folder; schemes and addresses would lead elsewhere. */
const PLAIN_ZIP = /^(?:[\w-][\w.-]*\/)*[\w-][\w.-]*\.zip$/;

/** What the server publishes, unless a file in it isn't a plain path: then nothing of it is trusted. */
export function readPublished(value: unknown): Partial<Versions> | null {
  if (typeof value !== 'object' || value === null) return null;
  const records = Object.entries(value).filter(([, record]) => record);
  const published = Object.fromEntries(records) as Partial<Versions>;
  try {
    const isPlain = (path: unknown): boolean => typeof path === 'string' && PLAIN_ZIP.test(path);
    return pathsIn(published).every(isPlain) ? published : null;
  } catch {
    // A record of another shape.
    return null;
  }
}

function pathsIn({ version, resVersion, baseResVersion, exBaseResversion }: Partial<Versions>): unknown[] {
  const packages = [...(version?.packageList ?? []), ...(resVersion?.packageList ?? [])];
  const builds = Object.values(baseResVersion?.update ?? {}).flatMap((build) => Object.values(build));
  return [
    ...(version?.update ?? []),
    ...packages.map((entry) => entry.filePath),
    ...builds.flat(),
    ...(exBaseResversion?.update ? [exBaseResversion.update] : []),
  ];
}

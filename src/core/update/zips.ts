// Which files an installed client lacks, and what it has once one of them is unpacked.
import { type Build, type PackageEntry, type Versions, versionIndex } from './records';

/** The newest package that fits the installed version. */
function packageFor(list: readonly PackageEntry[] = [], installed: string): string[] {
  let best: PackageEntry | undefined;
  // Starting from 0 passes over entries whose `pv` is missing or 0.0.0, as both give index 0.
  let bestIndex = 0;
  for (const entry of list) {
    const index = versionIndex(entry.pv);
    // Of entries with the same `pv` the first stays, because a later one has to be greater.
    if (index <= bestIndex || index > versionIndex(installed)) continue;
    best = entry;
    bestIndex = index;
  }
  return best ? [best.filePath] : [];
}

/** Files for the client itself. */
export function clientZips(local: Versions, current: Versions): string[] {
  // The published list is taken to continue the installed one, so the count of applied files tells
  // where to go on: with 1 applied of 3, the last two are returned. If it isn't longer, a package
  // has to bridge the gap.
  if (local.version.version === current.version.version) return [];
  const applied = local.version.update ?? [];
  const all = current.version.update ?? [];
  return all.length > applied.length
    ? all.slice(applied.length)
    : packageFor(current.version.packageList, local.version.version);
}

const baseOf = ({ baseResVersion }: Versions, { channel, version }: Build): string[] | undefined =>
  baseResVersion?.update?.[channel]?.[version];

export function upBaseResZipData(local: Versions, current: Versions, build: Build): string[] {
  const [have, all] = [baseOf(local, build), baseOf(current, build)];
  // Both sides need a list for this build. A published list that is shorter gives an empty slice.
  return have && all && have.length !== all.length ? all.slice(have.length) : [];
}

export function upResZipData({ resVersion: local }: Versions, { resVersion: current }: Versions): string[] {
  // A client without a record of its own isn't offered a package.
  if (!local || !current || local.version === current.version) return [];
  return packageFor(current.packageList, local.version);
}

export function upExBaseResZipData(
  { exBaseResversion: local }: Versions,
  { exBaseResversion: current }: Versions,
): string[] {
  return local && current?.update && local.version !== current.version ? [current.update] : [];
}

/** What can come while the player plays. */
export const backgroundZips = (local: Versions, current: Versions, build: Build): string[] => [
  ...upBaseResZipData(local, current, build),
  ...upResZipData(local, current),
];

/** What must come before the start. */
export function startZips(local: Versions, current: Versions, build: Build): string[] {
  // While base files are missing, the resource package is left to `backgroundZips` and the extra
  // file comes first; otherwise the package is loaded before the start.
  const lacksBase = upBaseResZipData(local, current, build).length > 0;
  return [
    ...(lacksBase ? upExBaseResZipData(local, current) : []),
    ...clientZips(local, current),
    ...(lacksBase ? [] : upResZipData(local, current)),
  ];
}

/** The list up to and with the path, or null if it isn't there. */
function upTo(list: readonly string[] = [], path: string): string[] | null {
  // Files are applied in order, so one that is unpacked stands for those before it: with a, b, c
  // and path b the result is a, b.
  const index = list.indexOf(path);
  return index < 0 ? null : list.slice(0, index + 1);
}

const has = (list: readonly PackageEntry[] = [], path: string): boolean =>
  list.some((entry) => entry.filePath === path);

/** A file is unpacked: what is tried again leaves it out. */
export function markApplied(path: string, local: Versions, current: Versions, build: Build): void {
  const base = upTo(baseOf(current, build), path);
  if (base) {
    local.baseResVersion ??= {};
    local.baseResVersion.update ??= {};
    // The copy keeps the lists of the channel's other package versions.
    local.baseResVersion.update[build.channel] = {
      ...local.baseResVersion.update[build.channel],
      [build.version]: base,
    };
  }
  // One file brings the whole step here, so the published record is taken over and the versions
  // compare as equal.
  if (current.exBaseResversion?.update === path) local.exBaseResversion = current.exBaseResversion;
  if (has(current.resVersion?.packageList, path)) local.resVersion = current.resVersion;
  const { update, packageList, version } = current.version;
  const applied = upTo(update, path);
  // The version number stays the old one while the list grows, so `clientZips` still returns the
  // remaining files. A package, in the next line, brings the new number with it and ends the
  // comparison.
  if (applied) local.version = { ...local.version, update: applied };
  if (has(packageList, path)) local.version = { ...local.version, version, packageList };
}

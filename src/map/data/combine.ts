// Joins the parts of a large model behind one face. Fields are read from and written to the part that holds them.

type Joined<Parts extends readonly object[]> = Parts extends readonly [
  infer First,
  ...infer Rest extends object[],
]
  ? First & Joined<Rest>
  : unknown;

export function combine<const Parts extends readonly object[]>(...parts: Parts): Joined<Parts> {
  const face = {};
  for (const part of parts as readonly Record<string, unknown>[]) {
    for (const [name, own] of Object.entries(Object.getOwnPropertyDescriptors(part))) {
      if (typeof own.value === 'function') Object.defineProperty(face, name, own);
      else {
        Object.defineProperty(face, name, {
          get: () => part[name],
          set: (value) => {
            part[name] = value;
          },
          enumerable: true,
        });
      }
    }
  }
  return face as Joined<Parts>;
}

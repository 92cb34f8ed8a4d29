// Keeps idle objects by class for reuse. Who takes one sets it up again.

export class ObjectPool {
  private static instance: ObjectPool | null = null;
  private readonly idle = new Map<unknown, object[]>();

  static it(): ObjectPool {
    ObjectPool.instance ??= new ObjectPool();
    return ObjectPool.instance;
  }

  pop<T extends object>(Class: new () => T): T {
    const objects = this.idle.get(Class);
    if (!objects) this.idle.set(Class, []);
    return (objects?.pop() as T | undefined) ?? new Class();
  }

  /** False when nobody has taken an object of this class. */
  push(object: object | null): boolean {
    const objects = object && this.idle.get(object.constructor);
    if (!objects) return false;
    objects.push(object);
    return true;
  }

  clearClass(Class: abstract new (...args: never[]) => object): void {
    this.idle.delete(Class);
  }

  clear(): void {
    this.idle.clear();
  }
}

/** Waits for what a store was asked for. */
export const done = <T>(request: IDBRequest) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Throws away a whole database; windows that have it open let go of it. */
export const removeDatabase = (database: string) => done(indexedDB.deleteDatabase(database));

/** A store of records in a database of its own, which the browser keeps. Opened when it is first needed. */
export class RecordStore {
  private opened?: Promise<IDBDatabase>;

  constructor(
    private readonly database: string,
    private readonly version: number,
    private readonly table: string,
  ) {}

  async records(mode: IDBTransactionMode) {
    this.opened ??= this.open().catch(error => {
      this.opened = undefined;
      throw error;
    });
    return (await this.opened).transaction(this.table, mode).objectStore(this.table);
  }

  private async open() {
    const opening = indexedDB.open(this.database, this.version);
    opening.onupgradeneeded = () => opening.result.createObjectStore(this.table);
    const database = await done<IDBDatabase>(opening);
    database.onversionchange = () => {
      database.close();
      this.opened = undefined;
    };
    // Safari closes it now and then while the app is in the background: the next record opens it anew.
    database.onclose = () => {
      this.opened = undefined;
    };
    return database;
  }
}

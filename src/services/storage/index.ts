export { notebook } from './notebook';
export { plainRecords } from './plainRecords';
export { ToviStorage, type StorageResult } from './ToviStorage';

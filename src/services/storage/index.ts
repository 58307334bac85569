export { plainRecords } from './plainRecords';
export { ToviStorage, type StorageResult } from './ToviStorage';

export type PermissionName = 'camera' | 'microphone' | 'photos' | 'location' | 'notifications';

/**
 * "denied" can still be asked for, "blocked" only be changed in the system's settings; "limited"
 * covers some pictures.
 */
export type PermissionState = 'denied' | 'granted' | 'blocked' | 'unavailable' | 'limited';

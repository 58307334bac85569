/** What goes with an event. Values that are missing are not sent. */
type TelemetryValues = Partial<Record<string, string | number>>;

/** Every call returns at once, and no failure gets out. */
export interface Telemetry {
  analytics: {
    logEvent(name: string, values?: TelemetryValues): void;
  };
  appEvents: {
    logEvent(name: string, values: Record<string, string>): void;
  };
  engagement: {
    track(name: string, values?: Partial<Record<string, string | number | object>>): void;
    signIn(userId: string): void;
    setUser(user: { email?: string; phone?: string; firstName: string; lastName: string }): void;
    signOut(): void;
  };
  crashes: {
    log(message: string): void;
    /** An error that closed only a part of the app. */
    recordError(error: Error): void;
    setUserId(userId: string): void;
    setAttributes(attributes: Record<string, string>): void;
  };
}

/** A call as the stand-in servers get it. */
export interface TelemetryCall {
  service: keyof Telemetry;
  call: string;
  values: unknown[];
}

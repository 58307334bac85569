export { standInTelemetry as telemetry } from './standInTelemetry';

export { reportVideo } from './ReportActions';
export { ReportModal } from './ReportModal';

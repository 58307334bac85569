export { DropDownInput } from '@/ui/forms';
export { TagInput } from './TagInput';
export { UploadVideoForm } from './UploadVideoForm';

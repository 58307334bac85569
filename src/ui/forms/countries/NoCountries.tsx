import { Colors } from '@/ui/assets';
import { WSpinner } from '@/ui/widgets';

import { ListMessage } from '../listParts';

/** What a list of countries shows in place of its rows. */
export const NoCountries = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? <WSpinner color={Colors.primary} /> : <ListMessage>No country found</ListMessage>;

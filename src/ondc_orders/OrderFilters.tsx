/*
 * Renders a search field and two date boxes over filters that the parent owns. Only the date being
 * picked and whether the sheet is open live in its own state. Each edit goes up through `onChange`
 * and returns as props, and `onLoad` is called apart from that to fetch. Typing fetches after a
 * pause, Done fetches at once if both dates are set, and Clear empties both dates and fetches.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component } from 'react';
import { StyleSheet } from 'react-native';

import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { ChoiceBox, DateTimeSheet, SearchInput, Titled } from '@/ui/forms';
import { WRow, WView } from '@/ui/widgets';

/** How long somebody must stop typing before the search begins. */
const PAUSE = 500;

export interface Filters {
  search: string;
  /**
   * The empty string stands for a date that isn't chosen. It is falsy, so plain truth tests tell
   * it from a `Date`.
   */
  start: Date | '';
  end: Date | '';
}

type DateName = 'start' | 'end';

const dateFields = [
  { name: 'start', title: 'Order Date : From' },
  { name: 'end', title: 'Order Date : To' },
] as const;

interface OrderFiltersProps {
  filters: Filters;
  /** Notes a change, which counts from the next `onLoad` on. */
  onChange: (changes: Partial<Filters>) => void;
  /** Reads the list anew. */
  onLoad: () => void;
  /** Orders that were found before still show. */
  isLoading?: boolean;
}

interface State {
  /** The date that is chosen in the sheet. */
  date: DateName;
  isSheetOpen: boolean;
}

/** Narrows a list of orders to a customer or order number, and to some days. */
export class OrderFilters extends Component<OrderFiltersProps, State> {
  override state: State = { date: 'start', isSheetOpen: false };

  /**
   * The props are read when the pause is over, so the `onLoad` of that moment runs and not the one
   * of the last keystroke.
   */
  private readonly loadSoon = debounce(() => this.props.onLoad(), PAUSE);

  override componentWillUnmount() {
    // Otherwise a search still waiting would call `onLoad` up to 500 ms after the page is gone.
    this.loadSoon.cancel();
  }

  onChangeText = (search: string) => {
    this.props.onChange({ search });
    this.loadSoon();
  };

  onPressDate = (date: DateName) => {
    // The sheet shows now for an empty date. Storing it at once makes Done count even if nobody
    // moves the picker.
    if (!this.props.filters[date]) this.props.onChange({ [date]: new Date() });
    this.setState({ date, isSheetOpen: true });
  };

  close = () => this.setState({ isSheetOpen: false });

  onClear = () => {
    this.close();
    // Both dates go, whichever one the sheet was open for, and the search text stays. The change
    // must be noted before the list is read.
    this.props.onChange({ start: '', end: '' });
    this.props.onLoad();
  };

  onDone = () => {
    const { start, end } = this.props.filters;
    this.close();
    // One date alone loads nothing: with a start and no end the sheet just closes, and the list is
    // read once the end is done too.
    if (start && end) this.props.onLoad();
  };

  override render() {
    const { filters, onChange, isLoading } = this.props;
    const { date, isSheetOpen } = this.state;
    // One moment serves as the sheet's fallback value and as its latest day, so the fallback can't
    // lie past the limit.
    const now = new Date();
    return (
      <WView style={styles.filters}>
        <SearchInput
          placeholder="Search by Customer Name/Order ID"
          value={filters.search}
          onChangeText={this.onChangeText}
          onClear={() => this.onChangeText('')}
          icon={Images.SearchHeaderIcon}
          isLoading={isLoading}
        />
        <WRow style={styles.dates}>
          {dateFields.map(({ name, title }) => (
            <WView key={name} flex>
              <Titled title={title}>
                <ChoiceBox
                  placeholder="DD MM YYYY"
                  text={filters[name] && formatDate(filters[name].toISOString(), 'DD MMM YYYY')}
                  right={Images.CalenderSmallIcon}
                  disabled={name === 'end' && !filters.start}
                  isOpen={false}
                  onPress={() => this.onPressDate(name)}
                />
              </Titled>
            </WView>
          ))}
        </WRow>
        <DateTimeSheet
          key={date}
          mode="date"
          visible={isSheetOpen}
          value={filters[date] || now}
          minimumDate={(date === 'end' && filters.start) || undefined}
          maximumDate={(date === 'start' && filters.end) || now}
          onChange={(chosen) => onChange({ [date]: chosen })}
          onClear={this.onClear}
          onDone={this.onDone}
        />
      </WView>
    );
  }
}

const styles = StyleSheet.create({
  filters: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  dates: { alignItems: 'flex-end', gap: Utils.scaleSize(12) },
});

import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';

import { countDown } from '@/services/countDown';

interface CountdownProps {
  /** Where it begins. Another `key` begins it anew. */
  seconds: number;
  children: (secondsLeft: number) => ReactNode;
  onEnd?: () => void;
}

interface State {
  secondsLeft: number;
}

/** Stands within a text and draws nothing else anew: `{(left) => `Again in ${left} s`}`. */
export class Countdown extends Component<CountdownProps, State> {
  override state: State = { secondsLeft: this.props.seconds };

  private stop?: () => void;

  override componentDidMount() {
    this.stop = countDown(this.props.seconds, (secondsLeft) => {
      this.setState({ secondsLeft });
      if (!secondsLeft) this.props.onEnd?.();
    });
  }

  override componentWillUnmount() {
    this.stop?.();
  }

  override render() {
    const content = this.props.children(this.state.secondsLeft);
    // A text of its own, for the sake of translated pages: see `WText`.
    return typeof content === 'string' ? <Text>{content}</Text> : content;
  }
}

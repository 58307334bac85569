import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Page } from '@/ui/pages/Page';
import { MainButton, WText, WView } from '@/ui/widgets';

interface ScreenNoticeProps {
  title: string;
  message: string;
  buttonLabel?: string;
  onPress?: () => void;
  /** Shown in the app bar where there is no way back. */
  onPressMenu?: () => void;
}

/** Stands in the place of a screen that can't be shown. */
export function ScreenNotice(props: ScreenNoticeProps) {
  const { title, message, buttonLabel, onPress, onPressMenu } = props;
  return (
    <Page title={title.toUpperCase()} hasMenu isShowLeftBtn={!!onPressMenu} onBack={onPressMenu}>
      <WView flex dial={5} style={styles.body}>
        <WText type="label" center lines={0}>
          {message}
        </WText>
        {onPress && <MainButton label={buttonLabel} onPress={onPress} />}
      </WView>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: Utils.scaleSize(20), padding: Utils.scaleSize(30) },
});

// Checks the shared emitter, the filter for recorded events and the choice of a playlist type.
// Each test loads the index itself.
describe('the event emitter', () => {
  it('keeps the first emitter and can drop one listener', () => {
    // A fresh copy of the modules starts without an emitter, which the first lines rely on:
    // emitting then must not throw, and setting undefined must leave the place free.
    jest.isolateModules(() => {
      const { ToviEventEmitter, Utils } = require('.') as typeof import('.');
      Utils.emitEvent('logout');
      Utils.setTOVIEventEmitter(undefined);
      const first = new ToviEventEmitter();
      Utils.setTOVIEventEmitter(first);
      Utils.setTOVIEventEmitter(new ToviEventEmitter());
      expect(Utils.getEmitter()).toBe(first);

      const [stays, goes] = [jest.fn(), jest.fn()];
      first.on('logout', stays);
      first.on('logout', goes);
      first.off('logout', goes);
      Utils.emitEvent('logout');
      expect([stays.mock.calls.length, goes.mock.calls.length]).toEqual([1, 0]);
      first.off('logout');
      Utils.emitEvent('logout');
      expect(stays).toHaveBeenCalledTimes(1);
    });
  });
});

it('keeps recorded events only while they play', () => {
  const { Utils } = require('.') as typeof import('.');
  // The 30,400 milliseconds round to 30 seconds. At 10:00:30 a start at 10:00:01 is 29 seconds old
  // and plays, one at 10:00:00 has just ended, and one at 10:00:31 hasn't begun.
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 10, 0, 30) });
  const recorded = (startTime: string) => ({
    eventType: 'video',
    startTime,
    videoMeta: { duration: 30_400 },
  });
  const live = { eventType: 'live' };
  const playing = recorded('10:00:01');
  expect(Utils.zavuEvents([live, playing, recorded('10:00:00'), recorded('10:00:31')])).toEqual([
    live,
    playing,
  ]);
  expect(Utils.zavuEvents()).toEqual([]);
  jest.useRealTimers();
});

it('tells players which addresses are playlists', () => {
  const { Utils } = require('.') as typeof import('.');
  // The ending must close the address, so a query behind it leaves the type out.
  const sources = ['a.m3u8', 'a.M3U8', 'a.mp4', 'a.m3u8?x=1'].map((uri) => Utils.getVideoSrc(uri));
  expect(sources.map(({ type }) => type)).toEqual(['m3u8', 'm3u8', undefined, undefined]);
});

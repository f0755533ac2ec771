import { Linking } from 'react-native';
import { openPage } from './open-page';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

it.each(['https://a.example/moss', 'HTTP://a.example', ' https://a.example', 'mailto:mia@a.example'])(
  'opens %s',
  async (address) => {
    await openPage(address);
    expect(open).toHaveBeenLastCalledWith(address);
  },
);

it.each(['javascript:alert(1)', ' java\nscript:alert(1)//https:', 'data:text/html,Moss', 'file:///moss', ''])(
  'refuses %j',
  async (address) => {
    open.mockClear();
    await expect(openPage(address)).rejects.toThrow();
    expect(open).not.toHaveBeenCalled();
  },
);

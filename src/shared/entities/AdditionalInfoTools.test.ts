/*
 * Checks which values the menu gets, and in what order, including handles and addresses that try
 * to lead elsewhere. An empty string or list yields no option, while a fan page without links
 * still counts, since only the list's length is asked.
 */
import { AdditionalInfoTools } from './AdditionalInfoTools';

test.each([
  [undefined, undefined],
  [{ charities: [], instagram: '' }, undefined],
  [{ youtube: 'https://youtube.com/@herons' }, ['https://youtube.com/@herons']],
  [
    { youtube: 'https://youtube.com.example' },
    ['https://www.youtube.com/channel/https%3A%2F%2Fyoutube.com.example'],
  ],
  [{ instagram: '../logout?x' }, ['https://www.instagram.com/..%2Flogout%3Fx']],
  [
    { fanPages: [{}], tiktok: 'herons', youtube: 'UC1' },
    ['https://www.youtube.com/channel/UC1', 'https://www.tiktok.com/@herons', 'fanPages'],
  ],
])('the links of %j are %j', (info, values) => {
  expect(AdditionalInfoTools.GetOptions(info)?.map(({ value }) => value)).toEqual(values);
});

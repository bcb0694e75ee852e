import { SportTypes } from '@/constants/SharedConstants';
import type { ExploreSearchOption } from '@/core/stores/HomeStore';

/** For who is not signed in. The others get questions from the server. */
export const exampleSearches: Partial<Record<ExploreSearchOption, readonly string[]>> = {
  [SportTypes.NBA]: [
    '#gamewinner',
    'Ivo Tanaka-Hill',
    '#tripledouble #40bomb',
    'Lars Wexler #dunk',
    'Warriors #thriller',
    'Bucks #fastbreak #three',
    '5/22/21 #and1',
    '#50bomb #marksman',
  ],
  [SportTypes.WNBA]: [
    '#gamewinner',
    'Quinn Ridley',
    'Esme Tremaine #three',
    'Wren Castellan',
    'Aces #thriller',
  ],
  [SportTypes.NFL]: [
    '#touchdown',
    'Wes Ibekwe',
    '#hundo #dime',
    'Bills #blowout',
    'Luca Okonjo #touchdown',
    'Buccaneers #interception',
    '9/12/21 #touchdown',
  ],
  [SportTypes.NCAAF]: ['#touchdown', '#hundo #dime', 'Alabama #interception', 'Ohio State #touchdown'],
  [SportTypes.NCAAM]: ['#walkoff', '#tripledouble', 'Duke #doubledouble'],
  [SportTypes.NHL]: ['#hattrick', '#gamewinner', '#fight', '#choke', '#dagger'],
  [SportTypes.MLB]: ['#walkoff #homerun', 'Cubs #homerun', '#goahead #triple', '#multihomer'],
  [SportTypes.Soccer]: ['#topclass', 'Emeka Pelletier', 'Chelsea', '#hattrick'],
  [SportTypes.UFC]: ['#knockout', 'Rafael Barrow', '#skullcrusher'],
};

/*
 * Serves the page of a pass or of a card not yet held, the list of its holders, and the mint that
 * sells it. The routes reduce a request to a series, meaning one player or team in one season, and
 * pageOf builds the answer from that. Page and mint take price and closing rule from the same
 * functions, so what is shown is what is charged. Marketplace state limits what an owner may do
 * with a pass.
 */
import type { PassHolder, PassInfo, PassMessageAction, UserPassRecord } from '../../src/api/records/passes';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { passBackgroundOf } from '../cards/rarities';
import { Balances } from '../currency/Balances';
import { pathTo } from '../links';
import { Lots } from '../marketplace/Lots';
import { Seasons } from '../seasons/Seasons';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { faceOf, levelOf, nameOf, type Pass, passRecordOf } from './Pass';
import { Passes } from './Passes';
import { costOf, mostPasses, resellInfoOf, upsellInfoOf } from './terms';

/** All passes of one player or team in one season. */
type Series = Pick<Pass, 'entityType' | 'who' | 'sport' | 'season'>;

/**
 * A null pass means that the viewer holds none; info is filled either way, so the page can offer
 * the card.
 */
interface Page {
  pass: UserPassRecord | null;
  info: PassInfo;
}

/**
 * Either the pass, or a message that says why there is none. Refusals of this kind are ordinary
 * answers, not errors.
 */
interface Minted {
  pass?: UserPassRecord;
  message?: string;
  messageAction?: PassMessageAction;
}

const seriesPath = '/userpasses/:sport/type/:entityType/entity/:entityId';

/** A pass's page, its holders, and the mint. */
export function pageRoutes(route: Route, world: World): void {
  const passes = world.of(Passes);

  function seriesOf(params: Record<'entityType' | 'entityId', string>, season?: string | number): Series {
    const { players, teams } = world.directory;
    const entityType = params.entityType as ActivityEntities;
    const id = Number(params.entityId);
    // Types other than player and team have no entry here, so they end in the 404 just as an
    // unknown id does.
    const byType: Partial<Record<ActivityEntities, Pass['who']>> = {
      [ActivityEntities.Player]: players.get(id),
      [ActivityEntities.Team]: teams.get(id),
    };
    const who = byType[entityType];
    if (!who) throw new Refusal(404, 'There is no such card.');
    // The sport comes from the entity found, not from the path. A null season from a client
    // becomes undefined, like one left out.
    return { entityType, who, sport: who.sport, season: world.of(Seasons).yearOf(season ?? undefined) };
  }

  // Null means open. Only the first of the years is on sale, so that list must start with the
  // current season.
  function closedMessageOf({ season }: Series) {
    return season === world.of(Seasons).years[0]
      ? null
      : `The ${season} season is over: its cards are no longer sold.`;
  }

  function pageOf(series: Series, pass: Pass | undefined, viewer: Account | undefined): Page {
    const { entityType, who, sport, season } = series;
    const closed = closedMessageOf(series);
    // The upsell pass has id 0 because it stands for a card that nobody holds yet, drawn with the
    // background of level 1.
    const info: PassInfo = {
      ...{ entityType, sport, season, activeSeason: season },
      ...{ entityId: who.id, entity: who, label: nameOf(who) },
      count: passes.ofEntity(who, season).length,
      availableSeasons: world.of(Seasons).years.map((value) => ({ value, label: String(value) })),
      upsellInfo: closed ? undefined : upsellInfoOf(series, nameOf(who)),
      cost: costOf(series),
      upsellPass: { id: 0, ...faceOf(series), backgroundSource: passBackgroundOf(1) },
      purchaseDisabledMessage: closed,
      callToActionSubtext: `Pay once, for all of ${season}`,
    };
    if (!pass) return { pass: null, info };
    // Owners are compared by identity, so accounts must be the shared objects, not copies. For
    // anyone else the spread of false adds nothing.
    return {
      pass: passRecordOf(pass, viewer),
      info: { ...info, ...(pass.owner === viewer && rightsOf(pass, world.of(Lots).isHeld(pass))) },
    };
  }

  route('GET /userpasses/:id', ({ params, viewer }): Page => {
    const pass = passes.asked(params.id);
    // A pass has all the fields of a series, so it serves as both arguments.
    return pageOf(pass, pass, viewer);
  });

  route(`GET ${seriesPath}/active`, ({ params, query, viewer }): Page => {
    const series = seriesOf(params, query.season);
    return pageOf(series, passes.find(viewer, series.who, series.season), viewer);
  });

  route(`GET ${seriesPath}/users`, ({ params, query }): { users: PassHolder[] } => {
    const { who, season } = seriesOf(params, query.season);
    const users = passes
      .ofEntity(who, season)
      .map(({ id, owner, serialNumber }) => ({ ...briefRecord(owner), userPassId: id, rank: serialNumber }));
    // Turning the list round changes only the order; each rank stays the serial number.
    return { users: query.type === 'latest' ? users.toReversed() : users };
  });

  route(`POST ${seriesPath}/mint`, ({ params, body, account }): Minted => {
    const series = seriesOf(params, body<{ season: number }>().season);
    const { entityType, who, sport, season } = series;
    // Whoever asks again, as after a lost answer, gets the pass that they have paid for.
    const held = passes.find(account, who, season);
    // This must come before the season and limit checks, so that a repeat still finds its pass
    // after the season closes or at the limit.
    if (held) return { pass: passRecordOf(held, account) };
    const message = closedMessageOf(series);
    if (message) return { message };
    // The limit is per type, sport and season: eight NBA players leave room for an NBA team.
    const ofKind = passes
      .of(account)
      .filter((each) => each.entityType === entityType && each.sport === sport && each.season === season);
    if (ofKind.length >= mostPasses) {
      return {
        message: `You hold ${mostPasses} of these, the most for a season. Look through your collection and resell one.`,
        messageAction: {
          textMatch: 'your collection',
          action: 'openCollectingStats',
          seasonDisplay: `${season}`,
        },
      };
    }
    const cost = costOf(series);
    const path = pathTo(entityType === ActivityEntities.Player ? 'Player' : 'Team', who.id, sport);
    // The charge comes before the mint, so a booking that throws for want of funds leaves no pass
    // behind. Nothing is awaited from the lookup to the mint, so two requests at once cannot both
    // be charged.
    world.of(Balances).book(account, -cost, `Got the ${nameOf(who)} card`, { path });
    return { pass: passRecordOf(passes.mint(account, who, season, { cost }), account) };
  });
}

/**
 * A pass held by the marketplace can still be customized, but not listed, resold or made
 * untouchable. Level 1 has just one background, hence the message up to there.
 */
function rightsOf(pass: Pass, isHeld: boolean): Partial<PassInfo> {
  return {
    canCustomize: true,
    customizeDisabledMessage: levelOf(pass).level > 1 ? undefined : 'Boost this card to unlock backgrounds',
    canList: !isHeld,
    canListFull: !isHeld,
    canToggleUntouchable: !isHeld,
    boostDetailText: `Each new card of ${nameOf(pass.who)} adds its rating. A higher rarity earns more.`,
    resellInfo: isHeld ? undefined : resellInfoOf(pass),
  };
}

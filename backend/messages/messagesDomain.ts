/*
 * Joins chats to the server: their routes, the live conversation, the seeding at the start, and a
 * tick that goes straight on to the world's `FanAnswers`.
 */
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { chatRoutes } from './chatRoutes';
import { FanAnswers } from './FanAnswers';
import { messageRoutes } from './messageRoutes';
import { messagesLive } from './messagesLive';
import { seedChats } from './seedChats';

export const messagesDomain: Domain = {
  routes: [chatRoutes, messageRoutes],
  live: { [SocketTypes.MessageChannel]: messagesLive },
  start: seedChats,
  tick: (world) => world.of(FanAnswers).tick(),
};

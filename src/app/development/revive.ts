/*
 * Rebuilds live values from plain data by walking arrays and plain objects depth-first. Marked
 * objects become functions or model instances, and the caller's callback hears of each call to
 * such a function.
 */
import { isPlainObject, mapValues } from 'es-toolkit';
import { AlbumModel } from '@/models/cards/AlbumModel';
import { CommentModel } from '@/models/fans/CommentModel';
import { PollModel } from '@/models/fans/PollModel';
import { PostModel } from '@/models/fans/PostModel';
import { UserModel } from '@/models/fans/UserModel';
import { GameModel } from '@/models/sports/GameModel';
import { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayModel } from '@/models/sports/PlayModel';
import { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';

const models = {
  Album: AlbumModel,
  Comment: CommentModel,
  Game: GameModel,
  Play: PlayModel,
  PlayerBoxScore: PlayerBoxScoreModel,
  Poll: PollModel,
  Post: PostModel,
  TeamBoxScore: TeamBoxScoreModel,
  User: UserModel,
};
export type Models = typeof models;

/** A test can send nothing but data into the page: models and functions travel as marks, and are made here. */
export function revive(value: unknown, onCall: (name: string, args: unknown[]) => void): unknown {
  if (Array.isArray(value)) return value.map((each) => revive(each, onCall));
  if (!isPlainObject(value)) return value;
  // Marks are looked for before the walk goes deeper, or they would be copied as ordinary objects.
  // For example, { $model: 'Game', record: { id: 7 } } becomes new GameModel({ id: 7 }), and its
  // record is passed on without being walked.
  if ('$function' in value) return (...args: unknown[]) => onCall(value.$function, args);
  if ('$model' in value) return new models[value.$model as keyof Models](value.record);
  return mapValues(value, (each) => revive(each, onCall));
}

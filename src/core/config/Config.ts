import type { ImageRequireSource } from 'react-native';
import { appParts, type LevelPictures } from '#/core/appParts';
import { modifyUrl } from '#/core/http/modifyUrl';
import type { ContentConfigRecord, NamedLevelRecord, TargetLessonConfig } from '#contract/contentConfig';

const DEFAULT_STARS_PER_LEVEL = 450;

/** A league: the levels from `level` up to the next league share its name, colours and pictures. */
export class ConfigLevel implements NamedLevelRecord, LevelPictures {
  level = 0;
  name = '';
  backgroundColor = '';
  borderColor = '';
  cardColor = '';
  icon = '';
  image12?: ImageRequireSource;
  image24?: ImageRequireSource;
  imageGoal?: ImageRequireSource;
  imageLeague?: ImageRequireSource;
  league30?: ImageRequireSource;

  constructor(record: Partial<NamedLevelRecord>) {
    Object.assign(this, record);
    this.icon = modifyUrl(this.icon);
    Object.assign(this, appParts.levelPictures[this.level]);
  }
}

/** What the server tells about the content as a whole. */
export class Config {
  revision = '';
  levels: { starsPerLevel: number; namedLevels: ConfigLevel[] };
  targetLessons?: Record<string, TargetLessonConfig>;

  constructor({ levels, ...others }: Partial<ContentConfigRecord>) {
    Object.assign(this, others);
    this.levels = {
      starsPerLevel: levels ? levels.starsPerLevel : DEFAULT_STARS_PER_LEVEL,
      namedLevels: (levels?.namedLevels ?? []).map(record => new ConfigLevel(record)),
    };
  }
}

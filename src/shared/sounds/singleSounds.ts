import type { OpenSource } from '../AssetsService';

export const cabinetBackground: OpenSource = require('../../modules/cabinet/assets/sounds/background@opt.mp3');
export const clickSound: OpenSource = require('../../modules/cabinet/assets/sounds/click@opt.mp3');
export const artBackground: OpenSource = require('../../modules/cabinet-art/sounds/bg@opt.mp3');

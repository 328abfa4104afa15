import { Type } from 'typebox';
import type { AnimationSectionRecord, ShopRecord } from '../../contract/collection';
import { REWARD_CLIPS, TRACING_CLIPS } from '../../contract/rewardClips';
import type { Service } from '../Backend';
import { notFound } from '../http/HttpError';
import { localeOf, tell } from '../texts/say';
import { toClipRecord } from '../training/Clips';

const OfItem = Type.Object({ id: Type.Integer() });
const DISCOUNTS_AND_CART = 20;

const toSection = (
  id: number,
  name: string,
  clips: readonly { id: number; encodeId: string }[],
): AnimationSectionRecord => ({
  id,
  name,
  appImage: { id, url: `/media/sections/${id}.png` },
  animations: [...new Map(clips.map(clip => [clip.id, clip])).values()].map((clip, index) => ({
    ...toClipRecord(clip),
    weight: clips.length - index,
  })),
});

const SECTIONS = [toSection(1, 'Rewards', REWARD_CLIPS), toSection(2, 'Tracing', TRACING_CLIPS)];

/** Stickers, their shop, reward clips and achievements. */
export const collectionRoutes: Service = (app, { achievements, stickers }) => {
  const toShop = (userId: number): ShopRecord => ({
    loadedParts: DISCOUNTS_AND_CART,
    categoryType: null,
    additionalCardIds: [],
    cart: stickers.hasCart(userId) ? { currency: { alfa: 'STR' } } : null,
  });

  app.get('/collection/list.json', request => ({
    collections: tell(request, stickers.getCollections(request.userId)),
  }));

  app.get(
    '/collection/card/situational',
    { schema: { querystring: Type.Object({ forFree: Type.Optional(Type.Boolean()) }) } },
    request => {
      const claim = request.headers['idempotency-key']?.toString() ?? null;
      const card = request.query.forFree
        ? stickers.grantFree(request.userId, claim)
        : stickers.findOffer(request.userId);
      return card ? { card } : {};
    },
  );

  app.post('/collection/card/ajax/open/:id', { schema: { params: OfItem } }, request =>
    stickers.open(request.userId, request.params.id),
  );

  app.get('/cart/load-shop.json', request => ({ shop: toShop(request.userId) }));

  app.post('/cart/add-purchase.json', { schema: { body: Type.Object({ purchaseId: Type.Integer() }) } }, request => {
    const isValid = stickers.putIntoCart(request.userId, request.body.purchaseId);
    return { shop: toShop(request.userId), invalidCart: !isValid };
  });

  app.post('/cart/wait-payment.json', request => {
    stickers.payCart(request.userId);
    return { shop: toShop(request.userId) };
  });

  app.get('/service/training/api/animation-section', request => ({ data: tell(request, SECTIONS) }));

  app.get('/user/achievements.json', request => ({
    group: { achievements: achievements.getAll(request.userId, localeOf(request)) },
  }));

  app.post('/user/achievement/look/:id.json', { schema: { params: OfItem } }, request => {
    if (!achievements.getAll(request.userId).some(({ id }) => id === request.params.id)) {
      throw notFound('achievement');
    }
    achievements.look(request.userId, request.params.id);
  });
};

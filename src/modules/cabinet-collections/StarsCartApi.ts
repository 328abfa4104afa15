/*
 * Talks to the shop on the server, while the caller keeps the shop's state. loadShopForCollections
 * gives a first record, and the two posts take a record and return it with the answer laid over
 * it. waitPayment reads the currency from the record's cart.
 */
import { ApiClient } from '#/core/http/ApiClient';
import { deviceInfo } from '#/platform/deviceInfo';
import type { ShopRecord } from '#contract/collection';

/** Bits that tell the server which parts of the shop to send. */
const CART = 1;
const DISCOUNTS = 4;
const CART_WITHOUT_ORDERS = 16;

interface ShopAnswer {
  shop?: Partial<ShopRecord>;
  invalidCart?: boolean;
}

/** The shop in which stars buy sticker cards. Its state comes with every answer and goes back with the next request. */
export class StarsCartApi {
  static async loadShopForCollections(): Promise<Partial<ShopRecord>> {
    const params = {
      shopParts: DISCOUNTS + CART_WITHOUT_ORDERS,
      starsCurrency: true,
      platform: deviceInfo.platform,
    };
    const { data } = await ApiClient.get<ShopAnswer>('/cart/load-shop.json', {
      params,
      saveCase: true,
      offlineKey: '@req:Shop',
    });
    return data.shop ?? {};
  }

  static async addPurchase(purchaseId: number, shop: Partial<ShopRecord>): Promise<ShopRecord> {
    const { categoryType, additionalCardIds } = shop;
    // Asks only for parts that the record already has. With loadedParts 20 this gives 20 & 5 = 4,
    // the discounts alone; without loadedParts it gives 0.
    const loadParams = { shopParts: (shop.loadedParts ?? 0) & (CART + DISCOUNTS), categoryType: categoryType ?? null };
    const body = { purchaseId, loadParams, additionalCardIds };
    const { data } = await ApiClient.post<ShopAnswer>('/cart/add-purchase.json', body, {
      saveCase: true,
    });
    if (data.invalidCart) throw new Error('invalid cart');
    // Fields of the answer win and the others stay, so an answer without a shop leaves the
    // record's content as it was.
    return { ...shop, ...data.shop } as ShopRecord;
  }

  static async waitPayment(shop: Partial<ShopRecord>): Promise<ShopRecord> {
    const loadParams = { shopParts: (shop.loadedParts ?? 0) & CART };
    const body = { loadParams, currency: shop.cart?.currency?.alfa };
    const { data } = await ApiClient.post<ShopAnswer>('/cart/wait-payment.json', body, {
      saveCase: true,
    });
    return { ...shop, ...data.shop } as ShopRecord;
  }
}

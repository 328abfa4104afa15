import type { CardArtwork } from '#/core/appParts';

/**
 * The pictures of the sticker cards, by card id. A server's card is shown only when its id or its collection's id is
 * a key here; 34 is the collection of the seasons' cups, whose cards are 590 to 603.
 */
export const COLLECTION_CARD_ASSETS: Readonly<Record<number, CardArtwork>> = {
  1: {
    preview: require('./assets/preview/preview1@opt.webp'),
    background: require('./assets/collections/1@opt.webp'),
    favorite: true,
  },
  2: { preview: require('./assets/preview/preview2@opt.webp'), background: require('./assets/collections/2@opt.webp') },
  3: { preview: require('./assets/preview/preview3@opt.webp'), background: require('./assets/collections/3@opt.webp') },
  4: { preview: require('./assets/preview/preview4@opt.webp'), background: require('./assets/collections/4@opt.webp') },
  5: { preview: require('./assets/preview/preview5@opt.webp'), background: require('./assets/collections/5@opt.webp') },
  6: { preview: require('./assets/preview/preview6@opt.webp'), background: require('./assets/collections/6@opt.webp') },
  7: { preview: require('./assets/preview/preview7@opt.webp'), background: require('./assets/collections/7@opt.webp') },
  8: { preview: require('./assets/preview/preview8@opt.webp'), background: require('./assets/collections/8@opt.webp') },
  9: { preview: require('./assets/preview/preview9@opt.webp'), background: require('./assets/collections/9@opt.webp') },
  10: {
    preview: require('./assets/preview/preview10@opt.webp'),
    background: require('./assets/collections/10@opt.webp'),
  },
  11: {
    preview: require('./assets/preview/preview11@opt.webp'),
    background: require('./assets/collections/11@opt.webp'),
  },
  12: {
    preview: require('./assets/preview/preview12@opt.webp'),
    background: require('./assets/collections/12@opt.webp'),
    favorite: true,
  },
  13: {
    preview: require('./assets/preview/preview13@opt.webp'),
    background: require('./assets/collections/13@opt.webp'),
  },
  14: {
    preview: require('./assets/preview/preview14@opt.webp'),
    background: require('./assets/collections/14@opt.webp'),
  },
  15: {
    preview: require('./assets/preview/preview15@opt.webp'),
    background: require('./assets/collections/15@opt.webp'),
    favorite: true,
  },
  16: {
    preview: require('./assets/preview/preview16@opt.webp'),
    background: require('./assets/collections/16@opt.webp'),
  },
  17: {
    preview: require('./assets/preview/preview17@opt.webp'),
    background: require('./assets/collections/17@opt.webp'),
  },
  18: {
    preview: require('./assets/preview/preview18@opt.webp'),
    background: require('./assets/collections/18@opt.webp'),
  },
  19: {
    preview: require('./assets/preview/preview19@opt.webp'),
    background: require('./assets/collections/19@opt.webp'),
  },
  20: {
    preview: require('./assets/preview/preview20@opt.webp'),
    background: require('./assets/collections/20@opt.webp'),
  },
  21: {
    preview: require('./assets/preview/preview21@opt.webp'),
    background: require('./assets/collections/21@opt.webp'),
  },
  34: {
    preview: require('./assets/preview/preview21@opt.webp'),
    background: require('./assets/collections/21@opt.webp'),
  },
  435: {
    preview: require('./assets/preview/preview435@opt.webp'),
    background: require('./assets/collections/435@opt.webp'),
  },
  436: {
    preview: require('./assets/preview/preview436@opt.webp'),
    background: require('./assets/collections/436@opt.webp'),
  },
  437: {
    preview: require('./assets/preview/preview437@opt.webp'),
    background: require('./assets/collections/437@opt.webp'),
  },
  438: {
    preview: require('./assets/preview/preview438@opt.webp'),
    background: require('./assets/collections/438@opt.webp'),
  },
  439: {
    preview: require('./assets/preview/preview439@opt.webp'),
    background: require('./assets/collections/439@opt.webp'),
  },
  440: {
    preview: require('./assets/preview/preview440@opt.webp'),
    background: require('./assets/collections/440@opt.webp'),
  },
  441: {
    preview: require('./assets/preview/preview441@opt.webp'),
    background: require('./assets/collections/441@opt.webp'),
  },
  442: {
    preview: require('./assets/preview/preview442@opt.webp'),
    background: require('./assets/collections/442@opt.webp'),
  },
  443: {
    preview: require('./assets/preview/preview443@opt.webp'),
    background: require('./assets/collections/443@opt.webp'),
  },
  444: {
    preview: require('./assets/preview/preview444@opt.webp'),
    background: require('./assets/collections/444@opt.webp'),
  },
  445: {
    preview: require('./assets/preview/preview445@opt.webp'),
    background: require('./assets/collections/445@opt.webp'),
  },
  446: {
    preview: require('./assets/preview/preview446@opt.webp'),
    background: require('./assets/collections/446@opt.webp'),
  },
  447: {
    preview: require('./assets/preview/preview447@opt.webp'),
    background: require('./assets/collections/447@opt.webp'),
  },
  448: {
    preview: require('./assets/preview/preview448@opt.webp'),
    background: require('./assets/collections/448@opt.webp'),
  },
  449: {
    preview: require('./assets/preview/preview449@opt.webp'),
    background: require('./assets/collections/449@opt.webp'),
  },
  450: {
    preview: require('./assets/preview/preview450@opt.webp'),
    background: require('./assets/collections/450@opt.webp'),
  },
  451: {
    preview: require('./assets/preview/preview451@opt.webp'),
    background: require('./assets/collections/451@opt.webp'),
  },
  452: {
    preview: require('./assets/preview/preview452@opt.webp'),
    background: require('./assets/collections/452@opt.webp'),
  },
  453: {
    preview: require('./assets/preview/preview453@opt.webp'),
    background: require('./assets/collections/453@opt.webp'),
  },
  454: {
    preview: require('./assets/preview/preview454@opt.webp'),
    background: require('./assets/collections/454@opt.webp'),
  },
  455: {
    preview: require('./assets/preview/preview455@opt.webp'),
    background: require('./assets/collections/455@opt.webp'),
  },
  456: {
    preview: require('./assets/preview/preview456@opt.webp'),
    background: require('./assets/collections/456@opt.webp'),
  },
  457: {
    preview: require('./assets/preview/preview457@opt.webp'),
    background: require('./assets/collections/457@opt.webp'),
  },
  458: {
    preview: require('./assets/preview/preview458@opt.webp'),
    background: require('./assets/collections/458@opt.webp'),
  },
  459: {
    preview: require('./assets/preview/preview459@opt.webp'),
    background: require('./assets/collections/459@opt.webp'),
  },
  460: {
    preview: require('./assets/preview/preview460@opt.webp'),
    background: require('./assets/collections/460@opt.webp'),
  },
  461: {
    preview: require('./assets/preview/preview461@opt.webp'),
    background: require('./assets/collections/461@opt.webp'),
  },
  462: {
    preview: require('./assets/preview/preview462@opt.webp'),
    background: require('./assets/collections/462@opt.webp'),
  },
  463: {
    preview: require('./assets/preview/preview463@opt.webp'),
    background: require('./assets/collections/463@opt.webp'),
  },
  464: {
    preview: require('./assets/preview/preview464@opt.webp'),
    background: require('./assets/collections/464@opt.webp'),
  },
  465: {
    preview: require('./assets/preview/preview465@opt.webp'),
    background: require('./assets/collections/465@opt.webp'),
  },
  466: {
    preview: require('./assets/preview/preview466@opt.webp'),
    background: require('./assets/collections/466@opt.webp'),
  },
  467: {
    preview: require('./assets/preview/preview467@opt.webp'),
    background: require('./assets/collections/467@opt.webp'),
  },
  468: {
    preview: require('./assets/preview/preview468@opt.webp'),
    background: require('./assets/collections/468@opt.webp'),
  },
  469: {
    preview: require('./assets/preview/preview469@opt.webp'),
    background: require('./assets/collections/469@opt.webp'),
  },
  470: {
    preview: require('./assets/preview/preview470@opt.webp'),
    background: require('./assets/collections/470@opt.webp'),
  },
  471: {
    preview: require('./assets/preview/preview471@opt.webp'),
    background: require('./assets/collections/471@opt.webp'),
  },
  472: {
    preview: require('./assets/preview/preview472@opt.webp'),
    background: require('./assets/collections/472@opt.webp'),
  },
  473: {
    preview: require('./assets/preview/preview473@opt.webp'),
    background: require('./assets/collections/473@opt.webp'),
  },
  474: {
    preview: require('./assets/preview/preview474@opt.webp'),
    background: require('./assets/collections/474@opt.webp'),
  },
  475: {
    preview: require('./assets/preview/preview475@opt.webp'),
    background: require('./assets/collections/475@opt.webp'),
  },
  476: {
    preview: require('./assets/preview/preview476@opt.webp'),
    background: require('./assets/collections/476@opt.webp'),
  },
  477: {
    preview: require('./assets/preview/preview477@opt.webp'),
    background: require('./assets/collections/477@opt.webp'),
  },
  478: {
    preview: require('./assets/preview/preview478@opt.webp'),
    background: require('./assets/collections/478@opt.webp'),
  },
  479: {
    preview: require('./assets/preview/preview479@opt.webp'),
    background: require('./assets/collections/479@opt.webp'),
  },
  480: {
    preview: require('./assets/preview/preview480@opt.webp'),
    background: require('./assets/collections/480@opt.webp'),
  },
  481: {
    preview: require('./assets/preview/preview481@opt.webp'),
    background: require('./assets/collections/481@opt.webp'),
  },
  482: {
    preview: require('./assets/preview/preview482@opt.webp'),
    background: require('./assets/collections/482@opt.webp'),
  },
  483: {
    preview: require('./assets/preview/preview483@opt.webp'),
    background: require('./assets/collections/483@opt.webp'),
  },
  484: {
    preview: require('./assets/preview/preview484@opt.webp'),
    background: require('./assets/collections/484@opt.webp'),
  },
  485: {
    preview: require('./assets/preview/preview485@opt.webp'),
    background: require('./assets/collections/485@opt.webp'),
  },
  486: {
    preview: require('./assets/preview/preview486@opt.webp'),
    background: require('./assets/collections/486@opt.webp'),
  },
  487: {
    preview: require('./assets/preview/preview487@opt.webp'),
    background: require('./assets/collections/487@opt.webp'),
  },
  488: {
    preview: require('./assets/preview/preview488@opt.webp'),
    background: require('./assets/collections/488@opt.webp'),
  },
  489: {
    preview: require('./assets/preview/preview489@opt.webp'),
    background: require('./assets/collections/489@opt.webp'),
  },
  490: {
    preview: require('./assets/preview/preview490@opt.webp'),
    background: require('./assets/collections/490@opt.webp'),
  },
  491: {
    preview: require('./assets/preview/preview491@opt.webp'),
    background: require('./assets/collections/491@opt.webp'),
  },
  492: {
    preview: require('./assets/preview/preview492@opt.webp'),
    background: require('./assets/collections/492@opt.webp'),
  },
  493: {
    preview: require('./assets/preview/preview493@opt.webp'),
    background: require('./assets/collections/493@opt.webp'),
  },
  494: {
    preview: require('./assets/preview/preview494@opt.webp'),
    background: require('./assets/collections/494@opt.webp'),
  },
  495: {
    preview: require('./assets/preview/preview495@opt.webp'),
    background: require('./assets/collections/495@opt.webp'),
  },
  496: {
    preview: require('./assets/preview/preview496@opt.webp'),
    background: require('./assets/collections/496@opt.webp'),
  },
  497: {
    preview: require('./assets/preview/preview497@opt.webp'),
    background: require('./assets/collections/497@opt.webp'),
  },
  498: {
    preview: require('./assets/preview/preview498@opt.webp'),
    background: require('./assets/collections/498@opt.webp'),
  },
  499: {
    preview: require('./assets/preview/preview499@opt.webp'),
    background: require('./assets/collections/499@opt.webp'),
  },
  500: {
    preview: require('./assets/preview/preview500@opt.webp'),
    background: require('./assets/collections/500@opt.webp'),
  },
  501: {
    preview: require('./assets/preview/preview501@opt.webp'),
    background: require('./assets/collections/501@opt.webp'),
  },
  502: {
    preview: require('./assets/preview/preview502@opt.webp'),
    background: require('./assets/collections/502@opt.webp'),
  },
  503: {
    preview: require('./assets/preview/preview503@opt.webp'),
    background: require('./assets/collections/503@opt.webp'),
  },
  504: {
    preview: require('./assets/preview/preview504@opt.webp'),
    background: require('./assets/collections/504@opt.webp'),
  },
  505: {
    preview: require('./assets/preview/preview505@opt.webp'),
    background: require('./assets/collections/505@opt.webp'),
  },
  506: {
    preview: require('./assets/preview/preview506@opt.webp'),
    background: require('./assets/collections/506@opt.webp'),
  },
  507: {
    preview: require('./assets/preview/preview507@opt.webp'),
    background: require('./assets/collections/507@opt.webp'),
  },
  508: {
    preview: require('./assets/preview/preview508@opt.webp'),
    background: require('./assets/collections/508@opt.webp'),
  },
  509: {
    preview: require('./assets/preview/preview509@opt.webp'),
    background: require('./assets/collections/509@opt.webp'),
  },
  510: {
    preview: require('./assets/preview/preview510@opt.webp'),
    background: require('./assets/collections/510@opt.webp'),
  },
  511: {
    preview: require('./assets/preview/preview511@opt.webp'),
    background: require('./assets/collections/511@opt.webp'),
  },
  512: {
    preview: require('./assets/preview/preview512@opt.webp'),
    background: require('./assets/collections/512@opt.webp'),
  },
  513: {
    preview: require('./assets/preview/preview513@opt.webp'),
    background: require('./assets/collections/513@opt.webp'),
  },
  514: {
    preview: require('./assets/preview/preview514@opt.webp'),
    background: require('./assets/collections/514@opt.webp'),
  },
  515: {
    preview: require('./assets/preview/preview515@opt.webp'),
    background: require('./assets/collections/515@opt.webp'),
  },
  516: {
    preview: require('./assets/preview/preview516@opt.webp'),
    background: require('./assets/collections/516@opt.webp'),
  },
  517: {
    preview: require('./assets/preview/preview517@opt.webp'),
    background: require('./assets/collections/517@opt.webp'),
  },
  518: {
    preview: require('./assets/preview/preview518@opt.webp'),
    background: require('./assets/collections/518@opt.webp'),
  },
  519: {
    preview: require('./assets/preview/preview519@opt.webp'),
    background: require('./assets/collections/519@opt.webp'),
  },
  520: {
    preview: require('./assets/preview/preview520@opt.webp'),
    background: require('./assets/collections/520@opt.webp'),
  },
  521: {
    preview: require('./assets/preview/preview521@opt.webp'),
    background: require('./assets/collections/521@opt.webp'),
  },
  522: {
    preview: require('./assets/preview/preview522@opt.webp'),
    background: require('./assets/collections/522@opt.webp'),
  },
  523: {
    preview: require('./assets/preview/preview523@opt.webp'),
    background: require('./assets/collections/523@opt.webp'),
  },
  524: {
    preview: require('./assets/preview/preview524@opt.webp'),
    background: require('./assets/collections/524@opt.webp'),
  },
  525: {
    preview: require('./assets/preview/preview525@opt.webp'),
    background: require('./assets/collections/525@opt.webp'),
  },
  526: {
    preview: require('./assets/preview/preview526@opt.webp'),
    background: require('./assets/collections/526@opt.webp'),
  },
  527: {
    preview: require('./assets/preview/preview527@opt.webp'),
    background: require('./assets/collections/527@opt.webp'),
  },
  528: {
    preview: require('./assets/preview/preview528@opt.webp'),
    background: require('./assets/collections/528@opt.webp'),
  },
  529: {
    preview: require('./assets/preview/preview529@opt.webp'),
    background: require('./assets/collections/529@opt.webp'),
  },
  530: {
    preview: require('./assets/preview/preview530@opt.webp'),
    background: require('./assets/collections/530@opt.webp'),
  },
  531: {
    preview: require('./assets/preview/preview531@opt.webp'),
    background: require('./assets/collections/531@opt.webp'),
  },
  532: {
    preview: require('./assets/preview/preview532@opt.webp'),
    background: require('./assets/collections/532@opt.webp'),
  },
  533: {
    preview: require('./assets/preview/preview533@opt.webp'),
    background: require('./assets/collections/533@opt.webp'),
  },
  534: {
    preview: require('./assets/preview/preview534@opt.webp'),
    background: require('./assets/collections/534@opt.webp'),
  },
  535: {
    preview: require('./assets/preview/preview535@opt.webp'),
    background: require('./assets/collections/535@opt.webp'),
  },
  536: {
    preview: require('./assets/preview/preview536@opt.webp'),
    background: require('./assets/collections/536@opt.webp'),
  },
  537: {
    preview: require('./assets/preview/preview537@opt.webp'),
    background: require('./assets/collections/537@opt.webp'),
  },
  538: {
    preview: require('./assets/preview/preview538@opt.webp'),
    background: require('./assets/collections/538@opt.webp'),
  },
  539: {
    preview: require('./assets/preview/preview539@opt.webp'),
    background: require('./assets/collections/539@opt.webp'),
  },
  540: {
    preview: require('./assets/preview/preview540@opt.webp'),
    background: require('./assets/collections/540@opt.webp'),
  },
  541: {
    preview: require('./assets/preview/preview541@opt.webp'),
    background: require('./assets/collections/541@opt.webp'),
  },
  542: {
    preview: require('./assets/preview/preview542@opt.webp'),
    background: require('./assets/collections/542@opt.webp'),
  },
  543: {
    preview: require('./assets/preview/preview543@opt.webp'),
    background: require('./assets/collections/543@opt.webp'),
  },
  544: {
    preview: require('./assets/preview/preview544@opt.webp'),
    background: require('./assets/collections/544@opt.webp'),
  },
  545: {
    preview: require('./assets/preview/preview545@opt.webp'),
    background: require('./assets/collections/545@opt.webp'),
  },
  546: {
    preview: require('./assets/preview/preview546@opt.webp'),
    background: require('./assets/collections/546@opt.webp'),
  },
  547: {
    preview: require('./assets/preview/preview547@opt.webp'),
    background: require('./assets/collections/547@opt.webp'),
  },
  548: {
    preview: require('./assets/preview/preview548@opt.webp'),
    background: require('./assets/collections/548@opt.webp'),
  },
  549: {
    preview: require('./assets/preview/preview549@opt.webp'),
    background: require('./assets/collections/549@opt.webp'),
  },
  550: {
    preview: require('./assets/preview/preview550@opt.webp'),
    background: require('./assets/collections/550@opt.webp'),
  },
  551: {
    preview: require('./assets/preview/preview551@opt.webp'),
    background: require('./assets/collections/551@opt.webp'),
  },
  552: {
    preview: require('./assets/preview/preview552@opt.webp'),
    background: require('./assets/collections/552@opt.webp'),
  },
  553: {
    preview: require('./assets/preview/preview553@opt.webp'),
    background: require('./assets/collections/553@opt.webp'),
  },
  554: {
    preview: require('./assets/preview/preview554@opt.webp'),
    background: require('./assets/collections/554@opt.webp'),
  },
  555: {
    preview: require('./assets/preview/preview555@opt.webp'),
    background: require('./assets/collections/555@opt.webp'),
  },
  556: {
    preview: require('./assets/preview/preview556@opt.webp'),
    background: require('./assets/collections/556@opt.webp'),
  },
  557: {
    preview: require('./assets/preview/preview557@opt.webp'),
    background: require('./assets/collections/557@opt.webp'),
  },
  558: {
    preview: require('./assets/preview/preview558@opt.webp'),
    background: require('./assets/collections/558@opt.webp'),
  },
  559: {
    preview: require('./assets/preview/preview559@opt.webp'),
    background: require('./assets/collections/559@opt.webp'),
  },
  560: {
    preview: require('./assets/preview/preview560@opt.webp'),
    background: require('./assets/collections/560@opt.webp'),
  },
  561: {
    preview: require('./assets/preview/preview561@opt.webp'),
    background: require('./assets/collections/561@opt.webp'),
  },
  562: {
    preview: require('./assets/preview/preview562@opt.webp'),
    background: require('./assets/collections/562@opt.webp'),
  },
  563: {
    preview: require('./assets/preview/preview563@opt.webp'),
    background: require('./assets/collections/563@opt.webp'),
  },
  564: {
    preview: require('./assets/preview/preview564@opt.webp'),
    background: require('./assets/collections/564@opt.webp'),
  },
  565: {
    preview: require('./assets/preview/preview565@opt.webp'),
    background: require('./assets/collections/565@opt.webp'),
  },
  566: {
    preview: require('./assets/preview/preview566@opt.webp'),
    background: require('./assets/collections/566@opt.webp'),
  },
  567: {
    preview: require('./assets/preview/preview567@opt.webp'),
    background: require('./assets/collections/567@opt.webp'),
  },
  568: {
    preview: require('./assets/preview/preview568@opt.webp'),
    background: require('./assets/collections/568@opt.webp'),
  },
  569: {
    preview: require('./assets/preview/preview569@opt.webp'),
    background: require('./assets/collections/569@opt.webp'),
  },
  570: {
    preview: require('./assets/preview/preview570@opt.webp'),
    background: require('./assets/collections/570@opt.webp'),
  },
  571: {
    preview: require('./assets/preview/preview571@opt.webp'),
    background: require('./assets/collections/571@opt.webp'),
  },
  572: {
    preview: require('./assets/preview/preview572@opt.webp'),
    background: require('./assets/collections/572@opt.webp'),
  },
  573: {
    preview: require('./assets/preview/preview573@opt.webp'),
    background: require('./assets/collections/573@opt.webp'),
  },
  574: {
    preview: require('./assets/preview/preview574@opt.webp'),
    background: require('./assets/collections/574@opt.webp'),
  },
  575: {
    preview: require('./assets/preview/preview575@opt.webp'),
    background: require('./assets/collections/575@opt.webp'),
  },
  576: {
    preview: require('./assets/preview/preview576@opt.webp'),
    background: require('./assets/collections/576@opt.webp'),
  },
  577: {
    preview: require('./assets/preview/preview577@opt.webp'),
    background: require('./assets/collections/577@opt.webp'),
  },
  578: {
    preview: require('./assets/preview/preview578@opt.webp'),
    background: require('./assets/collections/578@opt.webp'),
  },
  579: {
    preview: require('./assets/preview/preview579@opt.webp'),
    background: require('./assets/collections/579@opt.webp'),
  },
  580: {
    preview: require('./assets/preview/preview580@opt.webp'),
    background: require('./assets/collections/580@opt.webp'),
  },
  581: {
    preview: require('./assets/preview/preview581@opt.webp'),
    background: require('./assets/collections/581@opt.webp'),
  },
  582: {
    preview: require('./assets/preview/preview582@opt.webp'),
    background: require('./assets/collections/582@opt.webp'),
  },
  583: {
    preview: require('./assets/preview/preview583@opt.webp'),
    background: require('./assets/collections/583@opt.webp'),
  },
  584: {
    preview: require('./assets/preview/preview584@opt.webp'),
    background: require('./assets/collections/584@opt.webp'),
  },
  585: {
    preview: require('./assets/preview/preview585@opt.webp'),
    background: require('./assets/collections/585@opt.webp'),
  },
  586: {
    preview: require('./assets/preview/preview586@opt.webp'),
    background: require('./assets/collections/586@opt.webp'),
  },
  587: {
    preview: require('./assets/preview/preview587@opt.webp'),
    background: require('./assets/collections/587@opt.webp'),
  },
  588: {
    preview: require('./assets/preview/preview588@opt.webp'),
    background: require('./assets/collections/588@opt.webp'),
  },
  589: {
    preview: require('./assets/preview/preview589@opt.webp'),
    background: require('./assets/collections/589@opt.webp'),
  },
  590: { preview: require('./images/trophy-1@opt.webp'), background: require('./images/trophy-preview-1@opt.webp') },
  591: { preview: require('./images/trophy-2@opt.webp'), background: require('./images/trophy-preview-2@opt.webp') },
  592: { preview: require('./images/trophy-3@opt.webp'), background: require('./images/trophy-preview-3@opt.webp') },
  593: { preview: require('./images/trophy-4@opt.webp'), background: require('./images/trophy-preview-4@opt.webp') },
  594: { preview: require('./images/trophy-5@opt.webp'), background: require('./images/trophy-preview-5@opt.webp') },
  595: { preview: require('./images/trophy-6@opt.webp'), background: require('./images/trophy-preview-6@opt.webp') },
  596: { preview: require('./images/trophy-7@opt.webp'), background: require('./images/trophy-preview-7@opt.webp') },
  597: { preview: require('./images/trophy-8@opt.webp'), background: require('./images/trophy-preview-8@opt.webp') },
  598: { preview: require('./images/trophy-9@opt.webp'), background: require('./images/trophy-preview-9@opt.webp') },
  599: { preview: require('./images/trophy-10@opt.webp'), background: require('./images/trophy-preview-10@opt.webp') },
  600: { preview: require('./images/trophy-11@opt.webp'), background: require('./images/trophy-preview-11@opt.webp') },
  601: { preview: require('./images/trophy-12@opt.webp'), background: require('./images/trophy-preview-12@opt.webp') },
  602: { preview: require('./images/trophy-13@opt.webp'), background: require('./images/trophy-preview-13@opt.webp') },
  603: { preview: require('./images/trophy-14@opt.webp'), background: require('./images/trophy-preview-14@opt.webp') },
};

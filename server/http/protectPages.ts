import helmet from '@fastify/helmet';
import type { App } from '../Backend';

/**
 * Tells browsers what our pages never do. Their scripts stand within them, also where one page is shown inside another
 * as a text; films come from outside in frames of their own.
 */
export async function protectPages(app: App): Promise<void> {
  await app.register(helmet, {
    contentSecurityPolicy: {
      useDefaults: false,
      directives: {
        // Pictures, sounds and answers may come from another backend.
        defaultSrc: helmet.contentSecurityPolicy.dangerouslyDisableDefaultSrc,
        scriptSrc: ["'self'", "'unsafe-inline'"],
        frameSrc: ["'self'", 'https:'],
        objectSrc: ["'none'"],
        baseUri: ["'self'"],
        formAction: ["'self'"],
        frameAncestors: ["'self'"],
      },
    },
    // Outside films play only where they learn on whose page.
    referrerPolicy: { policy: 'strict-origin-when-cross-origin' },
    // Phones and development builds show our pictures on pages of their own.
    crossOriginResourcePolicy: false,
    // The rest is for https alone, and a home network has none.
    strictTransportSecurity: false,
    crossOriginOpenerPolicy: false,
    originAgentCluster: false,
  });
}

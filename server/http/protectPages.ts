import helmet from '@fastify/helmet';
import type { App } from '../Backend';

/**
 * Tells browsers to refuse what our pages never do. The pages contain their scripts, which is why `unsafe-inline` is
 * needed, and show films of other sites in frames.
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
    // Films of other sites play only if they are told which site shows them.
    referrerPolicy: { policy: 'strict-origin-when-cross-origin' },
    // Phones and development builds show our pictures on pages of their own.
    crossOriginResourcePolicy: false,
    // These work with https alone, which a home network doesn't have.
    strictTransportSecurity: false,
    crossOriginOpenerPolicy: false,
    originAgentCluster: false,
  });
}

import { documentsFolder } from '#/platform/files';

/** Folder of a child's coloured pictures. */
export function getDrawingsPath(userId: number): string {
  return `${documentsFolder}/drawings/${userId}`;
}

/** The child's own version of a colouring contour; the file exists once the child has coloured it. */
export function getDrawingFile(userId: number, contourId: number | string): string {
  return `${getDrawingsPath(userId)}/${contourId}.png`;
}

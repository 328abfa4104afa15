interface ThreadTasksModalProps {
  tenant: string;
  onClose: () => void;
}

/** The problems of the current course, to choose from. */
export function ThreadTasksModal(_props: ThreadTasksModalProps) {
  return null;
}

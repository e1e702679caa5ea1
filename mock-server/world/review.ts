export const REVIEW_STATUSES = ['NotStarted', 'InProgress', 'Completed'] as const;
export const REVIEW_SECTIONS = [
  'Personal',
  'Employment',
  'Financial',
  'Citizenship',
  'Overall',
] as const;

type ReviewStatus = (typeof REVIEW_STATUSES)[number];
type ReviewSection = (typeof REVIEW_SECTIONS)[number];

/** The yearly review of a client's profile. */
export class Review {
  status: ReviewStatus;
  /** When the client last completed it. */
  lastUpdate: string;
  sections: { section: ReviewSection; kycStatus: ReviewStatus }[];

  constructor(status: ReviewStatus, lastUpdate: number) {
    this.status = status;
    this.lastUpdate = new Date(lastUpdate).toISOString();
    this.sections = REVIEW_SECTIONS.map((section) => ({ section, kycStatus: status }));
  }

  update(section: ReviewSection, kycStatus: ReviewStatus) {
    this.status = 'InProgress';
    this.sections = this.sections.map((entry) =>
      entry.section === section ? { section, kycStatus } : entry,
    );
  }

  /** The last section is the completion itself. */
  get canBeCompleted() {
    return this.sections
      .filter(({ section }) => section !== 'Overall')
      .every(({ kycStatus }) => kycStatus === 'Completed');
  }

  complete(now: number) {
    this.update('Overall', 'Completed');
    this.status = 'Completed';
    this.lastUpdate = new Date(now).toISOString();
  }
}

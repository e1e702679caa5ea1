/** Why somebody has no tax identification number, in the words of the firm. */
export const TinReasonsEnum = {
  I_WILL_APPLY: 'I will apply or have applied for a TIN but have not yet received',
  MY_JURISDICTION: 'My jurisdiction of tax residence does not issue TINs to its residents',
  OTHER_REASON: 'Other reason',
} as const;

const DESCRIPTIONS: ReadonlyMap<string, string> = new Map([
  [TinReasonsEnum.I_WILL_APPLY, "I've applied for a TIN but haven't received it yet"],
  [TinReasonsEnum.MY_JURISDICTION, "My country of jurisdiction doesn't issue a TIN"],
  [TinReasonsEnum.OTHER_REASON, 'Other reason'],
]);

/** The same reasons, as the client reads them. */
export class TinReasons {
  getDescription(value: string) {
    return DESCRIPTIONS.get(value);
  }
}

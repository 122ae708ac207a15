import { marketReports, reportCategories } from './marketReports';
import { ruleCategories, rules } from './rules';

export type { Policy } from './rules';

/** Policies for the trade and the reports on its markets, newest first. */
export const policies = [...rules, ...marketReports].sort((one, other) => other.updateTime.localeCompare(one.updateTime));

/** The channels of the data hub with their categories, those of the reports in groups. */
export const policyChannels = { 政策法规: ruleCategories(), 市场报告: reportCategories };

const byId = new Map(policies.map((policy) => [String(policy.articleID), policy]));

export const findPolicy = (id: unknown) => byId.get(String(id));

/*
 * Draws rules as a box of lines that share one icon; conditions get theirs fixed here.
 */
import type { ReactNode } from 'react';
import { VoxIcon } from 'vox-design-system/react';
import { TextWithInfo } from '../sections/fields';
import '../sections/sections.css';
import type { CandidateRule } from './policyRules';

interface RuleListProps {
  /**
   * The text serves as React key, so it has to be unique within a list.
   */
  rules: CandidateRule[];
  icon: string;
  iconClass?: string;
  /** Above the rules. */
  children?: ReactNode;
  className?: string;
}

/**
 * Without rules this yields false, which React renders as nothing, so the children vanish too.
 */
export const RuleList = ({ rules, icon, iconClass, children, className = '' }: RuleListProps) =>
  rules.length > 0 && (
    <div className={`rule-box ${className}`.trimEnd()}>
      {children}
      {rules.map(({ text, info }) => (
        <div key={text} className="rule">
          <VoxIcon name={icon} className={iconClass} />
          <TextWithInfo text={text} info={info} />
        </div>
      ))}
    </div>
  );

export const OfferConditionsRuleList = ({ conditionRules }: { conditionRules: CandidateRule[] }) => (
  <RuleList rules={conditionRules} icon="check" />
);

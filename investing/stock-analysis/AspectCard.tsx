import { useIATranslation } from '../locales/useIATranslation';
import { AnalysisCard, type AnalysisCardProps } from './AnalysisCard';

type Explanation = { label: string; description: string };

type AspectCardProps = Pick<AnalysisCardProps, 'parentId' | 'adjacent' | 'nested' | 'children'> & {
  texts: { title: string; subTitle: string };
  /** What is explained of the two while the page's hints are on. */
  hints?: { title: Explanation; subTitle: Explanation };
};

/** The card of one aspect, by the keys of its texts. */
export function AspectCard({ texts, hints, ...props }: AspectCardProps) {
  const { t } = useIATranslation();
  return (
    <AnalysisCard
      {...props}
      title={t(texts.title)}
      subTitle={t(texts.subTitle)}
      hasTitleEducation={!!hints}
      hintTitleLabel={t(hints?.title.label)}
      hintTitleDescription={t(hints?.title.description)}
      hasSubTitleEducation={!!hints}
      hintSubTitleLabel={t(hints?.subTitle.label)}
      hintSubTitleDescription={t(hints?.subTitle.description)}
    />
  );
}

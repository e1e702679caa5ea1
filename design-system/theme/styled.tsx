import { type ComponentProps, createElement, type ElementType } from 'react';
import { useFernlightProvider } from './FernlightContext';
import type { FernlightTheme } from './types';

type Operation<Props, Result> = (theme: FernlightTheme, props: Props) => Result;
type Computed<Props, Result> = Result | Operation<Props, Result>;

type StyleOf<Part extends ElementType> =
  ComponentProps<Part> extends { style?: infer Style }
    ? Exclude<Style, ((...args: never[]) => unknown) | readonly unknown[] | false | '' | null>
    : object;

type StyleDefinition<Part extends ElementType, Flags> = {
  styles?: Computed<ComponentProps<Part> & Flags, StyleOf<Part>>;
  properties?: Computed<ComponentProps<Part> & Flags, Partial<ComponentProps<Part>>>;
};

/**
 * Makes a part whose look follows the theme and its own flags:
 * `styled(View)<{ isOpen: boolean }>({ styles: (theme, { isOpen }) => ({ ... }) })`.
 * A caller's properties and style win over the computed ones.
 */
export function styled<Part extends ElementType>(part: Part) {
  return <Flags extends object = object>({ properties, styles }: StyleDefinition<Part, Flags>) =>
    function Styled(props: ComponentProps<Part> & Flags) {
      const { theme } = useFernlightProvider();
      const defaults = isOperation(properties) ? properties(theme, props) : properties;
      const computed = isOperation(styles) ? styles(theme, props) : styles;
      const style = [computed ?? {}, ...(props.style ? [props.style].flat() : [])];

      return createElement(part, { ...defaults, ...props, style });
    };
}

const isOperation = <Props, Result>(
  value: Computed<Props, Result> | undefined,
): value is Operation<Props, Result> => typeof value === 'function';

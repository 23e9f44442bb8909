import { observer } from 'mobx-react-lite';
import {
  Component,
  type ComponentType,
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useRef,
} from 'react';
import { isOnScreen } from '#/device';
import { type Layer, MOTION_MS, nav } from './Nav';
import './stack.css';
import { useSwipeBack } from './useSwipeBack';

type AbsentView = ComponentType<{ isPage?: boolean; onRetry?: () => void }>;

const LayerContext = createContext<Layer | undefined>(undefined);
const AbsentContext = createContext<AbsentView>(() => null);
export const useAbsentView = () => useContext(AbsentContext);
export const useLayer = () => useContext(LayerContext);

/** The page stays on Back while `veto` answers true. */
export function useBack(veto: () => boolean) {
  const layer = useLayer();
  useEffect(() => {
    layer?.vetoes.push(veto);
    return () => void layer?.vetoes.splice(layer.vetoes.indexOf(veto), 1);
  }, [layer, veto]);
}

/** Draws all layers. `absent` stands in for a page whose code isn't there or that broke while drawing. */
export const Stack = observer(({ absent }: { absent: AbsentView }) => (
  <AbsentContext value={absent}>
    {nav.layers.map((layer, i) => (
      <LayerView key={layer.id} layer={layer} above={nav.layers.slice(i + 1).find(other => !other.over)} />
    ))}
  </AbsentContext>
));

/** `above` is the page that covers this layer, if any. */
const LayerView = observer(({ layer, above }: { layer: Layer; above?: Layer }) => {
  const { stage } = layer;
  const covered = above?.stage === 'on' && !above.dragged;
  const box = useRef<HTMLDivElement>(null);
  useFocus(layer, box);
  useSwipeBack(layer, box);
  useEffect(() => {
    if (stage !== 'in' && stage !== 'out') return;
    const timer = setTimeout(() => nav.settle(layer), MOTION_MS);
    return () => clearTimeout(timer);
  }, [layer, stage]);

  return (
    <div
      ref={box}
      tabIndex={-1}
      className={layer.over ? 'layer-over' : 'layer-page'}
      data-stage={stage}
      data-above={above?.stage}
      data-covered={covered || undefined}
      data-still={(above && above.stage !== 'out') || undefined}
      inert={layer !== nav.top}
      style={{ '--dragged': layer.dragged, '--uncovered': above?.dragged ?? 0 }}
    >
      <LayerContext value={layer}>
        <Guarded isPage={!layer.over}>{layer.node}</Guarded>
      </LayerContext>
    </div>
  );
});

/** Keyboards and screen readers go into a new layer, and afterwards on from where they were. */
function useFocus(layer: Layer, box: RefObject<HTMLElement | null>) {
  useEffect(() => {
    const { current } = box;
    if (current && !current.contains(document.activeElement))
      (current.querySelector<HTMLElement>('[role="dialog"]') ?? current).focus({ preventScroll: true });
    return () => {
      // A field would bring a phone's keyboard up.
      const { opener } = layer;
      const isQuiet = !isOnScreen() || !opener?.matches('input, textarea');
      if (document.activeElement === document.body && isQuiet) opener?.focus({ preventScroll: true });
    };
  }, [layer, box]);
}

/** A page that breaks takes no other page with it. */
class Guarded extends Component<{ isPage: boolean; children: ReactNode }, { broken: boolean }> {
  static override contextType = AbsentContext;
  declare context: AbsentView;
  override state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override render() {
    const Absent = this.context;
    const { isPage, children } = this.props;
    return this.state.broken ? <Absent isPage={isPage} onRetry={() => this.setState({ broken: false })} /> : children;
  }
}

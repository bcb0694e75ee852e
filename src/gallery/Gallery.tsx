import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { GalleryBar } from './GalleryBar';
import { type GalleryPage, galleryPageNames, galleryPages } from './galleryPages';
import { Samples, Section } from './Sample';

/** Every widget in every state, for those who build with them. Stands in the app where the tabs would. */
export function Gallery({ route }: { route: { params: { page?: string } } }) {
  const [page, setPage] = useState(galleryPageNames.find((name) => name === route.params.page));
  const turnTo = (name?: GalleryPage) => {
    setPage(name);
    history.replaceState(history.state, '', name ? `/_gallery/${name}` : '/_gallery');
  };
  return (
    <View style={styles.fill}>
      <GalleryBar onIndex={() => turnTo()} />
      <View style={styles.fill}>{page ? <Page key={page} name={page} /> : <Index onChoose={turnTo} />}</View>
    </View>
  );
}

/** Not React's `lazy`, which holds a loaded page back for 300 ms: a test would take the spinner for the page. */
function Page({ name }: { name: GalleryPage }) {
  const [Loaded, setLoaded] = useState<ComponentType>();
  useEffect(() => {
    galleryPages[name]().then((component) => setLoaded(() => component));
  }, [name]);
  return Loaded ? <Loaded /> : <Spinner useDefaultSpacing />;
}

const Index = ({ onChoose }: { onChoose: (name: GalleryPage) => void }) => (
  <Samples>
    <Section title="Gallery">
      {galleryPageNames.map((name) => (
        <TextButton key={name} text={name} onPress={() => onChoose(name)} style={styles.link} />
      ))}
    </Section>
  </Samples>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  link: { width: '45%', alignItems: 'flex-start' },
});

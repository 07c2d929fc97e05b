/*
 * Tries out the platform's map, location permission, PDF view, file picker and choice dialog. The
 * map is driven in two ways: the selected pin comes from state, while the buttons move the view
 * through a ref. The address of a picked file goes into state and mounts the PDF view, until an
 * error clears it.
 */
import MapPinIcon from 'lucide-react-native/icons/map-pin';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import { choose } from '@/platform/choose';
import { documentPicker } from '@/platform/document-picker';
import { type MapHandle, MapPin, MapView, type Region } from '@/platform/map';
import { PdfView } from '@/platform/pdf';
import { locationPermissions, permissions } from '@/platform/permissions';
import { theme } from '@/theme';
import { Specimen } from '../Specimen';

const palette = theme.v2.palette;

export const Device = () => {
  // Null until the map is mounted, hence the `?.` in the buttons.
  const map = useRef<MapHandle>(null);
  // The name of the selected pin. A press on the map clears it, and a press on another pin
  // replaces it.
  const [selected, setSelected] = useState<string>();
  // Hides the browser's global `document` inside this component.
  const [document, setDocument] = useState<string>();
  // Each place is split into its name, used as key and label, and `point`, which passes only the
  // coordinates on. If the file picker gives nothing, the address becomes undefined and a PDF
  // already shown disappears. The `key` on the PDF view mounts a new one for another file.
  return (
    <>
      <Specimen name="MapView, MapPin">
        <View style={{ height: 480 }}>
          <MapView
            ref={map}
            initialRegion={start}
            showsUserLocation
            onPress={() => setSelected(undefined)}
          >
            {places.map(({ name, ...point }) => (
              <MapPin
                key={name}
                {...point}
                accessibilityLabel={name}
                height={40}
                selected={name === selected}
                onPress={() => setSelected(name)}
              >
                <MapPinIcon
                  size={40}
                  color={palette.neutral.white}
                  fill={name === selected ? palette.primaryBrand[900] : palette.primaryVorna.key}
                />
              </MapPin>
            ))}
          </MapView>
        </View>
        <Button
          label="Permitir localização"
          onPress={() => permissions.request(locationPermissions)}
        />
        <Button label="Mostrar a cidade" onPress={() => map.current?.moveTo(city)} />
        <Button label="Centralizar" onPress={() => map.current?.centerOn(start)} />
      </Specimen>
      <Specimen name="PdfView">
        <Button
          label="Escolher um PDF"
          onPress={async () => setDocument((await documentPicker.pick('application/pdf'))?.uri)}
        />
        {document && (
          <View style={{ height: 480 }}>
            <PdfView key={document} uri={document} onError={() => setDocument(undefined)} />
          </View>
        )}
      </Specimen>
      <Specimen name="choose">
        <Button
          label="Abrir com..."
          onPress={() =>
            choose({
              title: 'Abrir com...',
              message: 'Escolha o aplicativo de navegação:',
              options: ['Waze', 'Google Maps'],
              cancel: 'Cancelar',
            })
          }
        />
      </Specimen>
    </>
  );
};

/**
 * Read as full spans around the centre, as is usual for map regions, the deltas cover latitudes
 * from -23.5725 to -23.5503 and longitudes from -46.6630 to -46.6488. All the places below lie
 * within them.
 */
const start: Region = {
  latitude: -23.5614,
  longitude: -46.6559,
  latitudeDelta: 0.0222,
  longitudeDelta: 0.0142,
};
/**
 * The same centre with wider spans: about 8.7 times in latitude and 10 times in longitude.
 */
const city: Region = { ...start, latitudeDelta: 0.1922, longitudeDelta: 0.1421 };

/**
 * The selection compares names, so two places with one name would be selected together.
 */
const places = [
  { name: 'Farmácia da Praça', latitude: -23.5594, longitude: -46.6589 },
  { name: 'Drogaria do Parque', latitude: -23.5644, longitude: -46.6529 },
  { name: 'Farmácia Central', latitude: -23.5564, longitude: -46.6519 },
];

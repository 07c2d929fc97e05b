/*
 * Supplies pictures and documents to the app and lets it change and store them. The state of the
 * device decides what the user "chooses", and `choose` puts the bytes into the phone's store of
 * files under an address in the cache. Later steps, such as changing a picture, find the content
 * again by that address, so both sides must turn addresses into keys with `fileName`. The module
 * for the PDF library works on the same store, but takes plain paths.
 */
import type { Engine } from '../Engine';
import type { Phone } from '../Phone';
import type { Natives } from '.';
import { permission } from './permissions';
import { fileName } from './storage';

/** The camera, the gallery, the choice of documents, and changes to pictures. */
export function pictureModules(phone: Phone, engine: Engine): Natives {
  const { device, stores, presentation } = phone;

  /** Copies the chosen file into this folder of the cache. Gives null if the user chooses nothing. */
  const choose = async (
    address: string | null,
    folder: string,
    name: string,
    otherwise: string,
  ) => {
    // Null means that the user chose nothing, while an empty address means that the text in
    // `otherwise` becomes the content. The two mustn't be merged into one check.
    if (address === null) return null;
    // Uses the global `fetch`, not the phone's network, so choosing a file works while the phone
    // is offline and isn't counted as a request of the app.
    const content = address ? await (await fetch(address)).arrayBuffer() : Buffer.from(otherwise);
    // Phones escape spaces and accents in addresses of files.
    const uri = `file:///cache/${folder}/${encodeURIComponent(name)}`;
    // A second choice with the same folder and name replaces the first one's content.
    stores.files.set(fileName(uri), new Uint8Array(content));
    return { uri, name, size: content.byteLength };
  };
  // Reported for each picture, whatever its bytes contain. Changes don't alter it either.
  const size = { width: 3000, height: 4000 };

  class Picture {
    constructor(private readonly content: Uint8Array) {}

    get width() {
      return size.width;
    }
    get height() {
      return size.height;
    }

    async saveAsync({ format }: { format: string }) {
      // The random name keeps one saved picture from replacing another. The format sets the ending
      // of the name, and the bytes are stored as they are.
      const uri = `file:///cache/ImageManipulator/${crypto.randomUUID()}.${format}`;
      stores.files.set(fileName(uri), this.content);
      return { uri, ...size };
    }
  }

  // Remembers just the address. The changes return the same object so that calls can be chained,
  // and `renderAsync` passes the original content on.
  class PictureChange {
    constructor(private readonly uri: string) {}

    resize() {
      return this;
    }
    rotate() {
      return this;
    }
    crop({ width, height }: typeof size) {
      // Written as a negation so that NaN and undefined fail too, since each comparison with them
      // is false. The check `width <= 0` would let them through.
      if (!(width > 0 && height > 0)) throw new Error('Invalid crop options have been passed');
      return this;
    }
    async renderAsync() {
      // The file is first looked up here, so a wrong address shows up when the picture is
      // rendered, not when `manipulate` is called.
      const content = stores.files.get(fileName(this.uri));
      if (!content) throw new Error(`Could not load the image ${this.uri}`);
      return new Picture(content);
    }
  }

  const camera = permission(phone, 'camera');

  return {
    expo: {
      ExpoCamera: {
        getCameraPermissionsAsync: camera.check,
        requestCameraPermissionsAsync: camera.request,
        ViewPrototypes: {
          ExpoCamera: {
            async takePicture() {
              const picture = await choose(device.state.picture, 'Camera', 'foto 1.jpg', 'a photo');
              // The camera has no answer for a cancelled picture, unlike the gallery and the
              // files, so null becomes an error.
              if (!picture) throw new Error('Failed to capture image');
              return { uri: picture.uri, ...size, format: 'jpg' };
            },
          },
        },
      },
      ExponentImagePicker: {
        async launchImageLibraryAsync() {
          presentation.begin('the gallery');
          const { permissions, picture } = device.state;
          if (permissions === 'deny') throw new Error('Missing photo library permission');
          const chosen = await choose(picture, 'ImagePicker', 'foto da galeria.jpg', 'a photo');
          presentation.end('the gallery');
          if (!chosen) return { canceled: true, assets: null };
          return { canceled: false, assets: [{ ...chosen, ...size, type: 'image' }] };
        },
      },
      ExpoDocumentPicker: {
        async getDocumentAsync() {
          presentation.begin('the files');
          // Android finds PDFs by their content, so their names may have no ending.
          const name = phone.platform === 'android' ? 'Receita João 50%' : 'Receita João 50%.pdf';
          const chosen = await choose(device.state.document, 'DocumentPicker', name, '%PDF-1.4');
          // Comes before the check for a cancelled choice, so the presentation ends in both cases.
          presentation.end('the files');
          if (!chosen) return { canceled: true, assets: null };
          return { canceled: false, assets: [{ ...chosen, mimeType: 'application/pdf' }] };
        },
      },
      ExpoImageManipulator: {
        Context: engine.shareClass(PictureChange, 'expo.SharedObject'),
        Image: engine.shareClass(Picture, 'expo.SharedRef'),
        manipulate: (uri: string) => new PictureChange(uri),
      },
    },
    turbo: {
      ReactNativeBlobUtil: blobUtil(phone),
    },
  };
}

/**
 * A callback with the error first. Null in its place means success.
 */
type Tell = (error: string | null, result?: unknown) => void;

/** The module by which the PDF library downloads and stores its files. */
function blobUtil({ stores: { files }, network }: Phone) {
  // A missing source is told as an error and leaves the target as it was. An empty file is still
  // an object, so it's copied like any other.
  const put = (path: string, content: Uint8Array | undefined, tell: Tell) => {
    if (!content) return tell('ENOENT: No such file');
    files.set(path, content);
    tell(null, true);
  };
  return {
    getConstants: () => ({ CacheDir: '/cache', DocumentDir: '/documents' }),
    async fetchBlob(
      { path }: { path: string },
      taskId: string,
      method: string,
      url: string,
      headers: Record<string, string>,
      _body: string,
      tell: (error: string | null, kind?: string, path?: string, answer?: object) => void,
    ) {
      try {
        // This download goes through the phone's network, so it's counted and fails while the
        // phone is offline.
        const answer = await network.fetch(url, { method, headers });
        // The content is stored before the callback runs, so the library can use the path at once.
        // A status such as 404 isn't an error here: its body is stored too, and the caller has to
        // look at the status.
        files.set(path, new Uint8Array(await answer.arrayBuffer()));
        const { status } = answer;
        tell(null, 'path', path, { taskId, status, headers: {}, respType: 'blob' });
      } catch (error) {
        tell(String(error));
      }
    },
    unlink(path: string, tell: Tell) {
      // `delete` tells whether there was an entry, so removing the same path twice gives an error
      // the second time.
      if (files.delete(path)) tell(null, true);
      else tell('ENOENT: No such file');
    },
    cp: (from: string, to: string, tell: Tell) => put(to, files.get(from), tell),
    // The library checks at its start that this method exists.
    fetchBlobForm: () => undefined,
    enableProgressReport: () => undefined,
    addListener: () => undefined,
    removeListeners: () => undefined,
  };
}

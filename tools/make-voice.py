#!/usr/bin/python3
"""Makes the folder of the voice that records Tembra's sentences: tools/make-voice.py DIR

What is published comes into DIR/published, unless it lies there already. It is only read, and what is made of it is
kept only if it is, to the byte, the voice that has spoken so far. Needs the packages onnx and numpy, which
install-sound-tools.sh installs on Debian.
"""

import hashlib
import json
import pathlib
import sys
import urllib.request

import numpy
import onnx

EXPORT = "https://github.com/thewh1teagle/kokoro-onnx/releases/download/model-files-v1.0/"
PUBLISHED = {
    # Kokoro-82M, with its weights in 8 bits.
    "kokoro-v1.0.int8.onnx": EXPORT + "kokoro-v1.0.int8.onnx",
    "voices-v1.0.bin": EXPORT + "voices-v1.0.bin",
    # Tells which number the model has for each sound.
    "config.json": "https://huggingface.co/hexgrad/Kokoro-82M/resolve/main/config.json",
}

# SHA-256 of what has recorded the clips. Another voice would be heard among them, so a new one means new sums here, and
# all clips anew.
MADE = {
    "kokoro.onnx": "83e1d4be1bf0bee5a7946d8c8abcb01cf189fcba3dc5e4335b96d048e013dda3",
    "symbols.json": "70abefbe8a1c8865e43e0a43bbdc25b91a33e4aa053479d443ccf23e20a59e5d",
    "voices/en-narrator.bin": "d583ccff3cdca2f7fae535cb998ac07e9fcb90f09737b9a41fa2734ec44a8f0b",
    "voices/en-friend.bin": "c27989f741f7ee34d273a39d8a595cc0837d35f5ced9a29b7cc162614616df43",
    "voices/es-narrator.bin": "cacdde869617a846cae3118cd8d2d9ba7b0feaa1b73601f6b6ce26967bf677e1",
    "voices/es-friend.bin": "27809e9eafdcbcfff90a3016c697568676531de2a2c39cee29c96c7bd6b83e95",
}


def model(path):
    graph = onnx.load(path)
    # The export takes one speed for a whole sentence, but works with one for each sound as well. The recorder slows
    # vowels more than consonants, and pauses not at all: slowed alike, many words come out wrong (Pacing.cs).
    speed = next(value for value in graph.graph.input if value.name == "speed")
    speed.type.tensor_type.shape.dim[0].dim_param = "speeds"
    # The node with this name, which the export gave it, knows how many frames each sound lasts. As an output it tells
    # the recorder how much to slow it, and where to cut a clip or a letter's sound (VoiceModel.cs).
    graph.graph.output.append(onnx.helper.make_tensor_value_info("/encoder/Clip_output_0", onnx.TensorProto.FLOAT, None))
    return graph.SerializeToString()


def voices(path):
    published = numpy.load(path)
    yield "en-narrator", published["af_heart"]
    yield "en-friend", published["am_fenrir"]
    # With some of the English narrator she is clearer: of 100 sentences, a recogniser misheard 2.4% of the words, and
    # 4.7% when ef_dora spoke alone.
    yield "es-narrator", 0.7 * published["ef_dora"] + 0.3 * published["af_heart"]
    yield "es-friend", published["em_alex"]


def keep(folder, name, content):
    if hashlib.sha256(content).hexdigest() != MADE[name]:
        sys.exit(f"{name} would not be the voice that has spoken so far. Is what lies in {folder / 'published'} whole?")
    (folder / name).parent.mkdir(exist_ok=True)
    (folder / name).write_bytes(content)


def main(folder):
    published = folder / "published"
    published.mkdir(parents=True, exist_ok=True)
    for name, address in PUBLISHED.items():
        if not (published / name).exists():
            print(f"Downloading {address}")
            urllib.request.urlretrieve(address, published / "unfinished")
            (published / "unfinished").rename(published / name)

    keep(folder, "kokoro.onnx", model(published / "kokoro-v1.0.int8.onnx"))
    symbols = json.loads((published / "config.json").read_text(encoding="utf-8"))["vocab"]
    keep(folder, "symbols.json", json.dumps(symbols, ensure_ascii=False).encode())
    for name, voice in voices(published / "voices-v1.0.bin"):
        keep(folder, f"voices/{name}.bin", voice.astype("float32").tobytes())


if __name__ == "__main__":
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    main(pathlib.Path(sys.argv[1]))

#!/usr/bin/env bash
# Installs what the `voice` and `music` tools record with, on Debian. Players and CI need none of it.
# The voice itself is made by make-voice.py.
set -euo pipefail

as_root=()
[[ $EUID -eq 0 ]] || as_root=(sudo)

"${as_root[@]}" apt-get update
"${as_root[@]}" apt-get install --yes --no-install-recommends espeak-ng python3-onnx fluidsynth fluidr3mono-gm-soundfont

#!/usr/bin/env bash
# Installs what the `voice` and `music` tools record with, on Debian. Players and CI need none of it.
# The speech engines are in Debian's non-free component, which must be enabled.
set -euo pipefail

as_root=()
[[ $EUID -eq 0 ]] || as_root=(sudo)

"${as_root[@]}" apt-get update
"${as_root[@]}" apt-get install --yes --no-install-recommends \
    librhvoice5 rhvoice-english libttspico-utils fluidsynth fluidr3mono-gm-soundfont

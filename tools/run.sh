#!/usr/bin/env bash
# Called by ./play: runs the game with a server of its own, which ends with it. --admin, --set and --control go to the
# server, other arguments to the game.
# The player lives in build/play, on both sides; delete it to come as a new one. VQ_PLAYER names another folder.
set -euo pipefail
cd "$(dirname "$0")/.."
built=build/${VQ_PRESET:-full}
comes_anew=
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}${VQ_PLAYER:-}" ]; then
    VQ_PLAYER=build/play-unseen
    comes_anew=yes
fi
player=$(realpath -m "${VQ_PLAYER:-build/play}")
mkdir -p "$player"

# Two servers would overwrite each other's books. Only this shell holds the lock: a browser that the game opens outlives it.
exec 9>"$player/lock"
flock --nonblock 9 || { echo "The game is running already." >&2; exit 1; }
[ -z "$comes_anew" ] || find "$player" -mindepth 1 ! -samefile "$player/lock" -delete

for_server=(--database "$player/players.db" --content "$built/content")
for_game=()
while [ $# -gt 0 ]; do
    case $1 in
        --admin) for_server+=("$1") ;;
        --set | --control) for_server+=("$1" "${2:?$1 needs a value}"); shift ;;
        *) for_game+=("$1") ;;
    esac
    shift
done

# However this shell ends, both end with it.
follow=(setpriv --pdeathsig TERM)
coproc SERVER { exec "${follow[@]}" "$built/server/velvetserver" "${for_server[@]}" 9>&-; }
read -r _ _ address <&"${SERVER[0]}" || { echo "The server does not start." >&2; exit 1; }

game=("$built/src/velvetqueens" --server "$address" --files "$built/content" --storage "$player/device")
if [ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; then
    echo "There is no display: the game plays by itself until it wins coins or a box, with a picture of each step in build/shots."
    export SDL_VIDEODRIVER=offscreen SDL_AUDIODRIVER=dummy
    rm -f build/shots/play-*.png
    game+=(--shots build/shots)
fi
"${follow[@]}" "${game[@]}" "${for_game[@]}" 9>&-

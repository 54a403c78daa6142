# Sourced by ./play, ./test and others: installs what is missing and builds. A second run finds everything in place.

preset=${VQ_PRESET:-full}
built=build/$preset

# Compiler and content keep in the home what they have made. In a container there may be none that can be written.
if [ ! -w "${HOME:-}" ]; then
    export HOME=$PWD/build/home
    mkdir -p "$HOME"
fi

missing_packages() {
    local wanted
    wanted=$(grep -v '^#' packages.txt)
    # An installed package also stands for what it provides: some builds of nodejs bring npm along.
    comm -23 <(sort <<<"$wanted") \
        <(dpkg-query -W -f '${db:Status-Status}, ${Package}, ${Provides}\n' $wanted 2>/dev/null |
            sed -n 's/^installed, //p' | sed 's/ ([^)]*)//g; s/, */\n/g' | sort)
}

install_packages() {
    local missing
    missing=$(missing_packages)
    [ -z "$missing" ] && return
    echo "Installing:" $missing
    local sudo=
    [ "$(id -u)" = 0 ] || sudo=sudo
    $sudo apt-get update -qq
    $sudo env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing >/dev/null
}

# All targets, or those named. The first build takes minutes, so some start it twice: the second waits for its turn.
build_all() {
    local turn
    mkdir -p "$built"
    exec {turn}>"$built/lock"
    flock --nonblock "$turn" || { echo "Waiting for another build."; flock "$turn"; }
    install_packages
    [ -f "$built/build.ninja" ] || cmake --preset "$preset"
    cmake --build "$built" ${1:+--target "$@"}
    exec {turn}>&-
}

build_game() {
    build_all velvetqueens velvetserver content
}

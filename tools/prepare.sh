# Sourced by ./play, ./test and others: installs what is missing and builds. A second run finds everything in place.

preset=${VQ_PRESET:-full}
built=build/$preset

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

# All targets, or those named.
build_all() {
    install_packages
    [ -f "$built/build.ninja" ] || cmake --preset "$preset"
    cmake --build "$built" ${1:+--target "$@"}
}

build_game() {
    build_all velvetqueens velvetserver content
}

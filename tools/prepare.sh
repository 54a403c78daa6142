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
    # A new computer may be busy with updates of its own.
    $sudo env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends \
        -o DPkg::Lock::Timeout=600 $missing >/dev/null
}

# As many as there are processors, or fewer where memory is short: some files take the compiler 1.7 GB.
compilers() {
    awk -v most="$(nproc)" '/^MemAvailable/ { fit = int($2 / 1250000); print fit < 1 ? 1 : fit < most ? fit : most }' \
        /proc/meminfo
}

configure() {
    local place=$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$built/CMakeCache.txt" 2>/dev/null)
    if [ ! "$place" -ef . ]; then
        cmake --fresh --preset "$preset"  # nothing that was built where the folder lay before can be used
    elif [ ! "$built/build.ninja" -nt "$(git rev-parse --git-path logs/HEAD 2>/dev/null)" ]; then
        cmake --preset "$preset"  # after a pull or commit: a preset may have changed, and the program tells its revision
    fi
}

# All targets, or those named. The first build takes minutes, so some start it twice: the second waits for its turn.
build_all() {
    local turn
    mkdir -p "$built"
    exec {turn}>"$built/lock"
    flock --nonblock "$turn" || { echo "Waiting for another build."; flock "$turn"; }
    install_packages
    configure
    CMAKE_BUILD_PARALLEL_LEVEL=${CMAKE_BUILD_PARALLEL_LEVEL:-$(compilers)} cmake --build "$built" ${1:+--target "$@"}
    exec {turn}>&-
}

build_game() {
    build_all velvetqueens velvetserver content
}

# Sourced by ./play, ./test and others: installs what is missing and builds. A second run finds everything in place.

preset=${VQ_PRESET:-full}
built=build/$preset

# Compiler and content keep in the home what they have made. In a container there may be none that can be written.
if [ ! -w "${HOME:-}" ]; then
    export HOME=$PWD/build/home
    mkdir -p "$HOME"
fi

# As many as there are processors, or fewer where memory is short: some files take the compiler 1.7 GB.
compilers() {
    { cat /proc/meminfo /sys/fs/cgroup/{memory.max,memory/memory.limit_in_bytes} 2>/dev/null || true; } |
        awk -v most="$(nproc)" '
            /^MemAvailable/ { free = $2 * 1024 }
            /^[0-9]+$/ && $1 < free { free = $1 }  # the limit of a container
            END { fit = int(free / 1.28e9); print fit < 1 ? 1 : fit < most ? fit : most }'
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
    tools/install
    configure
    CMAKE_BUILD_PARALLEL_LEVEL=${CMAKE_BUILD_PARALLEL_LEVEL:-$(compilers)} cmake --build "$built" ${1:+--target "$@"}
    exec {turn}>&-
}

build_game() {
    build_all velvetqueens velvetserver content
}

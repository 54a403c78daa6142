# How everything is compiled: each unusual choice has its reason beside it.

set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)
set(CMAKE_EXPORT_COMPILE_COMMANDS ON)

if(NOT CMAKE_BUILD_TYPE)
    set(CMAKE_BUILD_TYPE RelWithDebInfo)
endif()
# -O2 with only line tables: stack traces name their lines, and links stay quick.
set(CMAKE_CXX_FLAGS_RELWITHDEBINFO "-O2 -g1")

option(VQ_SANITIZE "Build with the address and undefined-behaviour sanitizers" OFF)
option(VQ_UNITY "Compile related files as one unit; off, every file must compile alone" ON)
set(VQ_ALONE "" CACHE STRING "Regex of the sources that you work on: each compiles alone, in seconds")
option(VQ_QUICK "Compile quickly: the framework is optimised a little, the game not at all" OFF)

if(VQ_QUICK)
    add_compile_options(-O1)
endif()

add_compile_options(
    -Wall -Wextra
    -Wshadow=local          # a shadowed local hides the value that the reader thinks of
    -Wnon-virtual-dtor      # objects are ended through their interfaces
    -Woverloaded-virtual    # a changed signature must not silently stop overriding
    -Wno-missing-field-initializers  # option structs are written with only what differs
    -ffile-prefix-map=${CMAKE_SOURCE_DIR}/=  # the same object from every checkout, for the compiler cache
    -fno-math-errno)        # never -ffast-math: NaN means "not set" in places

if(CMAKE_CXX_COMPILER_ID STREQUAL "GNU")
    # ccache finds precompiled headers only when the preprocessor leaves a mark of them.
    add_compile_options(-fpch-preprocess)
endif()

if(VQ_SANITIZE)
    add_compile_options(-fsanitize=address,undefined -fno-omit-frame-pointer -UNDEBUG)
    add_link_options(-fsanitize=address,undefined)
endif()

# The entry point is ours: SDL must not rename main().
add_compile_definitions(SDL_MAIN_HANDLED)

find_program(MOLD mold)
if(MOLD)
    # Links in 2 seconds where bfd takes 29.
    add_link_options(-fuse-ld=mold)
endif()

find_program(CCACHE ccache)
if(CCACHE)
    # The settings let checkouts in different folders share one cache, precompiled headers included.
    set(CMAKE_CXX_COMPILER_LAUNCHER ${CMAKE_COMMAND} -E env
        CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1
        CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime
        ${CMAKE_SOURCE_DIR}/cmake/cached ${CCACHE})
endif()

# All sources below a folder, so that adding a file needs no edit of a list.
function(vq_sources out folder)
    file(GLOB_RECURSE found CONFIGURE_DEPENDS ${folder}/*.cpp)
    set(${out} ${found} PARENT_SCOPE)
endfunction()

# Compiles related files as one unit, which parses their headers and templates once. By folder and not in batches, so that
# a new file leaves all other units as they were, and names that clash do so in every build. A folder's unit is the first
# regex of ARGN that it matches; one that none names makes a unit with its neighbours down to the second level:
# `main/quests` has its own from its first file.
# Not CMake's own unity build, whose absolute paths would hide one checkout's objects from another.
function(vq_unity target root)
    if(NOT VQ_UNITY)
        return()
    endif()
    get_target_property(sources ${target} SOURCES)
    set(compiled)
    set(groups)
    foreach(source IN LISTS sources)
        cmake_path(ABSOLUTE_PATH source)
        cmake_path(IS_PREFIX CMAKE_BINARY_DIR ${source} generated)
        get_source_file_property(alone ${source} SKIP_UNITY_BUILD_INCLUSION)
        cmake_path(RELATIVE_PATH source BASE_DIRECTORY ${CMAKE_SOURCE_DIR} OUTPUT_VARIABLE place)
        if(alone OR generated OR (VQ_ALONE AND place MATCHES "${VQ_ALONE}"))
            list(APPEND compiled ${source})
            continue()
        endif()
        cmake_path(RELATIVE_PATH source BASE_DIRECTORY ${root})
        cmake_path(GET source PARENT_PATH folder)
        string(REGEX MATCH "[^/]+(/[^/]+)?" group "${folder}")
        foreach(unit IN LISTS ARGN)
            if("${folder}/" MATCHES "^(${unit})/")
                set(group ${unit})
                break()
            endif()
        endforeach()
        string(MAKE_C_IDENTIFIER "${target}/${group}" group)
        list(APPEND groups ${group})
        string(APPEND text_${group} "#include \"${source}\"\n")
    endforeach()
    list(REMOVE_DUPLICATES groups)
    foreach(group IN LISTS groups)
        file(CONFIGURE OUTPUT units/${group}.cpp CONTENT "${text_${group}}")
        list(APPEND compiled ${CMAKE_CURRENT_BINARY_DIR}/units/${group}.cpp)
    endforeach()
    set_target_properties(${target} PROPERTIES SOURCES "${compiled}")
endfunction()

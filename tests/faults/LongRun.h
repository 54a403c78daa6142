#pragma once
#include <cstdio>
#include <cstdlib>
#include <map>
#include <string>

// Between a short test and tools/soak, which runs it at length.
namespace support {

inline int setting(const char* name, int otherwise) {
    const char* given = std::getenv(name);
    return given ? std::atoi(given) : otherwise;
}

// What a run has done, and how often. The tool adds these lines up.
inline void printTally(const std::map<std::string, int>& tally) {
    for (const auto& [what, count] : tally) std::printf("tally %s %d\n", what.c_str(), count);
    std::fflush(stdout);
}

}  // namespace support

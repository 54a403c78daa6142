#pragma once
#include "main/data/PlayableMachineThemeData.h"

namespace client::ads {

// Machines that lead to another of the maker's apps.
struct CrossPromo {
    static bool isEnabledFor(const PlayableMachineThemeData& machine);
    static void open(
        const std::shared_ptr<PlayableMachineThemeData>& machine);   // where its record has something to say
    static void gotoStore(const PlayableMachineThemeData& machine);  // without a word
};

}  // namespace client::ads

#pragma once
#include "main/data/PlayableMachineThemeData.h"

namespace client::ads {

// Machines that lead to another of the maker's apps.
struct CrossPromo {
    static bool isEnabledFor(const PlayableMachineThemeData& machine);
    static void open(
        const std::shared_ptr<PlayableMachineThemeData>& machine);  // where its record has something to say

    // The address is the server's, and may lead to web pages alone.
    static void openPage(const std::string& url);
};

}  // namespace client::ads

#pragma once
#include "main/data/PlayableMachineThemeData.h"

namespace client::ads {

// Machines that lead to another of the maker's apps, as the start-up configuration says.
class CrossPromoManager {
public:
    static bool isMachineCrossPromoButtonEnabled(const std::string& machineIdName);
    // Tells of that app, if the machine's record has something to say.
    static void openCrossPromo(const std::shared_ptr<PlayableMachineThemeData>& machine);
    static void gotoStore(const PlayableMachineThemeData& machine);  // without a word
};

}  // namespace client::ads

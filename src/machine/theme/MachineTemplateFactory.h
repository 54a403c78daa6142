#pragma once
#include "machine/Forward.h"

namespace machine::theme {

// Knows the themes that this build can play, by their template ids.
class MachineTemplateFactory {
public:
    static std::vector<std::string> getLobbyAssetsList();
    // An unknown id is an error.
    static std::shared_ptr<MachineBase> getMachine(const std::string& templateId,
                                                   std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme

#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::vodivivavoziz {

// The ruins in the fog.
class MachineVodivivAvoziz : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "vodivivavoziz";

    explicit MachineVodivivAvoziz(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::vodivivavoziz

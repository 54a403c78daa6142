#pragma once
#include "machine/theme/ridurazoz/MachineRidurAzoz.h"

namespace machine::theme::theridurazoz3r {

// The old cabinet: three reels, counters in its desk, and the bonus spins of the terrace.
class MachineTheRidurAzoz3R : public ridurazoz::MachineRidurAzoz {
public:
    static constexpr const char* TEMPLATE_NAME = "theridurazoz3r";

    explicit MachineTheRidurAzoz3R(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
};

}  // namespace machine::theme::theridurazoz3r

#pragma once
#include "machine/MachineBase.h"

namespace machine::theme::darkembrace {

// The masked ball: four rows, and wilds that fill a reel.
class MachineDarkEmbrace : public MachineBase {
public:
    static constexpr const char* TEMPLATE_NAME = "darkembrace";

    explicit MachineDarkEmbrace(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;

protected:
    void configureSettingsAfterMachineLoad() override;
};

}  // namespace machine::theme::darkembrace

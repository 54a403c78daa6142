#pragma once
#include "machine/styler/MachineStyleSheetApplicator.h"
#include "zel/styling/AutoStyler.h"

namespace machine::styler {

// Styles the open machine by the sheet in its atlas; for a developer again whenever he saves its source.
class MachineAutoStyler : public zel::styling::AutoStyler {
public:
    MachineAutoStyler(zel::changewatch::FileChangeWatcherFactory& watcherFactory, zel::styling::Styler& styler,
                      MachineBase& machine);

    // The machine's own, which holds it until the player leaves.
    static std::shared_ptr<MachineAutoStyler> beginFor(MachineBase& machine);

    void styleMachine(const std::string& styles) const;  // an empty or faulty sheet is an error

protected:
    void applyStyles(UIObject& /*target*/, const std::string& styles) override { styleMachine(styles); }

private:
    const MachineStyleSheetApplicator _applicator;
};

}  // namespace machine::styler

#pragma once
#include "machine/Forward.h"
#include "machine/settings/paytable/SpecialPayTableSettings.h"
#include "main/paytable/views/PayTablePage.h"

namespace client::paytable::views {

// What the wild, the scatter and their like do, as the machine's settings tell it.
class PayTablePageSpecial : public PayTablePage {
public:
    explicit PayTablePageSpecial(const MachineBase& machine) : _machine(machine) {}

    void activate(const Group& textureGroup) override;

protected:
    using InfoBox = ::machine::settings::paytable::SpecialSymbolInfoBoxes;

    std::shared_ptr<UIBox> createSymbolBox(const MachineSymbol& symbol, const InfoBox& info, const Group& group) const;

    const MachineBase& _machine;

private:
    std::shared_ptr<UIBox> createBox(const InfoBox& info, const Group& group) const;  // may be null
    std::shared_ptr<UIBox> createFreeSpinsBox(const InfoBox& info, const Group& group) const;
    bool isOnStrips(int symbolId) const;
};

}  // namespace client::paytable::views

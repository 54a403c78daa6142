/*
 * A page of symbol boxes and award tables for one machine, which it reads each time it is
 * activated. The builders for a symbol's card and box are protected along with their measures, so
 * derived pages can reuse them, while the choice of what an entry becomes stays private.
 */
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

    static constexpr double BOX_GAP = 10;
    static constexpr double DESCRIPTION_WIDTH = 210;

    std::shared_ptr<UIBox> createSymbolCard(std::shared_ptr<Quad2d> quad, const InfoBox& info) const;
    // The description wraps at descriptionWidth.
    std::shared_ptr<UIBox> createSymbolBox(std::shared_ptr<Quad2d> quad, const InfoBox& info, const Group& group,
                                           double descriptionWidth = DESCRIPTION_WIDTH) const;

    // Not owned: the machine has to outlive the page.
    const MachineBase& _machine;

private:
    std::shared_ptr<UIBox> createBox(const InfoBox& info, const Group& group) const;  // may be null
    std::shared_ptr<UIBox> createFreeSpinsBox(const InfoBox& info, const Group& group) const;
    bool isOnStrips(int symbolId) const;
};

}  // namespace client::paytable::views

/*
 * Shows the player's VIP status under a headline that depends on whether the top tier is reached.
 * Each update with a tier builds a new status view and replaces the one before.
 */
#pragma once
#include "main/benefit/AbstractVipPage.h"
#include "main/benefit/BenefitPages.h"
#include "main/vip/VIPStatus.h"

namespace client::benefit {

// The player's place among the VIP tiers.
class TabPageVipStatus : public AbstractVipPage {
public:
    TabPageVipStatus()
        : AbstractVipPage({BenefitPages::VIP_STATUS, "VIP Status", SpecialisedButtonTypes::ICON_TEXT_VIPS}) {}

    void updateVIPStatus(const vip::VIPStatusViewModel& vm) {
        // Without a tier the page keeps whatever it showed last.
        if (!vm.currentTier) return;
        _status = create<vip::VIPStatus>(vm, *_theme, _textureGroup, contentWidth());
        _status->setGap(contentGap());
        show(vm.currentTier->isFinalTier ? "You are a Vozud VIP!" : "Become a Vozud VIP!", _status);
    }
    void tick(double dt) override {
        // Null until the first update that brings a tier.
        if (_status) _status->tick(dt);
    }

private:
    std::shared_ptr<vip::VIPStatus> _status;
};

}  // namespace client::benefit

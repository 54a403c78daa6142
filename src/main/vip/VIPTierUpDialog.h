/*
 * Declares a dialog that shows one tier, fixed when it is made, with its rays and entrance
 * animation advanced by tick.
 */
#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/vip/VIPBenefitCard.h"
#include "main/vip/VIPTier.h"
#include "zel/anim/Timeline.h"

namespace client::vip {

// The player is in another tier, which changes his bonuses.
class VIPTierUpDialog : public ChromeUIDialog {
public:
    explicit VIPTierUpDialog(Tier tier) : _tier(std::move(tier)) { _pausesMachine = true; }

    void initialise() override;
    void resizeH() override;

protected:
    void tick(double dt) override;

private:
    std::shared_ptr<UIObject> createEmblem();
    std::shared_ptr<UIObject> createCard(const VIPBenefitCard::Benefit& benefit, double percent) const;

    const Tier _tier;
    // Null until initialise, as are the rays; resizeH and tick check for that.
    std::shared_ptr<UIQuad> _background;
    std::shared_ptr<UIQuad> _rays;
    Timeline _entrance;
};

}  // namespace client::vip

/*
 * Two VIP pages that share one layout, a headline above an overview, and differ just in their tab
 * and headline. The protected constructor takes both of these, and the public ones supply them.
 * initialise() creates the overview, and updateVIPOverview() fills it later, as often as new data
 * comes.
 */
#pragma once
#include "main/benefit/AbstractVipPage.h"
#include "main/benefit/BenefitPages.h"
#include "main/vip/VIPOverview.h"

namespace client::benefit {

// What it brings to be a VIP.
class TabPageVipBenefits : public AbstractVipPage {
public:
    TabPageVipBenefits()
        : TabPageVipBenefits({BenefitPages::VIP_BENEFITS, "VIP Benefits", SpecialisedButtonTypes::ICON_TEXT_VIPS},
                             "Benefits of being a VIP") {}

    void initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                    double height) override {
        // Comes before the overview is made, whose width and gap are asked from the base class.
        AbstractVipPage::initialise(theme, textureGroup, width, height);
        _overview = create<vip::VIPOverview>(theme, textureGroup, contentWidth());
        _overview->setGap(contentGap());
        show(_headline, _overview);
    }
    // Needs initialise() to have run, as the overview is null until then.
    void updateVIPOverview(const vip::VIPOverviewViewModel& vm) { _overview->update(vm); }

protected:
    TabPageVipBenefits(const Tab& itsTab, const char* headline) : AbstractVipPage(itsTab), _headline(headline) {}

private:
    // Just the pointer is kept, so a subclass has to pass a literal or another string that
    // outlives the page.
    const char* const _headline;
    std::shared_ptr<vip::VIPOverview> _overview;
};

// The same under its older name. No dialog of the game holds it.
class TabPageVip : public TabPageVipBenefits {
public:
    TabPageVip()
        : TabPageVipBenefits({"TabPageVip", "VIP", SpecialisedButtonTypes::ICON_TEXT_VIPS}, "VIP Players Club") {}
};

}  // namespace client::benefit

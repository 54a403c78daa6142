/*
 * Fits a single picture into the page when the tab comes up, scaled alike in both directions.
 */
#pragma once
#include "main/leaderboard/LeaderPages.h"
#include "main/ui/tabs/AbstractTabPageView.h"

namespace client::leaderboard::views {

// A table of what each tier brings, as one picture.
class TabPagePerks : public ui::tabs::AbstractTabPageView {
public:
    TabPagePerks() : AbstractTabPageView({LeaderPages::PERKS, "Tier Perks", SpecialisedButtonTypes::ICON_TEXT_PERKS}) {}

    void activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>&) override {
        constexpr double MARGIN = 12;
        constexpr double LARGEST = 1.4;
        const auto table = theme.picture("leaderboard.tabinfo.tierperks");
        // The smallest factor wins, so the picture fits in width and height and grows to 1.4 at
        // most. A picture of 400 x 200 on a page of 624 x 224 gets the least of 1.5, 1 and 1.4,
        // which is 1.
        const double scale = std::min(
            {(getWidth() - 2 * MARGIN) / table->getWidth(), (getHeight() - 2 * MARGIN) / table->getHeight(), LARGEST});
        table->setFixedSize(table->getWidth() * scale, table->getHeight() * scale);
        addChild(table);
    }
};

}  // namespace client::leaderboard::views

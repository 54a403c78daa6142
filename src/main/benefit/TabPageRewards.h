/*
 * Shows a title, a picture and a line of text that is written afresh whenever the page becomes
 * visible. initialise() builds the column with that line still empty, and setVisible() fills it
 * from the clock, so a changed number is the sign that the page was shown again.
 */
#pragma once
#include "main/Core.h"
#include "main/benefit/AbstractBenefitTabPage.h"

namespace client::benefit {

// A page that waits for its content: it only shows that it comes up afresh. No dialog of the game holds it.
class TabPageRewards : public AbstractBenefitTabPage {
public:
    static constexpr std::string_view ID = "TabPageRewards";

    TabPageRewards() : AbstractBenefitTabPage({ID, "Rewards", SpecialisedButtonTypes::ICON_TEXT_REWARDS}) {}

    void initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                    double height) override {
        constexpr double GAP = 12;
        const auto column = create<UIVBox>();
        column->setGap(GAP);
        setFixedSize(width, height);
        _label = theme.text(textureGroup, "", {.contexts = {StyleContextTypes::DIALOG}, .dynamic = true});
        addChild(with(column, {theme.text(textureGroup, Core::localString->load("Rewards"),
                                          {.contexts = {StyleContextTypes::UI_MEDIUM}}),
                               theme.picture("icons.REWARDS.STD"), _label}));
    }
    // The text changes only when the page is shown; hiding it leaves the last one in place.
    void setVisible(bool visible) override {
        AbstractBenefitTabPage::setVisible(visible);
        // The label doesn't exist before initialise(), and the page may be shown or hidden earlier
        // than that.
        if (visible && _label) {
            // The count is rounded down to a whole number: 12.9 becomes 12.
            _label->setText(
                Core::localString->loadNumber("Dynamic data: {number}", std::floor(platform::Clock::now().count())));
        }
    }

private:
    IThemeHelper::Text _label;
};

}  // namespace client::benefit

#pragma once
#include "main/benefit/AbstractBenefitTabPage.h"
#include "main/benefit/UpgradeVO.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::benefit {

// What can be upgraded, and how far each upgrade is. No dialog of the game holds it.
class TabPageUpgrade : public AbstractBenefitTabPage {
public:
    static constexpr std::string_view ID = "TabPageUpgrade";

    TabPageUpgrade() : AbstractBenefitTabPage({ID, "Upgrade", SpecialisedButtonTypes::ICON_TEXT_UPGRADE}) {}

    Signal<UpgradeVO> signalOpen;

    void initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                    double height) override;

private:
    std::shared_ptr<UIObject> createRow(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                                        double width, const UpgradeVO& upgrade);
};

}  // namespace client::benefit

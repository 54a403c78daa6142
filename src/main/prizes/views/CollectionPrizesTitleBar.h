#pragma once
#include "main/data/CollectionUserMachineProgress.h"
#include "main/prizes/views/TierIcons.h"

namespace client::prizes::views {

// Names the machine, counts its tiers, and sells prizes for it.
class CollectionPrizesTitleBar : public UIBox {
public:
    static constexpr double HEIGHT = 67;

    CollectionPrizesTitleBar(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                             std::shared_ptr<data::CollectionUserMachineProgress> progress, double width);

    void refresh();  // the tier may have risen

protected:
    void setUp() override;

private:
    std::shared_ptr<UIObject> createHeading() const;
    std::shared_ptr<UIObject> createBuyBox();

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<data::CollectionUserMachineProgress> _progress;
    const std::shared_ptr<TierIcons> _tiers;
    std::shared_ptr<IButton> _buyButton;  // none if nothing is sold for this machine
};

}  // namespace client::prizes::views

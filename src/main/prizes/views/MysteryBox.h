#pragma once
#include "main/common/purchasing/managers/MysteryPrizePackManager.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/theming/IThemeHelper.h"

namespace client::prizes::views {

// A crate of prizes that the store sells.
class MysteryBox : public UIVBox {
public:
    using Pack = common::purchasing::managers::MysteryPack;

    // That are sold for the tier that a machine's collection works towards. One without a price is not.
    static std::vector<Pack> packsOf(const data::CollectionUserMachineProgress& progress);

    MysteryBox(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, Pack pack);

    const Pack pack;
    Signal<MysteryBox&> signalBuy;

protected:
    void setUp() override;

private:
    std::shared_ptr<UIObject> createCrate() const;

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<IButton> _button;
};

}  // namespace client::prizes::views

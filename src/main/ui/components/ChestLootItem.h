#pragma once
#include "main/chests/vos/ChestLootItemVO.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/components/GlowParticle.h"
#include "zel/anim/Timeline.h"

namespace client::ui::components {

// Where the parts of a reveal stand, and how its texts look: rows of the style sheets.
struct LootItemLook {
    std::string_view icon;
    std::string_view halo;
    std::string_view info;  // name, description and balance
    std::string_view name;
    std::string_view description;  // a stem, to which the rarity is appended
    std::string_view amount;
    std::string_view balance;
    bool isUpright = false;  // the texts stand below the picture, not beside it

    static const LootItemLook BOX;
    static const LootItemLook CARD;  // of the reward for a full card
};

// Reveals one thing after the other: it comes out face down, turns over, tells its name, and is counted up onto the
// player's balance.
class ChestLootItem : public UIBox {
public:
    ChestLootItem(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, const LootItemLook& look);

    Signal<const LootItem&> collectItemSignal;  // it has been counted

    void showItem(LootItem item, bool skipFlyingAnimation = false);  // drops what was being shown
    void tick(double dt);

protected:
    void setUp() override;

private:
    using Text = IThemeHelper::Text;

    Text dynamicText(std::string_view id) const;
    void createInfo();
    void fillIcon();
    void fillTexts();
    void planCount();
    void updateInitialBalance() const;
    void revealH();
    void turnedH();
    void showBalance(double balance);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const LootItemLook& _look;

    const std::shared_ptr<UIBox> _halo = create<UIBox>();
    const std::shared_ptr<UIBox> _iconPlace = create<UIBox>();
    const std::shared_ptr<UIBox> _icon = create<UIBox>();
    std::shared_ptr<ChestGlowParticleEngine2d> _sparks;
    std::shared_ptr<UIQuad> _starburst;
    std::shared_ptr<UIQuad> _face;
    std::shared_ptr<AtlasAnimation2d> _card;  // face down, out of the box

    const std::shared_ptr<UIBox> _nameBox = create<UIBox>();
    const std::shared_ptr<UIBox> _descriptionBox = create<UIBox>();
    const std::shared_ptr<UIBox> _meter = create<UIBox>();
    const std::shared_ptr<UIBox> _balanceIcon = create<UIBox>();
    Text _name, _amount, _balance;

    LootItem _item;
    Timeline _timeline;
    double _turnSeconds = 0;
    bool _isTurned = false;
};

}  // namespace client::ui::components

using client::ui::components::ChestLootItem, client::ui::components::LootItemLook;

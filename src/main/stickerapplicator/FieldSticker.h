#pragma once
#include "main/quests/vos/QuestVO.h"
#include "main/stickerapplicator/BaseSticker.h"
#include "main/stickerapplicator/ShopCartIcon.h"
#include "main/stickerapplicator/StickerEffects.h"

namespace client::stickerapplicator {

// What the slots of a card tell beside what lies on them.
struct SlotHints {
    std::string machineName;
    std::function<bool(const StickerVO& missing)> isForSale;
};

// A slot of a card: the sticker that it asks for, pale until it is full.
class FieldSticker : public TouchableSticker {
public:
    FieldSticker(int slot, const QuestVO& card, const SlotHints& hints, std::shared_ptr<TextureGroup> textureGroup,
                 const IThemeHelper& theme);

    Signal<> shopCartTouchedSignal;  // the shop has what is missing

    int slotId() const { return _slot; }
    bool checked() const { return _applied == _sticker->requiredNum; }
    bool isEmpty() const { return _applied == 0; }
    bool isForSale() const { return _isForSale; }
    void dropFX();  // if it is full
    void tick(double dt);

protected:
    void setUp() override;

private:
    void addCover();
    void addTip();
    void addShopCart();
    std::string tip() const;
    void tickEffects(double dt);

    const int _slot;
    const int _applied;
    const bool _fitsAnyGame;
    const std::string _machineName;
    const bool _isForSale;
    Signal<> _signalTip;
    std::shared_ptr<ShopCartIcon> _cart;
    std::shared_ptr<UIQuad> _checkMark;
    std::optional<TickDelay> _checkDelay;
    std::shared_ptr<HighlightEffect> _sparkles;
    std::shared_ptr<SunburstEffect> _sunburst;
    std::optional<GameTween> _sunburstWidth;
};

}  // namespace client::stickerapplicator

#pragma once
#include "main/quests/vos/QuestVO.h"
#include "main/stickerapplicator/BaseSticker.h"
#include "main/stickerapplicator/StickerEffects.h"

namespace client::stickerapplicator {

// A slot of a card: the sticker that it asks for, pale until it is full.
class FieldSticker : public TouchableSticker {
public:
    FieldSticker(int slot, const QuestVO& card, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme);

    Signal<> shopCartTouchedSignal;  // the shop has what is missing

    int slotId() const { return _slot; }
    bool checked() const { return _applied == _sticker->requiredNum; }
    bool isEmpty() const { return _applied == 0; }
    void dropFX();  // if it is full
    void tick(double dt);

protected:
    void setUp() override;

private:
    void addTip();
    void addShopCart();

    const int _slot;
    const int _applied;
    const bool _fitsAnyGame;
    const int _machineId;
    const int _missing;  // on the whole card
    std::shared_ptr<UIObject> _cart;
    double _cartTime = 0;
    std::shared_ptr<UIQuad> _checkMark;
    std::optional<TickDelay> _checkDelay;
    std::shared_ptr<HighlightEffect> _sparkles;
    std::shared_ptr<SunburstEffect> _sunburst;
    std::optional<GameTween> _sunburstWidth;
};

}  // namespace client::stickerapplicator

#include "main/chests/views/ChestOpenDialog.h"

#include "main/Core.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/chests/views/CoverPicture.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/Anchor.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::views {

using ui::dialogs::anchor;

struct ChestOpenDialog::Scene {
    std::string_view boxType;
    const char* background;
    const char* title;
};

ChestOpenDialog::ChestOpenDialog(LootItems items, std::string boxType)
    : _items(std::move(items)), _boxType(std::move(boxType)) {
    _pausesMachine = true;
    enableDefaultClose();
}

const ChestOpenDialog::Scene& ChestOpenDialog::sceneOf(std::string_view boxType) {
    static constexpr Scene SCENES[] = {
        {ChestTypes::FREE, "dialogs.chestOpen.cityscapebg", "dialogs.chestOpen.HourlyCoinsBonus"},
        {ChestTypes::DAILY, "dialogs.chestOpen.vegasbg", "dialogs.chestOpen.DailyCoinsBonus"},
        {"", "dialogs.chestOpen.fullscreenbg", nullptr}};
    const auto* const found = std::ranges::find(SCENES, boxType, &Scene::boxType);
    return found == std::end(SCENES) ? *std::prev(found) : *found;
}

void ChestOpenDialog::initialise() {
    const Scene& scene = sceneOf(_boxType);
    _background = anchor({themeHelper().picture(scene.background)});
    _animation = create<ChestOpenAnimation>(_textureGroup, themeHelper(), _boxType, static_cast<int>(_items.size()));
    _animation->openChestSignal.addOnce(this, &ChestOpenDialog::openedH);
    _content = anchor({});
    _content->getDisplay()->setTouch(true);
    with(_content, {_background, _animation});
    if (scene.title) {
        _content->addChild(themeHelper().picture(scene.title, UIObjectIDs::CHEST_OPEN_DIALOG_TITLE_UIQUAD));
    }
    initialisePopup(_content);
    _animation->introAnimationCompleteSignal.addOnce(
        this, [this] { _content->getDisplay()->signalTouch.add(this, &ChestOpenDialog::touchH); });

    _music = Core::musicEngine->createItemFromClass(vq::sfx::ChestOpenS, 1, 0);
    _music->playWhileOtherSoundsFadeOut(0.2);
}

void ChestOpenDialog::openedH() {
    _lootItem = create<ChestLootItem>(_textureGroup, themeHelper(), LootItemLook::BOX);
    _lootItem->collectItemSignal.add(this, [this](const LootItem& item) { collectItemSignal.dispatch(item); });
    _content->addChild(_lootItem);
    showNextItem();
}

void ChestOpenDialog::showNextItem() {
    if (_shown == _items.size()) return close();
    const LootItem& item = _items[_shown++];
    const PlayerData& player = Core::userData->getPlayerData();
    if (item->type == ChestLootItemVO::Type::COINS) {
        item->initialBalance = base::number::toInt64(player.getCoins()->get());
    } else if (item->type == ChestLootItemVO::Type::GEMS) {
        item->initialBalance = base::number::toInt64(player.getGems()->get());
    }
    Core::sfxEngine->playQuickSfx(vq::sfx::BoxDispensePrizeS);
    _lootItem->showItem(item);
    _animation->showNextItem(static_cast<int>(_items.size() - _shown));
}

void ChestOpenDialog::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK || !isActive()) return;
    const Hold hold(*this);
    if (_shown > 0) collectItemSignal.dispatch(_items[_shown - 1]);
    _animation->hop();
    showNextItem();
}

void ChestOpenDialog::processBounds() {
    PopupDialog::processBounds();
    coverScreen(*_background, _bounds);
}

void ChestOpenDialog::tick(double dt) {
    const Hold hold(*this);
    PopupDialog::tick(dt);
    _animation->tick(dt);
    if (_lootItem) _lootItem->tick(dt);
}

void ChestOpenDialog::destroy() {
    if (_music) _music->stop();
    PopupDialog::destroy();
}

}  // namespace client::chests::views

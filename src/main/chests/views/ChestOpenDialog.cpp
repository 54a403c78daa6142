/*
 * Runs the full-screen opening of a box and hands out its loot one thing at a time. initialise
 * sets the scene and starts the animation; when the lid opens, openedH creates the loot view and
 * shows the first item. From the end of the intro each click reports the item on show, makes the
 * box hop and brings the next one, and the click after the last item closes the dialog. _shown
 * counts the items brought out so far, so the current one is at _shown - 1.
 */
#include "main/chests/views/ChestOpenDialog.h"

#include "base/Text.h"
#include "main/Core.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/Anchor.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::views {

using ui::dialogs::anchor;

namespace {

constexpr double LOOT_SCALE = 1.25;
constexpr Point LOOT_PLACE{-38, 38};    // as wide at both sides, with a long amount
constexpr double BELOW_BONUS_INFO = 8;  // so much lower
constexpr double HINT_FADE_IN = 2;
constexpr double HINT_BOTTOM = 16;

}  // namespace

struct ChestOpenDialog::Scene {
    std::string_view boxType;
    const char* background;
    const char* title;  // a picture; null: a ribbon with the name of the box
};

ChestOpenDialog::ChestOpenDialog(LootItems items, std::string boxType)
    : _items(std::move(items)), _boxType(std::move(boxType)) {
    _pausesMachine = true;
    enableDefaultClose();
}

const ChestOpenDialog::Scene& ChestOpenDialog::sceneOf(std::string_view boxType) {
    // The last row is the fallback for box types that have no row of their own, so it has to stay
    // last. The table is static because a reference into it is returned.
    static constexpr Scene SCENES[] = {
        {ChestTypes::FREE, "dialogs.chestOpen.cityscapebg", "dialogs.chestOpen.HourlyCoinsBonus"},
        {ChestTypes::DAILY, "dialogs.chestOpen.vegasbg", "dialogs.chestOpen.DailyCoinsBonus"},
        {"", "dialogs.chestOpen.fullscreenbg", nullptr}};
    const auto* const found = std::ranges::find(SCENES, boxType, &Scene::boxType);
    return found == std::end(SCENES) ? *std::prev(found) : *found;
}

void ChestOpenDialog::initialise() {
    _music = Core::musicEngine->createItemFromClass(vq::sfx::ChestOpenS, 1, 0);
    _music->signalComplete.add(this, [] { Core::sfxEngine->allItemsFadeIn(); });
    _music->playWhileOtherSoundsFadeOut(0.2);
    Core::sfxEngine->allItemsFadeOut();  // before the box makes its own noise

    const Scene& scene = sceneOf(_boxType);
    _background = create<ui::components::CoverPicture>(themeHelper(), scene.background);
    _animation = create<ChestOpenAnimation>(_textureGroup, themeHelper(), _boxType, static_cast<int>(_items.size()));
    _animation->openChestSignal.addOnce(this, &ChestOpenDialog::openedH);
    _hint = anchor({themeHelper().text(_textureGroup, local("Tap to continue"), "ChestOpenDialog_hint")});
    _hint->alpha(0);
    // For the free box the loot stands at 38 + 8 = 46, to leave room for the bonus text.
    _lootPlace = anchor({}, {LOOT_PLACE.x, LOOT_PLACE.y + (_boxType == ChestTypes::FREE ? BELOW_BONUS_INFO : 0)});
    _lootPlace->setScale(LOOT_SCALE, LOOT_SCALE);
    _content = anchor({});
    _content->getDisplay()->setTouch(true);
    with(_content, {_background, _animation, _lootPlace, createTitle(scene), _hint});
    initialisePopup(_content);
    // Touches are heard only after the intro. An earlier hop would clear the steps that open the
    // box, and _lootItem would still be null.
    _animation->introAnimationCompleteSignal.addOnce(
        this, [this] { _content->getDisplay()->signalTouch.add(this, &ChestOpenDialog::touchH); });
}

std::shared_ptr<UIObject> ChestOpenDialog::createTitle(const Scene& scene) const {
    const auto title = anchor({});
    if (scene.title) {
        // Picture and ribbon share one style, so either kind of title takes the same place.
        title->addChild(themeHelper().picture(scene.title, UIObjectIDs::CHEST_OPEN_DIALOG_TITLE_UIQUAD));
        if (_boxType == ChestTypes::FREE) title->addChild(createBonusInfo());
        return title;
    }
    const std::string name = base::text::toUpper(local(ChestTypes::getNameByType(_boxType)));
    const auto ribbon = with(anchor({}), {themeHelper().picture("dialogs.chestOpen.Ribbon"),
                                          themeHelper().text(_textureGroup, name, "ChestOpenDialog_title")});
    title->addChild(themeHelper().styled(ribbon, UIObjectIDs::CHEST_OPEN_DIALOG_TITLE_UIQUAD));
    return title;
}

// What the player's level and rank add to the free box, as the server words it.
std::shared_ptr<UIObject> ChestOpenDialog::createBonusInfo() const {
    constexpr double Y = -150;
    const data::PlayerData& player = Core::userData->getPlayerData();
    std::string line;
    const auto add = [&](const std::string& bonus, const char* color) {
        // The words go into font markup, so they are escaped before the tags are put round them;
        // otherwise a "<" in the text would be read as markup. An empty bonus adds nothing.
        const std::string words = base::text::escapeMarkup(bonus);
        if (!words.empty()) line += std::string("<font color='") + color + "'>" + words + "</font>  ";
    };
    add(player.freeBoxLevelBonus(), "#f9da57");
    add(player.freeBoxLeagueBonus(), "#70d8ff");
    return line.empty() ? anchor({}) : anchor({text(line, 20)}, {0, Y});
}

void ChestOpenDialog::openedH() {
    // The loot view exists only from here on, which is why tick tests for it. It has to be in
    // place before showNextItem fills it.
    _lootItem = create<ChestLootItem>(_textureGroup, themeHelper(), LootItemLook::BOX);
    _lootItem->collectItemSignal.add(this, &ChestOpenDialog::countedH);
    _lootPlace->addChild(_lootItem);
    showNextItem();
}

void ChestOpenDialog::countedH(const LootItem& item) {
    // Lets tick fade in the hint, now that the item has reported itself.
    _isCounted = true;
    collectItemSignal.dispatch(item);
}

void ChestOpenDialog::showNextItem() {
    // Reached after the last item, and straight after the lid opens if the box holds nothing.
    if (_shown == _items.size()) return close();
    const LootItem& item = _items[_shown++];
    // Reset before showItem, so that a report from the new item is not wiped out.
    _isCounted = false;
    _hint->alpha(0);
    Core::sfxEngine->playQuickSfx(vq::sfx::BoxDispensePrizeS);
    _lootItem->showItem(item);
    // _shown has moved on already: with three items, the first call passes 2.
    _animation->showNextItem(static_cast<int>(_items.size() - _shown), item->type == ChestLootItemVO::Type::COINS);
}

void ChestOpenDialog::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK || !isActive()) return;
    // showNextItem may close the dialog, so it is held until the handler is done.
    const Hold hold(*this);
    // The item is reported before showNextItem moves _shown on. This happens whether or not
    // countedH has passed it on, so a listener can get the same item twice.
    if (_shown > 0) collectItemSignal.dispatch(_items[_shown - 1]);
    _animation->hop();
    showNextItem();
}

void ChestOpenDialog::processBounds() {
    // The base class comes first, as _bounds is read right after it.
    PopupDialog::processBounds();
    _background->cover(_bounds);
    // Offsets count from the middle: bounds 600 high put the hint at 284.
    _hint->setOffset(0, _bounds.height / 2 - HINT_BOTTOM);
}

void ChestOpenDialog::tick(double dt) {
    const Hold hold(*this);
    PopupDialog::tick(dt);
    _background->tick(dt);
    // The hint takes 2 to fade in fully, counted from the moment the item has reported itself.
    if (_isCounted) _hint->alpha(std::min(_hint->alpha() + dt / HINT_FADE_IN, 1.0));
    _animation->tick(dt);
    // Tested after the animation's tick, which may have just opened the box and created the loot
    // view.
    if (_lootItem) _lootItem->tick(dt);
}

void ChestOpenDialog::destroy() {
    // There is no music yet if the dialog goes before initialise has run.
    if (_music) _music->stop();
    PopupDialog::destroy();
}

}  // namespace client::chests::views

/*
 * Unfolds a board, then shows the items one at a time and sends them to their cells in the well.
 * initialise() starts the unfolding and the music; unfoldedH() sets out the places and shows the
 * first item. From then on countedH() after a pause, or touchH() at once, leads to showNextItem(),
 * until no item is left and the OK button appears. _shown counts the items begun, so the one on
 * show is _items[_shown - 1]. Motion and waiting run from tick().
 */
#include "main/quests/views/RewardDialog.h"

#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/Anchor.h"
#include "vq/sfx/Sounds.h"

namespace client::quests::views {

using ui::dialogs::anchor;

namespace {

constexpr double UNFOLD_SECONDS = 0.5;
constexpr double SHOW_NEXT_ITEM_DELAY = 0.35;  // seconds

// On the board, from its middle
constexpr Point REVEAL{113, 8};
constexpr double REVEAL_SCALE = 1.8;
constexpr Point OK_BUTTON{113, 178};
constexpr Rectangle WELL{-266, -134, 206, 296};

}  // namespace

RewardDialog::RewardDialog(LootItems items, std::string titleTexture,
                           events::RewardEvent::Type rewardCollectedEventType)
    : _items(std::move(items)),
      _titleTexture(std::move(titleTexture)),
      _rewardCollectedEventType(rewardCollectedEventType) {
    _pausesMachine = true;
}

void RewardDialog::initialise() {
    _background = create<ui::components::CoverPicture>(themeHelper(), "dialogs.chestOpen.fullscreenbg");
    _board = anchor({themeHelper().picture("quests.RewardBg"),
                     themeHelper().picture(_titleTexture, UIObjectIDs::QUEST_REWARD_DIALOG_TITLE_UIQUAD)});
    _content = anchor({_background, _board});
    _content->getDisplay()->setTouch(true);
    initialisePopup(_content);
    _unfolding.add(GameTween::fromTo(0, 1, UNFOLD_SECONDS, TweenFcn::outSine), [this](double way) { unfold(way); })
        .call(this, &RewardDialog::unfoldedH);
    unfold(0);

    _music = Core::musicEngine->createItemFromClass(vq::sfx::QuestCompletedMasterS);
    _music->signalComplete.add(this, [] { Core::sfxEngine->allItemsFadeIn(); });
    _music->playWhileOtherSoundsFadeOut(0.2);
    Core::sfxEngine->allItemsFadeOut();
}

// It is as high as the screen.
void RewardDialog::unfold(double way) {
    constexpr double NARROWEST = 0.01;
    _unfolded = way;
    // Child 0 must stay the background picture, which initialise() puts in first: its height sets
    // the scale. Only the x scale follows the way, so the board opens sideways at full height.
    const double scale = _bounds.height / _board->getChildAtIndex(0)->getHeight();
    _board->setScale(std::max(way, NARROWEST) * scale, scale);
}

void RewardDialog::unfoldedH() {
    showPlaces();
    _lootItem = create<ChestLootItem>(_textureGroup, themeHelper(), LootItemLook::CARD);
    _lootItem->setOffset(REVEAL.x, REVEAL.y);
    _lootItem->collectItemSignal.add(this, &RewardDialog::countedH);
    _board->addChild(_lootItem);
    // showNextItem() follows at once, so touchH() finds _shown at 1 or more. For an empty reward
    // _isOver is set instead, and stops it.
    _content->getDisplay()->signalTouch.add(this, &RewardDialog::touchH);
    showNextItem();
}

// Where the items will go stands empty in the well from the start.
void RewardDialog::showPlaces() {
    constexpr double FAINT = 0.22;
    for (std::size_t index = 0; index < _items.size(); ++index) {
        const auto& [place, scale] = cellOf(index);
        const auto card = anchor({themeHelper().picture(_items[index]->bkgTextureName)}, place);
        card->setScale(scale, scale);
        card->alpha(FAINT);
        _board->addChild(card);
    }
}

void RewardDialog::showNextItem() {
    // Drops a pause still running from countedH(); after a tap it would otherwise cut the new item
    // short.
    _next.clear();
    // The piece made for the previous item has waited unseen and leaves now. With no items at all,
    // this is passed over and the OK button comes at once.
    if (_shown > 0) _collected.back()->fly({REVEAL, REVEAL_SCALE}, cellOf(_shown - 1));
    if (_shown == _items.size()) return showOkButton();
    const LootItem& item = _items[_shown++];
    _lootItem->showItem(item, true);
    _collected.push_back(create<QuestRewardItem>(*item, _textureGroup, themeHelper()));
    _board->addChild(_collected.back());
}

void RewardDialog::countedH(const LootItem& item) {
    itemCollectedSignal.dispatch(item);
    // The last item may still finish counting after a tap has brought the OK button; without this
    // test a second button would be added.
    if (!_isOver) _next.wait(SHOW_NEXT_ITEM_DELAY).call(this, &RewardDialog::showNextItem);
}

void RewardDialog::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK || !isActive() || _isOver) return;
    const Hold hold(*this);
    // Reported without waiting for the count. If countedH() has already reported the item,
    // listeners hear of it again.
    itemCollectedSignal.dispatch(_items[_shown - 1]);
    showNextItem();
}

void RewardDialog::showOkButton() {
    _isOver = true;
    _content->getDisplay()->setTouch(false);
    _board->addChild(anchor({mainButton(local("OK"), closing())->getUI()}, OK_BUTTON));
}

// Line by line, about the middle of the well. The fewer they are, the larger.
QuestRewardItem::Pose RewardDialog::cellOf(std::size_t index) const {
    constexpr double CARD_WIDTH = 67;
    constexpr double FILLED = 0.88;
    constexpr double HEIGHT = 1.2;  // for the amount, which hangs over the edge
    const int columns = _items.size() <= 9 ? 3 : 4;
    const int lines = (static_cast<int>(_items.size()) + columns - 1) / columns;
    const int line = static_cast<int>(index) / columns;
    const int column = static_cast<int>(index) % columns;
    // The divisor is at least 2, so a single card gets a width of 103 and not the whole 206.
    const double width = WELL.width / std::clamp(static_cast<int>(_items.size()), 2, columns);
    const double height = std::min(HEIGHT * width, WELL.height / lines);
    const double top = WELL.y + (WELL.height - lines * height) / 2;
    const double left = WELL.x + (WELL.width - std::min<double>(columns, _items.size()) * width) / 2;
    return {{left + (column + 0.5) * width, top + (line + 0.5) * height}, FILLED * width / CARD_WIDTH};
}

void RewardDialog::processBounds() {
    PopupDialog::processBounds();
    _background->cover(_bounds);
    // A new height changes the scale, so the board is set again at the point it had reached.
    unfold(_unfolded);
}

void RewardDialog::tick(double dt) {
    const Hold hold(*this);
    PopupDialog::tick(dt);
    _background->tick(dt);
    _unfolding.tick(dt);
    // Flights do not touch _collected, while _unfolding and _next can add to it, so those two are
    // ticked outside the loop.
    for (const auto& item : _collected) item->tick(dt);
    if (_lootItem) _lootItem->tick(dt);
    _next.tick(dt);
}

void RewardDialog::destroy() {
    if (_music) _music->stop();
    PopupDialog::destroy();
}

}  // namespace client::quests::views

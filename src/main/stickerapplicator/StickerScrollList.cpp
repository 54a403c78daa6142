/*
 * Shows the player's stickers in rows that scroll. updateStickers builds all rows anew each time:
 * it filters the inventory, addRows makes the views, and fillUp adds empty places after them. Both
 * go through add, which begins a new row when _row is full. A touch on a sticker is passed on
 * through stickerTouchedSignal.
 */
#include "main/stickerapplicator/StickerScrollList.h"

#include "main/Core.h"

namespace client::stickerapplicator {

using ui::scrollbar::ScrollPane;

namespace {

constexpr double LIST_GAP = 7;  // at least
constexpr double LIST_SIDE = 7;
constexpr double ROWS_GAP = 9.5;  // they stand level with those of the card

}  // namespace

// A row has one gap fewer than stickers, so one LIST_GAP is added before the division: a well of
// 300 gives (300 - 14 + 7) / 74, cut to 3 columns. Even a very narrow list keeps one.
StickerScrollList::StickerScrollList(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                                     double width, double height)
    : _textureGroup(std::move(textureGroup)),
      _theme(theme),
      _wellWidth(ScrollPane::innerWidth(width)),
      _columns(std::max(1, static_cast<int>((_wellWidth - 2 * LIST_SIDE + LIST_GAP) / (BaseSticker::SIZE + LIST_GAP)))),
      _window(create<ScrollPane>(*_textureGroup, _rows, width, height, BaseSticker::SIZE + ROWS_GAP)) {
    setFixedSize(width, height);
}

void StickerScrollList::setUp() {
    constexpr double TEXTS_GAP = 8;
    constexpr double SLICE = 19;
    constexpr double TOP = 15;
    constexpr double BOTTOM = BaseSticker::SIZE / 5;
    const auto well =
        with(create<UIBox>(), {IThemeHelper::nineSlice("listview.ListItemContainer", SLICE), _emptyTexts});
    well->setFixedSize(_wellWidth, getHeight());
    well->attachLeft();
    _rows->setGap(ROWS_GAP);
    _rows->setPadding(LIST_SIDE, TOP, LIST_SIDE, BOTTOM);
    _rows->setAlignH(LEFT);
    _window->fadeOut("stickerapplicator.StickerListMask");
    _emptyTexts->setGap(TEXTS_GAP);
    for (const char* line : {"You need more prizes!", "Collect boxes with prizes every 100 spins.",
                             "You can also buy prizes and boxes from the shop."}) {
        _emptyTexts->addChild(
            _theme.text(_textureGroup, Core::localString->load(line), TextStyleIDs::StickerScrollList_EMPTY_TEXTS));
    }
    addChild(well);
    addChild(_window);
}

void StickerScrollList::updateStickers(const QuestVO& card, const Stickers& inventory) {
    Stickers shown;
    std::ranges::copy_if(inventory, std::back_inserter(shown), [&card](const Sticker& sticker) {
        // An achievement that is already on the card is left out even if its num is above 0; other
        // stickers stay as long as they have a num.
        const bool isPlaced = sticker->isAchievement() && card.getTotalStickersAppliedById(sticker->id) > 0;
        return sticker->num > 0 && !isPlaced;
    });
    _rows->removeChildren();
    _last.reset();
    addRows(shown);
    // Either the texts or the empty places are shown, not both. A complete card with nothing to
    // list gets the places.
    _emptyTexts->setVisible(shown.empty() && !card.isComplete());
    if (!_emptyTexts->getVisible()) fillUp();
    _window->contentChanged();
}

void StickerScrollList::addRows(const Stickers& shown) {
    for (const Sticker& sticker : shown) {
        const auto view = create<ListSticker>(sticker, _textureGroup, _theme, _window.get());
        view->touchedSignal.add(this, [this](TouchableSticker& touched, TouchableSticker::Finger& finger) {
            stickerTouchedSignal.dispatch(touched, finger);
        });
        add(view);
        _last = view;
    }
}

// Who has few sees that there is room for more.
void StickerScrollList::fillUp() {
    constexpr int ROWS_IN_VIEW = 3;
    // The rows are counted first, so _row isn't read before this update has made one. With 4
    // stickers in 3 columns, 5 places follow: 2 end the second row and 3 make a third.
    while (_rows->getChildCount() < ROWS_IN_VIEW || _row->getChildCount() < _columns) {
        add(_theme.picture("stickerapplicator.room"));
    }
}

void StickerScrollList::add(const std::shared_ptr<UIObject>& place) {
    if (_rows->getChildCount() == 0 || _row->getChildCount() == _columns) {
        _row = create<UIHBox>();
        // The gaps share what the stickers leave free: 300 - 14 - 3 * 67 is 85, so 42.5 for each
        // of two gaps. The max keeps a single column from dividing by zero.
        _row->setGap((_wellWidth - 2 * LIST_SIDE - _columns * BaseSticker::SIZE) / std::max(1, _columns - 1));
        _rows->addChild(_row);
    }
    _row->addChild(place);
}

}  // namespace client::stickerapplicator

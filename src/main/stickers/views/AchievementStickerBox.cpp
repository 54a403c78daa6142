#include "main/stickers/views/AchievementStickerBox.h"

namespace client::stickers::views {

void AchievementStickerBox::setUp() {
    constexpr double GAP = 8;
    _column->setGap(GAP);
    addChild(_theme.styled(_column, UIObjectIDs::ACHIEVEMENT_STICKER_BOX_CONTAINER));
}

// A sticker that stays keeps its effects.
void AchievementStickerBox::update(const Stickers& achievements) {
    const auto isShown = [](const std::shared_ptr<HUDSticker>& view, const Sticker& sticker) {
        return view->stickerVO().id == sticker->id && view->stickerVO().questId == sticker->questId;
    };
    if (std::ranges::equal(_stickers, achievements, isShown)) {
        for (std::size_t place = 0; place < _stickers.size(); ++place) _stickers[place]->update(achievements[place]);
        return;
    }
    _column->removeChildren();
    _stickers.clear();
    for (const Sticker& sticker : achievements) {
        const auto view = create<HUDSticker>(sticker, _textureGroup, _theme);
        view->signalTouched.add(this, [this](const Sticker& touched) { signalTouched.dispatch(touched); });
        _column->addChild(view);
        _stickers.push_back(view);
    }
}

void AchievementStickerBox::spinFinished() {
    for (const auto& sticker : _stickers) sticker->spinFinished();
}

void AchievementStickerBox::tick(double dt) {
    for (const auto& sticker : _stickers) sticker->tick(dt);
}

}  // namespace client::stickers::views

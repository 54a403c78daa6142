/*
 * Keeps a column or row of achievement stickers in step with the list of records it is handed.
 * setUp makes the container that update fills, so it has to run first. From then on update either
 * refreshes the views where they are or refills the container, carrying over the views whose
 * sticker is still listed. Ticks and the end of a spin go down to the stickers, and their touches
 * come up through signalTouched.
 */
#include "main/stickers/views/AchievementStickerBox.h"

namespace client::stickers::views {

namespace {

// The same id on another card counts as another sticker, so its view is not taken over.
bool shows(const std::shared_ptr<HUDSticker>& view, const Sticker& sticker) {
    return view->stickerVO().id == sticker->id && view->stickerVO().questId == sticker->questId;
}

template <class Row>
std::shared_ptr<Row> rowWithGaps() {
    constexpr double GAP = 8;
    const auto row = create<Row>();
    row->setGap(GAP);
    return row;
}

}  // namespace

void AchievementStickerBox::setUp() {
    if (context == Context::MACHINE_HUD) {
        _container = rowWithGaps<UIVBox>();
    } else {
        _container = rowWithGaps<UIHBox>();
    }
    addChild(_theme.styled(_container, UIObjectIDs::ACHIEVEMENT_STICKER_BOX_CONTAINER));
}

// Each spin brings new records. A sticker that stays keeps its effects.
void AchievementStickerBox::update(const Stickers& achievements) {
    // Equal also means of equal length, so each place below exists in both lists. A mere change of
    // order already leads to the refill.
    if (std::ranges::equal(_stickers, achievements, shows)) {
        for (std::size_t place = 0; place < _stickers.size(); ++place) _stickers[place]->update(achievements[place]);
        return;
    }
    _container->removeChildren();
    // Holds the old views until the end of the call, so that those found again outlive their
    // removal from the container.
    const auto before = std::exchange(_stickers, {});
    for (const Sticker& sticker : achievements) {
        const auto same = std::ranges::find_if(before, [&](const auto& view) { return shows(view, sticker); });
        if (same != before.end()) (*same)->update(sticker);
        _stickers.push_back(same == before.end() ? createSticker(sticker) : *same);
        _container->addChild(_stickers.back());
    }
}

std::shared_ptr<HUDSticker> AchievementStickerBox::createSticker(const Sticker& sticker) {
    // Only the stickers over a machine are heard; those in the tray celebrate in silence.
    const auto view = create<HUDSticker>(sticker, _textureGroup, _theme, context == Context::MACHINE_HUD);
    view->signalTouched.add(this, [this](const Sticker& touched) { signalTouched.dispatch(touched); });
    return view;
}

void AchievementStickerBox::spinFinished() {
    for (const auto& sticker : _stickers) sticker->spinFinished();
}

void AchievementStickerBox::tick(double dt) {
    for (const auto& sticker : _stickers) sticker->tick(dt);
}

}  // namespace client::stickers::views

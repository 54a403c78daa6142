/*
 * Puts a clock picture and the figure in one row, the clock first. The figure is empty until
 * setTimeToUnlock is called, and the string is shown as it comes, so the caller has to format the
 * time.
 */
#pragma once
#include "main/chests/views/FigureButton.h"

namespace client::chests::views {

// Begins to unlock a box, and says how long that takes.
class StartUnlockButton : public FigureButton {
public:
    StartUnlockButton(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : FigureButton(theme, std::move(textureGroup), "Start Unlock", TextStyleIDs::START_UNLOCK_BUTTON_TIMER_TEXT) {
        const auto clock = theme.picture("dialogs.chestinfo.clock", UIObjectIDs::OPEN_NOW_BUTTON_GEM_UIQUAD);
        _ui->addChild(
            with(theme.styled(create<UIHBox>(), UIObjectIDs::START_UNLOCK_BUTTON_TIMER_HBOX), {clock, _figure}));
    }

    void setTimeToUnlock(const std::string& time) { _figure->setText(time); }
};

}  // namespace client::chests::views

/*
 * Builds a panel with three fixed lines of text and passes the wish to close it on through
 * signalClose; closing is left to whoever listens. setUp also notes the panel in a static pointer,
 * so that isShown can answer for code that has no reference to it.
 * JackpotWinnerNotificationsContainer relies on that to hold its toasts back.
 */
#pragma once
#include "main/Core.h"
#include "main/ui/panels/ChromeUIPanel.h"

namespace client::jackpots::views {

// Explains the meter, beside it. A tap anywhere on it sends it away.
class JackpotsMeterPopOut : public ui::panels::ChromeUIPanel {
public:
    JackpotsMeterPopOut(const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme)
        : ChromeUIPanel(createContent(textureGroup, theme), *textureGroup, theme, {.useClickCatcher = false}) {}

    Signal<> signalClose;

    static bool isShown() {  // the corner is taken
        // False before a first panel is set up, after the last one is destroyed, and while one
        // still exists but is closed. The locked pointer keeps the panel alive during the
        // question.
        const auto popout = current.lock();
        return popout && popout->isOpen();
    }

protected:
    void setUp() override {
        // A newer panel takes the place of an earlier one here. The pointer is weak, so this note
        // does not keep a panel alive.
        current = weakFrom(this);
        constexpr double OVERHANG = -8;
        _closeButton->getUI()->attachLeft(OVERHANG);  // the other corner lies at the screen's edge, under the settings
        Container2d& panel = *chromeUI()->getContainer();
        panel.setTouch(true);
        panel.signalTouch.add(this, [this](const SwipeEvent& event) {
            if (event.getType() == SwipeEvent::CLICK) signalClose.dispatch();
        });
    }
    void closeButtonClickedH() override { signalClose.dispatch(); }

private:
    static inline std::weak_ptr<const JackpotsMeterPopOut> current;  // of the open machine

    static std::shared_ptr<UIObject> createContent(const std::shared_ptr<TextureGroup>& textureGroup,
                                                   const IThemeHelper& theme) {
        const auto lines = theme.styled(create<UIVBox>(), "UIObjectIDs_JACKPOTS_METER_POPOUT_UIVBOX");
        // These sentences are themselves what is passed to localString->load, so a new wording
        // also changes what is looked up.
        for (const char* line : {"The jackpot meter fills up with every eligible bet.",
                                 "The higher the meter, the more likely the jackpot will hit.",
                                 "The jackpot is guaranteed to hit before the meter is full."}) {
            const auto text =
                theme.text(textureGroup, Core::localString->load(line), {.id = TextStyleIDs::JACKPOTS_METER_POPOUT});
            text->getUI()->attachLeft();
            lines->addChild(text->getUI());
        }
        return lines;
    }
};

}  // namespace client::jackpots::views

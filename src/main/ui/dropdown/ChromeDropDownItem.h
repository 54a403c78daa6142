/*
 * Lays out one choice as styled text and turns a click on it into a signal. The signal carries no
 * index, so the list has to add that where it listens.
 */
#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/dropdown/DropDownItemVO.h"

namespace client::ui::dropdown {

// A row of the list, which takes touches over all its width.
class ChromeDropDownItem : public UIBox {
public:
    ChromeDropDownItem(const DropDownItemVO& data, const IThemeHelper& theme, TextureGroup& textureGroup,
                       double width) {
        // An entry with the id "fr" is styled as "dropdown_fr"; one without an id and with the
        // text value "en" as "dropdown_en".
        const std::string styleId = "dropdown_" + (data.id.empty() ? data.value.toText() : data.id);
        setPadding(TEXT_MARGIN, ROW_MARGIN);
        addChild(theme.text(sharedFrom(&textureGroup), data.label, {.mode = TextMode::DROPDOWN_TEXT, .id = styleId}));
        // Comes after the text is added, since the row's height depends on it.
        getContainer()->setTounchBounds(Rectangle{0, 0, width, getHeight()});
        getContainer()->setTouch(true, true);
        getContainer()->signalTouch.add(this, [this](const SwipeEvent& event) {
            if (event.getType() == SwipeEvent::CLICK) clickedSignal.dispatch();
        });
    }

    static constexpr double TEXT_MARGIN = 10;

    Signal<> clickedSignal;

private:
    static constexpr double ROW_MARGIN = 4;  // room for a finger
};

}  // namespace client::ui::dropdown

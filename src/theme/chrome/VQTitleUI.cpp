#include "theme/chrome/VQTitleUI.h"

#include "main/Core.h"

namespace theme::chrome {

namespace {

constexpr double RIBBON_END = 44;         // the tail and the rounded end, which do not stretch
constexpr double CLOSE_BUTTON_ROOM = 24;  // on either side, so that the ribbon stays in the middle
constexpr double LEAST_TEXT_WIDTH = 80;
constexpr double FULL_SCREEN_SHARE = 0.95;

}  // namespace

void VQTitleUI::decorate(UIBox& titleBox, const std::shared_ptr<UIHBox>& row, const TitleLook& look) {
    // A dialog that names no contexts of its own does not tell its title that it fills the screen.
    StyleContexts contexts = look.contexts;
    if (look.innerBorderWidth > Core::screenWidth * FULL_SCREEN_SHARE) {
        contexts.emplace_back(StyleContextTypes::DIALOG_FULLSCREEN);
    }

    _theme.uiObjectStylerFactory().produceAndStyleByContext(titleBox, "VQTitleUI_bar", contexts);
    row->setIgnoreSize(false, true);
    row->attachCenterH();
    _theme.styled(row, "VQTitleUI_row", contexts);
    const auto ribbon = with(create<UIBox>(), {IThemeHelper::nineSlice("dialogs.TitleRibbon", RIBBON_END, 0), row});
    _ui->addChild(_theme.styled(ribbon, "VQTitleUI_ribbon", contexts));

    const double needed = row->getWidth() + 2 * CLOSE_BUTTON_ROOM;
    const double width = std::max(look.innerBorderWidth, std::min(needed, look.mostWidth));
    _ui->setFixedWidth(width);
    if (auto* const heading = dynamic_cast<UIText*>(_txt.get())) {
        heading->setFitMode(UIText::SCALE_FIT, std::max(heading->getWidth() + width - needed, LEAST_TEXT_WIDTH));
        if (needed > width) heading->redraw();
    }
}

}  // namespace theme::chrome

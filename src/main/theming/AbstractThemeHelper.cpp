/*
 * Builds the background, frame, title, separator and close button of dialogs. The contexts choose
 * one of two rows of constants, and background, frame and border size take their figures from that
 * row, so they fit together as long as callers pass the same contexts to each. The methods that
 * are given a box add their part to it, while the others return what they made or worked out.
 */
#include "main/theming/AbstractThemeHelper.h"

#include "main/Core.h"
#include "main/theming/chrome/DialogBackgroundUI.h"
#include "main/theming/chrome/TitleUI.h"
#include "vq/sfx/Sounds.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::theming {

namespace {

struct Chrome {
    const char* background;
    const char* frame;
    double frameSlice;
    double borderWidth;
};

constexpr Chrome WINDOWED{"dialogs.DialogBg", "dialogs.FrameGlow", 20, AbstractThemeHelper::CHROME_BORDER_WIDTH};
constexpr Chrome FULL_SCREEN{"dialogs.DialogBgFullScreen", "dialogs.FrameGlowFullScreen", 40,
                             AbstractThemeHelper::CHROME_BORDER_WIDTH_FULLSCREEN};
constexpr double FRAME_OVERLAP = 0.5;  // leaves no seam between the frame and what it holds
constexpr double TIP_SLICE = 25;
constexpr double SEPARATOR_HEIGHT = 2;

// Only DIALOG_FULLSCREEN selects the full-screen row; contexts with just
// DIALOG_STRETCHED_FULL_SCREEN, or none, get the windowed one.
const Chrome& chromeOf(const StyleContexts& contexts) {
    return contexts.contains(StyleContextTypes::DIALOG_FULLSCREEN) ? FULL_SCREEN : WINDOWED;
}

}  // namespace

std::shared_ptr<IButton> AbstractThemeHelper::getCloseButton(const Group& group, const StyleContexts& contexts,
                                                             std::string_view id) const {
    auto close = button(group, Core::localString->load("CLOSE"),
                        {.contexts = contexts, .id = id, .types = {SpecialisedButtonTypes::ICON_CLOSE}});
    close->setClickSoundClass(vq::sfx::LobbyCancelClick);
    return close;
}

void AbstractThemeHelper::createBackground(UIBox& box, const StyleContexts& contexts, bool useBorderPadding) const {
    const Chrome& look = chromeOf(contexts);
    const auto background = create<chrome::DialogBackgroundUI>(look.background, look.borderWidth);
    background->setFillMode();
    // Windowed this is 8.125 - 0.5 = 7.625, full-screen 5.625 - 0.5 = 5.125, so the padding falls
    // half a unit short of the border width.
    if (useBorderPadding) background->setPadding(getDialogBorderEdgeSize(contexts));
    background->addVignette();
    box.addChild(background);
}

void AbstractThemeHelper::createTipBackground(UIBox& box) const {
    const auto background = with(create<UIBox>(), {nineSlice("dialogs.TouchTipBg", TIP_SLICE)});
    background->setFillMode();
    box.addChild(background);
}

void AbstractThemeHelper::createBorder(UIBox& box, const StyleContexts& contexts) const {
    const Chrome& look = chromeOf(contexts);
    box.addChild(nineSlice(look.frame, look.frameSlice));
}

std::shared_ptr<ITitleUI> AbstractThemeHelper::createTitle(const std::string& titleText, const Group& group,
                                                           const TitleLook& look) const {
    const auto title = std::make_shared<chrome::TitleUI>(*this);
    title->init(titleText, group, look);
    return title;
}

void AbstractThemeHelper::createTitleBarBackground(UIBox& titleBox, double barHeight) const {
    // The override declares no default for the style id, so an empty one is passed by hand.
    const auto separator = createSeparator({});
    // Taking off the line's own height ends it level with the bar: a bar of 60 puts it at 58, and
    // it is 2 high.
    separator->attachTop(barHeight - SEPARATOR_HEIGHT);
    titleBox.addChild(separator);
}

std::shared_ptr<UIBox> AbstractThemeHelper::createSeparator(std::string_view styleId) const {
    const auto line = GpuHelper::quad2dFromTexture(globalGuiTextureGroup().getTextureId("dialogs.DialogSeperatorA"));
    const auto separator = with(create<UIBox>(), {create<zel::layout::UIDisplayFill>(line)});
    separator->setFixedHeight(SEPARATOR_HEIGHT);
    separator->setFillMode(true, false);
    separator->setIgnoreSize();
    // Styling comes last, so that a row for the id is applied over the size and fill mode set
    // above.
    return styled(separator, styleId);
}

double AbstractThemeHelper::getDialogBorderEdgeSize(const StyleContexts& contexts) const {
    return chromeOf(contexts).borderWidth - FRAME_OVERLAP;
}

}  // namespace client::theming

/*
 * Lays out a VIP page as a background with a column on it, and swaps what the column shows.
 * initialise() has to run before show() and contentWidth(), since it sets the theme, the textures
 * and the size they use.
 */
#include "main/benefit/AbstractVipPage.h"

#include "main/Core.h"

namespace client::benefit {

void AbstractVipPage::initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                                 double width, double height) {
    constexpr double SMALLEST_GAP = 6;
    constexpr double FILLED = 290;  // by what stands between the gaps
    constexpr double GAPS = 11;
    constexpr double BLEED = 4;
    // Only the address is kept, so the theme must outlive the page.
    _theme = &theme;
    _textureGroup = textureGroup;
    setFixedSize(width, height);
    const auto background = theme.picture("benefits.tabpagevip.Background");
    background->setFixedSize(width + BLEED, height + BLEED);
    // Spare height is shared among the gaps: a height of 400 gives (400 - 290) / 11 = 10, while
    // 300 would give less than 1 and so takes the smallest, 6.
    _content->setGap(std::max(SMALLEST_GAP, (height - FILLED) / GAPS));
    addChild(background);
    addChild(_content);
}

double AbstractVipPage::contentWidth() const {
    constexpr double MARGIN = 8;
    return getWidth() - 2 * MARGIN;
}

void AbstractVipPage::show(const char* headline, const std::shared_ptr<UIObject>& content) {
    const auto header = _theme->styled(create<UIHBox>(), UIObjectIDs::VIP_HEADER_HBOX);
    // The headline goes with the old content, so both are put in again together.
    _content->removeChildren();
    with(_content, {with(header, {_theme->picture("benefits.tabpagevip.KestRune"),
                                  _theme->text(_textureGroup, Core::localString->load(headline),
                                               TextStyleIDs::VIPSTATUS_HEADER_TEXT)}),
                    content});
}

}  // namespace client::benefit

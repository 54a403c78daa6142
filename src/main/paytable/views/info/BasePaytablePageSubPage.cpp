/*
 * Fills the box with a themed picture and a row of translated captions along its foot, then scales
 * the whole to the room given. The children are made anew on each activation, since deactivate()
 * removes them.
 */
#include "main/paytable/views/info/BasePaytablePageSubPage.h"

#include "main/Core.h"

namespace client::paytable::views::info {

namespace {

constexpr double CAPTION_HEIGHT = 92;
constexpr double TOP_MARGIN = 15;

}  // namespace

void BasePaytablePageSubPage::activate(const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme,
                                       double maxWidth, double maxHeight) {
    theme.styled(sharedFrom(this), UIObjectIDs::PAYTABLE_PAGE_INFO_OVERVIEW_UIBOX);
    const auto picture = theme.picture(_textureId);
    const auto captions = create<UIHBox>();
    for (const std::string& caption : _captions) {
        const std::string words = Core::localString->load(caption);
        const auto box = create<UIBox>();
        // Three captions under a picture 900 wide get 300 each.
        box->setFixedSize(picture->getWidth() / static_cast<double>(_captions.size()), CAPTION_HEIGHT);
        captions->addChild(with(box, {theme.text(textureGroup, words, TextStyleIDs::PAYTABLE_PAGE_INFO_NORMAL_TEXT)}));
    }
    captions->attachBottom();
    addChild(picture);
    addChild(captions);
    updateContentsScale(maxWidth, maxHeight);
}

void BasePaytablePageSubPage::updateContentsScale(double maxWidth, double maxHeight) {
    const double room = maxHeight - TOP_MARGIN;
    // The tighter direction decides. Contents of 900 by 600 with 800 by 615 to fill have a room of
    // 600, so the scale is 800 / 900 = 0.89, and the offset is 50 across and 22 down.
    const double scale = std::min(room / getHeight(), maxWidth / getWidth());
    setScale(scale, scale);
    setOffset((1 - scale) * getWidth() / 2, (room - scale * getHeight()) / 3);  // a little above the middle
}

}  // namespace client::paytable::views::info

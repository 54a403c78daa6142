/*
 * Builds a page's content in a new wrapper when it is activated, and drops the wrapper and clears
 * the textures when it is deactivated. activate() sets the size and the wrapper before
 * createContent(), since updateContentsScale() measures both.
 */
#include "main/ui/components/subpages/BaseSubpage.h"

namespace client::ui::components::subpages {

BaseSubpage::BaseSubpage(std::string title, const IThemeHelper& themeHelper, const SubpageMargins& margins)
    : _themeHelper(themeHelper), _title(std::move(title)), _margins(margins) {
    attachLeft();
}

void BaseSubpage::activate(std::shared_ptr<TextureGroup> textureGroup, double maxWidth, double maxHeight) {
    setFixedSize(maxWidth, maxHeight);
    _subpageTextureGroup = std::move(textureGroup);
    _contentWrapper = create<UIBox>();
    addChild(_contentWrapper);
    createContent();
}

void BaseSubpage::updateContentsScale() {
    const double width = _contentWrapper->getWidth();
    const double height = _contentWrapper->getHeight();
    const double room = getHeight() - _margins.offsetY - _margins.paddingBottom;
    // The tightest limit wins. With the default margins a page of 800 by 600 has 700 by 505 to
    // fill, so content of 1000 by 505 is scaled by 0.7.
    const double scale =
        std::min({_margins.maxContentScale, room / height, (getWidth() - 2 * _margins.paddingH) / width});
    _contentWrapper->setScale(scale, scale);
    _contentWrapper->attachLeft((getWidth() - width * scale) / 2);
    _contentWrapper->attachTop(_margins.offsetY + (room - height * scale) / 3);  // a little above the middle
}

void BaseSubpage::deactivate() {
    removeChildren();
    _contentWrapper.reset();
    clean();
}

void BaseSubpage::clean() {
    // There is no group before the first activate().
    if (_subpageTextureGroup) _subpageTextureGroup->clear();
}

}  // namespace client::ui::components::subpages

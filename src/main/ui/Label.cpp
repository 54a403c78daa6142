/*
 * Sets format, filters and fitting in the constructor, but writes the first words only in setUp(),
 * after the base class has been set up.
 */
#include "main/ui/Label.h"

namespace client::ui {

Label::Label(std::shared_ptr<TextureGroup> textures, const std::string& words, const TextStyle& style, Point middle,
             double fitWidth)
    : Text2d(std::move(textures)), _firstWords(words) {
    setFormat(style.getFormat(), style.getFont()->isDeviceFont(), true);
    if (style.getFilters()) setFilter(*style.getFilters());
    if (words.find('\n') != std::string::npos) setMultiline(true, false);
    if (fitWidth > 0) setFitMode(SCALE_FIT, fitWidth);
    setPosition(middle.x, middle.y);
}

void Label::setUp() {
    Text2d::setUp();
    write(_firstWords);
}

void Label::write(const std::string& words) {
    setText(words);
    // Has to follow setText(), as it needs the new size: a text of 80 by 20 turns and sits about
    // (40, 10).
    setPivot(getTextWidth() / 2, getTextHeight() / 2);
}

}  // namespace client::ui

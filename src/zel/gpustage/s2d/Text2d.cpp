#include "zel/gpustage/s2d/Text2d.h"

#include "platform/drawing/TextField.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/s2d/PixelGrid.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/source/TextSource.h"

namespace zel::gpustage::s2d {

using platform::drawing::TextField;
using platform::drawing::TextFormat;
using texture::source::TextSource;

Text2d::Text2d(std::shared_ptr<texture::TextureGroup> textureGroup, bool dynamic)
    : Quad2d(0, 0), _textureGroup(std::move(textureGroup)), _textField(base::create<TextField>()), _dynamic(dynamic) {
    _textField->setAutoSize("left");
    change({.leftMargin = 2, .rightMargin = 1});
}

void Text2d::setText(const std::string& text) {
    if (!_texture && text.empty()) return;
    _textField->setMarkup(text);
    renderText();
}

void Text2d::redraw() {
    if (_texture || _textField->length() > 0) renderText();
}

void Text2d::renderText() {
    if (_texture && _texture->getBaseTexture()) _dynamic = true;  // else it was never packed
    auto source = std::make_shared<TextSource>(_textField, _dynamic, _fitMode == DOT_FIT ? _fitWidth : 0);
    if (_fitMode == SCALE_FIT || _fitMode == SCALEX_FIT) {
        const double fit = source->getWidth() > _fitWidth ? std::max(_fitWidth, 0.0) / source->getWidth() : 1;
        source->setScale(fit, _fitMode == SCALE_FIT ? fit : 1);
    }
    source->setQuality(_quality);

    _textWidth = source->getWidth();
    _textHeight = source->getHeight();
    _downScaleX = source->getDownScaleX();
    _downScaleY = source->getDownScaleY();
    _descent = _textField->lines().front().descent;

    if (_texture) _texture->destroy();
    setTexture(_textureGroup->createTexture(source));
    setBaseDimensions(_textWidth, _textHeight);
    invalidateFlattenParents();
}

void Text2d::change(const TextFormat& format) {
    _textField->setDefaultFormat(format);
    _textField->applyFormat(format);
}

void Text2d::setFontKind(bool isDeviceFont, bool forAnimation) {
    _textField->setEmbedded(!isDeviceFont);
    _textField->setForAnimation(forAnimation);
    _forAnimation = forAnimation;
}

void Text2d::updateFitWidth(double fitWidth) {
    _fitWidth = fitWidth;
    redraw();
}

void Text2d::setMultiline(bool value, bool wrap, double wrapWidth) {
    if (wrapWidth != 0) _textField->setWidth(wrapWidth);
    _textField->setMultiline(value);
    _textField->setWordWrap(value && wrap);
    redraw();
}

void Text2d::setLineWidth(double lineWidth) {
    _textField->setWidth(lineWidth);
}

void Text2d::setAlign(const std::string& align) {
    change({.align = align});
}

void Text2d::setAutoSize(const std::string& value) {
    _textField->setAutoSize(value);
}

void Text2d::setFilter(platform::drawing::FilterList filter) {
    _textField->filters = std::move(filter);
}

void Text2d::setTextColor(std::uint32_t color) {
    change({.color = color});
    redraw();
}

void Text2d::setLeading(double value) {
    change({.leading = value});
    redraw();
}

void Text2d::setLetterSpacing(double value) {
    change({.letterSpacing = value});
    redraw();
}

void Text2d::setFontSize(double size) {
    change({.size = size});
    redraw();
}

void Text2d::setFont(const std::string& name, bool isDeviceFont, bool forAnimation) {
    change({.font = name});
    setFontKind(isDeviceFont, forAnimation);
    redraw();
}

void Text2d::setFormat(const TextFormat& format, bool isDeviceFont, bool forAnimation) {
    change(format);
    setFontKind(isDeviceFont, forAnimation);
}

void Text2d::render(RenderProcess& process) {
    if (!_visible || !_texture || _preventRender || _width == 0 || _height == 0) return;
    process.setBlending(_blending);
    base::geom::Matrix4 transform = getTransform();
    if (!_forAnimation) {
        const PixelGrid grid(process.getScreenTransform() * transform);
        const base::geom::Rectangle aligned =
            grid.align({0, 0, _width, _height}, _texture->getWidth(), _texture->getHeight());
        transform.prependTranslation(aligned.x, aligned.y);
        transform.prependScale(aligned.width / _width, aligned.height / _height);
    }
    draw(process, transform);
    process.setBlending(true);
}

std::uint32_t Text2d::getTextColor() const {
    return _textField->defaultFormat().color.value_or(0);
}

}  // namespace zel::gpustage::s2d

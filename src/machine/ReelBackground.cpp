/*
 * Builds two strips of equal pieces, one on the other, and blends between them. setTextures alone
 * shows nothing; build makes strips and crossfade together, so that the fade works on the strips
 * in use. Before that, moving, fading and ticking do nothing.
 */
#include "machine/ReelBackground.h"

namespace machine {

void ReelBackground::build(int cellCount) {
    if (!_textures[0] || !_textures[1]) return;
    _container->removeChildren();
    // The free spins' strip is added second and so lies on top.
    _strips = {addStrip(_textures[0], cellCount), addStrip(_textures[1], cellCount)};
    _crossfade.emplace(_strips[0], _strips[1]);
}

std::shared_ptr<Container2d> ReelBackground::addStrip(const Texture& texture, int cellCount) {
    auto strip = create<Container2d>();
    for (int cell = 0; cell < cellCount; ++cell) {
        const auto piece = GpuHelper::quad2dFromTexture(texture);
        // Cuts the piece to the middle of its texture: 120 high for a symbol of 100, it starts at
        // 10.
        piece->setSubRect2(0, (piece->getHeight() - _symbolHeight) / 2, piece->getWidth(), _symbolHeight);
        piece->setPosition(0, _symbolHeight * cell);
        strip->addChild(piece);
    }
    _container->addChild(strip);
    return strip;
}

void ReelBackground::moveTo(double topCellY) {
    for (const auto& strip : _strips) strip->setY(topCellY);
}

void ReelBackground::fadeTo(double ratio, double time) {
    if (_crossfade) _crossfade->fadeTo(ratio, time);
}

void ReelBackground::tick(double dt) {
    if (_crossfade) _crossfade->tick(dt);
}

void ReelBackground::setCellVisible(int cell, bool visible) {
    for (const auto& strip : _strips) {
        if (cell >= 0 && cell < strip->getChildCount()) strip->getChildren()[cell]->setVisible(visible);
    }
}

void ReelBackground::showAllCells() {
    for (const auto& strip : _strips) {
        for (const auto& piece : strip->getChildren()) piece->setVisible(true);
    }
}

}  // namespace machine

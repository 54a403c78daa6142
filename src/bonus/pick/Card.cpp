/*
 * Builds a card from its list of pieces and lets it pop up. Each piece becomes a box with its id,
 * centred at its place, and holds a picture, an animation, a text or several of these. The owner
 * asks for buttons by id once the card is built, and must tick it, or neither the pop-up nor the
 * animations move.
 */
#include "bonus/pick/Card.h"

#include "bonus/pick/Figure.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"

namespace bonus::pick {

namespace {

constexpr double PRESSED_SHADE = 0.75;

// Needs a piece with a style. A wrapping text is made with width 0, so that it is not shrunk, and
// gets its width as the line length instead.
std::shared_ptr<UIText> textOf(const BaseScreen& screen, const Card::Piece& piece) {
    const auto text = screen.text(piece.text, *piece.style, piece.wraps ? 0 : piece.width, piece.textId);
    if (piece.wraps) text->setMultiline(true, true, piece.width);
    return text;
}

std::shared_ptr<UIObject> pictureOf(const BaseScreen& screen, const Card::Piece& piece) {
    const auto texture = piece.isOfMachine ? MachineBase::open()->getMachineTextureGroup().getTextureId(piece.picture)
                                           : screen.resources().getBonusTexture(piece.picture);
    std::shared_ptr<Quad2d> quad = GpuHelper::quad2dFromTexture(texture);
    if (piece.stretched != Point()) {
        // Below half of the shorter side, so that a strip is left to stretch: a picture of 100 by
        // 40 has corners of 18, and 4 remain between them in height.
        const double corner = 0.45 * std::min(quad->getWidth(), quad->getHeight());
        quad = create<QuadSlice2d>(quad->getWidth(), quad->getHeight(), corner, corner, corner, corner, texture);
        quad->setDimensions(piece.stretched.x, piece.stretched.y);
    }
    return create<UIQuad>(quad, piece.picture);
}

}  // namespace

Card::Card(const BaseScreen& screen, const std::vector<Piece>& pieces) {
    _ui->setFixedSize(0, 0);  // so it grows from its middle
    for (const Piece& piece : pieces) {
        const auto box = create<UIBox>(nullptr, piece.id);
        if (!piece.picture.empty()) box->addChild(pictureOf(screen, piece));
        if (!piece.animation.empty()) {
            _animations.push_back(piece.act.empty() ? screen.resources().createAnimation(piece.animation, piece.loops)
                                                    : Figure::from(screen.resources(), piece.animation, piece.act));
            // Only the width takes the sign: -0.85 mirrors the figure but leaves it upright.
            _animations.back()->setScale(piece.scale, std::abs(piece.scale));
            box->getContainer()->addChild(_animations.back());
        }
        // The text comes last, to lie on the picture.
        if (piece.style) box->addChild(textOf(screen, piece));
        box->attachCenterH(piece.at.x);
        box->attachCenterV(piece.at.y);
        _ui->addChild(box);
    }
    // Puts the card at its first size of 0.7 at once; otherwise it could be seen at full size
    // before the first tick.
    tick(0);
}

std::shared_ptr<BaseButton> Card::createButton(std::string_view id) const {
    const auto piece = std::ranges::find_if(_ui->childList(), [&](const auto& child) { return child->id == id; });
    if (piece == _ui->childList().end()) return nullptr;
    const auto button = create<BaseButton>((*piece)->getDisplay());
    button->signalPressed.add(button.get(), [](BaseButton& pressed) {
        pressed.getDisplay()->setColor(PRESSED_SHADE, PRESSED_SHADE, PRESSED_SHADE);
    });
    button->signalGlobalReleased.add(button.get(), [](BaseButton& released) { released.getDisplay()->resetColor(); });
    return button;
}

void Card::tick(double dt) {
    for (const auto& animation : _animations) animation->tick(dt);
    // Only the pop-up ends; the animations above run on. The tick that completes it still sets the
    // final scale.
    if (_size.isComplete()) return;
    _size.tick(dt);
    _ui->setScale(_size.getValue(), _size.getValue());
}

}  // namespace bonus::pick

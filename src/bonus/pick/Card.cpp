#include "bonus/pick/Card.h"

namespace bonus::pick {

namespace {

constexpr double PRESSED_SHADE = 0.75;

std::shared_ptr<UIText> textOf(const BaseScreen& screen, const Card::Piece& piece) {
    const auto text = screen.text(piece.text, *piece.style, piece.wraps ? 0 : piece.width);
    if (piece.wraps) text->setMultiline(true, true, piece.width);
    return text;
}

}  // namespace

Card::Card(const BaseScreen& screen, const std::vector<Piece>& pieces) {
    _ui->setFixedSize(0, 0);  // so it grows from its middle
    for (const Piece& piece : pieces) {
        const auto box = create<UIBox>(nullptr, piece.id);
        if (!piece.picture.empty()) box->addChild(screen.picture(piece.picture));
        if (piece.style) box->addChild(textOf(screen, piece));
        box->attachCenterH(piece.at.x);
        box->attachCenterV(piece.at.y);
        _ui->addChild(box);
    }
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
    if (_size.isComplete()) return;
    _size.tick(dt);
    _ui->setScale(_size.getValue(), _size.getValue());
}

}  // namespace bonus::pick

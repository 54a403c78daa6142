#include "main/ui/panels/tip/mousetip/MouseTipItem.h"

#include "main/Core.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "platform/drawing/TextField.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::ui::panels::tip::mousetip {

namespace {

constexpr Seconds BUBBLE_FADE = 1s;
constexpr double BUBBLE_MARGIN = 6;  // to the screen's edges
constexpr double LINE_SLACK = 10;    // a field is wider than its longest line by its gutters

struct Placement {
    Point anchor;  // on the trigger, in shares of its size
    Point corner;  // the point of the bubble that is nearest to it, in shares of the bubble's
    Point gap;     // between the two
    double arrowDegrees;
};

// By direction.
constexpr std::array<Placement, 4> PLACEMENTS{{
    {{0.5, 0}, {0.5, 1}, {0, -9.8}, 180},
    {{0.5, 1}, {0.5, 0}, {0, 11.5}, 0},
    {{0, 0.5}, {1, 0.5}, {-10.2, 0}, 90},
    {{1, 0.5}, {0, 0.5}, {11, 0}, -90},
}};

}  // namespace

MouseTipItem::MouseTipItem(std::string message, const std::shared_ptr<UIObject>& triggerUI, const Options& options)
    : _message(std::move(message)),
      _triggerUI(triggerUI),
      _direction(options.direction),
      _boundsScale(options.boundsScale),
      _textWidth(options.textWidth) {
    if (options.autoDeactivate) _fadeAfter = options.autoDeactivateTimeSeconds - BUBBLE_FADE;

    zel::gpustage::CoreDisplay& hitDisplay = options.hitDisplay ? *options.hitDisplay : *triggerUI->getDisplay();
    hitDisplay.setTouch(true, options.blockTouch);
    if (options.activateSignal) {
        options.activateSignal->add(this, [this] { signalRollOver.dispatch(*this); });
    } else {
        hitDisplay.signalTouch.add(this, &MouseTipItem::touchH);
    }
    if (options.deactivateSignal) options.deactivateSignal->add(this, [this] { signalRollOut.dispatch(); });
}

// A finger doesn't hover: it comes down on the control, or slides onto it.
void MouseTipItem::touchH(const SwipeEvent& event) {
    if (event.getType() == SwipeEvent::OVER || event.getType() == SwipeEvent::DOWN) signalRollOver.dispatch(*this);
    if (event.getType() == SwipeEvent::OUT) signalRollOut.dispatch();
}

void MouseTipItem::setMessage(std::string message) {
    _message = std::move(message);
    if (_messageText) showMessage();
    if (_openedAt && !hasEnded()) setPosition();
}

void MouseTipItem::open(const Look& look) {
    if (!_ui) build(look);
    _ui->alpha(1);
    setPosition();
    _openedAt = platform::Clock::now();
}

void MouseTipItem::close() {
    _openedAt.reset();
    _fade.reset();
}

void MouseTipItem::build(const Look& look) {
    _messageText = UIHelper::createText(look.textureGroup, true);
    if (_textWidth > 0) _messageText->setMultiline(true, true, _textWidth);
    UIHelper::setup(TextStyle(FontCore::trebuchetMSBoldFont, 18, Palette::CREAM), _message);
    showMessage();
    const auto padded = with(create<UIBox>(), {_messageText});
    padded->setPadding(10, 8, 10, 10);
    const auto bubble = GpuHelper::quadSlice2dFromTexture(look.bubble, 30, 12, 5, 20);
    _borderBox = with(create<UIBox>(), {create<zel::layout::UIDisplayFill>(bubble), padded});
    _arrow = create<UIQuad>(GpuHelper::quad2dFromTexture(look.arrow));
    _arrow->setOffset(0, 0);  // placed, and turned, by its tip
    _ui = with(create<UIBox>(), {_borderBox, _arrow});
    _ui->setFixedSize(0, 0);
}

// The bubble is as wide as its longest line.
void MouseTipItem::showMessage() {
    _messageText->setText(_message);
    if (_textWidth <= 0) return;
    _messageText->setLineWidth(_textWidth);
    _messageText->setLineWidth(std::min(_textWidth, _messageText->getText2d().getTextField().textWidth() + LINE_SLACK));
}

void MouseTipItem::setPosition() {
    constexpr double ARROW_REACH = 11;  // from its tip to the bubble's edge
    const Placement& placement = PLACEMENTS[_direction];
    const Rectangle trigger = _triggerUI.lock()->getGlobalBounds();
    const Point anchor{trigger.x + trigger.width * _boundsScale.x * placement.anchor.x,
                       trigger.y + trigger.height * _boundsScale.y * placement.anchor.y};
    _ui->attachLeft(anchor.x);
    _ui->attachTop(anchor.y);

    const double width = _borderBox->getWidth();
    double left = placement.gap.x - width * placement.corner.x;
    if (_direction == TOP || _direction == BOTTOM) {
        left = std::max(std::min(left, Core::screenWidth - BUBBLE_MARGIN - width - anchor.x), BUBBLE_MARGIN - anchor.x);
    }
    _borderBox->attachLeft(left);
    _borderBox->attachTop(placement.gap.y - _borderBox->getHeight() * placement.corner.y);

    // Its foot lies on the bubble's edge, however wide the gap is.
    const Point tip = placement.gap * (1 - ARROW_REACH / std::hypot(placement.gap.x, placement.gap.y));
    _arrow->attachLeft(tip.x);
    _arrow->attachTop(tip.y);
    _arrow->rotation(placement.arrowDegrees);
}

void MouseTipItem::tick(double dt) {
    if (!_fadeAfter || platform::Clock::now() - *_openedAt <= *_fadeAfter) return;
    if (!_fade) _fade = GameTween::fromTo(1, 0, BUBBLE_FADE.count());
    _fade->tick(dt);
    _ui->alpha(_fade->getValue());
    if (_fade->isComplete()) signalRollOut.dispatch();
}

}  // namespace client::ui::panels::tip::mousetip

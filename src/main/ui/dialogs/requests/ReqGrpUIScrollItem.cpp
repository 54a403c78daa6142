/*
 * Builds an inbox row when the list first shows it, and turns touches into signals for its group.
 * A touch that stays nearly still ends as an accept; a push to the left slides the content and
 * uncovers the ignore button. The finger's events pass through pressedH(), followH() and
 * releasedH(), which share the pressed flag and the content's offset. tick() moves the slide and,
 * after closeItem(), shrinks the row until it reports that it is gone.
 */
#include "main/ui/dialogs/requests/ReqGrpUIScrollItem.h"

#include "main/Core.h"
#include "main/data/UserManager.h"
#include "main/fb/FriendPicture.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/requests/ReqGrpUIScrollItems.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::dialogs::requests {

using data::user::FbData;
using zel::gpustage::touch::TouchData;

namespace {

constexpr double PICTURE_SIZE = 42;
constexpr double GAP = 8;
constexpr double NAME_SIZE = 18;
constexpr double OPEN_WIDTH = 50;
constexpr double BACK_TIME = 0.1;  // seconds
constexpr double OPEN_TIME = 0.2;
constexpr double COLLAPSE_TIME = 0.4;
constexpr double TREMBLE = 10;  // that a tap may move: sideways in pixels, up and down in layout units
constexpr double FIRST_PUSH = 5;
constexpr double INACTIVE_ALPHA = 0.5;
constexpr std::uint32_t FILL = 0x4A1546;
constexpr std::uint32_t PRESSED_FILL = 0x74245E;

}  // namespace

// Whatever is neither a prize nor an invitation becomes a row of coins.
std::shared_ptr<ReqGrpUIScrollItemI> ReqGrpUIScrollItemI::create(std::shared_ptr<TextureGroup> textureGroup,
                                                                 Request request, double width) {
    const std::string& type = request->type;
    if (RequestType::isPrize(type)) {
        return base::create<ReqGrpUIScrollItemPrize>(std::move(textureGroup), std::move(request), width);
    }
    if (RequestType::isInvite(type)) {
        return base::create<ReqGrpUIScrollItemInvite>(std::move(textureGroup), std::move(request), width);
    }
    return base::create<ReqGrpUIScrollItemCoin>(std::move(textureGroup), std::move(request), width);
}

// Only the outer box is made here. The contents come from virtual methods, which would not reach
// the subclass from this constructor, so they wait for reset().
ReqGrpUIScrollItemI::ReqGrpUIScrollItemI(std::shared_ptr<TextureGroup> textureGroup, Request request, double width)
    : GridScrollItem(base::create<UIBox>(nullptr, ID + request->id)),
      _textureGroup(std::move(textureGroup)),
      _requests{request},
      _sender(Core::userManager->getUserData(request->senderUid)),
      _width(width),
      _row(std::static_pointer_cast<UIBox>(getUI())) {
    _row->setFixedSize(width, HEIGHT);
}

const IThemeHelper& ReqGrpUIScrollItemI::theme() {
    return Core::injector->getInstance<IThemeHelper>();
}

// The list is about to show it.
void ReqGrpUIScrollItemI::reset() {
    // The flag is set before build() runs, because redrawLine(), called from there, does nothing
    // without it.
    if (!std::exchange(_isBuilt, true)) build();
}

void ReqGrpUIScrollItemI::build() {
    _ignore = theme().picture("requests.Ignore");
    // Centres the button in the strip that the slide uncovers: a picture 30 wide gets (50 - 30) /
    // 2 = 10 on each side.
    _ignore->attachRight((OPEN_WIDTH - _ignore->getWidth()) / 2);
    _ignore->id = "InboxIgnore";
    _ignoreButton = base::create<BaseButton>(_ignore->getDisplay());
    _ignoreButton->signalClicked.add(this, [this] {
        if (!isRemoved) signalIgnoreClicked.dispatch(*this);
    });

    _pressedFill = UIHelper::createSolidFill(_textureGroup, PRESSED_FILL);
    _rightPart = createRightPart();
    _rightPart->setGap(GAP);
    _rightPart->attachRight(GAP);
    const auto picture = base::create<FriendPicture>(_sender, _textureGroup, PICTURE_SIZE);
    picture->attachLeft(GAP);
    _lineBox->attachLeft(PICTURE_SIZE + 2 * GAP);
    _content->setFixedSize(_width, HEIGHT - 2);  // a line of the list shines through between two rows
    with(_content, {UIHelper::createSolidFill(_textureGroup, FILL), _pressedFill, picture, _lineBox, _rightPart});
    with(_row, {_ignore, _content});
    // From here the row takes its starting state; setActive() repeats what may have been set
    // before the row was built.
    setPressed(false);
    showIgnoreButton(false);
    setActive(_isActive);
    clip();
    redrawLine();
    _sender.getFbData().signalUpdated.add(this, [this] { redrawLine(); });

    Container2d& surface = *_content->getContainer();
    surface.setTounchBounds(Rectangle{0, 0, _width, HEIGHT});
    surface.setTouch(true, false);
    surface.signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::DOWN && !isRemoved) pressedH(event);
    });
    _finger->signalMoved.add(this, &ReqGrpUIScrollItemI::followH);
    _finger->signalLifted.add(this, &ReqGrpUIScrollItemI::releasedH);
}

void ReqGrpUIScrollItemI::redrawLine() {
    // Without a first name the line stays empty; the signal that the sender's data was updated
    // calls this again.
    if (!_isBuilt || !_sender.getFbData().hasData(FbData::FIRST_NAME)) return;
    _lineBox->removeChildren();
    // Needs the right part to be in place, as its width counts. In a row 400 wide with a right
    // part of 60, the line gets 400 - 42 - 60 - 40 = 258.
    _lineBox->addChild(createLine(_width - PICTURE_SIZE - _rightPart->getWidth() - 5 * GAP));
}

std::shared_ptr<UIObject> ReqGrpUIScrollItemI::createLine(double room) {
    // Escaped, so that markup characters in a name show as they are.
    return createText(base::text::escapeMarkup(_sender.getFbData().getFullName()), NAME_SIZE, Palette::CREAM, room);
}

std::shared_ptr<UIText> ReqGrpUIScrollItemI::createText(const std::string& label, double size, std::uint32_t color,
                                                        double fitWidth) const {
    const auto text = base::create<UIText>(_textureGroup);
    text->setFormat(TextStyle(FontCore::razevudEzar, size, color).getFormat(), *FontCore::razevudEzar);
    // A width of 0 or less means no limit, so the text is then not shortened.
    if (fitWidth > 0) text->setFitMode(UIText::DOT_FIT, fitWidth);
    text->setText(label);
    return text;
}

void ReqGrpUIScrollItemI::setActive(bool active) {
    _isActive = active;
    _content->alpha(active ? 1 : INACTIVE_ALPHA);
}

void ReqGrpUIScrollItemI::setPressed(bool pressed) {
    _isPressed = pressed;
    _pressedFill->setVisible(pressed);
}

void ReqGrpUIScrollItemI::showIgnoreButton(bool shown) {
    _ignore->setVisible(shown);
}

void ReqGrpUIScrollItemI::pressedH(const SwipeEvent& event) {
    _finger->hold(event);
    // Stops a slide that is still running, so that it does not pull the content away from under
    // the finger.
    _slide.reset();
    _offsetAtDown = _offset;
    // Only a closed row can be pressed, so a tap on one that is pushed aside does not accept.
    if (_offset == 0) setPressed(true);
}

void ReqGrpUIScrollItemI::followH(const SwipeEvent& event) {
    const TouchData& touch = event.getTouchData();
    const Point pushed = touch.getStartDelta();  // against the motion
    const std::string direction = touch.getDirection();
    if (direction == TouchData::DIRECTION_HORIZONTAL_RIGHT_LEFT) {
        if (std::abs(pushed.x) < FIRST_PUSH) return;
        setPressed(false);
        showIgnoreButton(true);
        // Measured from where the content stood at touch down. At a scale of 2, a push of 40
        // pixels from 0 places it at -20; the minimum keeps it from moving right of its place.
        placeContent(std::min(0.0, _offsetAtDown - pushed.x / Core::dpiScale));
    } else if (_offset < 0 && direction == TouchData::DIRECTION_HORIZONTAL_LEFT_RIGHT) {
        // The way back does not follow the finger: the content slides home by itself.
        slideTo(0, BACK_TIME);
    } else if (std::abs(pushed.x) >= TREMBLE || std::abs(pushed.y) / Core::dpiScale >= TREMBLE) {
        // Once the finger has strayed this far, lifting it no longer accepts, even if it returns
        // to where it began.
        setPressed(false);
    }
}

void ReqGrpUIScrollItemI::releasedH() {
    // The flag is still set only if no movement has cleared it, which makes this a tap. It is
    // cleared before the signal goes out, as the listener may start the collapse.
    if (std::exchange(_isPressed, false)) {
        setPressed(false);
        return signalAcceptClicked.dispatch(*this);
    }
    // Half open does not stay: from -30 the content slides back to 0, while from -70 it settles at
    // -50 with the button in view.
    if (_offset > -OPEN_WIDTH) {
        slideTo(0, BACK_TIME);
    } else {
        slideTo(-OPEN_WIDTH, OPEN_TIME);
    }
}

void ReqGrpUIScrollItemI::slideTo(double offset, double seconds) {
    if (_offset != offset) _slide = GameTween::fromTo(_offset, offset, seconds);
}

void ReqGrpUIScrollItemI::placeContent(double offset) {
    _offset = offset;
    _content->setOffset(offset, 0);
    // The button is hidden only once the content is fully back, so it stays visible throughout the
    // slide.
    if (offset == 0) showIgnoreButton(false);
}

void ReqGrpUIScrollItemI::clip() {
    // The contents keep their size and are merely cut off at the current height, which getHeight()
    // reports to the list as well. The lower bound keeps the rectangle from turning negative.
    _row->getContainer()->setScissorRectangle(Rectangle{0, 0, _width, std::max(0.0, _height)});
}

void ReqGrpUIScrollItemI::closeItem() {
    _finger->letGo();
    // From now on new touches and clicks on the ignore button are disregarded, and the group
    // leaves the row out of its count.
    isRemoved = true;
    _collapse = GameTween::fromTo(HEIGHT, 0, COLLAPSE_TIME, TweenFcn::inOutQuad);
}

void ReqGrpUIScrollItemI::tick(double dt) {
    if (_slide) {
        _slide->tick(dt);
        placeContent(_slide->getValue());
        if (_slide->isComplete()) _slide.reset();
    }
    if (!_collapse) return;
    _collapse->tick(dt);
    // The height falls from 50 to 0 and passes 25 after 0.2 of the 0.4 seconds.
    _height = _collapse->getValue();
    clip();
    if (!_collapse->isComplete()) return;
    // Cleared before the signal, so that the end is reported once. The dispatch comes last because
    // its listener takes the row off the list.
    _collapse.reset();
    signalHideComplete.dispatch(*this);
}

}  // namespace client::ui::dialogs::requests

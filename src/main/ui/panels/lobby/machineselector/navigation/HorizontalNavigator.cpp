/*
 * Turns touches, arrow clicks and page numbers into slides of the lobby view. Each way of turning
 * picks the new page at once and ends in doScroll, which starts a tween; tick moves the view along
 * it, and redraw then refills the pages and puts the position back to 1. The presence of
 * _scrollTween marks a running slide for all of them, while _swiping marks a drag that may still
 * turn the page. start has to come before any turn, since it reads the number of pages.
 */
#include "main/ui/panels/lobby/machineselector/navigation/HorizontalNavigator.h"

#include "main/Core.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::panels::lobby::machineselector::navigation {

namespace {

using zel::gpustage::touch::TouchData;

// Position of the current page; 0 is the page before it and 2 the page after.
constexpr double HOME = 1;
constexpr double SLIDE_SECONDS = 0.7;  // at a speed of 1
constexpr double FINGER_SPEED = 1.5;
constexpr double BUTTON_SPEED = 2;

constexpr double TOUCH_BAND = 700;
constexpr double MOST_DRAG = 0.2;  // of the screen's width; beyond it the page turns
constexpr double LEAST_DRAG = 8;
constexpr double LEAST_FLICK_PIXELS = 20;
constexpr auto LONGEST_FLICK = 500ms;

}  // namespace

HorizontalNavigator::HorizontalNavigator(ILobbyView& lobbyView, const IThemeHelper& theme,
                                         const std::shared_ptr<TextureGroup>& textureGroup)
    : _lobbyView(lobbyView),
      _navigatorButtons(create<HorizontalButtons>(theme, textureGroup)),
      _pageSwitchButtons(create<PageSelectionButtons>(theme, textureGroup)) {}

void HorizontalNavigator::setUp() {
    addChild(_touchArea);
    addChild(_navigatorButtons);
    addChild(_pageSwitchButtons);
    _touchArea->getContainer()->setTouch(true, false);
    _touchArea->getContainer()->signalTouch.add(this, &HorizontalNavigator::touchH);
    // The stage hears of a release first, and wherever it happens.
    Core::gpuStage->getRootContainer().signalTouch.add(this, &HorizontalNavigator::flickH);
    _navigatorButtons->signalTurn.add(this, &HorizontalNavigator::arrowH);
    _pageSwitchButtons->signalPageChosen.add(this, &HorizontalNavigator::switchPage);
    resize(Core::screenWidth);
}

void HorizontalNavigator::resize(double width) {
    setFixedSize(width, Core::screenHeight);
    _touchArea->setFixedWidth(width);
    _touchArea->getContainer()->setTounchBounds(Rectangle{0, -TOUCH_BAND / 2, width, TOUCH_BAND});
    _pageSwitchButtons->resize();
}

void HorizontalNavigator::start() {
    _numberOfPages = _lobbyView.getNumberOfPages();
    // With 3 pages left, page 5 becomes 3; with none, the outer max still gives 1.
    _currentPage = std::max(1, std::min(_currentPage, _numberOfPages));
    _swiping = false;
    // Comes before redraw, which marks the current page on toggles that may just have been made.
    _pageSwitchButtons->start(_numberOfPages);
    redraw();
}

void HorizontalNavigator::tick(double dt) {
    _movedThisFrame = false;
    if (!_scrollTween) return;
    _scrollTween->tick(dt);
    _lobbyView.updateMachineBoxPosition(_scrollTween->getValue());
    if (_scrollTween->isComplete()) redraw();
}

void HorizontalNavigator::redraw() {
    _lobbyView.fillPagesWithMachines(_currentPage);
    _lobbyView.updateMachineBoxPosition(HOME);
    _lobbyView.setResting(true);
    updateButtons();
    // Comes last, so that whoever hears of the slide's end finds pages and buttons up to date.
    setScrollTween(std::nullopt);
}

void HorizontalNavigator::updateButtons() {
    _pageSwitchButtons->updatePageSwitchButtons(_currentPage);
    _navigatorButtons->updateScrollButtons(_currentPage, _numberOfPages);
}

void HorizontalNavigator::setScrollTween(std::optional<GameTween> tween) {
    _scrollTween = tween;
    Log::debug(this, "setting scrollTween : ", tween.has_value());
    scrollingSignal.dispatch(tween.has_value());
}

void HorizontalNavigator::doScroll(double position, double speed) {
    _swiping = false;
    _lobbyView.setResting(false);
    updateButtons();
    // Starts from where the finger left the view, so a drag runs on without a jump; at speed 2 the
    // slide takes 0.35 seconds.
    setScrollTween(GameTween::fromTo(_lobbyView.getScrollPosition(), _lobbyView.clampedPosition(position),
                                     SLIDE_SECONDS / speed, TweenFcn::easeOutSine));
}

bool HorizontalNavigator::turnPage(int direction, double speed) {
    const int page = _currentPage + direction;
    if (page < 1 || page > _numberOfPages) return false;
    _currentPage = page;
    doScroll(HOME + direction, speed);
    return true;
}

void HorizontalNavigator::arrowH(int direction) {
    if (!_scrollTween) turnPage(direction, BUTTON_SPEED);
}

// However far it is, it looks like the next page.
void HorizontalNavigator::switchPage(int pageNumber) {
    if (pageNumber < 1 || pageNumber > _numberOfPages || pageNumber == _currentPage) return;
    // Finishes a running slide at once, so the new one starts from position 1.
    if (_scrollTween) redraw();
    // From page 2 to 6, exchange gives back 2, so 6 is ahead; the view aims for position 2, and
    // redraw then fills around page 6.
    const bool isAhead = pageNumber > std::exchange(_currentPage, pageNumber);
    isAhead ? _lobbyView.warpRightPage(pageNumber) : _lobbyView.warpLeftPage(pageNumber);
    doScroll(HOME + (isAhead ? 1 : -1), BUTTON_SPEED);
}

void HorizontalNavigator::touchH(const SwipeEvent& event) {
    if (_scrollTween) return;
    switch (event.getType()) {
        case SwipeEvent::DOWN:
            _swiping = true;
            _lobbyView.setResting(false);
            break;
        case SwipeEvent::MOVE:
            // Further moves in the same frame are dropped; tick clears the flag, so it has to run
            // even while nothing slides.
            if (!std::exchange(_movedThisFrame, true)) dragH(event);
            break;
        case SwipeEvent::UP:
        case SwipeEvent::OUT:
            dragH(event);
            break;
        default:
            break;
    }
}

void HorizontalNavigator::dragH(const SwipeEvent& event) {
    if (!_swiping) return;
    const double way = event.getTouchData().getStartDelta().x / Core::dpiScale;  // to the left
    const double drag = way / Core::screenWidth;
    // On a screen 1000 wide, 250 to the left is 0.25 and turns to the next page; on the last page
    // turnPage refuses, and the view is held at 1.2.
    if (std::abs(drag) > MOST_DRAG && turnPage(drag > 0 ? 1 : -1, FINGER_SPEED)) return;
    _lobbyView.updateMachineBoxPosition(HOME + std::clamp(drag, -MOST_DRAG, MOST_DRAG));
    if (event.getType() == SwipeEvent::MOVE) return;

    // A release after a way of 8 or more slides back; a smaller one settles at once, without a
    // tween.
    if (std::abs(way) >= LEAST_DRAG) return doScroll(HOME, FINGER_SPEED);
    _swiping = false;
    _lobbyView.updateMachineBoxPosition(HOME);
    _lobbyView.setResting(true);
}

void HorizontalNavigator::flickH(const SwipeEvent& event) {
    if (!_swiping || event.getType() != SwipeEvent::UP) return;
    const TouchData& touch = event.getTouchData();
    // A quick swipe turns the page even when it is shorter than a fifth of the screen. The slide
    // it starts clears _swiping and sets the tween, so touchH ignores the same release afterwards.
    if (std::abs(touch.getStartDelta().x) < LEAST_FLICK_PIXELS || touch.getDuration() >= LONGEST_FLICK) return;
    const std::string direction = touch.getDirection();
    if (direction == TouchData::DIRECTION_HORIZONTAL_RIGHT_LEFT) turnPage(1, FINGER_SPEED);
    if (direction == TouchData::DIRECTION_HORIZONTAL_LEFT_RIGHT) turnPage(-1, FINGER_SPEED);
}

}  // namespace client::ui::panels::lobby::machineselector::navigation

/*
 * Puts a background, a border, a close button and a title around some content, and fits the whole
 * to the screen. initialiseChrome() has to come first, since it sets the content, the size mode
 * and the style contexts that the other methods read. A CONTENT dialog is as large as what it
 * holds and is scaled down by processBounds(); the others take their size from the screen, renewed
 * by resizeH(). A dialog that flattens is flattened from endOpen() to startClose().
 */
#include "main/ui/dialogs/ChromeUIDialog.h"

#include "base/ClassName.h"
#include "main/Core.h"

namespace client::ui::dialogs {

namespace {

constexpr double INSET_SHARE = 0.88;
constexpr double EMBLEM_RISE = 34;          // above the frame
constexpr double EMBLEM_ROOM = 50;          // inside it
constexpr double EMBLEM_FRAME_WIDTH = 320;  // at least
constexpr double OVERHANG = 26;             // of the close button and the corners, at each side
constexpr double RISE = 20;                 // of the title's ribbon, above the frame
constexpr double SHADE_ALPHA = 0.6;         // velvet has to stand out from velvet

}  // namespace

ChromeUIDialog::ChromeUIDialog() {
    setModalAlpha(SHADE_ALPHA);
}

void ChromeUIDialog::initialiseChrome(std::shared_ptr<UIObject> contentUI, ChromeOptions options) {
    _contentUI = std::move(contentUI);
    _size = options.size;
    _shrinks = options.shrinks;
    // Needs _size from above, and has to come before the calls to the theme, which are given these
    // contexts.
    takeContexts(options.contexts);

    _backgroundUI->setFillMode();
    if (options.background) {
        options.background->createBackground(*_backgroundUI);
    } else {
        themeHelper().createBackground(*_backgroundUI, _dialogStyleContexts);
    }
    _borderUI = createBorder();
    _closeButton = themeHelper().getCloseButton(_textureGroup, _dialogStyleContexts, base::className(*this) + "-CLOSE");
    _closeButton->signalClicked.add(this, &ChromeUIDialog::closeButtonClickedH);
    setCloseEnabled(options.hasCloseButton);
    addContent(options.attach);
    _titleUIWrap->attachTop();

    // The background goes in first, to lie beneath the rest, and the title last, to lie on top.
    with(_chromeUI, {_backgroundUI, _borderUI, _closeButton->getUI(), _sizeControl, _paddingUI, _titleUIWrap});
    if (!options.emblem.empty()) addEmblem(options.emblem);
    initialisePopup(_chromeUI, options.zooms);
    // Gives the size control its first size. A CONTENT dialog leaves it alone and grows with its
    // content.
    if (_size != ChromeOptions::CONTENT) resizeH();
}

void ChromeUIDialog::takeContexts(const StyleContexts& contexts) {
    const bool isFullScreen = _size == ChromeOptions::FULL_SCREEN;
    const auto own = isFullScreen ? StyleContextTypes::DIALOG_FULLSCREEN : StyleContextTypes::DIALOG;
    // A full screen dialog whose contexts already name its type keeps them as they are; otherwise
    // the type is put in front.
    _dialogStyleContexts = isFullScreen && contexts.contains(own) ? contexts : StyleContexts{own} + contexts;
}

void ChromeUIDialog::addContent(UIObject::Align attach) {
    // Here the size control decides how large the frame is, so the content must not widen it.
    if (_size != ChromeOptions::CONTENT) _contentUI->setIgnoreSize();
    _paddingUI->setPadding(themeHelper().getDialogHorizontalPadding(_dialogStyleContexts),
                           themeHelper().getDialogVerticalPadding(_dialogStyleContexts));
    _paddingUI->addChild(_contentUI);
    if (attach == UIObject::LEFT) _paddingUI->attachLeft();
    if (attach == UIObject::RIGHT) _paddingUI->attachRight();
    if (attach == UIObject::TOP) _paddingUI->attachTop();
    if (attach == UIObject::BOTTOM) _paddingUI->attachBottom();
}

void ChromeUIDialog::addEmblem(std::string_view name) {
    const auto emblem = themeHelper().picture("dialogs.emblem." + std::string(name));
    emblem->setIgnoreSize(false, true);
    emblem->attachTop(-EMBLEM_RISE);
    // The spacer keeps the frame at least 320 wide, however narrow the content is.
    with(_chromeUI, {create<UISpacer>(EMBLEM_FRAME_WIDTH), emblem});
    // The emblem stands 34 above the frame, so moving everything down by half of that, 17, keeps
    // the two together in the middle.
    _chromeUI->setOffset(0, EMBLEM_RISE / 2);
    _paddingUI->setPaddingT(EMBLEM_ROOM);
}

std::shared_ptr<UIBox> ChromeUIDialog::createBorder() {
    const auto border = create<UIBox>();
    border->setFillMode();
    themeHelper().createBorder(*border, _dialogStyleContexts);
    return border;
}

void ChromeUIDialog::shrinkContent() {
    constexpr double EDGES = 20;  // of the frame
    // Only ever shrinks. On a screen of 1000 by 700, content of 1225 by 600 gets min(1, 980 /
    // 1225, 680 / 600) = 0.8.
    const double scale = std::min({1.0, (Core::screenWidth - EDGES) / _contentUI->getWidth(),
                                   (Core::screenHeight - EDGES) / _contentUI->getHeight()});
    _paddingUI->setScale(scale, scale);
    // Moves the box by half of what the scaling takes away, so that its middle stays in place: at
    // 0.8, a width of 1300 gives 130.
    _paddingUI->setOffset(_paddingUI->getWidth() * (1 - scale) / 2, _paddingUI->getHeight() * (1 - scale) / 2);
}

void ChromeUIDialog::resizeH() {
    if (_shrinks) shrinkContent();
    if (_size != ChromeOptions::CONTENT) _sizeControl->setFixedSize(fullScreenSize().x, fullScreenSize().y);
    // Comes last, so that the base class finds the new scale and size.
    PopupDialog::resizeH();
}

void ChromeUIDialog::processBounds() {
    PopupDialog::processBounds();
    // It may hold more than was planned, and after a resize the screen may be smaller than any that it was made for.
    if (_size == ChromeOptions::CONTENT) {
        // What sticks out of the frame is counted in: a dialog 948 wide needs 948 + 2 * 26 = 1000,
        // so bounds 900 wide allow 0.9 at most. It is not enlarged beyond 1.
        setFit(std::min({1.0, _bounds.width / (getWidth() + 2 * OVERHANG), _bounds.height / (getHeight() + 2 * RISE)}));
    }
}

void ChromeUIDialog::endOpen() {
    PopupDialog::endOpen();
    // Asks again whether it is open, in case the base call has led to a close: flattening would
    // then come after startClose() had undone it.
    if (_flattens && isOpen()) _chromeUI->getContainer()->flatten();
}

void ChromeUIDialog::startClose(bool animated) {
    // Undone before the base class starts to close, so that the closing works on the separate
    // parts.
    if (_flattens) _chromeUI->getContainer()->unflatten();
    PopupDialog::startClose(animated);
}

Point ChromeUIDialog::fullScreenSize() const {
    // On a screen 1000 wide an INSET dialog gets 880. A CONTENT dialog counts as the full screen
    // here, which gives the limits below a meaning for it too.
    const double share = _size == ChromeOptions::INSET ? INSET_SHARE : 1;
    return {Core::screenWidth * share, Core::screenHeight * share};
}

double ChromeUIDialog::borderEdge() const {
    return themeHelper().getDialogBorderEdgeSize(_dialogStyleContexts);
}

double ChromeUIDialog::frameAndPadding() const {
    // Both sides together: a padding of 30 and an edge of 10 make 80.
    return 2 * (themeHelper().getDialogHorizontalPadding(_dialogStyleContexts) + borderEdge());
}

double ChromeUIDialog::getMaxInnerConentWidth() const {
    return fullScreenSize().x - frameAndPadding();
}

double ChromeUIDialog::getMaxInnerConentHeight() const {
    // Uses the height that the title has now, so the result changes if the title is filled later.
    return fullScreenSize().y - frameAndPadding() - _titleUIWrap->getHeight();
}

}  // namespace client::ui::dialogs

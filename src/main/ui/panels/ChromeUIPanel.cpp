/*
 * Stacks content, background, border and close button into one panel, and ties its visibility to a
 * reference button and the click catcher. show() and hide() mirror each other: the button
 * disappears while the panel is open, and the panel enters the shared layer and leaves it again. A
 * click on the close button goes through a virtual handler, which hides the panel unless a
 * subclass overrides it.
 */
#include "main/ui/panels/ChromeUIPanel.h"

#include "main/Gui.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/dialogs/IBackgroundProvider.h"
#include "main/ui/panels/ClickCatcher.h"

namespace client::ui::panels {

ChromeUIPanel::ChromeUIPanel(std::shared_ptr<UIObject> content, TextureGroup& textureGroup,
                             const IThemeHelper& themeHelper, const Options& options)
    : BasePanel(create<UIBox>()),
      _themeHelper(themeHelper),
      _contentUI(std::move(content)),
      _closeButton(themeHelper.getCloseButton(sharedFrom(&textureGroup), {StyleContextTypes::CHROME_PANEL})),
      _refButton(options.refButton),
      _useClickCatcher(options.useClickCatcher) {
    constexpr double PADDING = 15;
    _backgroundUI->setFillMode();
    if (options.backgroundProvider) {
        options.backgroundProvider->createBackground(*_backgroundUI);
    } else {
        themeHelper.createBackground(*_backgroundUI, {StyleContextTypes::CHROME_PANEL});
    }
    _paddingUI->setPadding(PADDING);
    _borderUI->setFillMode();
    themeHelper.createBorder(*_borderUI);
    _closeButton->signalClicked.add(this, [this] { closeButtonClickedH(); });

    // The order of the children matters: the background comes first, and the close button after
    // the content and border that it shares the box with.
    BasePanel::getUI()->addChild(
        with(_chromeUI, {_backgroundUI, with(_paddingUI, {_contentUI}), _borderUI, _closeButton->getUI()}));
}

void ChromeUIPanel::show() {
    // The button is held weakly: if none was given, or it is gone by now, this step is skipped.
    if (const auto button = _refButton.lock()) button->setVisible(false);
    if (_useClickCatcher) Gui::clickCatcher->showInternalPanel(*this);
    BasePanel::show();
}

void ChromeUIPanel::hide() {
    const Hold hold(*this);
    if (const auto button = _refButton.lock()) button->setVisible(true);
    // Hiding can happen while there is no click catcher, hence the test. Removal hides the whole
    // layer, along with anything else in it.
    if (_useClickCatcher && Gui::clickCatcher) Gui::clickCatcher->removeInternalPanel(*this);
    BasePanel::hide();
}

void ChromeUIPanel::setCloseEnabled(bool enabled) {
    _closeButton->setVisible(enabled);
}

}  // namespace client::ui::panels

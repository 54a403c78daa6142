/*
 * Runs the start-up splash. initialise() creates the content, processBounds() fits it to the
 * screen, and tick() chooses between the status line with its moving dots and the bar. Progress is
 * passed straight on to the content, also while the bar is hidden.
 */
#include "main/ui/dialogs/logo/AbstractLogoLoadingDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/dialogs/logo/LogoLoadingContent.h"

namespace client::ui::dialogs::logo {

namespace {

constexpr int DOT_STEPS = 5;  // the first two show no dot

}  // namespace

void AbstractLogoLoadingDialog::setProgress(double progress) {
    if (_content) _content->setPercent(progress);
}

void AbstractLogoLoadingDialog::initialise() {
    // Must come before the content is created, which dereferences it.
    _bgTextureGroup = Gui::guiTextureGroup;
    _content = createLogoLoadingContent();
    initialiseDisplay(_content->getDisplay());
}

std::unique_ptr<ILogoLoadingContent> AbstractLogoLoadingDialog::createLogoLoadingContent() {
    return std::make_unique<LogoLoadingContent>(_textureGroup, *_bgTextureGroup);
}

void AbstractLogoLoadingDialog::processBounds() {
    // The height fills the screen and the width is centred. A picture wider than the screen gets a
    // negative x and loses as much on the left as on the right.
    const double scale = _bounds.height / _content->getHeight();
    _display->setScale(scale, scale);
    _display->setPosition((_bounds.width - _content->getWidth() * scale) / 2, 0);
}

void AbstractLogoLoadingDialog::tick(double dt) {
    GameDialog::tick(dt);
    _content->tick(dt);
    // It also runs while the boot variables are missing: if they come after 15 seconds, the bar
    // shows at once.
    _totalTime += dt;
    if (Core::bootVars.isMissing()) {
        updateTheLoadingMessage(dt);
    } else if (_totalTime < SECONDS_BEFORE_BAR_SHOWS) {
        updateTheLoadingMessage(dt);
        _content->hideBar();
    } else {
        _content->showBar();
        _content->setStatus("");
    }
}

void AbstractLogoLoadingDialog::updateTheLoadingMessage(double dt) {
    _dotTimer += dt;
    if (_dotTimer > DOT_INCREMENT_SECONDS) {
        _dotTimer = 0;
        _dotCount = (_dotCount + 1) % DOT_STEPS;
    }
    // Counts 0 and 1 add nothing, 2 to 4 add one to three dots. As _status has a dot of its own,
    // the line grows from one dot to four and starts again.
    _content->setStatus(_status + std::string(static_cast<std::size_t>(std::max(0, _dotCount - 1)), '.'));
}

void AbstractLogoLoadingDialog::destroy() {
    // It is null if the dialog goes before initialise().
    if (_content) _content->destroy();
    GameDialog::destroy();
}

}  // namespace client::ui::dialogs::logo

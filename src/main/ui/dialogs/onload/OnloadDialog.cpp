/*
 * Shows a server message with a Continue button and, for a positive amount, a coin picture and a
 * delayed swarm of coins.
 */
#include "main/ui/dialogs/onload/OnloadDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::ui::dialogs::onload {

void OnloadDialog::initialise() {
    enableDefaultClose();
    const auto content = column(12, {text(_message, 20, CREAM, 480), mainButton(local("Continue"), closing())});
    if (_coinAmount > 0) {
        content->addChild(create<UIQuad>(textures::DrawnAsset::quad("EndFreeSpinStackA", *_textureGroup)), 0);
        // The negative height, between picture and message, draws the two 54 closer together.
        content->addChild(create<UISpacer>(0, -54), 1);
        _swarmTimer.once(800ms, [] { Gui::iconSwarm->coinSwarm(); });
    }
    initialiseChrome(content, {.hasCloseButton = false});
}

void OnloadDialog::destroy() {
    // A dialog destroyed within the 800 ms starts no swarm.
    _swarmTimer.stop();
    ChromeUIDialog::destroy();
}

}  // namespace client::ui::dialogs::onload

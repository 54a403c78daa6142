// The layers above the screens, and the order in which all that is shown is ticked and laid out.
#include "main/AppMain.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/Login.h"
#include "main/background/IBgUIBox.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client {

void AppMain::initMainUI() {
    _login->hasMainUI = true;
    _forLogin.hold(Gui::hudPanelOverlay, create<UIBox>()).setFixedSize(Core::screenWidth, Core::screenHeight);
    addLayer(sharedFrom(Gui::hudPanelOverlay));
}

void AppMain::addLayer(std::shared_ptr<UIObject> layer) {
    _layers.push_back(layer);
    _rootBox->addChild(std::move(layer));
}

void AppMain::clearRootBox() {
    for (const auto& layer : std::exchange(_layers, {})) layer->remove();
}

// Any of these may restart the game, so each field is read when its turn comes.
void AppMain::tick(double /*dt*/) {
    if (Core::runtimeErrorPause) return;
    if (!isPreloaded()) checkPreloadComplete();
}

void AppMain::resize() {
    Core::dialogEngine->setBounds({0, 0, Core::screenWidth, Core::screenHeight});
    if (Gui::hudPanelOverlay) Gui::hudPanelOverlay->setFixedSize(Core::screenWidth, Core::screenHeight);
    if (Gui::bgUIObject) Gui::bgUIObject->resizeH();
}

}  // namespace client

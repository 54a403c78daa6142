/*
 * Blocks touches on the whole stage except in containers named by id, and takes that block away
 * again.
 */
#include "main/cheststutorial/TouchLimit.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "zel/gpustage/GpuStage.h"

namespace client::cheststutorial {

void TouchLimit::set(std::vector<std::string> allowed) {
    for (const char* always :
         {Gui::CONTAINER_ID_FULLSCREEN_BUTTON, Gui::CONTAINER_ID_SETTINGS_BUTTON, Gui::CONTAINER_ID_FBCONNECT_BUTTON}) {
        allowed.emplace_back(always);
    }
    Container2d& root = Core::gpuStage->getRootContainer();
    // The former limit goes first, so that set can be called again and again and only the newest
    // list counts.
    root.restoreTempBlockTouch();
    root.tempDisableTouch(allowed);
    // Comes after the block on the root, to free the dialogs from it.
    Core::dialogEngine->getDisplay()->restoreTempBlockTouch();
}

void TouchLimit::lift() {
    Container2d& root = Core::gpuStage->getRootContainer();
    root.restoreTempBlockTouch();
    root.removeDarkening();
    root.invalidateFlattenChildren();
}

}  // namespace client::cheststutorial

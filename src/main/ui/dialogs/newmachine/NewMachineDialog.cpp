/*
 * Offers a newly unlocked machine and handles the reply. Both buttons and the close button end in
 * answer(), which logs the choice, closes the dialog and, on a yes, loads the machine. The close
 * button counts as a no.
 */
#include "main/ui/dialogs/newmachine/NewMachineDialog.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/HostessLayer.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::dialogs::newmachine {

void NewMachineDialog::initialise() {
    Core::sfxEngine->playQuickSfx(vq::sfx::CometWoosh);
    const auto buttons = row(10, {mainButton(local("Yes, try now"), [this] { answer(true); }),
                                  cancelButton(local("No, try later"), [this] { answer(false); })});
    const auto content =
        column(18, {heading(local("Congratulations!")), text(local("You have unlocked\na new machine!"), 26),
                    text(local("Try the new machine now?"), 20, ACCENT), buttons});
    initTitleDialog(themeHelper().styled(content, UIObjectIDs::NEW_MACHINE_BOX), "NEW MACHINE!",
                    {.hasCloseButton = true});
    _chromeUI->addChild(createHostessLayer(*_textureGroup, {getInnerBorderWidth(), getInnerBorderHeight()}));
}

void NewMachineDialog::answer(bool triesNow) {
    // The choice is sent as the text "true" or "false", not as a boolean.
    Core::analyticsManager->logEvent("machine_unlock", Value::object({{"machine_id", _themeData->getIdName()},
                                                                      {"exits_machine", triesNow ? "true" : "false"}}));
    // This copy shares ownership of the data, so the load below does not depend on the dialog's
    // member after close().
    const auto themeData = _themeData;
    close();
    if (triesNow) Core::app->loadNewMachine(themeData);
}

}  // namespace client::ui::dialogs::newmachine

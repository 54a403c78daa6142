#include "main/ui/dialogs/newmachine/NewMachineDialog.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/AssetGenerator.h"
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
    addHostess();
}

// She may reach out over the frame's upper and left edges, and sinks into its shade below.
void NewMachineDialog::addHostess() {
    constexpr double REACH = 120;
    const auto hostess = Core::zinniaGenerator->getAsset(
        "HostGraphicPresentingA", *_textureGroup,
        {.filters = {platform::drawing::DropShadowFilter{.color = 0x2B0A24, .alpha = 0.7, .blurX = 24, .blurY = 24}},
         .overlay = create<textures::DrawnAsset>("HostShadeA"),
         .mask = nullptr});
    const auto layer = create<UIBox>();
    layer->setFillMode(true, true);
    layer->addChild(themeHelper().styled(hostess, UIObjectIDs::NEW_MACHINE_HOST));
    _chromeUI->addChild(layer);
    const double edge = themeHelper().getDialogBorderEdgeSize();
    layer->getContainer()->setScissorRectangle(
        Rectangle{edge - REACH, edge - REACH, getInnerBorderWidth() + REACH, getInnerBorderHeight() + REACH});
}

void NewMachineDialog::answer(bool triesNow) {
    Core::analyticsManager->logEvent("machine_unlock", Value::object({{"machine_id", _themeData->getIdName()},
                                                                      {"exits_machine", triesNow ? "true" : "false"}}));
    const auto themeData = _themeData;
    close();
    if (triesNow) Core::app->loadNewMachine(themeData);
}

}  // namespace client::ui::dialogs::newmachine

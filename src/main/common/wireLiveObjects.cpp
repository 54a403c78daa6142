/*
 * Registers functions instead of objects, so that a request is answered with whatever is current
 * at that moment. Some look up an object that the injector already knows by another name; others
 * read the pointers in Gui.
 */
#include "Vocabulary.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/AppMain.h"
#include "main/textures/GlobalGuiTextureGroup.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "zel/debug/TextDebugger.h"
#include "zel/ui/dialog/IDialogEngine.h"

namespace client {

// Second names of objects, and what is replaced while the program runs: asked for anew at every request.
void wireLiveObjects(Wiring& w) {
    // Captures the injector and not the Wiring, since it runs long after this call has returned.
    // The injector must outlive such requests.
    const auto dialogEngine = [&injector = w.injector]() -> ui::dialogs::CHDialogEngine& {
        return injector.getInstance<ui::dialogs::CHDialogEngine>();
    };
    w.provide<zel::ui::dialog::DialogEngine>(dialogEngine);
    w.provide<IDialogEngine>(dialogEngine);
    // The cast is not checked at run time: Gui::guiTextureGroup must really point to a
    // GlobalGuiTextureGroup.
    w.provide<textures::GlobalGuiTextureGroup>(
        [] { return static_cast<textures::GlobalGuiTextureGroup*>(Gui::guiTextureGroup); });
    w.provide<IAppMain>([&injector = w.injector]() -> IAppMain& { return injector.getInstance<AppMain>(); });
    // Reads the pointer at the request; a copy taken here would go stale once the panel is
    // replaced.
    w.provide<ui::panels::coinswarm::IconSwarmPanel>([] { return Gui::iconSwarm; });
    w.provide<::machine::fountain::MachineFountainOverlay>([] { return Gui::fountainOverlay; });
    w.provide<ui::panels::tip::mousetip::MouseTipManagerPanel>([] { return Gui::mouseTip; });
    w.provide<ui::panels::tip::touchtip::TouchTipManagerPanel>([] { return Gui::touchTip; });
    // The return type is written out because a lambda would otherwise return by value and not by
    // reference.
    w.provide<zel::debug::Debugger>([]() -> zel::debug::Debugger& { return zel::debug::Debugger::instance(); });
}

}  // namespace client

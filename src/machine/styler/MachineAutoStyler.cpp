/*
 * Creates the styler of an open machine and starts it on the display's UI, with the machine's
 * texture group as the source of styles. A sheet given to applyStyles goes on to styleMachine,
 * which parses it and lets the applicator change the machine.
 */
#include "machine/styler/MachineAutoStyler.h"

#include "devconfig/DevConfig.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "zel/changewatch/FileChangeWatcherFactory.h"
#include "zel/styling/StyleSheetXMLDeserializer.h"
#include "zel/styling/Styler.h"
#include "zel/styling/TextureGroupStylingInfoProvider.h"

namespace machine::styler {

// The applicator saves the safe zone here and writes it back when destroyed, so the machine's
// settings must be final before this and must outlive the styler.
MachineAutoStyler::MachineAutoStyler(zel::changewatch::FileChangeWatcherFactory& watcherFactory,
                                     zel::styling::Styler& styler, MachineBase& machine)
    : AutoStyler(watcherFactory, styler),
      _applicator(machine.getMachineSettings(), machine.getBackgroundComponent(), machine.getDisplayComponent()) {}

std::shared_ptr<MachineAutoStyler> MachineAutoStyler::beginFor(MachineBase& machine) {
    const auto provider = std::make_shared<zel::styling::TextureGroupStylingInfoProvider>(
        sharedFrom(&machine.getMachineTextureGroup()), machine.getPlayableThemeData().getIdName());
    auto styler = machine.machineInjector().instantiateUnmapped<MachineAutoStyler>();
    // Without styles the caller still gets a styler, only one that has not begun.
    if (provider->getInitialStyles().value_or("").empty()) return styler;
    try {
        styler->beginStyling(*machine.getDisplayComponent().getUI(), provider, devconfig::DevConfig::liveStyler);
    } catch (const base::Error& error) {
        // It can be played as its theme has laid it out.
        Log::error(styler.get(), std::string("Styling failed: ") + error.what());
    }
    return styler;
}

void MachineAutoStyler::styleMachine(const std::string& styles) const {
    // Thrown before parsing, so an empty sheet changes nothing on the machine.
    if (styles.empty()) throw base::Error("Styles cannot be null or empty!");
    _applicator.applyStyles(zel::styling::StyleSheetXMLDeserializer().deserializeFromStr(styles));
}

}  // namespace machine::styler

#include "machine/MachineConfig.h"

#include "machine/ComponentManager.h"
#include "machine/MachineBase.h"
#include "machine/MachineInjector.h"
#include "machine/MachineLineList.h"
#include "machine/MachineResources.h"
#include "machine/MachineStaticTexturePool.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/commands/OpenBenefitsDialogInMachineCommand.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/background/BackgroundTextureProvider.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/foreground/ForegroundComponent.h"
#include "machine/component/reelforeground/ReelForegroundComponent.h"
#include "machine/component/reelmovement/ReelMovementComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/reelsInputCatcher/ReelsInputCatcherComponent.h"
#include "machine/component/spinrequest/SpinRequestComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/templatevariable/TemplateVariableComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/benefit/BenefitDialogEvent.h"

namespace machine {

using client::benefit::BenefitDialogEvent;
using commands::OpenBenefitsDialogInMachineCommand;

MachineConfig::MachineConfig(MachineBase& machine, XmlMachineSettings& xml, MachineStaticTexturePool& staticTextures,
                             MachineResources& resources)
    : _xml(xml),
      _holder(Core::injector->getInstance<MachineInjector>()),
      _commands(Core::injector->getInstance<rigwork::EventCommandMap>()),
      _injector(Core::injector->createChild()) {
    _injector->mapValue(machine);
    _injector->mapValue(xml);
    _injector->mapValue(resources);
    _injector->mapValue(staticTextures);
    _injector->mapValue(machine.getMachineTextureGroup());
    _injector->mapValue(machine.getMachineSettings());
    _injector->mapValue(machine.getPlayableThemeData());
}

void MachineConfig::configure() {
    _holder.setInjector(_injector.get());
    _commands.map<OpenBenefitsDialogInMachineCommand>(BenefitDialogEvent::OPEN);

    Injector& in = *_injector;
    in.getInstance<MachineSettings>().setXmlSettings(_xml.generalSettings());
    in.mapSingleton<ComponentManager>();
    in.mapSingleton<MachineModel>();
    in.mapSingleton<FreeSpinsModel>();
    in.mapSingleton<WinAmountDisplayNumber>();
    in.mapSingleton<SpinRequestComponent>();
    in.mapSingleton<SpinResultComponent>();
    in.mapSingleton<TemplateVariableComponent>();
    mapReels();
    mapWins();
    mapFeatures();
}

void MachineConfig::mapReels() {
    Injector& in = *_injector;
    in.mapSingleton<MachineSymbolList>();
    in.mapSingleton<MachineLineList>();
    in.mapSingleton<component::background::BackgroundTextureProvider>();
    in.mapSingleton<DisplayComponent>();
    in.mapSingleton<BackgroundComponent>();
    in.mapSingleton<ForegroundComponent>();
    in.mapSingleton<ReelsComponent>();
    in.mapSingleton<ReelMovementComponent>();
    in.mapSingleton<ReelForegroundComponent>();
    in.mapSingleton<ReelsInputCatcherComponent>();
    in.mapSingleton<AnticipationManagerComponent>();
}

void MachineConfig::mapWins() {}

void MachineConfig::mapFeatures() {}

void MachineConfig::destroy() {
    // Only while these are its own: they may be the next machine's by now.
    if (_holder.injector() != _injector.get()) return;
    _holder.setInjector(nullptr);
    _commands.unmap<OpenBenefitsDialogInMachineCommand>(BenefitDialogEvent::OPEN);
}

}  // namespace machine

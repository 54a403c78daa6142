/*
 * Builds the injector of one machine and decides which class stands behind each of its parts. The
 * constructor puts in the objects that already exist, configure publishes the injector through the
 * shared holder and maps the rest, and destroy withdraws the injector and the command. Many parts
 * are fixed, while a few are picked from a list of candidates by what the XML contains. Order
 * matters in configure, since mapWins already creates an object while mapping is still going on.
 */
#include "machine/MachineConfig.h"

#include "base/ClassName.h"
#include "machine/ComponentManager.h"
#include "machine/MachineBase.h"
#include "machine/MachineInjector.h"
#include "machine/MachineLineList.h"
#include "machine/MachineResources.h"
#include "machine/MachineStaticTexturePool.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/commands/OpenBenefitsDialogInMachineCommand.h"
#include "machine/component/announcement/AnnounceComponent.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/background/BackgroundTextureProvider.h"
#include "machine/component/bonus/BonusComponent.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"
#include "machine/component/fiverow/FiveRowComponent.h"
#include "machine/component/foreground/ForegroundComponent.h"
#include "machine/component/freespins/FreeSpinsComponent.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/highlimit/HighLimitComponent.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/linecycle/LineCycleComponentSettings.h"
#include "machine/component/linecycle/LineCycleXMLSettingsHelper.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/machineinnerhud/MachineInnerHudComponent.h"
#include "machine/component/mystery/MysteryComponent.h"
#include "machine/component/playsymbolsonreelstop/PlaySymbolsOnReelStopComponent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/component/questPrizeDispense/QuestPrizeDispenseComponent.h"
#include "machine/component/reelforeground/ReelForegroundComponent.h"
#include "machine/component/reelmovement/ReelMovementComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/reelsInputCatcher/ReelsInputCatcherComponent.h"
#include "machine/component/respin/RespinComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinmusic/legacy/LegacySpinMusicComponent.h"
#include "machine/component/spinmusic/xmlplayer/XMLPlayerSpinMusicComponent.h"
#include "machine/component/spinrequest/SpinRequestComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/component/symbolhighlight/manager/lines/LinesSymbolHighlightSettings.h"
#include "machine/component/symbolhighlight/manager/lines/SymbolHighlightLinesComponent.h"
#include "machine/component/symbolhighlight/manager/zoom/SymbolHighlightZoomComponent.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/component/templatevariable/TemplateVariableComponent.h"
#include "machine/component/themefeature/IThemeFeatureComponent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "machine/theme/dizizizorod/DiziZizorodForegroundComponent.h"
#include "machine/theme/dizizizorod/DiziZizorodReelsComponent.h"
#include "machine/theme/dorezudazadov/DorezudAzadovForegroundComponent.h"
#include "machine/theme/dorezudazadov/DorezudAzadovSpinMusicComponent.h"
#include "machine/theme/ridurazoz/RidurAzozSpinMusicComponent.h"
#include "machine/theme/zazavizuriro/WildFreeSpinsComponent.h"
#include "machine/theme/zazavizuriro/WildWestSelectComponent.h"
#include "main/Core.h"
#include "main/benefit/BenefitDialogEvent.h"

namespace machine {

using client::benefit::BenefitDialogEvent;
using commands::OpenBenefitsDialogInMachineCommand;

namespace {

// Of the classes that can be a machine's `Part`, the first that the section has an element of the same name for; or
// else the last.
template <class Part, class First, class... Others>
void mapNamed(Injector& injector, const XmlSection& section) {
    // Each call drops one candidate. With A, B and C and only B in the section, the first call
    // finds no A and recurses with B and C, which maps B. If A and B are both there, A wins, so
    // the order of the list is the priority. The test is made at compile time because the last
    // candidate leaves the recursion no class to name.
    if constexpr (sizeof...(Others) > 0) {
        // The element has to carry the C++ class name, so renaming a candidate also changes which
        // XML selects it.
        if (!section[base::shortClassName(typeid(First))]) return mapNamed<Part, Others...>(injector, section);
    }
    // The last candidate gets here without a look at the section, so the part is mapped even when
    // nothing matches.
    injector.mapSingleton<Part, First>();
}

}  // namespace

// The injector belongs to this object, while the holder and the command map come from the
// application and outlast a single machine. The XML is kept by reference and has to live at least
// until configure is done.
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
    // Replaces whatever injector the holder had, which may be that of a machine not yet destroyed.
    // From here on MachineInjector::find looks in this one.
    _holder.setInjector(_injector.get());
    // This goes into the application's command map, not the child injector, so destroy has to
    // unmap it explicitly.
    _commands.map<OpenBenefitsDialogInMachineCommand>(BenefitDialogEvent::OPEN);

    Injector& in = *_injector;
    // The general settings are handed over before any part is mapped, so that parts created later
    // find them ready.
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
    mapNamed<ForegroundComponent, theme::dorezudazadov::DorezudAzadovForegroundComponent,
             theme::dizizizorod::DiziZizorodForegroundComponent, ForegroundComponent>(in, _xml.foreground());
    // The free-spin section decides here too, so one element there changes the reels for the whole
    // machine and not just for its free spins. mapFeatures searches the same section for the
    // free-spins component, and the two choices are independent.
    mapNamed<ReelsComponent, theme::dizizizorod::DiziZizorodReelsComponent, ReelsComponent>(in, _xml.freeSpin());
    in.mapSingleton<ReelMovementComponent>();
    in.mapSingleton<ReelForegroundComponent>();
    in.mapSingleton<ReelsInputCatcherComponent>();
    in.mapSingleton<HighLimitComponent>();
    in.mapSingleton<MachineInnerHudComponent>();
    in.mapSingleton<AnticipationManagerComponent>();
}

void MachineConfig::mapWins() {
    using namespace component::linecycle;
    using namespace component::symbolhighlight;
    Injector& in = *_injector;
    in.mapSingleton<LineCycleComponentSettings>();
    in.mapSingleton<manager::lines::LinesSymbolHighlightSettings>();
    in.mapSingleton<LineCycleXMLSettingsHelper>();
    // The helper is needed while mapping is still under way, because its answer picks the
    // highlight class below. Whatever it depends on has to be mapped before this line.
    LineCycleXMLSettingsHelper& lineCycle = in.getInstance<LineCycleXMLSettingsHelper>();
    lineCycle.initialise();
    if (lineCycle.isZoom()) {
        in.mapSingleton<ISymbolHighlightComponent, manager::zoom::SymbolHighlightZoomComponent>();
    } else {
        in.mapSingleton<ISymbolHighlightComponent, manager::lines::SymbolHighlightLinesComponent>();
    }
    // A machine whose sound section names none of the first three gets the legacy class.
    mapNamed<ISpinMusicComponent, component::spinmusic::xmlplayer::XMLPlayerSpinMusicComponent,
             theme::dorezudazadov::DorezudAzadovSpinMusicComponent, theme::ridurazoz::RidurAzozSpinMusicComponent,
             component::spinmusic::legacy::LegacySpinMusicComponent>(in, _xml.sound());
    in.mapSingleton<AnnounceComponent>();
    in.mapSingleton<LineCycleComponent>();
    in.mapSingleton<FiveRowComponent>();
    in.mapSingleton<BonusComponent>();
    in.mapSingleton<PlaySymbolsOnReelStopComponent>();
    in.mapSingleton<SymbolSfxComponent>();
    in.mapSingleton<WinSfxComponent>();
}

void MachineConfig::mapFeatures() {
    Injector& in = *_injector;
    mapNamed<IFreeSpinsComponent, theme::zazavizuriro::WildFreeSpinsComponent,
             component::freespins::FreeSpinsComponent>(in, _xml.freeSpin());
    in.mapSingleton<LockedFreeSpinComponent>();
    in.mapSingleton<RespinComponent>();
    in.mapSingleton<MysteryComponent>();
    // Unlike the free-spins component, this one is mapped to the same class whatever the XML says.
    in.mapSingleton<IThemeFeatureComponent, theme::zazavizuriro::WildWestSelectComponent>();
    in.mapSingleton<ExpandingSymbolComponent>();
    in.mapSingleton<PrizeComponent>();
    in.mapSingleton<QuestPrizeDispenseComponent>();
}

// Can run twice, since the destructor calls it as well: after the first call the holder no longer
// has this injector, so the second returns at the check. The same check covers a machine that was
// never configured.
void MachineConfig::destroy() {
    // Only while these are its own: they may be the next machine's by now.
    if (_holder.injector() != _injector.get()) return;
    // MachineInjector::find returns null from now until another machine is configured.
    _holder.setInjector(nullptr);
    _commands.unmap<OpenBenefitsDialogInMachineCommand>(BenefitDialogEvent::OPEN);
}

}  // namespace machine

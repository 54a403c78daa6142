// The parts of a machine, declared and named once: they all know each other, mostly by reference.
#pragma once
#include "Vocabulary.h"

// clang-format off

// The machine, its settings and its state
namespace machine {
// These declarations let a header name the types in references, pointers and function signatures
// without including their headers, which breaks the circle of includes between parts that know
// each other. Whoever calls a member, derives from such a type or holds one by value must include
// its full header. The using lines below lift the names into the global namespace. MachineConfig
// has none, so code outside namespace machine writes machine::MachineConfig.
class ComponentManager; class MachineBase; class MachineConfig; class MachineInjector; class MachineResources;
namespace models { class MachineModel; struct FreeSpinsModel; class WinAmountDisplayNumber; }
namespace settings { class MachineSettings; class XmlMachineSettings; class XmlSection; }
}
using machine::ComponentManager, machine::MachineBase, machine::MachineInjector, machine::MachineResources;
using machine::models::FreeSpinsModel, machine::models::MachineModel, machine::models::WinAmountDisplayNumber;
using machine::settings::MachineSettings, machine::settings::XmlMachineSettings, machine::settings::XmlSection;

// Reels, symbols, lines and their pictures
namespace machine {
// The namespace here must be the one in which the class is defined. If a class moves and this line
// stays behind, the compiler sees two unrelated types, and the global name stands for the one that
// is never defined. The using lines have to come after the declarations they name. With these
// alone, ISlotMachine can declare a signal that carries a const MachineSymbol*, since a pointer
// does not need the size of what it points to.
class MachineLine; class MachineLineList; class MachineReel; class MachineSymbol; class MachineSymbolList;
// ReelDynamics is declared with struct, and the keyword should match its definition: the language
// accepts either, but compilers may warn, and Microsoft's puts the difference into linker names.
// Until the full header is included, a type declared here has no known base classes either, so a
// reference to it does not convert to a base. For the same reason
// ComponentManager::getComponent<T>() needs the header of T, as its dynamic_cast demands a
// complete type.
class MachineStaticTexturePool; class MachineTextureGroup; struct ReelDynamics;
}
using machine::MachineLine, machine::MachineLineList, machine::MachineReel, machine::ReelDynamics;
using machine::MachineSymbol, machine::MachineSymbolList;
using machine::MachineStaticTexturePool, machine::MachineTextureGroup;

// The components
namespace machine::component {
namespace announcement { class AnnounceComponent; }
namespace anticipation { class AnticipationManagerComponent; }
namespace background { class BackgroundComponent; }
namespace bonus { class BonusComponent; }
namespace display { class DisplayComponent; }
namespace expandingsymbol { class ExpandingSymbolComponent; }
namespace fiverow { class FiveRowComponent; }
namespace foreground { class ForegroundComponent; }
namespace freespins { class IFreeSpinsComponent; }
namespace highlimit { class HighLimitComponent; }
namespace linecycle { class LineCycleComponent; }
namespace lockedfreespin { class LockedFreeSpinComponent; }
namespace machineinnerhud { class MachineInnerHudComponent; }
namespace mystery { class MysteryComponent; }
namespace playsymbolsonreelstop { class PlaySymbolsOnReelStopComponent; }
namespace prize { class PrizeComponent; }
namespace questPrizeDispense { class QuestPrizeDispenseComponent; }
namespace reelforeground { class ReelForegroundComponent; }
namespace reelmovement { class ReelMovementComponent; }
namespace reels { class ReelsComponent; }
namespace reelsInputCatcher { class ReelsInputCatcherComponent; }
namespace respin { class RespinComponent; }
namespace spinmusic { class ISpinMusicComponent; }
namespace spinrequest { class SpinRequestComponent; }
namespace spinresult { class SpinResultComponent; }
namespace symbolhighlight { class ISymbolHighlightComponent; }
namespace symbolsfx { class SymbolSfxComponent; }
namespace templatevariable { class TemplateVariableComponent; }
namespace themefeature { class IThemeFeatureComponent; }
namespace winsfx { class WinSfxComponent; }
}
using machine::component::announcement::AnnounceComponent;
using machine::component::anticipation::AnticipationManagerComponent;
using machine::component::background::BackgroundComponent;
using machine::component::bonus::BonusComponent;
using machine::component::display::DisplayComponent;
using machine::component::expandingsymbol::ExpandingSymbolComponent;
using machine::component::fiverow::FiveRowComponent;
using machine::component::foreground::ForegroundComponent;
using machine::component::freespins::IFreeSpinsComponent;
using machine::component::highlimit::HighLimitComponent;
using machine::component::linecycle::LineCycleComponent;
using machine::component::lockedfreespin::LockedFreeSpinComponent;
using machine::component::machineinnerhud::MachineInnerHudComponent;
using machine::component::mystery::MysteryComponent;
using machine::component::playsymbolsonreelstop::PlaySymbolsOnReelStopComponent;
using machine::component::prize::PrizeComponent;
using machine::component::questPrizeDispense::QuestPrizeDispenseComponent;
using machine::component::reelforeground::ReelForegroundComponent;
using machine::component::reelmovement::ReelMovementComponent;
using machine::component::reels::ReelsComponent;
using machine::component::reelsInputCatcher::ReelsInputCatcherComponent;
using machine::component::respin::RespinComponent;
using machine::component::spinmusic::ISpinMusicComponent;
using machine::component::spinrequest::SpinRequestComponent;
using machine::component::spinresult::SpinResultComponent;
using machine::component::symbolhighlight::ISymbolHighlightComponent;
using machine::component::symbolsfx::SymbolSfxComponent;
using machine::component::templatevariable::TemplateVariableComponent;
using machine::component::themefeature::IThemeFeatureComponent;
using machine::component::winsfx::WinSfxComponent;

// What a machine is loaded from, and what it opens
namespace zel::cache::request { class ResourceCacheRequest; }
namespace bonus { class BaseBonusGame; }
namespace client::ui::dialogs::spinwin::anounce { class AnnounceBaseDialog; }
using zel::cache::request::ResourceCacheRequest;
using client::ui::dialogs::spinwin::anounce::AnnounceBaseDialog;

// clang-format on

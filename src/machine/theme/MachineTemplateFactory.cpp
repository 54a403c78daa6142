/*
 * Ties each template id to the machine class that plays it, through one constant table. The list
 * of ids and the creation of machines both read that table, so they cannot disagree about which
 * themes exist. To add a theme, include its header and give it a row.
 */
#include "machine/theme/MachineTemplateFactory.h"

#include "machine/theme/africa/MachineAfrica.h"
#include "machine/theme/ashtaria/MachineAshtaria.h"
#include "machine/theme/ashtaria2/MachineAshtaria2.h"
#include "machine/theme/beach/MachineBeach.h"
#include "machine/theme/bridalbliss/MachineBridalBliss.h"
#include "machine/theme/circus/MachineCircus.h"
#include "machine/theme/darkembrace/MachineDarkEmbrace.h"
#include "machine/theme/dino/MachineDino.h"
#include "machine/theme/dizizizorod/MachineDiziZizorod.h"
#include "machine/theme/dog/MachineDog.h"
#include "machine/theme/dorezudazadov/MachineDorezudAzadov.h"
#include "machine/theme/egypt/MachineEgypt.h"
#include "machine/theme/farm/MachineFarm.h"
#include "machine/theme/floral/MachineFloral.h"
#include "machine/theme/goldheist/MachineGoldHeist.h"
#include "machine/theme/leprechaun/MachineLeprechaun.h"
#include "machine/theme/olympus/MachineOlympus.h"
#include "machine/theme/pirates/MachinePirates.h"
#include "machine/theme/ridurazoz/MachineRidurAzoz.h"
#include "machine/theme/royalribbit/MachineRoyalRibbit.h"
#include "machine/theme/rurazazazude/MachineRurazaZazude.h"
#include "machine/theme/soundgirls/MachineSoundGirls.h"
#include "machine/theme/sunkentreasure/MachineSunkenTreasure.h"
#include "machine/theme/teafortwo/MachineTeaForTwo.h"
#include "machine/theme/theridurazoz3r/MachineTheRidurAzoz3R.h"
#include "machine/theme/vodivivavoziz/MachineVodivivAvoziz.h"
#include "machine/theme/wildcometstar/MachineWildCometStar.h"
#include "machine/theme/zazavizuriro/MachineZazaVizuRiro.h"

namespace machine::theme {

namespace {

// The id is a bare pointer that the row does not own, and make is a plain function pointer, so a
// maker cannot carry state of its own.
struct Template {
    const char* id;
    std::shared_ptr<MachineBase> (*make)(std::shared_ptr<PlayableMachineThemeData>);
};

// Theme must offer a TEMPLATE_NAME usable at compile time and be creatable from the theme data
// alone. The lambda captures nothing, which lets it become a function pointer, and its stated
// return type makes it match the make field, which returns the base class.
template <class Theme>
constexpr Template templateOf() {
    return {Theme::TEMPLATE_NAME, [](std::shared_ptr<PlayableMachineThemeData> entry) -> std::shared_ptr<MachineBase> {
                return create<Theme>(std::move(entry));
            }};
}

// The order of the rows is the order of getLobbyAssetsList. Ids should be unique: nothing here
// checks them, and getMachine would stop at the first of two equal rows.
constexpr Template TEMPLATES[] = {
    templateOf<africa::MachineAfrica>(),
    templateOf<ashtaria::MachineAshtaria>(),
    templateOf<ashtaria2::MachineAshtaria2>(),
    templateOf<beach::MachineBeach>(),
    templateOf<dino::MachineDino>(),
    templateOf<farm::MachineFarm>(),
    templateOf<vodivivavoziz::MachineVodivivAvoziz>(),
    templateOf<olympus::MachineOlympus>(),
    templateOf<soundgirls::MachineSoundGirls>(),
    templateOf<sunkentreasure::MachineSunkenTreasure>(),
    templateOf<egypt::MachineEgypt>(),
    templateOf<floral::MachineFloral>(),
    templateOf<dog::MachineDog>(),
    templateOf<circus::MachineCircus>(),
    templateOf<pirates::MachinePirates>(),
    templateOf<leprechaun::MachineLeprechaun>(),
    templateOf<zazavizuriro::MachineZazaVizuRiro>(),
    templateOf<dizizizorod::MachineDiziZizorod>(),
    templateOf<rurazazazude::MachineRurazaZazude>(),
    templateOf<teafortwo::MachineTeaForTwo>(),
    templateOf<dorezudazadov::MachineDorezudAzadov>(),
    templateOf<ridurazoz::MachineRidurAzoz>(),
    templateOf<theridurazoz3r::MachineTheRidurAzoz3R>(),
    templateOf<wildcometstar::MachineWildCometStar>(),
    templateOf<bridalbliss::MachineBridalBliss>(),
    templateOf<royalribbit::MachineRoyalRibbit>(),
    templateOf<goldheist::MachineGoldHeist>(),
    templateOf<darkembrace::MachineDarkEmbrace>(),
};

}  // namespace

// Copies the ids into a new list on each call, one for each row, so a caller may change what it
// gets.
std::vector<std::string> MachineTemplateFactory::getLobbyAssetsList() {
    std::vector<std::string> ids;
    for (const Template& known : TEMPLATES) ids.emplace_back(known.id);
    return ids;
}

// Compares the text of the ids exactly, so one that differs only in case is not found. The theme
// data is moved only on a match, after which the loop is left at once.
std::shared_ptr<MachineBase> MachineTemplateFactory::getMachine(const std::string& templateId,
                                                                std::shared_ptr<PlayableMachineThemeData> themeData) {
    for (const Template& known : TEMPLATES) {
        if (templateId == known.id) return known.make(std::move(themeData));
    }
    // Callers get an exception here and not a null machine.
    throw base::Error("Machine template " + templateId + " not found.");
}

}  // namespace machine::theme

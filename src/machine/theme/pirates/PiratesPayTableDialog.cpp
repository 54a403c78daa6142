/*
 * Assembles the paytable from a list of tabs, each with a heading, a page and a width. The caller
 * supplies the page of special symbols, so another machine can bring its own, while the others are
 * created here along with the dialog. The widths given here add up to 590, so a wider tab takes
 * room from the heading.
 */
#include "machine/theme/pirates/PiratesPayTableDialog.h"

#include "machine/MachineBase.h"
#include "machine/theme/pirates/PiratesPayTablePageFree.h"
#include "main/Core.h"
#include "main/paytable/views/PayTablePageLines.h"
#include "main/paytable/views/PayTablePagePaytable.h"
#include "main/paytable/views/PayTablePageRules.h"

namespace machine::theme::pirates {

namespace {

namespace views = client::paytable::views;

// These sentences are also the keys for the translations, so a changed wording needs a matching
// entry there.
constexpr const char* GAME_RULES[] = {
    "All wins begin with the leftmost reel and pay left to right on consecutive reels on active paylines.",
    "Only the highest paying win is awarded on each payline.",
    "Malfunction voids all Pays and Plays.",
    "The player is responsible for checking that the correct bet has been selected before commencing play.",
};

// The rules appear in the order of the array, in the language loaded when the dialog is created.
std::shared_ptr<PayTablePage> createRulesPage() {
    std::vector<std::string> rules;
    for (const char* rule : GAME_RULES) rules.push_back(Core::localString->load(rule));
    return create<views::PayTablePageRules>(std::move(rules));
}

}  // namespace

// Its tabs are narrower, so that all six stand beside the heading.
PiratesPayTableDialog::PiratesPayTableDialog(MachineBase& machine, std::shared_ptr<PayTablePage> pageSpecial)
    : PayTableDialog(
          machine,
          {
              {"Special\nSymbols", std::move(pageSpecial), 128},
              {"Free\nSpins", create<PiratesPayTablePageFree>(machine), 124},
              {"Paytable", create<views::PayTablePagePaytable>(machine), 130},
              {"Rules", createRulesPage(), 104},
              {"Lines", create<views::PayTablePageLines>(machine.getLineList(), machine.getMachineSettings()), 104},
          }) {}

}  // namespace machine::theme::pirates

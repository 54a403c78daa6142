/*
 * Fills a pay table page with the free spin rules: a column of translated bullet lines, a gap,
 * then one row with a box for each of the two locked wilds. The pictures, boxes and row come from
 * the helpers of the base page. The texts are kept as English constants and are translated only
 * while the page is being activated.
 */
#include "machine/theme/pirates/PiratesPayTablePageFree.h"

#include "machine/MachineSymbolData.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"

namespace machine::theme::pirates {

namespace {

// Each entry is looked up whole as a translation key, so an edit here also changes the key. By
// these rules 7 symbols award 5 + 2 * 5 = 15 spins, and the limit of 80 is reached at 20 symbols.
constexpr const char* AWARD_RULES[] = {
    "5 or more Feature or Special Feature symbols on consecutive reels, starting from the leftmost reel triggers free "
    "spins.",
    "5 Feature or Special Feature symbols awards 5 Free Spins.",
    "Each additional Feature or Special Feature symbol above the intial 5 triggering symbols awards 5 additional free "
    "spins, up to 80 free spins.",
};
// Stays in English here, because explain() does the translating.
constexpr const char* LOCKED_WILD_TEXT =
    "Each Special Feature symbol that is part of the triggering combination is replaced with the Locked Wild symbol "
    "and locks into that reel position on screen at the start of the Free Spins and remains locked for the entire Free "
    "Spins feature.";
constexpr const char* SPECIAL_LOCKED_WILD_TEXT =
    "If a Feature or Special Feature symbol lands behind a Locked Wild symbol, and triggering Free Spins is possible, "
    "the resulting symbol is replaced with the Special Locked Wild symbol for the current spin only. The Special "
    "Locked Wild symbol is wild for all symbols.";
constexpr double LOCKED_TEXT_WIDTH = 230;

}  // namespace

void PiratesPayTablePageFree::activate(const Group& textureGroup) {
    const TextStyle& style = Gui::commonStyleHelper->STYLE_SPECIALSYMBOLS_TEXT;
    UIVBox& column = startColumn();
    for (const char* rule : AWARD_RULES) {
        column.addChild(bulletLine(textureGroup, Core::localString->load(rule), style));
    }
    column.addSpacer(BOX_GAP);
    // explain() gives null for a symbol without a picture and boxRow() skips it, so the other box
    // still appears.
    column.addChild(boxRow(explain(MachineSymbolData::SRV_ID_LOCKED_WILD, "LOCKED WILD", LOCKED_WILD_TEXT, textureGroup,
                                   LOCKED_TEXT_WIDTH),
                           explain(MachineSymbolData::SRV_ID_SPECIAL_LOCKED_WILD, "SPECIAL LOCKED WILD",
                                   SPECIAL_LOCKED_WILD_TEXT, textureGroup, LOCKED_TEXT_WIDTH)));
}

}  // namespace machine::theme::pirates

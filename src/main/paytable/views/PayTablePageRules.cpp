/*
 * Shows the rules as bulleted lines in one column. The default constructor fills the list from the
 * texts below, the other takes a list as it is, and activate() builds the lines from whichever was
 * stored.
 */
#include "main/paytable/views/PayTablePageRules.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"

namespace client::paytable::views {

namespace {

constexpr const char* DEFAULT_RULES[] = {
    "All wins begin with leftmost reel and pay left to right on adjacent reels on active paylines, except BONUS and "
    "SCATTER.",
    "Only the highest paying win is awarded on each payline.",
    "Scatter and Bonus wins are added to active payline wins.",
    "Malfunction voids all Pays and Plays.",
    "The player is responsible for checking that the correct bet has been selected before commencing play.",
};
constexpr double RULE_GAP = 10;

}  // namespace

// Translates here because activate() passes the stored rules on unchanged, so Core::localString
// has to exist before the page is made.
PayTablePageRules::PayTablePageRules() {
    for (const char* rule : DEFAULT_RULES) _rules.push_back(Core::localString->load(rule));
}

void PayTablePageRules::activate(const Group& textureGroup) {
    const TextStyle& style = Gui::commonStyleHelper->STYLE_GAMERULES_TEXT;
    UIVBox& column = startColumn();
    column.setGap(RULE_GAP);
    for (const std::string& rule : _rules) column.addChild(bulletLine(textureGroup, rule, style));
}

}  // namespace client::paytable::views

/*
 * Puts a gift into words, once for a present and once for a sector of a wheel. The first mark that
 * applies wins: a multiplier hides a collect, and a collect hides the coins.
 */
#include "bonus/bridalbliss/Gift.h"

#include "bonus/pick/Amount.h"

namespace bonus::bridalbliss {

std::string Gift::words() const {
    XMLLocalString& texts = *Core::localString;
    if (multiplierIncrement > 0) return texts.loadNumber("MULTIPLIER\n+X{number}", multiplierIncrement);
    if (collects) return texts.load("COLLECT");
    return win > 0 ? pick::amountText(win) : std::string();
}

std::string Gift::sectorWords() const {
    XMLLocalString& texts = *Core::localString;
    if (multiplierIncrement > 0) return texts.loadNumber("MULTIPLIER\n+ {number}X", multiplierIncrement);
    if (isAnotherChance) return texts.load("SECOND\nChance");
    // A sector without coins reads 0, where words() gives an empty text.
    return collects ? texts.load("COLLECT") : std::to_string(win);
}

}  // namespace bonus::bridalbliss

/*
 * Makes the name shown for a computer player from his id: a first name out of a fixed table, then
 * a suffix in the reader's language that says what he is.
 */
#include "server/features/ComputerPlayers.h"

#include <iterator>

namespace server::features {

namespace {

// Names that suit any avatar, and are at home in both languages.
constexpr std::string_view NAMES[] = {
    "Alex",   "Alix",    "Andrea", "Ariel",  "Ash",       "Billie", "Blair", "Bobby",  "Camille", "Cameron",
    "Casey",  "Charlie", "Cleo",   "Dana",   "Dominique", "Eden",   "Ellis", "Emery",  "Frankie", "Harley",
    "Indigo", "Jackie",  "Jamie",  "Jess",   "Jo",        "Jordan", "Jules", "Kai",    "Kim",     "Lee",
    "Leslie", "Loren",   "Lou",    "Marley", "Max",       "Micah",  "Mika",  "Morgan", "Nico",    "Noa",
    "Paris",  "Pat",     "Quinn",  "Raven",  "Reese",     "Remy",   "Riley", "River",  "Robin",   "Rowan",
    "Sacha",  "Sam",     "Sidney", "Sky",    "Stevie",    "Toni",   "Tracy", "Val",    "Wren",    "Yael",
};
// Ids run up to COUNT, so a table one name short would be read past its end.
static_assert(std::size(NAMES) == ComputerPlayer::COUNT);

}  // namespace

std::string ComputerPlayer::name(const Language& language) const {
    // Ids start at 1 and the table at 0: id 1 is Alex, id 60 Yael.
    return std::string(NAMES[id - 1]).append(language.choose(" (computer)", " (ordinateur)"));
}

}  // namespace server::features

/*
 * Maps an error id to what is done about it: the message for the player, whether the cache is
 * cleared, and a cause that ErrorManager treats specially. The table is constant and searched from
 * the top, with a general remedy for ids that it lacks.
 */
#include "main/common/errorhandling/Remedy.h"

#include "main/common/errorhandling/ErrorManager.h"

namespace client::common::errorhandling {

namespace {

using base::Error;
using Cause = Remedy::Cause;

constexpr int TEXTURE_DECODING = 3669;

constexpr std::string_view REDOWNLOAD =
    "Oops, looks like some files need to be redownloaded. Your coins are safe but we need to restart.";
constexpr std::string_view BLOCKED =
    "Oops, looks like some files need to be redownloaded. Your coins are safe but we need to restart.\n"
    "If the problem persists after restart your network may be blocking the file. Please contact us for assistance.";
constexpr std::string_view LEVELLING =
    "An error has occurred upon levelling up. Your coins are safe but we need to restart.";
constexpr std::string_view FREE_SPACE =
    "Not enough free space, please free up some space to continue playing.\n"
    "Your coins are safe but we need to restart.";
// The placeholder is filled in when ErrorManager translates the message, not here.
constexpr std::string_view MORE_SPACE =
    "{ApplicationName} needs more free space to run.\nYour coins are safe but we need to restart.";

constexpr Remedy DEFAULT_REMEDY{0, Remedy::SOMETHING_WRONG};

// The first row with an id wins, so a second one for the same id would have no effect. Only rows
// marked true clear the cache; the two BLOCKED ones speak of downloading again but leave it alone.
constexpr Remedy REMEDIES[] = {
    // id, message, clears the cache, cause
    {Error::FILE_ACCESS, REDOWNLOAD, true},
    {Error::FILE_MISSING, REDOWNLOAD, true},
    {ErrorManager::ERROR_THEME_BACKGROUND_LOAD, REDOWNLOAD, true},
    {Error::END_OF_DATA, REDOWNLOAD, true},
    {Error::DAMAGED_DATA, REDOWNLOAD, true},
    {TEXTURE_DECODING, REDOWNLOAD, true},
    {Error::MALFORMED_XML, BLOCKED},
    {Error::INVALID_TRANSLATION, BLOCKED},
    {ErrorManager::ERROR_LEVELUP, LEVELLING},
    {Error::DISK_FULL, FREE_SPACE, true, Cause::NO_SPACE},
    {ErrorManager::ERROR_USING_APPLICATION_STORAGE_WITH_LOW_SPACE, FREE_SPACE, true, Cause::NO_SPACE},
    {ErrorManager::ERROR_CRITICAL_LOW_SPACE, MORE_SPACE, true},
    {3672, Remedy::SOMETHING_WRONG, false, Cause::GPU},
    {3675, Remedy::SOMETHING_WRONG, false, Cause::GPU},
    {3691, Remedy::SOMETHING_WRONG, false, Cause::GPU},
    {3694, Remedy::SOMETHING_WRONG, false, Cause::GPU},
};

}  // namespace

// Both possible results are constants that last as long as the program, so callers may keep the
// reference. 3675 finds its row with the GPU cause; an id without a row gets DEFAULT_REMEDY, whose
// own id is 0 and not the one asked for.
const Remedy& Remedy::of(int errorId) {
    const Remedy* found = std::ranges::find(REMEDIES, errorId, &Remedy::id);
    return found == std::end(REMEDIES) ? DEFAULT_REMEDY : *found;
}

}  // namespace client::common::errorhandling

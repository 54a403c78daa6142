/*
 * Turns a place in a crowd of 120 into an id, a name and a picture, and an id back into its place.
 * It is done by arithmetic alone: nothing is stored, so the same id gives the same friend.
 */
#include "platform/social/LocalFriend.h"

#include <iterator>

#include "base/Number.h"
#include "platform/social/LocalDialog.h"

namespace platform::social {

using base::Value;

namespace {

// At home in both languages, and in the order of their portraits.
constexpr const char* NAMES[] = {"Amélie", "Bruno", "Chloé", "David", "Éloïse", "Félix",
                                 "Grace",  "Hugo",  "Inès",  "Jonas", "Léna",   "Marcel"};
static_assert(std::size(NAMES) == LocalFriend::COUNT);

}  // namespace

std::optional<LocalFriend> LocalFriend::find(std::string_view id) {
    // Text that is no number counts as 0 and so falls below the range. 700000120 is the last id
    // known, place 119.
    const std::int64_t place = base::number::wholeFromText(id).value_or(0) - FIRST_ID;
    if (place < 0 || place >= CROWD) return std::nullopt;
    return LocalFriend{static_cast<int>(place)};
}

std::string LocalFriend::id() const {
    return base::number::toText(FIRST_ID + place);
}

// In a crowd the names and faces repeat, with a number.
Value LocalFriend::profile() const {
    std::string name = NAMES[place % COUNT];
    // Place 12 starts over as "Amélie 2", with the picture of place 0; place 119 is "Marcel 10".
    if (place >= COUNT) name += " " + base::number::toText(std::int64_t{1 + place / COUNT});
    return Value::object({{"id", id()},
                          {"name", name + " " + LocalDialog::translated("(computer)")},
                          {"first_name", name},
                          {"picture", picture(LocalFriend{place % COUNT}.id())}});
}

Value LocalFriend::picture(const std::string& id) {
    return Value::object({{"data", Value::object({{"url", "social/" + id + "/picture"}})}});
}

}  // namespace platform::social

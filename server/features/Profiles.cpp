/*
 * Takes what a player writes about himself, checks it and hands it back to the client.
 * updateProfile cleans the text fields of the form, builds a whole Profile and stores it only if
 * mistakeIn finds nothing; otherwise the stored one stays as it was. configureProfile sends the
 * stored profile along with the avatars and the VIP rank.
 */
#include "server/features/Profiles.h"

#include <algorithm>

#include "base/Number.h"
#include "base/Text.h"
#include "server/Game.h"
#include "server/features/ComputerPlayers.h"
#include "server/features/Features.h"
#include "server/features/Vip.h"

namespace server::features {

namespace {

constexpr std::size_t MAX_LINE = 30;
constexpr std::size_t MAX_STATUS = 100;
// The refusal in mistakeIn spells out both ages in two languages, so the numbers must change
// together.
constexpr int MIN_AGE = 18;
constexpr int MAX_AGE = 99;
constexpr int STOCK_PICTURES[] = {10001, 10002, 10003};

// Others see it among texts of their own, so it must neither break the line nor turn the direction of writing.
bool isPlain(char32_t sign) {
    const bool isControl = sign < 0x20 || (sign >= 0x7F && sign < 0xA0);
    const bool turnsWriting = sign == 0x61C || (sign >= 0x200E && sign <= 0x200F) ||
                              (sign >= 0x202A && sign <= 0x202E) || (sign >= 0x2066 && sign <= 0x2069);
    return !isControl && !turnsWriting;
}

// Blanks become spaces before the filter runs, so a line break between two words leaves a space
// and does not join them. Trimming comes last, since dropping a sign at the edge may bare a space.
// A text of nothing but such signs ends up empty.
std::string lineOf(const Value& form, const char* name) {
    std::u32string line = base::text::decode(form[name].text());
    std::ranges::replace_if(line, base::text::isBlank, U' ');
    std::erase_if(line, [](char32_t sign) { return !isPlain(sign); });
    return std::string(base::text::trim(base::text::encode(line)));
}

// Picture 0 needs a social account; otherwise avatars from 1 to ComputerPlayer::COUNT and the
// stock pictures pass.
bool mayShow(const Player& player, int picture) {
    if (picture == 0) return player.isSocial;
    return (picture >= 1 && picture <= ComputerPlayer::COUNT) || std::ranges::count(STOCK_PICTURES, picture) > 0;
}

// What is wrong with a profile, in the player's words; empty if nothing is.
std::string_view mistakeIn(Player& player, const Profile& profile) {
    using base::text::length;
    const Language& language = player.record<Language>();
    if (length(profile.name) > MAX_LINE || length(profile.location) > MAX_LINE ||
        length(profile.message) > MAX_STATUS) {
        return language.choose("This text is too long.", "Ce texte est trop long.");
    }
    if (profile.age != 0 && (profile.age < MIN_AGE || profile.age > MAX_AGE)) {
        return language.choose("Please choose an age from 18 to 99.", "Veuillez choisir un âge de 18 à 99 ans.");
    }
    if (profile.gender != "F" && profile.gender != "M" && profile.gender != Profile::NO_GENDER) {
        return language.choose("Please choose a gender from the list.", "Veuillez choisir un genre dans la liste.");
    }
    if (!mayShow(player, profile.picture)) {
        return language.choose("Please choose another picture.", "Veuillez choisir une autre image.");
    }
    return {};
}

Value updateProfile(Game&, Player& player, const HttpRequest& request) {
    const Value form = request.form();
    // lineOf trims, so the single space of NO_GENDER comes back empty and has to be put in again
    // below; mistakeIn would refuse an empty gender.
    const std::string gender = lineOf(form, "gender");
    const Profile wanted{.name = lineOf(form, "name"),
                         .message = lineOf(form, "msg"),
                         .gender = gender.empty() ? Profile::NO_GENDER : gender,
                         .location = lineOf(form, "location"),
                         .age = base::number::toInt32(form["age"].text()),
                         .picture = base::number::toInt32(form["pic_supplied"].text())};
    if (const std::string_view mistake = mistakeIn(player, wanted); !mistake.empty()) {
        return Value::object({{"status", "refused"}, {"msg", mistake}});
    }
    // The record is replaced as a whole: a name left empty in the form clears the old one.
    player.record<Profile>() = wanted;
    return Value::object({{"status", "ok"}, {"customProfile", toValue(wanted)}});
}

void configureProfile(Game&, Player& player, Value& configuration) {
    Value profile = toValue(player.record<Profile>());
    Value avatars = Value::list();
    for (int id = 1; id <= ComputerPlayer::COUNT; ++id) avatars.push(Value::object({{"id", id}, {"owned", true}}));
    profile.set("avatars", avatars);
    const economy::VipTier* tier = &vipTierAt(player.vipPoints);
    profile.set("vip_status", tier->name);
    // The increment moves on to the next tier, so the present name must be read before. At the
    // highest tier the pointer reaches the end and is not followed. This needs vipTierAt to return
    // an element of VIP_TIERS itself.
    profile.set("vip_status_next", ++tier == std::end(economy::VIP_TIERS) ? "" : tier->name);
    configuration.set("customProfile", profile);
}

}  // namespace

void addProfiles(Game& game) {
    game.pages.add("remote/updateProfile.php", updateProfile);
    game.configuration.add(configureProfile);
}

}  // namespace server::features

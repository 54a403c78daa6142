#pragma once
#include <string>
#include <string_view>

#include "server/Player.h"
#include "server/features/Language.h"

namespace server::features {

// What a player tells the others of himself.
struct Profile {
    static constexpr std::string_view KEY = "profile";
    static constexpr const char* NO_GENDER = " ";

    std::string name;
    std::string message;
    std::string gender = NO_GENDER;
    std::string location;
    int age = 0;      // 0 if he keeps it to himself
    int picture = 1;  // an avatar, or 0 for that of the social network

    std::string nameFor(const Language& reader) const {
        return name.empty() ? std::string(reader.choose("A player", "Un joueur")) : name;
    }

    bool operator==(const Profile&) const = default;

    void fields(auto&& field) {
        field("name", name);
        field("msg", message);
        field("age", age);
        field("gender", gender);
        field("location", location);
        field("pic_supplied", picture);
    }
};

}  // namespace server::features

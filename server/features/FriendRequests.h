#pragma once
#include <cstdint>
#include <string_view>

#include "base/Value.h"
#include "server/features/Language.h"

namespace server::features {

// A kind of request that players send to friends.
struct FriendRequest {
    struct Words {
        std::string_view english;
        std::string_view french;

        std::string_view in(const Language& language) const { return language.choose(english, french); }
    };

    std::string_view type;   // the client's code
    Words title;             // of which the network shows 50 characters
    Words message;           // with the sender's first name for "{user name}"
    std::int64_t coins = 0;  // that each friend gets
    bool isAnswered = false;

    // An invitation may be sent again at once.
    bool isInvitation() const { return type == "1" || type == "2"; }

    static const FriendRequest* find(std::string_view type);
    // The members `invite_data` and `giftvals` of the start-up configuration.
    static base::Value texts(const Language& language, std::string_view address);
    static base::Value gifts();
};

}  // namespace server::features

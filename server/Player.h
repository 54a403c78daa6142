#pragma once
#include <cstdint>
#include <string>

#include "base/Value.h"

namespace server {

// All that the server knows of one player. A message works on this record; what it changes is saved and told to the
// client in one place (`Messages`).
struct Player {
    std::int64_t id = 0;       // also the account id that clients call `naid`
    std::string uid;           // what the player logs in with: our own number, or the social network's
    std::int64_t session = 0;  // `fid`: counts the logins
    bool isSocial = false;

    std::int64_t coins = 50000;
    std::int64_t gems = 25;

    // The numbers above in the form in which they are saved, and in which clients get them as `udata`.
    base::Value record() const;
    void setRecord(const base::Value& record);
};

}  // namespace server

#pragma once
#include <cstdint>

namespace server {

// Who has logged in on a connection, and to which of his sessions.
struct Login {
    std::int64_t player = 0;  // 0: nobody yet
    std::int64_t session = 0;
    bool isIdle = true;  // nothing was ever done in his name, as far as this connection knows
};

}  // namespace server

#pragma once

namespace server::features {

constexpr const char* NEWEST_VERSION = "3.8.5";  // of the game

// Stands in a configuration that is made for a client that runs already, and reads only some members.
constexpr const char* IS_LATEST = "isLatest";

}  // namespace server::features

#pragma once

namespace server::features {

// Stands in a configuration that is made for a client that runs already, and reads only some members.
constexpr const char* IS_LATEST = "isLatest";

}  // namespace server::features

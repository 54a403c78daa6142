#pragma once
#include "Vocabulary.h"
#include "platform/files/Files.h"

namespace client::app::settings {

// The file in which the game's staff put overrides by hand: lines of KEY=VALUE. An empty object where there is none.
Value readAdminConfiguration(const platform::files::Path& file);

}  // namespace client::app::settings

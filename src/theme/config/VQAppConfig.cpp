#include "theme/config/VQAppConfig.h"

namespace theme::config {

void VQAppConfig::configure() {}

}  // namespace theme::config

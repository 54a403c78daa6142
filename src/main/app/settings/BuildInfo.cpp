/*
 * Defines the build's details from macros that the build must supply when this is compiled.
 */
#include "main/app/settings/BuildInfo.h"

namespace client::app::settings {

const char* const BuildInfo::time = VQ_BUILD_TIME;
const char* const BuildInfo::branch = VQ_BRANCH;
const char* const BuildInfo::revision = VQ_REVISION;

}  // namespace client::app::settings

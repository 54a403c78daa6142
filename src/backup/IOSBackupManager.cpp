/*
 * Keeps the account as one JSON text under a single key of the cloud store. setUser() writes the
 * record whole and getUser() parses it; signalUpdated carries no data, so a listener calls
 * getUser() for the new state.
 */
#include "backup/IOSBackupManager.h"

#include "base/Json.h"
#include "com/plim/nx/applecloud/NxAppleCloud.h"

namespace backup {

using com::plim::nx::applecloud::NxAppleCloud;

namespace {

constexpr const char* RECORD_KEY = "userId";

}  // namespace

void IOSBackupManager::setUp() {
    NxAppleCloud::initialise();
    NxAppleCloud::sync();
    NxAppleCloud::addEventListener(NxAppleCloud::UPDATED, this, &IOSBackupManager::updatedH);
}

void IOSBackupManager::updatedH() {
    Log::debug(this, "Updated!!!");
    signalUpdated.dispatch();
}

void IOSBackupManager::setUser(const std::string& uid, const std::string& ssig, const Value& additionalProperties) {
    Value record = Value::object({{"uid", uid}, {"ssig", ssig}});
    for (const auto& [name, value] : additionalProperties.members()) record.set(name, value);
    NxAppleCloud::setKey(RECORD_KEY, base::json::write(record));
}

Value IOSBackupManager::getUser() const {
    // Text that isn't valid JSON gives an empty Value, not an error.
    return base::json::parse(NxAppleCloud::getKey(RECORD_KEY)).value_or(Value());
}

}  // namespace backup

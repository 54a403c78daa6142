#pragma once
#include "Vocabulary.h"

namespace backup {

// Keeps the local account outside the device, so that a new install logs into it again. This one, for platforms without
// such a store, keeps nothing.
class BackupManager : public Object {
public:
    virtual void setUser(const std::string& /*uid*/, const std::string& /*ssig*/,
                         const Value& /*additionalProperties*/ = {}) {}
    void clearUser() {}                           // the record stays, for who comes back
    virtual Value getUser() const { return {}; }  // `uid`, `ssig` and what was added; nothing without a record

    Signal<> signalUpdated;  // another device has changed the record
};

}  // namespace backup

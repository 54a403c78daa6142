#pragma once
#include "Vocabulary.h"
#include "backup/BackupManager.h"

namespace backup {

// The backup in the device maker's cloud store.
class IOSBackupManager : public BackupManager {
public:
    void setUser(const std::string& uid, const std::string& ssig, const Value& additionalProperties = {}) override;
    Value getUser() const override;

protected:
    void setUp() override;

private:
    void updatedH();
};

}  // namespace backup

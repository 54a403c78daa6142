#pragma once
#include "Vocabulary.h"

namespace client::ui::externalparticle::editor {

// Where an emitter's settings come from.
class IAutoSettingsInfoProvider {
public:
    virtual ~IAutoSettingsInfoProvider() = default;

    virtual std::optional<std::string> getInitialSettings() const = 0;     // JSON
    virtual std::optional<std::string> getSettingsSourcePath() const = 0;  // the file that they were built from
};

}  // namespace client::ui::externalparticle::editor

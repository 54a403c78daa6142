#pragma once
#include "main/ui/externalparticle/ExternalParticleEnginePathDirector.h"
#include "main/ui/externalparticle/editor/IAutoSettingsInfoProvider.h"
#include "zel/changewatch/FileChangeWatcherFactory.h"

namespace client::ui::externalparticle::editor {

// Gives one director its settings: those that were packed, and then those of their source file, where that is at hand.
// With live styling it applies the file again whenever that is saved, for as long as the editor is held.
class AutoParticleEditor : public Object {
public:
    explicit AutoParticleEditor(const zel::changewatch::FileChangeWatcherFactory& watcherFactory)
        : _watcherFactory(watcherFactory) {}

    // Settings that fail are logged.
    void beginSettingEditor(ExternalParticleEnginePathDirector& target,
                            std::shared_ptr<const IAutoSettingsInfoProvider> settingsProvider,
                            bool liveStyling = false);
    void applySettingsFromSource();
    void stopApplyingSettings();

private:
    void applySettings(const std::string& settingsStr);

    const zel::changewatch::FileChangeWatcherFactory& _watcherFactory;
    std::weak_ptr<ExternalParticleEnginePathDirector> _target;
    std::shared_ptr<const IAutoSettingsInfoProvider> _provider;
    std::shared_ptr<zel::changewatch::IFileChangeWatcher> _watcher;
    bool _isStyling = false;
};

}  // namespace client::ui::externalparticle::editor

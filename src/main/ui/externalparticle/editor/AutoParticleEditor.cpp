/*
 * Feeds a particle director with settings from JSON text: first the provider's initial ones, then
 * those of its source file, and with live styling again whenever that file changes. All go through
 * applySettings, which logs an Error instead of passing it on, so a file that is broken for a
 * moment doesn't end the styling.
 */
#include "main/ui/externalparticle/editor/AutoParticleEditor.h"

#include "base/Json.h"
#include "zel/helper/FileHelper.h"

namespace client::ui::externalparticle::editor {

void AutoParticleEditor::beginSettingEditor(ExternalParticleEnginePathDirector& target,
                                            std::shared_ptr<const IAutoSettingsInfoProvider> settingsProvider,
                                            bool liveStyling) {
    // Tests and sets the flag at once, so a second call throws before it replaces the target or
    // the provider.
    if (std::exchange(_isStyling, true)) {
        throw base::Error("Cannot begin applying settings, setting application already taking place!");
    }
    // Held weakly: the editor doesn't keep the director alive, and settings that come after its
    // end are dropped.
    _target = weakFrom(&target);
    _provider = std::move(settingsProvider);
    applySettings(_provider->getInitialSettings().value_or(""));

    const std::optional<std::string> source = _provider->getSettingsSourcePath();
    if (!source || !platform::files::exists(*source)) {
        return Log::debug(this, "Auto styling failed, not valid settings SrcPath: " + source.value_or("null"));
    }
    applySettingsFromSource();
    if (!liveStyling) return;
    _watcher = _watcherFactory.produce(*source);
    // Listens before the watcher starts, so that its first report isn't missed.
    _watcher->fileChanged.add(this, &AutoParticleEditor::applySettingsFromSource);
    _watcher->start();
}

void AutoParticleEditor::applySettingsFromSource() {
    if (!_provider) return;
    applySettings(zel::helper::FileHelper::readStringBytes(_provider->getSettingsSourcePath().value_or("")));
}

void AutoParticleEditor::applySettings(const std::string& settingsStr) {
    try {
        const std::optional<Value> document = base::json::parse(settingsStr);
        if (!document) throw base::Error("The settings are no JSON");
        // A text that is no JSON never gets here, and the running emitter stays as it is. Settings
        // that updateSettings refuses leave it empty, since it clears the old ones first.
        if (const auto target = _target.lock()) target->updateSettings(ExternalParticleEngineSettings(*document));
    } catch (const base::Error& error) {
        Log::debug(this, std::string("Setting application failed: ") + error.what());
    }
}

void AutoParticleEditor::stopApplyingSettings() {
    if (!_watcher) return;
    std::exchange(_watcher, nullptr)->stop();
    _isStyling = false;
}

}  // namespace client::ui::externalparticle::editor

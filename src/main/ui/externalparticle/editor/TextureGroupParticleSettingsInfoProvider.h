/*
 * Looks up two texts in a texture group's metadata, under keys that are put together once from a
 * common prefix and two postfixes. Both getters go through the same lookup, and nothing is cached
 * here: each call asks the group again.
 */
#pragma once
#include "devconfig/DevConfig.h"
#include "main/ui/externalparticle/editor/IAutoSettingsInfoProvider.h"

namespace client::ui::externalparticle::editor {

// Settings that came with the particles' textures, as metadata of their atlas.
class TextureGroupParticleSettingsInfoProvider : public IAutoSettingsInfoProvider {
public:
    static constexpr const char* DEFAULT_SETTINGS_POSTFIX = ".particleSettings";
    static constexpr const char* DEFAULT_SETTINGS_SRC_POSTFIX = ".particleSettingsSrc";

    // With the prefix "snow" and the default postfixes the keys are "snow.particleSettings" and
    // "snow.particleSettingsSrc". The dot belongs to the postfix, so a custom one must bring its
    // own separator.
    TextureGroupParticleSettingsInfoProvider(std::shared_ptr<TextureGroup> textureGroup, const std::string& prefix,
                                             const std::string& settingsPostfix = DEFAULT_SETTINGS_POSTFIX,
                                             const std::string& sourcePostfix = DEFAULT_SETTINGS_SRC_POSTFIX)
        : _textureGroup(std::move(textureGroup)),
          _settingsKey(prefix + settingsPostfix),
          _sourceKey(prefix + sourcePostfix) {}

    std::optional<std::string> getInitialSettings() const override { return metaText(_settingsKey); }
    // An atlas is downloaded: only a developer lets it name a file of his computer.
    std::optional<std::string> getSettingsSourcePath() const override {
        return devconfig::DevConfig::liveStyler ? metaText(_sourceKey) : std::nullopt;
    }

private:
    // A value that is not text gives nullopt and no error, so callers can tell it from a text that
    // is empty.
    std::optional<std::string> metaText(const std::string& key) const {
        const Value value = _textureGroup->getMetaData(key);
        return value.isText() ? std::optional(value.text()) : std::nullopt;
    }

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::string _settingsKey;
    const std::string _sourceKey;
};

}  // namespace client::ui::externalparticle::editor

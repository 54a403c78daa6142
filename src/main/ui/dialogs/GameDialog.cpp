#include "main/ui/dialogs/GameDialog.h"

#include "base/ClassName.h"
#include "main/Core.h"
#include "platform/Clock.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::dialogs {

void GameDialog::setUp() {
    if (!Core::textureManager) return;
    const std::string madeAt = base::number::toFixed(platform::Clock::now(), 0);
    _textureGroup =
        Core::textureManager->createTextureGroup("dialogtextureGroup_" + base::className(*this) + "_" + madeAt);
}

GameDialog::~GameDialog() {
    endTextures();  // it may never have come to the dialog engine
}

void GameDialog::destroy() {
    DisplayDialog::destroy();
    endTextures();
}

void GameDialog::endTextures() {
    if (const auto group = std::exchange(_textureGroup, nullptr)) group->destroy();
}

}  // namespace client::ui::dialogs

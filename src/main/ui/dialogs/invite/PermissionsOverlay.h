#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::dialogs::invite {

// Lies over a picker for a player who keeps his friends to himself, and asks him for them. What it asks takes as long
// as he likes: he may also press again.
class PermissionsOverlay : public UIBox {
public:
    PermissionsOverlay(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup);

    Signal<> signalSuccess;

    static bool hasPermissions();

protected:
    void setUp() override;

private:
    void initiatePermissionRequest();
    void answeredH();

    std::shared_ptr<IButton> _button;
};

}  // namespace client::ui::dialogs::invite

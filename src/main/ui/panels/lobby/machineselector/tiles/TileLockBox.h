#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/dialogs/spinwin/StarBurstManager.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// What lies over the picture of a locked machine: a veil, a padlock with its price in keys, and a sheen once the player
// has that many.
class TileLockBox : public UIBox {
public:
    TileLockBox(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : _theme(theme), _textureGroup(std::move(textureGroup)) {}

    Point getPadlockPosition() const { return _padlockBox->getContainerPosition(); }  // on the screen
    void setKeysNumber(int keys);
    void setSheenVisible(bool visible) { _sheen->setVisible(visible); }
    void burst();
    void open();
    bool tick(double dt);  // whether anything moves

protected:
    void setUp() override;

private:
    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<UIBox> _padlockBox = create<UIBox>(nullptr, "Padlock");
    std::shared_ptr<UIQuad> _veil;
    std::shared_ptr<AtlasAnimation2d> _sheen;
    std::shared_ptr<AtlasAnimation2d> _padlock;
    IThemeHelper::Text _keysNumber;
    std::optional<StarBurstManager> _starBurst;  // made when it is first needed: it draws a texture
    std::optional<GameTween> _veilFade;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles

#pragma once
#include "main/chests/views/TrayAnimators.h"
#include "main/chests/vos/ChestSlotVO.h"
#include "main/theming/IThemeHelper.h"

namespace client::chests::views {

// What a tile of the tray shows while its place is in one state. Where things stand on it, the style rows tell.
class BaseChestsPanelTileState : public UIBox {
public:
    BaseChestsPanelTileState(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _textureGroup(std::move(textureGroup)), _theme(theme) {}

    virtual void updateSlotVo(const ChestSlotVO& /*slot*/, int /*bakingSlot*/) {}  // each second
    virtual void tick(double /*dt*/, const TrayAnimators& /*shared*/) {}

protected:
    using Text = IThemeHelper::Text;

    void setUp() override;

    void addFace(const char* picture);  // over the tile's own background
    void addSheen();
    void moveSheen(const SheenSyncAnimator& sheen) { _sheen->setOffset(0, sheen.offsetY); }
    Text addText(const std::string& label, std::string_view id, bool dynamic = false);
    void addContent(const ChestSlotVO& slot);  // the numbers of stickers and coins
    std::shared_ptr<UIBox> addBox(const ChestSlotVO& slot, std::string_view placeId, std::string_view pictureId);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;

private:
    std::shared_ptr<UIBox> _sheen;
};

}  // namespace client::chests::views

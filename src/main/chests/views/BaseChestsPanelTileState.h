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
    virtual void disable() { setDisabled(true); }
    virtual void enable() { setDisabled(false); }
    bool isDisabled() const { return _isDisabled; }

protected:
    using Text = IThemeHelper::Text;

    void setUp() override;

    void addFace(const char* picture);  // over the tile's own background
    void addSheen();
    void moveSheen(const SheenSyncAnimator& sheen) { _sheen->setOffset(0, sheen.offsetY); }
    Text addText(const std::string& label, std::string_view id, bool dynamic = false);
    void addContent(const ChestSlotVO& slot);  // the numbers of stickers and coins
    std::shared_ptr<UIBox> addBox(const ChestSlotVO& slot, std::string_view placeId, std::string_view pictureId);
    Text addPrice(std::string_view textId, const char* gem, bool isFree = false);  // answers its figure
    void addDisabledLook(std::shared_ptr<UIObject> look);                          // over all that is there

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;

private:
    void setDisabled(bool disabled);

    std::shared_ptr<UIBox> _sheen;
    std::shared_ptr<UIObject> _disabledLook;
    bool _isDisabled = false;
};

}  // namespace client::chests::views

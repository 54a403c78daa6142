#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/dialogs/invite/InviteFriendData.h"
#include "zel/ui/control/ScrollItemView.h"

namespace client::ui::dialogs::invite {

// A row that shows one friend after the other, as the list moves. It keeps up with him.
class InviteItemView : public zel::ui::control::ScrollItemView {
public:
    void show(std::shared_ptr<zel::ui::control::ScrollItemData> data) override;
    void hide() override;

protected:
    InviteItemView(std::shared_ptr<TextureGroup> textureGroup, double width, double height);

    std::shared_ptr<UIText> addText(double size, double left, double room);
    InviteFriendData& friendData() const { return static_cast<InviteFriendData&>(*getDataProvider()); }

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<UIBox> _row;

private:
    void letGo();
};

// To choose from: his picture, his name, and how long he can't be sent the same again. A tap chooses him.
class InviteSelectItemView : public InviteItemView {
public:
    static constexpr double HEIGHT = 50;
    static constexpr double PICTURE_SIZE = 42;

    InviteSelectItemView(std::shared_ptr<TextureGroup> textureGroup, double width);

    Signal<InviteFriendData&> signalWantsPicture;

    void show(std::shared_ptr<zel::ui::control::ScrollItemData> data) override;
    void hide() override;
    void redraw() override;

protected:
    void setUp() override;

private:
    const std::shared_ptr<UIBox> _pictureBox = create<UIBox>();
    const std::shared_ptr<UIText> _name;
    const std::shared_ptr<UIText> _time;
    const std::shared_ptr<BaseButton> _button;
};

// Chosen: his name, and a button that takes him back.
class InviteSendItemView : public InviteItemView {
public:
    static constexpr double HEIGHT = 40;

    InviteSendItemView(std::shared_ptr<TextureGroup> textureGroup, double width);

    void redraw() override;

protected:
    void setUp() override;

private:
    const std::shared_ptr<UIText> _name;
    std::shared_ptr<BaseButton> _removeButton;
};

}  // namespace client::ui::dialogs::invite

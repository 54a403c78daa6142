#pragma once
#include "main/data/UserData.h"
#include "main/fb/RequestsInItem.h"
#include "main/theming/IThemeHelper.h"
#include "zel/ui/control/GridScrollItem.h"

namespace client::ui::dialogs::requests {

// A row of the single list: what one friend has sent of one kind, with a button that takes it and one that ignores it.
// Once it is answered it collapses.
class RequestsDialogItem : public zel::ui::control::GridScrollItem {
public:
    static constexpr double HEIGHT = 52;

    RequestsDialogItem(std::shared_ptr<TextureGroup> textureGroup, client::fb::Requests requests, double width);

    const client::fb::Requests& getRequests() const { return _requests; }
    bool isCoinType() const { return !isInviteType() && !isPrizeType(); }
    bool isInviteType() const { return RequestType::isInvite(getType()); }
    bool isPrizeType() const { return RequestType::isPrize(getType()); }
    const std::string& getType() const { return _requests.front()->type; }
    std::vector<int> subtype_ids() const;  // the codes of its prizes
    std::shared_ptr<UIObject> getCollectButton() const { return _collect->getUI(); }

    void closeItem();
    void tick(double dt);
    double getHeight() const override { return _height; }

    Signal<RequestsDialogItem&> signalAcceptClicked;
    Signal<RequestsDialogItem&> signalIgnoreClicked;
    Signal<RequestsDialogItem&> signalHideComplete;

protected:
    void setUp() override;

private:
    std::string label() const;
    std::string sentence() const;
    void updateGiftBack();
    void updateFbData();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const client::fb::Requests _requests;
    UserData& _sender;
    const double _width;
    const std::shared_ptr<UIBox> _row;
    const std::shared_ptr<UIHBox> _rightPart = create<UIHBox>();
    const std::shared_ptr<UIBox> _name = create<UIBox>();
    std::shared_ptr<UIObject> _giftedBack;
    std::shared_ptr<IButton> _collect;
    std::shared_ptr<BaseButton> _ignore;
    std::optional<GameTween> _collapse;
    double _height = HEIGHT;
};

}  // namespace client::ui::dialogs::requests

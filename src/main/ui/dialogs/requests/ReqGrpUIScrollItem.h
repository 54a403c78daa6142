#pragma once
#include "main/data/UserData.h"
#include "main/fb/RequestsInItem.h"
#include "main/theming/IThemeHelper.h"
#include "zel/ui/control/GridScrollItem.h"
#include "zel/ui/control/HeldFinger.h"

namespace client::ui::dialogs::requests {

// A line of the grouped inbox: a friend, and what he has sent. Further requests of his of the same kind join it. A tap
// accepts; pushed to the left, the line uncovers a button that ignores. It only tells of either: its group answers,
// has it collapse, and then takes it off the list. The group ticks it, and lays the list out anew while one collapses.
//
//     const auto item = ReqGrpUIScrollItemI::create(textureGroup, request, width);
//     item->signalAcceptClicked.add(this, &MyGroup::acceptH);
//     list->addItem(item, 2, true);
class ReqGrpUIScrollItemI : public zel::ui::control::GridScrollItem {
public:
    using Request = std::shared_ptr<const RequestsInItem>;

    static constexpr double HEIGHT = 50;
    static constexpr const char* ID = "InboxRow_";  // with the request's id behind it

    ReqGrpUIScrollItemI(std::shared_ptr<TextureGroup> textureGroup, Request request, double width);
    // The kind that befits its type.
    static std::shared_ptr<ReqGrpUIScrollItemI> create(std::shared_ptr<TextureGroup> textureGroup, Request request,
                                                       double width);

    Signal<ReqGrpUIScrollItemI&> signalAcceptClicked;
    Signal<ReqGrpUIScrollItemI&> signalIgnoreClicked;
    Signal<ReqGrpUIScrollItemI&> signalHideComplete;  // it has collapsed

    void addAssociatedRequestInItem(Request request) { _requests.push_back(std::move(request)); }  // before it is shown
    const client::fb::Requests& getRequests() const { return _requests; }                          // its own first
    const std::string& getType() const { return _requests.front()->type; }

    void setActive(bool active);
    void tick(double dt);  // seconds
    void closeItem();

    double getHeight() const override { return _height; }
    void reset() override;

protected:
    // What stands on it, from the left and from the right. A picture and the name come first.
    virtual std::shared_ptr<UIObject> createLine(double room);
    virtual std::shared_ptr<UIHBox> createRightPart() { return base::create<UIHBox>(); }

    std::shared_ptr<UIText> createText(const std::string& label, double size, std::uint32_t color,
                                       double fitWidth = 0) const;
    UserData& sender() const { return _sender; }
    void redrawLine();  // once more is known of him

    static const IThemeHelper& theme();

private:
    void build();
    void pressedH(const SwipeEvent& event);
    void followH(const SwipeEvent& event);
    void releasedH();
    void setPressed(bool pressed);
    void showIgnoreButton(bool shown);
    void slideTo(double offset, double seconds);
    void placeContent(double offset);
    void clip();

    const std::shared_ptr<TextureGroup> _textureGroup;
    client::fb::Requests _requests;
    UserData& _sender;
    const double _width;
    const std::shared_ptr<UIBox> _row;
    const std::shared_ptr<UIBox> _content = base::create<UIBox>();  // slides
    const std::shared_ptr<UIBox> _lineBox = base::create<UIBox>();
    std::shared_ptr<UIHBox> _rightPart;
    std::shared_ptr<UIObject> _pressedFill;
    std::shared_ptr<UIObject> _ignore;
    std::shared_ptr<BaseButton> _ignoreButton;

    double _height = HEIGHT;
    double _offset = 0;  // of the content; below 0 it is pushed aside
    double _offsetAtDown = 0;
    const std::shared_ptr<zel::ui::control::HeldFinger> _finger = base::create<zel::ui::control::HeldFinger>();
    std::optional<GameTween> _slide;
    std::optional<GameTween> _collapse;
    bool _isBuilt = false;
    bool _isActive = true;
    bool _isPressed = false;
};

}  // namespace client::ui::dialogs::requests

using client::ui::dialogs::requests::ReqGrpUIScrollItemI;

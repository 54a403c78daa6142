#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::tip::mousetip {

// A bubble whose arrow points at the control that it explains. It ends with that control, or with destroy().
//
//     Gui::mouseTip->addMouseTip(create<MouseTipItem>(text, xpBar, MouseTipItem::Options{.textWidth = 200}));
class MouseTipItem : public Object {
public:
    enum Direction { TOP, BOTTOM, LEFT, RIGHT };  // the side of the trigger on which it opens

    struct Options {
        Direction direction = BOTTOM;
        zel::gpustage::CoreDisplay* hitDisplay = nullptr;  // takes the touches in place of the trigger's own display
        bool blockTouch = true;
        Point boundsScale{1, 1};               // of a trigger that is drawn larger or smaller than it is laid out
        Signal<>* activateSignal = nullptr;    // opens it, in place of touches
        Signal<>* deactivateSignal = nullptr;  // closes it
        double textWidth = 0;                  // at which the text wraps; 0: one line
        bool autoDeactivate = false;
        Seconds autoDeactivateTimeSeconds = 10s;
    };

    MouseTipItem(std::string message, const std::shared_ptr<UIObject>& triggerUI, const Options& options);

    const std::string& message() const { return _message; }
    void setMessage(std::string message);
    const std::shared_ptr<UIBox>& getUI() const { return _ui; }  // none before it was first shown
    bool isOpen() const { return _openedAt.has_value(); }
    void destroy() { _isDestroyed = true; }

private:
    friend class MouseTipManagerPanel;

    struct Look {
        std::shared_ptr<CoreTexture> bubble;
        std::shared_ptr<CoreTexture> arrow;
        std::shared_ptr<TextureGroup> textureGroup;
    };

    bool hasEnded() const { return _isDestroyed || _triggerUI.expired(); }
    void open(const Look& look);
    void close();
    void tick(double dt);
    void build(const Look& look);
    void showMessage();
    void setPosition();
    void touchH(const SwipeEvent& event);

    Signal<MouseTipItem&> signalRollOver;
    Signal<> signalRollOut;

    std::string _message;
    const std::weak_ptr<UIObject> _triggerUI;
    const Direction _direction;
    const Point _boundsScale;
    const double _textWidth;
    std::optional<Milliseconds> _fadeAfter;  // none: it stays
    std::optional<Milliseconds> _openedAt;   // by the clock; none while it is closed
    std::optional<GameTween> _fade;
    bool _isDestroyed = false;
    std::shared_ptr<UIBox> _ui;  // a point, at the tip of the arrow
    std::shared_ptr<UIBox> _borderBox;
    std::shared_ptr<UIText> _messageText;
    std::shared_ptr<UIQuad> _arrow;
};

}  // namespace client::ui::panels::tip::mousetip

#pragma once
#include "main/stickerapplicator/BaseSticker.h"

namespace client::stickerapplicator {

// A hand that carries a sticker to its slot, over and over: the player is to do the same.
class HandAnim : public UIBox {
public:
    HandAnim(const Sticker& sticker, const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme,
             Point start, Point end)
        : _picture(theme.picture("lobby.tutorial.Hand")),
          _hand(with(create<UIBox>(), {create<BaseSticker>(sticker, textureGroup, theme), _picture})),
          _start(start),
          _end(end) {}

    void tick(double dt) {
        constexpr double SECONDS = 2;
        constexpr double SAG = 20;  // of the way, in its middle
        if (!_way || _way->isComplete()) _way = GameTween::fromTo(0, 1, SECONDS, TweenFcn::inOutQuad);
        _way->tick(dt);
        const double done = _way->getValue();
        const Point place = _start + (_end - _start) * done;
        _hand->setOffset(place.x, place.y + 4 * SAG * done * (1 - done));
    }

protected:
    void setUp() override {
        constexpr Point BELOW_FINGER{8, 24};
        _picture->setOffset(BELOW_FINGER.x, BELOW_FINGER.y);
        setFixedSize(0, 0);
        _hand->setFixedSize(0, 0);
        addChild(_hand);
    }

private:
    const std::shared_ptr<UIQuad> _picture;
    const std::shared_ptr<UIBox> _hand;
    const Point _start;
    const Point _end;
    std::optional<GameTween> _way;
};

}  // namespace client::stickerapplicator

#pragma once
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::pick {

// A start or end screen, built from a list of its pieces from back to front. It pops up as its owner ticks it.
class Card {
public:
    // A picture or an animation, a text, or a text on a picture.
    struct Piece {
        std::string picture = {};  // of the bonus atlas
        std::string text = {};     // as it is shown
        std::optional<TextStyle> style = {};
        Point at = {};       // its middle, from the middle of the card
        double width = 0;    // to which the text shrinks
        bool wraps = false;  // or at which it wraps
        std::string id = {};
        std::string animation = {};  // of the bonus atlas, in place of a picture
        bool loops = true;
        std::string act = {};      // which a figure repeats, if the animation is one
        double scale = 1;          // of the animation; below 0 it is mirrored
        bool isOfMachine = false;  // the picture is one of the machine's
        Point stretched = {};      // the picture's size, if not its own; its corners keep theirs
        std::string textId = {};   // by which a style sheet may find the text
    };

    Card(const BaseScreen& screen, const std::vector<Piece>& pieces);

    const std::shared_ptr<UIBox>& getUI() const { return _ui; }
    std::shared_ptr<BaseButton> createButton(std::string_view id) const;  // of that piece; null if there is none
    void tick(double dt);

private:
    const std::shared_ptr<UIBox> _ui = create<UIBox>(nullptr, "BonusCard");
    std::vector<std::shared_ptr<AtlasAnimation2d>> _animations;
    GameTween _size = GameTween::fromTo(0.7, 1, 0.35, TweenFcn::outBack);
};

}  // namespace bonus::pick

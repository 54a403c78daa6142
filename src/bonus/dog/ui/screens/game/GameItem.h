#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::dog::ui::screens::game {

// One mound, and what is dug up there: an entry's id is the kind of loot.
class GameItem : public pick::PickItem {
public:
    using PickItem::PickItem;

    Signal<> signalStart;  // its loot was thrown up, and turns; a given name, which nobody hears
    Signal<> signalLand;
    Signal<> signalEnd;  // all that its loot had to say is said

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void markWinner() { _isWinner = true; }  // it decides the game; told before it is opened
    void highlightType(std::int64_t kind);   // its loot shines, if that was dug up and is of that kind
    std::int64_t getKind() const { return _kind; }
    // The loot and its worth. They lie over all mounds, and over the dog.
    const std::shared_ptr<Container2d>& getOverlay() const { return _overlay; }
    const std::shared_ptr<Container2d>& getCheer() const { return _cheer; }  // of the winner, beside his loot

protected:
    void setUp() override;

private:
    void stir();
    void landedH(std::int64_t value);
    void tellWin();
    TextStyle getTextStyle(double size) const;  // in the colour of its kind

    const std::shared_ptr<Container2d> _mound = create<Container2d>();
    const std::shared_ptr<Container2d> _overlay = create<Container2d>();
    const std::shared_ptr<Container2d> _prize = create<Container2d>();
    const std::shared_ptr<Container2d> _cheer = create<Container2d>();
    std::int64_t _kind = Entry().id;  // none, as long as nobody has dug here
    bool _isWinner = false;
};

}  // namespace bonus::dog::ui::screens::game

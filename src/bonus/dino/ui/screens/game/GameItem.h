#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::dino::ui::screens::game {

// One egg, and who hatches from it: an entry's id is the kind of dinosaur.
class GameItem : public pick::PickItem {
public:
    using PickItem::PickItem;

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void showWin();                         // it was the one that decided the game
    void highlightType(std::int64_t kind);  // it shines, if it is of that kind
    std::int64_t getKind() const { return _kind; }

protected:
    void setUp() override;

private:
    void stir();
    void hatch(const Entry& entry);
    std::shared_ptr<Quad2d> addToEgg(const std::string& picture);

    const std::shared_ptr<Container2d> _egg = create<Container2d>();
    std::int64_t _kind = Entry().id;  // none, as long as it is closed
};

}  // namespace bonus::dino::ui::screens::game

#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// An entry of the lobby's grid. It draws around the middle of its box, to which the grid gives the size of a cell.
class ILobbyItem {
public:
    static constexpr double ITEM_WIDTH = 160;  // of its picture
    static constexpr double ITEM_HEIGHT = 79;

    virtual ~ILobbyItem() = default;

    virtual bool isValid() const = 0;  // there is a picture for it
    virtual void init() = 0;           // only then
    virtual std::shared_ptr<UIBox> getUI() const = 0;
    // What keeps moving on it, in a box like that, if anything does: it lies above the page, which is drawn from a
    // cache.
    virtual std::shared_ptr<UIBox> getBadges() const { return nullptr; }
    virtual void tick(double dt) = 0;
    virtual void destroy() = 0;

    Signal<> signalClicked;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles

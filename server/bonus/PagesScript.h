#pragma once
#include "server/bonus/Script.h"

namespace server::bonus {

// Boards that are played one after the other, with one pick on each. A strike ends it, but the first pick never is one.
class PagesScript : public Script {
public:
    PagesScript(int pages, int items) : _pages(pages), _items(items) {}

    Drawn draw(const Prizes& prizes, int lines, Chance& chance) const override;
    double meanPoints(const Prizes& prizes, int lines) const override;

private:
    int _pages;
    int _items;  // of each page, a strike among them
};

}  // namespace server::bonus

/*
 * Lays out every page with one strike and otherwise prizes drawn by weight, then shuffles it; the
 * id in front is the one picked. Pages after a strike are still laid out, but pay nothing.
 */
#include "server/bonus/PagesScript.h"

#include "server/Fields.h"

namespace server::bonus {

Script::Drawn PagesScript::draw(const Prizes& prizes, int, Chance& chance) const {
    base::Value pages = base::Value::list();
    std::int64_t points = 0;
    bool isOver = false;
    for (int page = 0; page < _pages; ++page) {
        std::vector<int> ids{STRIKE};
        while (std::ssize(ids) < _items) ids.push_back(int(&chance.weighted(prizes) - prizes.data()));
        // Needs at least two items on a page, or this would not end.
        do {
            chance.shuffle(ids);
        } while (page == 0 && ids.front() == STRIKE);
        isOver = isOver || ids.front() == STRIKE;
        if (!isOver) points += prizes[ids.front()].value;
        pages.push(toValue(ids));
    }
    return {points, base::Value::object({{"symbols", pages}, {"payTable", payTableOf(prizes)}})};
}

double PagesScript::meanPoints(const Prizes& prizes, int) const {
    double found = 0;
    double chance = 1;  // that a page is reached and pays
    for (int page = 0; page < _pages; ++page) {
        found += chance;
        chance *= 1 - 1.0 / _items;
    }
    return meanOf(prizes) * found;
}

}  // namespace server::bonus

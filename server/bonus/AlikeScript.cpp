#include "server/bonus/AlikeScript.h"

#include "server/Fields.h"

namespace server::bonus {

namespace {

constexpr int ALIKE = 3;

int firstFoundThrice(const std::vector<int>& ids, std::size_t kinds) {
    std::vector<int> found(kinds);
    for (const int id : ids) {
        if (++found[id] == ALIKE) return id;
    }
    return ids.back();
}

}  // namespace

// The board is laid out first, and then the kind that wins there changes places with the one that was drawn.
Script::Drawn AlikeScript::draw(const Prizes& prizes, int, Chance& chance) const {
    std::vector<int> ids;
    while (std::ssize(ids) < _items) ids.push_back(int(ids.size() % prizes.size()));
    chance.shuffle(ids);
    const int drawn = int(&chance.weighted(prizes) - prizes.data());
    const int first = firstFoundThrice(ids, prizes.size());
    for (int& id : ids) id = id == first ? drawn : id == drawn ? first : id;
    return {prizes[drawn].value, base::Value::object({{"symbols", toValue(ids)}, {"payTable", payTableOf(prizes)}})};
}

}  // namespace server::bonus

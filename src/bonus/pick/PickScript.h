/*
 * Turns a result's symbols and pay table into entries and hands them out one by one from the
 * front.
 */
#pragma once
#include "Vocabulary.h"

namespace bonus::pick {

// What the picks will find, in the order in which they are made, whatever is tapped.
class PickScript {
public:
    static constexpr std::int64_t STRIKE = -1;

    struct Entry {
        std::int64_t id = STRIKE;
        std::int64_t value = 0;  // coins

        bool isStrike() const { return id == STRIKE; }
    };
    using Entries = std::vector<Entry>;

    PickScript() = default;
    explicit PickScript(Entries entries) : _entries(std::move(entries)) {}

    static Entries read(const Value& symbols, const Value& payTable) {
        Entries entries;
        for (const Value& symbol : symbols.items()) {
            const std::int64_t id = symbol.whole(STRIKE);
            // A strike skips the pay table. If that pays 500 for id 2, the symbols 2, -1 become
            // {2, 500}, {-1, 0}.
            entries.push_back({id, id == STRIKE ? 0 : payTable[std::to_string(id)].whole()});
        }
        return entries;
    }

    bool isSpent() const { return _next == _entries.size(); }
    // Past the end it keeps giving default entries, which are strikes worth 0, and _next stays
    // put.
    Entry take() { return isSpent() ? Entry() : _entries[_next++]; }

private:
    Entries _entries;
    std::size_t _next = 0;
};

}  // namespace bonus::pick

#pragma once
#include "Vocabulary.h"

namespace bonus::bridalbliss {

// What a present holds, or a sector of a wheel. The server marks some of it by mere presence.
struct Gift {
    enum class Wheel { NONE, CAKE, SECOND_CHANCE };

    std::int64_t win = 0;
    int multiplierIncrement = 0;
    bool collects = false;  // it ends the game
    bool isAnotherChance = false;
    Wheel wheel = Wheel::NONE;  // that settles the rest of it, and is seen first

    static Gift read(const Value& record) {
        return {record["win"].whole(),
                static_cast<int>(std::clamp<std::int64_t>(record["multiplierIncrement"].whole(), 0, 999)),
                record.has("instantCollect"), record.has("secondChance"),
                record.has("fromMinigame")            ? Wheel::CAKE
                : record.has("fromSecondChanceWheel") ? Wheel::SECOND_CHANCE
                                                      : Wheel::NONE};
    }
    static std::vector<Gift> readWheel(const Value& sectors) {
        std::vector<Gift> wheel;
        for (const auto& [key, record] : sectors.members()) wheel.push_back(read(record));
        return wheel;
    }

    bool showsSameAs(const Gift& other) const {
        return win == other.win && multiplierIncrement == other.multiplierIncrement && collects == other.collects &&
               isAnotherChance == other.isAnotherChance;
    }
    std::string words() const;        // on a present; none for another chance
    std::string sectorWords() const;  // on a wheel
};

}  // namespace bonus::bridalbliss

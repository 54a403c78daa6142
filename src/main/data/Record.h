#pragma once
#include <limits>

#include "Vocabulary.h"

// How members of the server's records are read into typed fields.
namespace client::data {

// Ids and counts, cut to 32 bits. Coins and bets are read with whole().
inline int toInt(const Value& member, int absent = 0) {
    return base::number::toInt32(member.number(absent));
}

inline double toReal(const Value& member) {
    return member.number(std::numeric_limits<double>::quiet_NaN());
}

// The server writes some collections as a list, or as an object whose member names don't matter.
inline std::vector<Value> valuesOf(const Value& collection) {
    std::vector<Value> values(collection.items().begin(), collection.items().end());
    for (const auto& [name, value] : collection.members()) values.push_back(value);
    return values;
}

inline std::vector<int> toInts(const Value& collection) {
    std::vector<int> numbers;
    for (const Value& value : valuesOf(collection)) numbers.push_back(toInt(value));
    return numbers;
}

}  // namespace client::data

#pragma once
#include <cstdint>
#include <map>
#include <string>

#include "server/Machine.h"

namespace server {

// The machines that can be played: one for each file in "server/machines/" of the built content, perhaps none.
class Catalogue {
public:
    explicit Catalogue(const std::string& contentFolder);

    void add(Machine machine);  // in the place of one with its id; throws if it can't be played
    void remove(int id) { _machines.erase(id); }
    const std::map<int, Machine>& all() const { return _machines; }
    const Machine* find(std::int64_t id) const;
    const Machine& at(std::int64_t id) const;  // refuses an id that it lacks

private:
    std::map<int, Machine> _machines;
};

}  // namespace server

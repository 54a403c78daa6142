#pragma once
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "base/Value.h"
#include "server/Player.h"

namespace server {

// The start-up configuration that a client gets at every login. Each feature adds the members that are its own.
class Configuration {
public:
    using Part = std::function<void(const Player& player, base::Value& configuration)>;

    void add(Part part) { _parts.push_back(std::move(part)); }
    void replace(const std::string& name, base::Value value) { _replaced[name] = std::move(value); }

    base::Value of(const Player& player) const;

private:
    std::vector<Part> _parts;
    std::map<std::string, base::Value> _replaced;
};

}  // namespace server

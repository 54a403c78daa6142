#pragma once
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "base/Value.h"

namespace server {

struct Game;
class Player;

// An answer that many features write together, each its own members: the start-up configuration, the user record.
class Document {
public:
    using Part = std::function<void(Game& game, Player& player, base::Value& document)>;

    explicit Document(Game& game) : _game(game) {}

    void add(Part part) { _parts.push_back(std::move(part)); }
    // Whatever the features say, the member is this from now on; nothing takes it away.
    void replace(const std::string& name, base::Value value) { _replaced[name] = std::move(value); }

    // For a feature that also acts by a member: `value`, unless it was replaced.
    base::Value chosen(const std::string& name, base::Value value) const {
        const auto replaced = _replaced.find(name);
        return replaced == _replaced.end() ? value : replaced->second;
    }

    // `document` may bring members that only the request at hand knows.
    base::Value of(Player& player, base::Value document = base::Value::object()) const {
        for (const Part& part : _parts) part(_game, player, document);
        for (const auto& [name, value] : _replaced) document.set(name, value);
        return document;
    }

private:
    Game& _game;
    std::vector<Part> _parts;
    std::map<std::string, base::Value> _replaced;
};

}  // namespace server

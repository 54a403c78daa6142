/*
 * Builds a player's configuration by letting the parts write into one object in the order they
 * were added, then sets the replacements last, so that they win.
 */
#include "server/Configuration.h"

namespace server {

base::Value Configuration::of(const Player& player) const {
    base::Value configuration = base::Value::object();
    for (const Part& part : _parts) part(player, configuration);
    for (const auto& [name, value] : _replaced) configuration.set(name, value);
    return configuration;
}

}  // namespace server

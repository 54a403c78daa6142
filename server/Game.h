#pragma once
#include <string>

#include "base/Number.h"
#include "server/Configuration.h"
#include "server/Content.h"
#include "server/Database.h"
#include "server/Messages.h"
#include "server/Pages.h"
#include "server/Players.h"

namespace server {

// What a feature works with. Each feature is one file in features/, whose function adds its messages, addresses and
// members of the configuration.
struct Game {
    Game(const std::string& databasePath, const std::string& contentFolder)
        : database(databasePath), content(contentFolder) {}

    Database database;
    Players players{database};
    Messages messages{database, players};
    Content content;
    Pages pages{content};
    Configuration configuration;

    std::string host;  // where the clients reach the server
    int port = 0;
    std::string address() const { return "http://" + host + ":" + base::number::toText(std::int64_t{port}) + "/"; }
};

}  // namespace server

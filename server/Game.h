#pragma once
#include <deque>
#include <string>

#include "base/Number.h"
#include "base/Value.h"
#include "server/Catalogue.h"
#include "server/Clock.h"
#include "server/Content.h"
#include "server/Database.h"
#include "server/Document.h"
#include "server/Hooks.h"
#include "server/Messages.h"
#include "server/Pages.h"
#include "server/Players.h"
#include "server/Refusal.h"
#include "server/SecretChance.h"
#include "server/Spin.h"
#include "server/Surprise.h"

namespace server {

using base::Value;

namespace economy {
struct Product;
}

// What a feature works with. Each feature is one file in features/, whose function adds its messages, its pages and its
// members of the documents.
struct Game {
    Game(const std::string& databasePath, const std::string& contentFolder)
        : database(databasePath),
          logFolder(databasePath == Database::IN_MEMORY ? "" : databasePath + "-logs"),
          content(contentFolder),
          catalogue(contentFolder) {}

    Database database;
    const std::string logFolder;  // of what players report; empty if nothing is kept on the disk
    Clock clock;
    Players players{database, clock};
    Content content;
    Catalogue catalogue;
    Chance chance = secretChance();

    Messages messages{*this};
    Pages pages{*this};

    Document configuration{*this};  // at every login
    Document userData{*this};       // the reply to "uData", and the `udata` of the others
    Document initData{*this};       // the reply to "getInitData"
    Document lobbyData{*this};      // the reply to "returnToLobby"
    Document questData{*this};      // the `userQuestData` of many replies: boxes, cards and stickers

    Hooks<Game&, Player&> atLogIn;
    // These may add to the reply: that of "getMachine", and that of "spin".
    Hooks<Game&, Player&, const Machine&, Value&> atMachineOpening;
    Hooks<Game&, Player&, const Spin&, Value&> afterSpin;
    Hooks<Game&, Player&, const economy::Product&, Value&> afterPurchase;  // the reply to its receipt
    Hooks<Game&, Player&, Value&> atReply;                                 // to any message once the client has started
    Hooks<Game&, Player&, const Value&> atOrder;  // he goes to the store, with what the client tells of it

    Surprises surprises = allSurprises();
    std::deque<Value> forcedSpins;  // by order of tests and the control pipe

    std::string host;  // where the clients reach the server
    int port = 0;
    std::string address() const { return "http://" + host + ":" + base::number::toText(std::int64_t{port}) + "/"; }
    std::string pageAddress(std::string_view name = {}) const { return address().append(Pages::GAME).append(name); }
};

}  // namespace server

#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "server/Database.h"
#include "server/Player.h"

namespace server {

// The players' table and who may play as whom. Signatures and the social network's tokens are kept as digests only.
class Players {
public:
    explicit Players(Database& database);

    // A new player with a number of our own, or with the social network's.
    Player create(std::string_view installId);
    Player createSocial(std::string_view uid, std::string_view token, std::string_view installId);

    std::optional<Player> find(std::string_view uid);
    bool hasSignature(const Player& player, std::string_view signature);
    bool hasToken(const Player& player, std::string_view token);
    std::string newSignature(const Player& player);  // the old one is worthless from now on
    bool isSocialInstall(std::string_view installId);

    void save(const Player& player);
    // The player's next session: the stored replies of the last one go.
    void openSession(Player& player);

private:
    Player add(std::string_view uid, std::string_view token, std::string_view installId);

    Database& _database;
};

}  // namespace server

#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "server/Clock.h"
#include "server/Database.h"
#include "server/Hooks.h"
#include "server/Player.h"

namespace server {

// The players' table and who may play as whom. Signatures and the social network's tokens are kept as digests only.
class Players {
public:
    using Change = std::function<void(Player&)>;

    Players(Database& database, const Clock& clock) : _database(database), _clock(clock) {}

    // A new player with a number of our own, or with the social network's. No number is ever given twice.
    Player create(std::string_view installId);
    Player createSocial(std::string_view uid, std::string_view token, std::string_view installId);
    // All that `from` has goes to `into`. His account ends, and is remembered.
    void merge(const Player& from, Player& into);
    // Whether this was the key of an account that has ended so.
    bool wasMerged(std::string_view uid, std::string_view signature);
    // Of a player who is gone only the key stays, by which his device is known to need a new account.
    void remove(const Player& player);
    bool wasRemoved(std::string_view uid, std::string_view signature);

    bool isTaken(std::string_view uid);  // or was once
    // Whether it was the number of an account in whose name nothing was ever done. Of those only the latest are kept:
    // whoever can reach the server gets as many as he asks for.
    bool wasForgotten(std::string_view uid);
    std::optional<Player> find(std::string_view uid);
    std::optional<Player> find(std::int64_t id);
    std::optional<Player> findHeir(std::int64_t id);  // himself, or whose game goes on from his
    Player loggedIn(std::string_view uid, std::string_view signature, std::int64_t session);  // or refuses
    bool hasSignature(const Player& player, std::string_view signature);
    bool hasToken(const Player& player, std::string_view token);
    std::string newSignature(const Player& player);  // the old one is worthless from now on
    bool isSocialInstall(std::string_view installId);

    void save(const Player& player);  // refuses a record that has swollen
    // The player's next session: the stored replies of the last one go.
    void openSession(Player& player);

    // The player who logged in last. A change that finds none waits for the first.
    std::optional<Player> latest() { return find(_latest); }
    void changeLatest(Change change);

    bool areStaff = false;  // all of them, or none

    // For who was here while the clock was behind: what he began goes on. By that clock the visit ended at this time.
    Hooks<Player&, std::int64_t> afterWrongVisit;

private:
    bool hasEnded(int how, std::string_view uid, std::string_view signature);
    void forgetIdle();
    Player add(std::string_view uid, std::string_view token, std::string_view installId);
    std::optional<Player> read(Database::Rows rows) const;

    Database& _database;
    const Clock& _clock;
    std::int64_t _latest = 0;
    std::vector<Change> _waitingChanges;
};

}  // namespace server

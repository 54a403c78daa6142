#pragma once
#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <set>
#include <string>

#include "base/Value.h"
#include "server/HttpRequest.h"

namespace server {

struct Game;
class Player;

// The HTTP addresses: those of the game ("slots/remote/bootvars.php") and the content files below their version
// ("content/3.8.5/machines/x.res"), of which a client may ask for the rest that it lacks. Like a message, a page of the
// game is one transaction.
class Pages {
public:
    using Page = std::function<base::Value(Game& game, Player& player, const HttpRequest& request)>;
    using OpenPage = std::function<HttpAnswer(Game& game, const HttpRequest& request)>;

    static constexpr std::string_view GAME = "slots/";
    static constexpr std::string_view CONTENT = "content/";

    explicit Pages(Game& game) : _game(game) {}

    // Once a name, such as "remote/reward.php"; one that ends with "/" stands for all below it. A page is for players
    // who are logged in, an open one for anybody.
    void add(const std::string& name, Page page);
    void addOpen(const std::string& name, OpenPage page);

    HttpAnswer answer(const HttpRequest& request);

    static HttpAnswer json(const base::Value& value = {});  // nothing is an empty object
    static HttpAnswer notice(std::string_view text);        // for a person

    // Bytes. What strangers may post is read before anybody knows who sent it, so it must be short.
    std::size_t mostPosted(const std::string& path) const;

    // A large body waits in memory until it is whole: only these pages get one, and only a few at a time. For one more
    // the oldest has to give way, since its sender may have fallen silent.
    using UploadPermit = std::shared_ptr<std::function<void()>>;  // held while it comes in
    void allowUploads(const std::string& name) { _uploadPaths.insert(std::string(GAME) + name); }
    UploadPermit permitUpload(const std::string& path, std::function<void()> giveWay);  // or none

private:
    HttpAnswer page(const HttpRequest& request);
    HttpAnswer file(const HttpRequest& request);

    Game& _game;
    std::map<std::string, OpenPage, std::less<>> _pages;
    std::set<std::string> _playersPaths;
    std::set<std::string> _uploadPaths;
    std::deque<std::weak_ptr<std::function<void()>>> _uploads;  // the oldest first
};

}  // namespace server

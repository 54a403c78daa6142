#include "server/GameServer.h"

#include <algorithm>
#include <boost/asio/io_context.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/post.hpp>
#include <boost/asio/steady_timer.hpp>
#include <cstdio>
#include <future>
#include <map>
#include <optional>
#include <thread>
#include <vector>

#include "base/Json.h"
#include "server/Control.h"
#include "server/FrameConnection.h"
#include "server/Game.h"
#include "server/HttpConnection.h"
#include "server/features/Features.h"

namespace server {

namespace {

using boost::asio::ip::tcp;

constexpr std::ptrdiff_t MAX_CONNECTIONS = 256;
constexpr int MAX_OF_A_PLAYER = 4;  // his client needs one
constexpr std::chrono::milliseconds PAUSE_AFTER_ERROR{100};

// What is no JSON is meant as the text that it is.
Value settingOf(const std::string& json) {
    return json.empty() ? Value() : base::json::parse(json).value_or(Value(json));
}

}  // namespace

// Everything that lives on the server's thread.
class GameServer::Running {
public:
    Running(const Options& options, Faults& faults)
        : game(options.database, options.content),
          _faults(faults),
          _patience(options.patience),
          _endpoint(boost::asio::ip::address_v4::loopback(), options.port) {
        listen();
        dismissIdleStrangers();
        game.host = _endpoint.address().to_string();
        game.port = _endpoint.port();
        game.players.areStaff = options.admin;
        features::addAll(game);
        for (const auto& [name, json] : options.configuration) game.configuration.replace(name, settingOf(json));
        game.content.files();  // the long first look, before anybody waits for it
        if (!options.control.empty()) {
            _control.emplace(_context, options.control, game, _faults, [this](bool on) { on ? listen() : leave(); });
        }
        _thread = std::thread([this] { run(); });
    }

    ~Running() {
        _context.stop();
        _thread.join();
    }

    void listen() {
        if (_acceptor.is_open()) return;
        _acceptor.open(_endpoint.protocol());
        _acceptor.set_option(tcp::acceptor::reuse_address(true));
        _acceptor.bind(_endpoint);
        _acceptor.listen();
        _endpoint = _acceptor.local_endpoint();  // the port that we were given, to be taken again
        accept();
    }

    void leave() {
        _acceptor.close();
        for (const auto& peer : peers()) peer->close();
    }

    // Runs the work on the server's thread and waits for it.
    void perform(const std::function<void()>& work) {
        const auto task = std::make_shared<std::packaged_task<void()>>(work);
        boost::asio::post(_context, [task] { (*task)(); });
        task->get_future().get();
    }

    Game game;

private:
    // Whatever goes wrong with one client, the others play on.
    void run() {
        while (!_context.stopped()) {
            try {
                _context.run();
            } catch (const std::exception& error) {
                std::fprintf(stderr, "Server: %s\n", error.what());
            }
        }
    }

    void accept() {
        _acceptor.async_accept([this](auto error, tcp::socket socket) {
            if (error == boost::asio::error::operation_aborted) return;
            if (error) return acceptLater();
            greet(std::move(socket));
            accept();
        });
    }

    // Where too many files are open, the next try would fail at once, and the next.
    void acceptLater() {
        _pause.expires_after(PAUSE_AFTER_ERROR);
        _pause.async_wait([this](auto error) {
            if (!error && _acceptor.is_open()) accept();
        });
    }

    std::vector<std::shared_ptr<Peer>> peers() {
        std::vector<std::shared_ptr<Peer>> open;
        for (const auto& weak : _peers) {
            if (auto peer = weak.lock(); peer && peer->socket.is_open()) open.push_back(std::move(peer));
        }
        _peers.assign(open.begin(), open.end());
        return open;
    }

    // A newcomer always gets in. A stranger gives way before a player, unless players hold most of the places: of
    // strangers who has been silent longest. So it is among players in whose name nothing was ever done, who go before
    // the others; of those the youngest account does, since accounts are to be had for nothing.
    void makeRoom() {
        closeSpareConnections();
        const auto open = peers();
        if (std::ssize(open) < MAX_CONNECTIONS) return;
        const auto isStranger = [](const auto& peer) { return peer->isStranger(); };
        const bool areMostlyStrangers = std::ranges::count_if(open, isStranger) >= MAX_CONNECTIONS / 2;
        const auto claim = [=](const auto& peer) {
            const Login& login = peer->login;
            return std::tuple(isStranger(peer) != areMostlyStrangers, !login.isIdle, login.isIdle ? 0 : -login.player,
                              peer->lastSign);
        };
        std::ranges::min(open, {}, claim)->close();
    }

    // Of each player's the oldest give way.
    void closeSpareConnections() {
        std::map<std::int64_t, int> connections;
        const auto open = peers();
        for (auto peer = open.rbegin(); peer != open.rend(); ++peer) {
            if (!(*peer)->isStranger() && ++connections[(*peer)->login.player] > MAX_OF_A_PLAYER) (*peer)->close();
        }
    }

    // A player who has logged in may be silent as long as he likes.
    void dismissIdleStrangers() {
        for (const auto& peer : peers()) {
            if (peer->isStranger() && std::chrono::steady_clock::now() - peer->lastSign > _patience) peer->close();
        }
        _rounds.expires_after(_patience / 2);
        _rounds.async_wait([this](auto error) {
            if (!error) dismissIdleStrangers();
        });
    }

    // The first byte tells the road: HTTP begins with its method in capitals, a frame with a brace.
    void greet(tcp::socket socket) {
        makeRoom();
        const auto peer = std::make_shared<Peer>(Peer{std::move(socket)});
        _peers.push_back(peer);
        boost::system::error_code ignored;
        peer->socket.set_option(tcp::no_delay(true), ignored);
        peer->socket.async_wait(tcp::socket::wait_read, [this, peer](auto error) {
            char first = 0;
            if (!error) peer->socket.receive(boost::asio::buffer(&first, 1), tcp::socket::message_peek, error);
            if (error) return;
            if (first >= 'A' && first <= 'Z') {
                std::make_shared<HttpConnection>(peer, _faults, game.messages, game.pages)->read();
            } else {
                std::make_shared<FrameConnection>(peer, _faults, game.messages)->read();
            }
        });
    }

    Faults& _faults;
    const std::chrono::milliseconds _patience;
    tcp::endpoint _endpoint;
    boost::asio::io_context _context{1};
    tcp::acceptor _acceptor{_context};
    boost::asio::steady_timer _pause{_context};
    boost::asio::steady_timer _rounds{_context};  // also keeps the thread waiting while the server has left
    std::vector<std::weak_ptr<Peer>> _peers;
    std::optional<Control> _control;
    std::thread _thread;
};

GameServer::GameServer(Options options) : _options(std::move(options)) {}

GameServer::~GameServer() = default;

void GameServer::start() {
    if (!_running) _running = std::make_unique<Running>(_options, _faults);
}

void GameServer::stop() {
    _running.reset();
}

std::uint16_t GameServer::port() const {
    return std::uint16_t(_running->game.port);
}

std::string GameServer::serverPath() const {
    return _running->game.pageAddress();
}

std::string GameServer::contentPath() const {
    return _running->game.address() + std::string(Pages::CONTENT);
}

void GameServer::with(const std::function<void(Game&)>& work) {
    _running->perform([&] { work(_running->game); });
}

void GameServer::configure(const std::string& name, const std::string& json) {
    with([&](Game& game) { game.configuration.replace(name, settingOf(json)); });
}

void GameServer::setSurprises(Surprises surprises) {
    with([&](Game& game) { game.surprises = std::move(surprises); });
}

void GameServer::addMessage(const std::string& name, std::function<Value(Player&, const Value&)> handler) {
    with([&](Game& game) {
        game.messages.remove(name);
        game.messages.add(name, [handler = std::move(handler)](Game&, Player& player, const Value& message) {
            return handler(player, message);
        });
    });
}

Player GameServer::player() {
    Player copy;
    with([&](Game& game) { copy = game.players.latest().value_or(Player()); });
    return copy;
}

void GameServer::changePlayer(std::function<void(Player&)> change) {
    with([&](Game& game) { game.players.changeLatest(std::move(change)); });
}

void GameServer::setStaff(bool isStaff) {
    with([&](Game& game) { game.players.areStaff = isStaff; });
}

void GameServer::forceSpin(const std::string& json) {
    base::Value forced = base::json::parse(json).value();
    if (!forced.has("bgw") && !forced.has("symbols") && !forced.has("indexes")) forced.set("bgw", 0);
    with([&](Game& game) { game.forcedSpins.push_back(forced); });
}

void GameServer::setTime(std::int64_t seconds) {
    with([&](Game& game) { game.clock.set(seconds); });
}

void GameServer::passTime(std::chrono::seconds time) {
    with([&](Game& game) { game.clock.step(time); });
}

void GameServer::seed(std::uint64_t seed) {
    with([&](Game& game) { game.chance = secretChance(seed); });
}

void GameServer::stopListening() {
    _running->perform([this] { _running->leave(); });
}

void GameServer::listenAgain() {
    _running->perform([this] { _running->listen(); });
}

}  // namespace server

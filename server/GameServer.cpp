#include "server/GameServer.h"

#include <boost/asio/executor_work_guard.hpp>
#include <boost/asio/io_context.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/post.hpp>
#include <cstdio>
#include <future>
#include <list>
#include <optional>
#include <thread>

#include "base/Json.h"
#include "base/Number.h"
#include "server/Control.h"
#include "server/FrameConnection.h"
#include "server/Game.h"
#include "server/HttpConnection.h"
#include "server/features/Features.h"

namespace server {

namespace {

using boost::asio::ip::tcp;

constexpr std::size_t MAX_CONNECTIONS = 256;

}  // namespace

// Everything that lives on the server's thread.
class GameServer::Running {
public:
    Running(const Options& options, Faults& faults)
        : game(options.database, options.content),
          _faults(faults),
          _endpoint(boost::asio::ip::address_v4::loopback(), options.port),
          _acceptor(_context) {
        listen();
        game.host = _endpoint.address().to_string();
        game.port = _endpoint.port();
        features::addAll(game);
        game.content.files();  // the long first look, before anybody waits for it
        if (!options.control.empty()) {
            _control.emplace(_context, options.control, _faults, [this](bool on) { on ? listen() : leave(); });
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
        for (const auto& weak : _sockets) {
            boost::system::error_code ignored;
            if (const auto socket = weak.lock()) socket->close(ignored);
        }
        _sockets.clear();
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
            if (!error) greet(std::move(socket));
            if (_acceptor.is_open()) accept();
        });
    }

    // The first byte tells the road: HTTP begins with its method in capitals, a frame with a brace.
    void greet(tcp::socket accepted) {
        std::erase_if(_sockets, [](const auto& socket) { return socket.expired(); });
        if (_sockets.size() >= MAX_CONNECTIONS) return;
        const auto socket = std::make_shared<tcp::socket>(std::move(accepted));
        _sockets.push_back(socket);
        boost::system::error_code ignored;
        socket->set_option(tcp::no_delay(true), ignored);
        socket->async_wait(tcp::socket::wait_read, [this, socket](auto error) {
            char first = 0;
            if (!error) socket->receive(boost::asio::buffer(&first, 1), tcp::socket::message_peek, error);
            if (error) return;
            if (first >= 'A' && first <= 'Z') {
                std::make_shared<HttpConnection>(socket, _faults, game.messages, game.pages)->read();
            } else {
                std::make_shared<FrameConnection>(socket, _faults, game.messages)->read();
            }
        });
    }

    Faults& _faults;
    tcp::endpoint _endpoint;
    boost::asio::io_context _context{1};
    // Keeps the thread waiting while the server has left and nobody is connected.
    boost::asio::executor_work_guard<boost::asio::io_context::executor_type> _work{_context.get_executor()};
    tcp::acceptor _acceptor;
    std::list<std::weak_ptr<tcp::socket>> _sockets;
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
    return _running->game.address() + std::string(Pages::GAME);
}

std::string GameServer::contentPath() const {
    return _running->game.address() + std::string(Pages::CONTENT);
}

void GameServer::configure(const std::string& name, const std::string& json) {
    _running->perform([&] { _running->game.configuration.replace(name, base::json::parse(json).value()); });
}

void GameServer::addMessage(const std::string& name, MessageHandler handler) {
    _running->perform([&] { _running->game.messages.add(name, std::move(handler)); });
}

void GameServer::stopListening() {
    _running->perform([this] { _running->leave(); });
}

void GameServer::listenAgain() {
    _running->perform([this] { _running->listen(); });
}

}  // namespace server

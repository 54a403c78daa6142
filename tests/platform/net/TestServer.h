#pragma once
#include <sys/socket.h>

#include <arpa/inet.h>
#include <netinet/in.h>
#include <unistd.h>

#include <chrono>
#include <functional>
#include <list>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

#include "support/Waiting.h"

namespace nettest {

using support::runUntil;

inline void runFor(std::chrono::milliseconds time) {
    runUntil([] { return false; }, time);
}

// One client of the server below, served on a thread of its own.
class Client {
public:
    explicit Client(int file) : _file(file) {}
    ~Client() { close(); }

    void send(std::string_view bytes) const {
        while (!bytes.empty()) {
            const ssize_t sent = ::send(_file, bytes.data(), bytes.size(), MSG_NOSIGNAL);
            if (sent <= 0) return;
            bytes.remove_prefix(static_cast<std::size_t>(sent));
        }
    }

    // What has come once it ends with `end`; less if the client has gone.
    std::string readTo(std::string_view end) const {
        std::string got;
        char byte;
        while (!got.ends_with(end) && recv(_file, &byte, 1, 0) == 1) got += byte;
        return got;
    }
    std::string read(std::size_t count) const {
        std::string got(count, '\0');
        const ssize_t read = count > 0 ? recv(_file, got.data(), count, MSG_WAITALL) : 0;
        got.resize(read > 0 ? static_cast<std::size_t>(read) : 0);
        return got;
    }
    void hangUp() {
        const std::lock_guard guard(_lock);
        if (_file >= 0) shutdown(_file, SHUT_RDWR);
    }
    void loseConnection() {
        const linger now{1, 0};
        setsockopt(_file, SOL_SOCKET, SO_LINGER, &now, sizeof now);
        close();
    }
    void close() {
        const std::lock_guard guard(_lock);
        if (_file >= 0) ::close(std::exchange(_file, -1));
    }

    int file() const { return _file; }

private:
    int _file;
    std::mutex _lock;
};

// A server on a free port of the loopback that does to each client what a test says.
class TestServer {
public:
    explicit TestServer(std::function<void(Client&)> serve) : _serve(std::move(serve)) {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        _file = socket(AF_INET, SOCK_STREAM, 0);
        bind(_file, reinterpret_cast<sockaddr*>(&address), sizeof address);
        socklen_t size = sizeof address;
        getsockname(_file, reinterpret_cast<sockaddr*>(&address), &size);
        _port = ntohs(address.sin_port);
        listen(_file, 64);
        _thread = std::thread([this] { accept(); });
    }
    ~TestServer() {
        shutdown(_file, SHUT_RDWR);
        _thread.join();
        close(_file);
        for (Client& client : _clients) client.hangUp();
        for (auto& thread : _serving) thread.join();
    }

    int port() const { return _port; }
    std::string url(const std::string& path = "/") const { return "http://127.0.0.1:" + std::to_string(_port) + path; }

private:
    void accept() {
        for (int file; (file = ::accept(_file, nullptr, nullptr)) >= 0;) {
            Client& client = _clients.emplace_back(file);
            _serving.emplace_back([this, &client] {
                _serve(client);
                client.close();
            });
        }
    }

    std::function<void(Client&)> _serve;
    int _file = -1;
    int _port = 0;
    std::list<Client> _clients;
    std::list<std::thread> _serving;
    std::thread _thread;
};

// A request as it came over HTTP.
struct Asked {
    std::string line;  // "GET /path HTTP/1.1"
    std::string head;  // the headers
    std::string body;

    std::string path() const { return line.substr(line.find(' ') + 1, line.rfind(' ') - line.find(' ') - 1); }
    std::string header(const std::string& name) const {
        const auto at = head.find("\r\n" + name + ": ");
        if (at == std::string::npos) return {};
        const auto start = at + name.size() + 4;
        return head.substr(start, head.find("\r\n", start) - start);
    }
};

struct Reply {
    int status = 200;
    std::string headers;  // each with its line end
    std::string body;
    std::size_t cutAfter = std::string::npos;  // the connection is lost after so many bytes of the body
    bool silent = false;                       // no answer at all, on an open connection
};

// The same, for HTTP: one connection a request. It remembers what it was asked.
class HttpServer {
public:
    explicit HttpServer(std::function<Reply(const Asked&)> answer)
        : _answer(std::move(answer)), _server([this](Client& client) { serve(client); }) {}

    std::string url(const std::string& path = "/") const { return _server.url(path); }
    std::vector<Asked> asked() const {
        const std::lock_guard guard(_lock);
        return _asked;
    }

private:
    void serve(Client& client) {
        Asked asked;
        asked.line = client.readTo("\r\n");
        if (asked.line.empty()) return;
        asked.line.resize(asked.line.size() - 2);
        asked.head = "\r\n" + client.readTo("\r\n\r\n");
        const std::string length = asked.header("Content-Length");
        if (!length.empty()) asked.body = client.read(std::stoul(length));
        {
            const std::lock_guard guard(_lock);
            _asked.push_back(asked);
        }
        std::unique_lock answering(_answering);
        const Reply reply = _answer(asked);
        answering.unlock();
        if (reply.silent) {
            client.read(1);  // until the client gives up
            return;
        }
        client.send("HTTP/1.1 " + std::to_string(reply.status) + " Status\r\nConnection: close\r\nContent-Length: " +
                    std::to_string(reply.body.size()) + "\r\n" + reply.headers + "\r\n");
        client.send(std::string_view(reply.body).substr(0, reply.cutAfter));
        client.hangUp();
    }

    std::function<Reply(const Asked&)> _answer;
    std::mutex _answering;
    mutable std::mutex _lock;  // of what was asked
    std::vector<Asked> _asked;
    TestServer _server;  // last: it serves from its construction on
};

}  // namespace nettest

/*
 * Runs a TCP connection on two threads: the game's owns Listener, the network's works on
 * Connection, and the lock guards what both touch. libcurl reports the attempt to ended(); then
 * pump() fills incoming, empties outgoing and answers what to wait for. tell() posts deliver() to
 * the game's loop, which calls the handlers with the lock released. send() and read() use the
 * buffers directly and wake the network's thread when it must wait for something else.
 */
#include "platform/net/Socket.h"

#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

#include <algorithm>
#include <array>
#include <cerrno>
#include <cstring>
#include <mutex>
#include <optional>
#include <utility>

#include "base/Error.h"
#include "base/Number.h"
#include "platform/Loop.h"
#include "platform/net/NetworkThread.h"

namespace platform::net {

namespace {
// Checked before each recv, which takes up to 65536 bytes, so incoming can pass it by a little:
// from 1048575 bytes it may grow to 1114111.
constexpr std::size_t MAX_WAITING = std::size_t{1} << 20;  // received and unread; the server waits beyond
}

// One connection, from its attempt on: libcurl finds the server and connects, the rest is done here.
struct Socket::Connection : NetworkThread::Transfer,
                            NetworkThread::Connection,
                            std::enable_shared_from_this<Connection> {
    enum State { CONNECTING, OPEN, CLOSED_BY_PEER, FAILED, CLOSED };

    // An IPv6 address has colons of its own, so it gets brackets before the port. The empty proxy
    // overrules one from the environment, and the timeout starts at 1 ms because libcurl takes 0
    // for its own default.
    Connection(const std::string& host, int port, Milliseconds timeout, std::weak_ptr<Listener> to)
        : listener(std::move(to)) {
        const bool isIp6 = host.find(':') != std::string::npos && !host.starts_with('[');
        const std::string server = isIp6 ? "[" + host + "]" : host;
        set(CURLOPT_URL, ("http://" + server + ":" + base::number::toText(std::int64_t{port})).c_str());
        set(CURLOPT_CONNECT_ONLY, 1L);
        set(CURLOPT_PROXY, "");
        set(CURLOPT_CONNECTTIMEOUT_MS, static_cast<long>(std::clamp<Milliseconds>(timeout, 1ms, 10min).count()));
        set(CURLOPT_ERRORBUFFER, errorText);
    }
    ~Connection() override { release(); }

    void ended(CURLcode result) override {
        const std::lock_guard guard(lock);
        // close() may have come first; then the result is dropped and the game hears nothing.
        if (state == CLOSED) return;
        curl_socket_t connected = CURL_SOCKET_BAD;
        if (result == CURLE_OK) curl_easy_getinfo(_easy, CURLINFO_ACTIVESOCKET, &connected);
        if (connected != CURL_SOCKET_BAD) file = fcntl(connected, F_DUPFD_CLOEXEC, 0);  // its own goes
        if (file >= 0) {
            state = OPEN;
            hasOpened = true;
            NetworkThread::get().watch(shared_from_this());
            tell();
        } else {
            const int id = result == CURLE_OPERATION_TIMEDOUT ? base::Error::INPUT_OUTPUT : base::Error::SECURITY;
            fail(id, errorText[0] ? errorText : curl_easy_strerror(result));
        }
    }

    // The state is looked at again after each step, since either may end the connection. Input is
    // waited for only while there is room, so a full buffer holds the server back; output only
    // while some is left, or a writable socket would end the wait at once.
    short pump() override {
        const std::lock_guard guard(lock);
        if (state == OPEN) receive();
        if (state == OPEN) flush();
        if (state != OPEN) {
            release();
            return GONE;
        }
        return static_cast<short>((incoming.size() < MAX_WAITING ? CURL_WAIT_POLLIN : 0) |
                                  (outgoing.empty() ? 0 : CURL_WAIT_POLLOUT));
    }
    curl_socket_t handle() const override { return file; }

    // Needs the lock held, as flush(), fail() and tell() do. EAGAIN says that nothing more has
    // come; 0 that the server has ended its side, with earlier bytes still kept in incoming.
    void receive() {
        std::array<char, 65536> bytes;
        while (incoming.size() < MAX_WAITING) {
            const ssize_t count = recv(file, bytes.data(), bytes.size(), MSG_DONTWAIT);
            if (count > 0) {
                incoming.append(bytes.data(), static_cast<std::size_t>(count));
                hasReceived = true;
                tell();
            } else if (count == 0) {
                state = CLOSED_BY_PEER;
                return tell();
            } else if (errno != EINTR) {
                if (errno != EAGAIN) fail(base::Error::INPUT_OUTPUT, std::strerror(errno));
                return;
            }
        }
    }

    // Sends what the system takes now and keeps the rest in order: of 100 bytes with 60 taken, 40
    // stay for pump(). Runs on either thread. MSG_NOSIGNAL makes a write to a broken connection an
    // error instead of a SIGPIPE, which could end the program.
    void flush() {
        std::size_t sent = 0;
        while (sent < outgoing.size()) {
            const ssize_t count =
                ::send(file, outgoing.data() + sent, outgoing.size() - sent, MSG_DONTWAIT | MSG_NOSIGNAL);
            if (count >= 0) {
                sent += static_cast<std::size_t>(count);
            } else if (errno != EINTR) {
                if (errno != EAGAIN) fail(base::Error::INPUT_OUTPUT, std::strerror(errno));
                break;
            }
        }
        outgoing.erase(0, sent);
    }

    void fail(int id, std::string text) {
        state = FAILED;
        failure = {id, std::move(text)};
        tell();
    }

    void release() {
        if (file >= 0) ::close(std::exchange(file, -1));
    }

    // One call to the game for all that happens until it has been heard.
    void tell() {
        if (std::exchange(told, true)) return;
        Loop::post([to = listener] { deliver(to); });
    }
    static void deliver(const std::weak_ptr<Listener>& to);

    const std::weak_ptr<Listener> listener;  // never locked on the network's thread: it must not end there
    char errorText[CURL_ERROR_SIZE] = {};

    std::mutex lock;  // of what follows
    State state = CONNECTING;
    int file = -1;  // closed by the network's thread alone, which may be waiting for it
    std::string incoming;
    std::string outgoing;
    // Kept apart from state, which may have moved on to CLOSED_BY_PEER or FAILED before the game
    // hears that it was open.
    bool hasOpened = false;
    bool hasReceived = false;
    bool told = false;
    Failure failure;
};

// What belongs to the game's thread. It outlives a socket that ends in its own handler.
struct Socket::Listener {
    Handlers handlers;
    std::shared_ptr<Connection> connection;
    bool isConnected = false;  // as far as the game has heard
};

void Socket::Connection::deliver(const std::weak_ptr<Listener>& to) {
    const auto listener = to.lock();
    if (!listener || !listener->connection) return;
    // A handler may close the connection, or open another: then what is left to tell no longer matters.
    const auto connection = listener->connection;
    const auto stands = [&] { return listener->connection == connection; };
    // Copied under the lock and told without it: a handler may call read() or send(), which take
    // the same lock, and std::mutex can't be taken twice by one thread.
    std::unique_lock guard(connection->lock);
    connection->told = false;
    const State state = connection->state;
    const bool hasReceived = std::exchange(connection->hasReceived, false);
    const Failure failure = connection->failure;
    const bool hasOpened = connection->hasOpened;
    guard.unlock();

    const Handlers& handlers = listener->handlers;
    if (hasOpened && !listener->isConnected) {
        listener->isConnected = true;
        if (handlers.connected) handlers.connected();
    }
    // The last chance to read, since the connection is dropped before closed or failed is called;
    // that lets those handlers connect anew.
    if (stands() && hasReceived && handlers.received) handlers.received();
    if (!stands() || state == CONNECTING || state == OPEN) return;
    listener->isConnected = false;
    listener->connection.reset();
    if (state == CLOSED_BY_PEER && handlers.closed) handlers.closed();
    if (state == FAILED && handlers.failed) handlers.failed(failure);
}

Socket::Socket(Handlers handlers) : _listener(std::make_shared<Listener>(Listener{std::move(handlers)})) {}

Socket::~Socket() {
    close();
}

void Socket::connect(const std::string& host, int port, Milliseconds timeout) {
    close();
    _listener->connection = std::make_shared<Connection>(host, port, timeout, _listener);
    NetworkThread::get().start(_listener->connection);
}

void Socket::send(std::string_view bytes) {
    if (!isConnected()) return;
    Connection& connection = *_listener->connection;
    const std::lock_guard guard(connection.lock);
    if (connection.state != Connection::OPEN) return;
    // Most messages go out right here, without the other thread.
    const bool waits = !connection.outgoing.empty();
    // Behind bytes that wait already, these only queue up, which keeps the order. Otherwise the
    // network's thread is woken if something is left, as it also is after a failure in flush():
    // pump() then finds FAILED and closes the file.
    connection.outgoing += bytes;
    if (!waits) connection.flush();
    if (!waits && !connection.outgoing.empty()) NetworkThread::get().wake();
}

std::string Socket::read(std::size_t most) {
    if (!_listener->connection) return {};
    Connection& connection = *_listener->connection;
    const std::lock_guard guard(connection.lock);
    const bool wasFull = connection.incoming.size() >= MAX_WAITING;
    std::string taken;
    if (most >= connection.incoming.size()) {
        taken.swap(connection.incoming);
    } else {
        taken = connection.incoming.substr(0, most);
        connection.incoming.erase(0, most);
    }
    // A full buffer has stopped the wait for input, so the thread must be woken to look again.
    if (wasFull) NetworkThread::get().wake();
    return taken;
}

void Socket::close() {
    const auto connection = std::exchange(_listener->connection, nullptr);
    _listener->isConnected = false;
    if (!connection) return;
    {
        // Marked first, so a late ended() or pump() goes no further; unsent bytes are dropped. The
        // file is shut down but not closed, because its number could be given out again while the
        // other thread still waits on it.
        const std::lock_guard guard(connection->lock);
        connection->state = Connection::CLOSED;
        if (connection->file >= 0) shutdown(connection->file, SHUT_RDWR);
    }
    NetworkThread::get().stop(connection);  // which also wakes the thread, to let go of it
}

bool Socket::isConnected() const {
    return _listener->isConnected;
}

std::size_t Socket::available() const {
    if (!_listener->connection) return 0;
    const std::lock_guard guard(_listener->connection->lock);
    return _listener->connection->incoming.size();
}

std::size_t Socket::pending() const {
    if (!_listener->connection) return 0;
    const std::lock_guard guard(_listener->connection->lock);
    return _listener->connection->outgoing.size();
}

}  // namespace platform::net

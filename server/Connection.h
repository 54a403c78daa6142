#pragma once
#include <deque>
#include <memory>
#include <optional>
#include <string>

#include "server/Faults.h"
#include "server/HttpRequest.h"
#include "server/Peer.h"

namespace server {

// One client's connection, kept alive by its pending reads and writes. The two kinds of connection differ in how they
// read; all that leaves the server leaves through send(), where the ordered faults strike.
class Connection : public std::enable_shared_from_this<Connection> {
public:
    Connection(std::shared_ptr<Peer> peer, Faults& faults) : _peer(std::move(peer)), _faults(faults) {}
    virtual ~Connection() = default;
    Connection(const Connection&) = delete;
    Connection& operator=(const Connection&) = delete;

    virtual void read() = 0;
    void close() { _peer->close(); }

protected:
    // `name` is what the answer is for, by which faults find it.
    void send(std::string_view name, std::string bytes, std::optional<FileRest> file = {});
    void closeAfterSending();
    bool isOpen() const { return !_closing && _peer->socket.is_open(); }
    // Who doesn't read his answers is not listened to.
    void readAfterSending();

    const std::shared_ptr<Peer> _peer;
    Faults& _faults;

private:
    struct Outgoing {
        std::string bytes;
        std::optional<FileRest> file;  // follows them
    };

    void strike(const Fault& fault, std::string bytes);
    void write(std::string bytes, std::optional<FileRest> file = {});
    void writeLater(std::string bytes, std::chrono::milliseconds delay);
    void writeNext();
    void written();

    std::deque<Outgoing> _outgoing;
    int _delayed = 0;       // answers whose time has not come
    bool _closing = false;  // once all has been sent
    bool _reading = false;  // likewise
    bool _cut = false;      // nothing more is sent
};

}  // namespace server

#pragma once
#include <boost/asio/ip/tcp.hpp>
#include <deque>
#include <memory>
#include <string>

#include "server/Faults.h"

namespace server {

// One client's connection, kept alive by its pending reads and writes. The two kinds of connection differ in how they
// read; all that leaves the server leaves through send(), where the ordered faults strike.
class Connection : public std::enable_shared_from_this<Connection> {
public:
    Connection(std::shared_ptr<boost::asio::ip::tcp::socket> socket, Faults& faults)
        : _socket(std::move(socket)), _faults(faults) {}
    virtual ~Connection() = default;
    Connection(const Connection&) = delete;
    Connection& operator=(const Connection&) = delete;

    virtual void read() = 0;
    void close();

protected:
    // `name` is what the answer is for, by which faults find it.
    void send(std::string_view name, std::string bytes);
    void closeAfterSending();

    const std::shared_ptr<boost::asio::ip::tcp::socket> _socket;  // the server may close it under us
    Faults& _faults;

private:
    void write(std::string bytes);
    void writeLater(std::string bytes, std::chrono::milliseconds delay);
    void writeNext();

    std::deque<std::string> _outgoing;
    int _delayed = 0;       // answers whose time has not come
    bool _closing = false;  // once all has been sent
    bool _cut = false;      // nothing more is sent
};

}  // namespace server

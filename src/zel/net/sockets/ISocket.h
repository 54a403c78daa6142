#pragma once
#include <cstddef>
#include <string>
#include <string_view>

#include "platform/Clock.h"
#include "zel/signals/Signal.h"

namespace zel::net::sockets {

struct SocketEvent {
    enum Type { CONNECTED, CLOSED, DATA, IO_ERROR, SECURITY_ERROR, UNCAUGHT_ERROR };

    Type type;
    int errorId = 0;   // one of base::Error's
    std::string text;  // of an error
};

// A byte socket. What is written waits for flush(). Reading more than there is raises an Error of the id END_OF_DATA.
class ISocket : public base::Object {
public:
    // Its outcome comes as CONNECTED, or as an error; an attempt that takes too long is an IO_ERROR.
    virtual void connect(const std::string& host, int port) = 0;
    virtual void setTimeout(platform::Milliseconds timeout) = 0;
    virtual void close() = 0;  // says nothing: CLOSED is the peer's doing

    virtual void writeByte(int value) = 0;
    virtual void writeUTFBytes(std::string_view text) = 0;
    virtual void flush() = 0;

    virtual int readByte() = 0;
    virtual std::string readUTF() = 0;  // behind its 16-bit byte count
    virtual std::string readUTFBytes(std::size_t count) = 0;

    virtual bool connected() const = 0;
    virtual std::size_t bytesAvailable() const = 0;
    virtual std::size_t bytesPending() const = 0;

    signals::Signal<const SocketEvent&> signalEvent;
};

}  // namespace zel::net::sockets

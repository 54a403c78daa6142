/*
 * Turns the callbacks of a platform socket into SocketEvents, and gathers outgoing bytes until
 * flush() hands them over in one send. Incoming bytes stay in the platform socket until they are
 * asked for. The read methods all go through readUTFBytes(), which checks the count before it
 * takes anything.
 */
#include "zel/net/sockets/HostlangSocket.h"

#include "base/ByteReader.h"
#include "base/Error.h"

namespace zel::net::sockets {

using base::Error;
using platform::net::Failure;

HostlangSocket::HostlangSocket()
    : _socket({.connected = [this] { signalEvent.dispatch({SocketEvent::CONNECTED}); },
               .received = [this] { signalEvent.dispatch({SocketEvent::DATA}); },
               .closed = [this] { signalEvent.dispatch({SocketEvent::CLOSED}); },
               .failed = [this](const Failure& failure) { failedH(failure); }}) {}

void HostlangSocket::failedH(const Failure& failure) {
    const auto type = failure.id == Error::SECURITY       ? SocketEvent::SECURITY_ERROR
                      : failure.id == Error::INPUT_OUTPUT ? SocketEvent::IO_ERROR
                                                          : SocketEvent::UNCAUGHT_ERROR;
    signalEvent.dispatch({type, failure.id, failure.text});
}

void HostlangSocket::connect(const std::string& host, int port) {
    // Bytes that were never flushed were meant for the old connection and must not open the new
    // one.
    _written.clear();
    _socket.connect(host, port, _timeout);
}

void HostlangSocket::close() {
    _written.clear();
    _socket.close();
}

void HostlangSocket::flush() {
    _socket.send(_written);
    _written.clear();
}

int HostlangSocket::readByte() {
    // The byte is signed: 0xFF comes back as -1, not as 255.
    return static_cast<signed char>(readUTFBytes(1).front());
}

std::string HostlangSocket::readUTF() {
    // The size does not count itself, so a text of 5 bytes takes 7 from the socket.
    const std::string size = readUTFBytes(2);
    return readUTFBytes(base::ByteReader(size).u16());
}

std::string HostlangSocket::readUTFBytes(std::size_t count) {
    if (count > bytesAvailable()) throw Error("The socket has not so many bytes", Error::END_OF_DATA);
    return _socket.read(count);
}

}  // namespace zel::net::sockets

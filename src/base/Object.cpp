#include "base/Object.h"

#include "base/Listeners.h"

namespace base {

Object::~Object() {
    endConnections();
}

void Object::endConnections() {
    while (_connections) {
        Connection& connection = *_connections;
        if (connection._list) {
            connection._list->forget(connection);
        } else {
            connection.leaveOwner();
        }
    }
}

}  // namespace base

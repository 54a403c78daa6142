/*
 * Sets a new object up and, at its end, takes it out of its signals before its destructor runs.
 */
#include "base/Object.h"

#include "base/Listeners.h"

namespace base {

std::shared_ptr<Object> adopt(Object* made) {
    std::shared_ptr<Object> object(made, [](Object* ended) {
        ended->endConnections();
        if (ended->_endWatcher) ended->_endWatcher->objectEnding();
        delete ended;
    });
    object->setUp();
    return object;
}

Object::~Object() {
    endConnections();
}

void Object::endConnections() {
    // Both branches unlink the first connection, so each pass shortens the list.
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

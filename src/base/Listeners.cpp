/*
 * Keeps the ordered listeners of a signal and calls them in turn, while those calls may add,
 * remove or dispatch again. A Connection links itself into its owner's list when made, and add()
 * takes it over for the signal. Removal unlinks it from both and then drops the signal's hold; a
 * call under way has a hold of its own. Running dispatches are chained through _running, so that
 * insert() and removeAt() can correct their positions.
 */
#include "base/Listeners.h"

#include <algorithm>

namespace base {

namespace {
// Counted up before use, so ids start at 1 and 0 stays the mark of a connection not yet added.
std::uint64_t lastId = 0;
std::uint64_t lastLambda = 0;
}  // namespace

std::uint64_t ListenerKey::nextLambda() {
    return ++lastLambda;
}

Connection::Connection(Object& owner, const ListenerKey& key) : _owner(&owner), _next(owner._connections), _key(key) {
    if (_next) _next->_previous = this;
    owner._connections = this;
}

Connection::~Connection() {
    leaveOwner();
}

void Connection::leaveOwner() {
    // A second call finds no owner and does nothing, which lets the destructor run after a removal
    // has already unlinked the connection.
    if (!_owner) return;
    (_previous ? _previous->_next : _owner->_connections) = _next;
    if (_next) _next->_previous = _previous;
    _owner = nullptr;
    _next = _previous = nullptr;
}

void Connection::release() {
    if (--_holds == 0) delete this;
}

// One run through the list, standing at `index`. The frames of nested dispatches are chained, so that every change of
// the list moves all of them.
struct Listeners::Dispatch {
    explicit Dispatch(Listeners& listeners) : list(listeners), outer(listeners._running) {
        list._running = this;
        ++list._holds;
    }
    ~Dispatch() {
        list._running = outer;
        // Only the outermost run adds what was delayed; _running is null by then, so no position
        // has to move.
        if (!outer) {
            // Moved out first: a listener's end may change the list.
            std::vector<Connection*> delayed;
            delayed.swap(list._delayed);
            for (Connection* connection : delayed) list.insert(connection, connection->_top);
        }
        list.release();
    }

    Listeners& list;
    Dispatch* outer;
    std::ptrdiff_t index = 0;
};

// Drops the hold that the list was made with; while a dispatch runs, its own hold keeps the list
// until it has returned.
void Listeners::end() {
    _ended = true;
    removeAll();
    release();
}

void Listeners::release() {
    if (--_holds == 0) delete this;
}

std::uint64_t Listeners::add(Connection* connection, const ListenerOptions& options, bool singleUse) {
    // The same listener again makes no second entry: the new connection is released, the earlier
    // one keeps its place and options, and its id is returned.
    const auto same = std::find_if(_listeners.begin(), _listeners.end(),
                                   [&](const Connection* other) { return other->_key == connection->_key; });
    if (same != _listeners.end()) {
        connection->release();
        return (*same)->_id;
    }
    connection->_list = this;
    connection->_id = ++lastId;
    connection->_singleUse = singleUse;
    connection->_top = options.top;
    // Without delayAdd, a listener appended during a dispatch is still called by it, as the loop
    // reads the size anew each time.
    if (_running && options.delayAdd) {
        _delayed.push_back(connection);
    } else {
        insert(connection, options.top);
    }
    return connection->_id;
}

void Listeners::insert(Connection* connection, bool top) {
    if (!top) {
        _listeners.push_back(connection);
        return;
    }
    _listeners.insert(_listeners.begin(), connection);
    // With a run at 2, the listener it is calling moves to 3; without this step it would be called
    // a second time.
    for (Dispatch* run = _running; run; run = run->outer) ++run->index;
}

void Listeners::removeAt(std::size_t index) {
    Connection* connection = _listeners[index];
    _listeners.erase(_listeners.begin() + static_cast<std::ptrdiff_t>(index));
    for (Dispatch* run = _running; run; run = run->outer) {
        // For a run at 2, removing 0, 1 or 2 sets it to 1, and the loop's step leads to the
        // listener that came next. Removing the first during its own call gives -1, which is why
        // positions are signed.
        if (static_cast<std::ptrdiff_t>(index) <= run->index) --run->index;
    }
    // Unlinked before the release, which may delete the connection: nothing may touch it
    // afterwards.
    connection->_list = nullptr;
    connection->leaveOwner();
    connection->release();
}

// Not what is still to be added: what was delayed until after this dispatch is wanted then.
void Listeners::remove(const ListenerKey& key) {
    for (std::size_t i = 0; i < _listeners.size(); ++i) {
        if (_listeners[i]->_key == key) return removeAt(i);
    }
}

void Listeners::remove(std::uint64_t id) {
    for (const auto* list : {&_listeners, &_delayed}) {
        const auto found = std::find_if(list->begin(), list->end(), [&](const Connection* c) { return c->_id == id; });
        if (found != list->end()) return forget(**found);
    }
}

void Listeners::removeOwner(const Object& owner) {
    const auto isOwned = [&](const Connection* connection) { return connection->_owner == &owner; };
    ++_holds;  // the end of a listener may change the list, and end the signal
    for (const auto* list : {&_listeners, &_delayed}) {
        // A removal changes the vector, so the search starts over instead of going on with an old
        // iterator.
        const auto next = [&] { return std::find_if(list->begin(), list->end(), isOwned); };
        for (auto found = next(); found != list->end(); found = next()) forget(**found);
    }
    release();
}

void Listeners::removeAll() {
    std::vector<Connection*> gone;
    gone.swap(_listeners);
    gone.insert(gone.end(), _delayed.begin(), _delayed.end());
    _delayed.clear();
    for (Connection* connection : gone) {
        connection->_list = nullptr;
        connection->leaveOwner();
        connection->release();
    }
}

void Listeners::forget(Connection& connection) {
    const auto at = std::find(_listeners.begin(), _listeners.end(), &connection);
    // Goes through removeAt() so that running dispatches are corrected; a delayed listener has no
    // position yet.
    if (at != _listeners.end()) return removeAt(static_cast<std::size_t>(at - _listeners.begin()));
    std::erase(_delayed, &connection);
    connection._list = nullptr;
    connection.leaveOwner();
    connection.release();
}

bool Listeners::has(const ListenerKey& key) const {
    const auto same = [&](const Connection* connection) { return connection->_key == key; };
    return std::any_of(_listeners.begin(), _listeners.end(), same) ||
           std::any_of(_delayed.begin(), _delayed.end(), same);
}

void Listeners::dispatch(const void* arguments) {
    Dispatch run(*this);
    while (!_ended && run.index < static_cast<std::ptrdiff_t>(_listeners.size())) {
        Connection* const next = _listeners[static_cast<std::size_t>(run.index)];
        if (next->_singleUse && next->_holds > 1) {  // this dispatch comes from its one call
            ++run.index;
            continue;
        }
        struct Held {
            explicit Held(Connection* called) : connection(called), owner(called->_owner->weak_from_this().lock()) {
                ++connection->_holds;
            }
            ~Held() { connection->release(); }
            Connection* connection;
            std::shared_ptr<Object> owner;  // may let go of itself in the call
        } held(next);
        held.connection->call(arguments);
        // The listener may have been removed during its call; _list is null then, and a second
        // forget() would release it once too often.
        if (held.connection->_singleUse && held.connection->_list == this) forget(*held.connection);
        ++run.index;
    }
}

}  // namespace base

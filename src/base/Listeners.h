#pragma once
#include <array>
#include <cstddef>
#include <cstdint>
#include <cstring>
#include <type_traits>
#include <vector>

#include "base/Object.h"

namespace base {

class Listeners;

// What makes two listeners the same: the object, and the method of it. A lambda is only ever the same as itself.
struct ListenerKey {
    const void* object = nullptr;
    const void* type = nullptr;
    std::array<std::byte, 16> method{};

    bool operator==(const ListenerKey&) const = default;

    template <class T, class F>
    static ListenerKey of(T* owner, const F& listener) {
        ListenerKey key{static_cast<const Object*>(owner), &typeOf<F>, {}};
        if constexpr (std::is_member_function_pointer_v<F>) {
            static_assert(sizeof(F) <= sizeof(method));
            std::memcpy(key.method.data(), &listener, sizeof(F));
        } else {
            // No two lambdas are the same listener, not even copies.
            const std::uint64_t number = nextLambda();
            std::memcpy(key.method.data(), &number, sizeof number);
        }
        return key;
    }

private:
    template <class F>
    static inline const char typeOf = 0;  // its address names the type
    static std::uint64_t nextLambda();
};

struct ListenerOptions {
    bool top = false;       // called before those already there
    bool delayAdd = false;  // added only once the running dispatch has ended
};

// One listener of one signal. It stands in two lists, its signal's and its owner's, and leaves both when either ends.
class Connection {
public:
    Connection(Object& owner, const ListenerKey& key);
    Connection(const Connection&) = delete;
    Connection& operator=(const Connection&) = delete;
    virtual ~Connection();

    virtual void call(const void* arguments) = 0;

private:
    friend class Listeners;
    friend class Object;

    void leaveOwner();
    void release();

    Object* _owner;
    Connection* _next = nullptr;
    Connection* _previous = nullptr;
    Listeners* _list = nullptr;
    ListenerKey _key;
    std::uint64_t _id = 0;
    int _holds = 1;  // a listener may be removed by its own call: whoever calls it holds it
    bool _singleUse = false;
    bool _top = false;
};

// The ordered listeners behind a signal, apart from the types of its arguments. Every dispatch has a position of its
// own, so that a signal may be changed, dispatched again or ended from its own listeners.
class Listeners {
public:
    static Listeners* make() { return new Listeners; }

    // The signal has gone: running dispatches stop after the call under way.
    void end();

    std::uint64_t add(Connection* connection, const ListenerOptions& options, bool singleUse);
    void remove(const ListenerKey& key);
    void remove(std::uint64_t id);
    void removeOwner(const Object& owner);
    void removeAll();
    bool has(const ListenerKey& key) const;
    std::size_t count() const { return _listeners.size(); }

    void dispatch(const void* arguments);

private:
    friend class Object;
    struct Dispatch;

    Listeners() = default;
    ~Listeners() = default;

    void removeAt(std::size_t index);
    void forget(Connection& connection);
    void insert(Connection* connection, bool top);
    void release();

    std::vector<Connection*> _listeners;
    std::vector<Connection*> _delayed;
    Dispatch* _running = nullptr;
    int _holds = 1;
    bool _ended = false;
};

}  // namespace base

#pragma once
#include <concepts>
#include <memory>
#include <utility>

namespace base {

class Connection;
class Object;

// Takes a new object over: sets it up, and ends its connections before its destructor starts. create() does it all.
std::shared_ptr<Object> adopt(Object* made);

// Hears that an object is about to end, while that is still whole.
class EndWatcher {
public:
    virtual void objectEnding() = 0;

protected:
    ~EndWatcher() = default;
};

// What listens to signals, or is shared. Made with create<T>(), which lets an object share itself and set itself up
// with its final type, and which ends its connections before its destructor starts: no signal ever reaches an object
// that is half gone.
class Object : public std::enable_shared_from_this<Object> {
public:
    Object() = default;
    Object(const Object&) = delete;
    Object& operator=(const Object&) = delete;
    virtual ~Object();

    // No signal reaches this object any longer. Ending twice does nothing.
    void endConnections();
    // For a base class of this very object that is no Object itself, and so has to learn of the end from here.
    void setEndWatcher(EndWatcher* watcher) { _endWatcher = watcher; }

protected:
    // Runs once, right after construction: here virtual calls reach the final class, and shared_from_this() works.
    virtual void setUp() {}

private:
    friend class Connection;
    friend std::shared_ptr<Object> adopt(Object* made);

    Connection* _connections = nullptr;
    EndWatcher* _endWatcher = nullptr;
};

template <std::derived_from<Object> T, class... Args>
std::shared_ptr<T> create(Args&&... args) {
    T* object = new T(std::forward<Args>(args)...);
    return {adopt(object), object};
}

// The shared pointer of an object's own type: `sharedFrom(this)`.
template <std::derived_from<Object> T>
std::shared_ptr<T> sharedFrom(T* object) {
    return std::static_pointer_cast<T>(object->shared_from_this());
}

template <std::derived_from<Object> T>
std::weak_ptr<T> weakFrom(T* object) {
    return std::static_pointer_cast<T>(object->weak_from_this().lock());
}

// An object lives until its listeners have returned: a method that calls out and goes on afterwards begins with
// `const Hold hold(*this);`.
class Hold {
public:
    explicit Hold(Object& object) : _object(object.weak_from_this().lock()) {}

    // Everybody else has let go of it: a loop of calls ends here.
    bool isLast() const { return _object.use_count() == 1; }

private:
    std::shared_ptr<Object> _object;
};

}  // namespace base

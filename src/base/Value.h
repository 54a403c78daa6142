#pragma once
#include <concepts>
#include <cstdint>
#include <functional>
#include <initializer_list>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <type_traits>
#include <utility>
#include <variant>
#include <vector>

#include "base/Object.h"

namespace base {

class Members;

// What is open-ended: a reply, a configuration, a debug register. Lists and objects are shared by reference, and
// copied only by copy(). Reading is loose and never fails: what is missing reads as nothing, which is not null. The
// module that owns a document turns it into typed records at its edge, with text(), number(), whole() and flag().
class Value {
public:
    using List = std::vector<Value>;
    using Function = std::function<Value(std::span<const Value>)>;

    Value() = default;  // nothing
    Value(std::nullptr_t) : _data(nullptr) {}
    template <std::same_as<bool> T>  // no pointer turns into a flag unseen
    Value(T flag) : _data(flag) {}
    template <std::integral T>
    requires(!std::same_as<T, bool>) Value(T number) : Value(wholeNumber(number)) {}
    template <std::floating_point T>
    Value(T number) : _data(static_cast<double>(number)) {}
    Value(std::string text) : _data(std::move(text)) {}
    Value(std::string_view text) : _data(std::string(text)) {}
    Value(const char* text) : _data(std::string(text)) {}
    template <std::derived_from<Object> T>
    Value(std::shared_ptr<T> object) : Value(program(std::move(object))) {}

    static Value list(std::initializer_list<Value> items = {});
    static Value list(List items);
    static Value object(std::initializer_list<std::pair<std::string_view, Value>> members = {});
    static Value function(Function call);

    bool isNothing() const { return std::holds_alternative<std::monostate>(_data); }
    bool isNull() const { return std::holds_alternative<std::nullptr_t>(_data); }
    bool isMissing() const { return isNothing() || isNull(); }
    bool isFlag() const { return std::holds_alternative<bool>(_data); }
    bool isNumber() const {
        return std::holds_alternative<std::int64_t>(_data) || std::holds_alternative<double>(_data);
    }
    bool isText() const { return std::holds_alternative<std::string>(_data); }
    bool isList() const { return std::holds_alternative<std::shared_ptr<List>>(_data); }
    bool isObject() const { return std::holds_alternative<std::shared_ptr<Members>>(_data); }
    bool isFunction() const { return std::holds_alternative<std::shared_ptr<Function>>(_data); }
    bool isProgram() const { return std::holds_alternative<std::shared_ptr<Object>>(_data); }

    // Typed reading: a value that is missing, or can't be read as what is asked for, gives the fallback.
    std::string text(std::string_view fallback = {}) const;
    double number(double fallback = 0) const;
    std::int64_t whole(std::int64_t fallback = 0) const;
    bool flag(bool fallback = false) const;

    // Conversions as ECMA-262 does them, for expressions and texts.
    bool toBool() const;
    double toNumber() const;
    std::string toText() const;
    bool looselyEquals(const Value& other) const;
    // The same kind and value; lists, objects and functions only when they are one and the same.
    bool operator==(const Value& other) const;

    // Objects and lists. Anything else has no members, takes none, and is empty.
    const Value& operator[](std::string_view key) const&;
    const Value& operator[](std::size_t index) const&;
    const Value& operator[](const char* key) const& { return (*this)[std::string_view(key)]; }
    const Value& operator[](int index) const& { return (*this)[static_cast<std::size_t>(index)]; }
    bool has(std::string_view key) const;
    std::size_t size() const;
    std::span<const Value> items() const&;
    std::span<const std::pair<std::string, Value>> members() const&;
    // A temporary is gone before a loop over it begins: name it first. Its parts are temporaries too.
    void items() const&& = delete;
    void members() const&& = delete;
    Value operator[](std::string_view key) const&& { return (*this)[key]; }
    Value operator[](std::size_t index) const&& { return (*this)[index]; }
    Value operator[](const char* key) const&& { return (*this)[key]; }
    Value operator[](int index) const&& { return (*this)[index]; }
    void set(std::string_view key, Value value);
    void set(std::size_t index, Value value);  // a longer list is filled up with nothing
    void remove(std::string_view key);
    void push(Value value);
    void clear();            // in place: everybody who shares the object or list sees it empty
    List* listData() const;  // for sorting and cutting in place; null if this is no list

    Value call(std::span<const Value> arguments) const;  // nothing if this is no function
    template <class T = Object>
    std::shared_ptr<T> program() const {
        const auto* held = std::get_if<std::shared_ptr<Object>>(&_data);
        return held ? std::dynamic_pointer_cast<T>(*held) : nullptr;
    }

    Value copy() const;  // all the way down

private:
    static Value program(std::shared_ptr<Object> object);
    template <std::integral T>
    static Value wholeNumber(T number) {
        Value value;
        if (std::cmp_less_equal(number, INT64_MAX)) {
            value._data = static_cast<std::int64_t>(number);
        } else {
            value._data = static_cast<double>(number);
        }
        return value;
    }

    std::variant<std::monostate, std::nullptr_t, bool, std::int64_t, double, std::string, std::shared_ptr<List>,
                 std::shared_ptr<Members>, std::shared_ptr<Function>, std::shared_ptr<Object>>
        _data;
};

// A program object whose members the console and the log may read by name.
class Inspectable {
public:
    virtual ~Inspectable() = default;
    virtual std::vector<std::string> memberNames() const = 0;
    virtual Value member(std::string_view name) const = 0;
    virtual void setMember(std::string_view, const Value&) {}
};

}  // namespace base

/*
 * Keeps loosely typed data in one variant, and reads, converts, compares and changes it. Lists,
 * objects and functions sit behind shared pointers, so a change made through one holder shows in
 * the others. A lookup that finds nothing returns a reference to the one NOTHING, and a write to a
 * value of the wrong kind is dropped. Members holds what an object contains, and the walks into
 * nested lists and objects pass a chain of Nesting records down from level to level.
 */
#include "base/Value.h"

#include <cmath>
#include <unordered_map>

#include "base/ClassName.h"
#include "base/Nesting.h"
#include "base/Number.h"

namespace base {

// An object's members in order of arrival. Small ones are searched, large ones (a table of every content file) indexed.
class Members {
public:
    using Member = std::pair<std::string, Value>;

    // An empty index means that the list is searched. The pointer is good only until a member is
    // added or removed.
    Member* find(std::string_view key) {
        if (!_index.empty()) {
            const auto at = _index.find(std::string(key));
            return at == _index.end() ? nullptr : &_list[at->second];
        }
        for (Member& member : _list) {
            if (member.first == key) return &member;
        }
        return nullptr;
    }

    // A known key keeps its place in the order and only its value changes.
    void set(std::string_view key, Value value) {
        if (Member* member = find(key)) {
            member->second = std::move(value);
            return;
        }
        _list.emplace_back(std::string(key), std::move(value));
        if (!_index.empty()) {
            _index.emplace(_list.back().first, _list.size() - 1);
        } else if (_list.size() > SEARCHED) {
            // Runs when the 17th member arrives; from then on each new one is added to the index
            // singly.
            rebuildIndex();
        }
    }

    void remove(std::string_view key) {
        Member* member = find(key);
        if (!member) return;
        _list.erase(_list.begin() + (member - _list.data()));
        // Every member behind the removed one has moved up by one, so the stored positions are
        // wrong. With 16 or fewer left the index stays empty and find() searches again.
        _index.clear();
        if (_list.size() > SEARCHED) rebuildIndex();
    }

    void clear() {
        _list.clear();
        _index.clear();
    }

    const std::vector<Member>& list() const { return _list; }

private:
    static constexpr std::size_t SEARCHED = 16;

    // Expects an empty index, because emplace() leaves entries that are already there untouched.
    void rebuildIndex() {
        for (std::size_t i = 0; i < _list.size(); ++i) _index.emplace(_list[i].first, i);
    }

    // The order of arrival, which list() hands out; the index only holds positions in it.
    std::vector<Member> _list;
    std::unordered_map<std::string, std::size_t> _index;
};

namespace {

const Value NOTHING;

// Up to this limit, 2 to the power of 53, a double holds every whole number exactly. NaN and the
// infinities fail the first test.
bool isWhole(double number) {
    return std::abs(number) <= 9007199254740992.0 && std::trunc(number) == number;
}

std::string textOf(const Value& value, const Nesting* outer) {
    if (!value.isList()) return value.toText();
    std::string text;
    const Nesting here(value, outer);
    if (here.isEnd()) return text;
    bool first = true;
    for (const Value& item : value.items()) {
        if (!first) text += ',';
        first = false;
        // A missing item leaves its place empty: "a", null and a list of "b" and "c" give
        // "a,,b,c".
        if (!item.isMissing()) text += textOf(item, &here);
    }
    return text;
}

// Only lists and objects are made anew; functions and program objects stay shared with the
// original. A list that is reached by two paths becomes two separate copies.
Value copyOf(const Value& value, const Nesting* outer) {
    if (!value.isList() && !value.isObject()) return value;
    const Nesting here(value, outer);
    if (here.isEnd()) return {};
    if (value.isList()) {
        Value::List items;
        items.reserve(value.size());
        for (const Value& item : value.items()) items.push_back(copyOf(item, &here));
        return Value::list(std::move(items));
    }
    Value copied = Value::object();
    for (const auto& [key, member] : value.members()) copied.set(key, copyOf(member, &here));
    return copied;
}

}  // namespace

Value Value::list(std::initializer_list<Value> items) {
    return list(List(items));
}

Value Value::list(List items) {
    Value value;
    value._data = std::make_shared<List>(std::move(items));
    return value;
}

Value Value::object(std::initializer_list<std::pair<std::string_view, Value>> members) {
    Value value;
    value._data = std::make_shared<Members>();
    // A key given twice keeps its first place and its last value.
    for (const auto& [key, member] : members) value.set(key, member);
    return value;
}

Value Value::function(Function call) {
    Value value;
    value._data = std::make_shared<Function>(std::move(call));
    return value;
}

Value Value::program(std::shared_ptr<Object> object) {
    Value value;
    if (object) {
        value._data = std::move(object);
    } else {
        // An empty pointer becomes null, so a value for which isProgram() holds has an object that
        // toText() can dereference.
        value._data = nullptr;
    }
    return value;
}

std::string Value::text(std::string_view fallback) const {
    return isText() || isNumber() || isFlag() ? toText() : std::string(fallback);
}

double Value::number(double fallback) const {
    // Empty text counts as not given, so it never gets as far as the conversion.
    if (isText() && std::get<std::string>(_data).empty()) return fallback;
    if (!isNumber() && !isText() && !isFlag()) return fallback;
    const double read = toNumber();
    return std::isfinite(read) ? read : fallback;
}

std::int64_t Value::whole(std::int64_t fallback) const {
    // Read directly, since the way through double would round large numbers.
    if (const auto* exact = std::get_if<std::int64_t>(&_data)) return *exact;
    // NAN as the fallback marks whatever number() could not read, infinities included.
    const double read = number(NAN);
    return std::isnan(read) ? fallback : number::toInt64(read);
}

// Stricter with text than toBool(): "0" is false here but true there, and a word such as "yes"
// gives the fallback.
bool Value::flag(bool fallback) const {
    if (isFlag()) return std::get<bool>(_data);
    if (isNumber()) return toBool();
    if (isText()) {
        const std::string& text = std::get<std::string>(_data);
        if (text == "true" || text == "1") return true;
        if (text == "false" || text == "0" || text.empty()) return false;
    }
    return fallback;
}

bool Value::toBool() const {
    if (isMissing()) return false;
    if (const auto* flag = std::get_if<bool>(&_data)) return *flag;
    if (const auto* whole = std::get_if<std::int64_t>(&_data)) return *whole != 0;
    if (const auto* real = std::get_if<double>(&_data)) return *real != 0 && !std::isnan(*real);
    if (const auto* text = std::get_if<std::string>(&_data)) return !text->empty();
    // Lists, objects, functions and program objects are true even when they are empty.
    return true;
}

double Value::toNumber() const {
    if (isNothing()) return NAN;
    if (isNull()) return 0;
    if (const auto* flag = std::get_if<bool>(&_data)) return *flag ? 1 : 0;
    if (const auto* whole = std::get_if<std::int64_t>(&_data)) return static_cast<double>(*whole);
    if (const auto* real = std::get_if<double>(&_data)) return *real;
    if (const auto* text = std::get_if<std::string>(&_data)) return number::fromText(*text);
    // A list is read through its text, so a list of just "5" reads as "5" does. Objects, functions
    // and program objects give NaN.
    return isList() ? number::fromText(toText()) : NAN;
}

std::string Value::toText() const {
    if (isNothing()) return "undefined";
    if (isNull()) return "null";
    if (const auto* flag = std::get_if<bool>(&_data)) return *flag ? "true" : "false";
    if (const auto* whole = std::get_if<std::int64_t>(&_data)) return number::toText(*whole);
    if (const auto* real = std::get_if<double>(&_data)) return number::toText(*real);
    if (const auto* text = std::get_if<std::string>(&_data)) return *text;
    if (isList()) return textOf(*this, nullptr);
    if (isFunction()) return "function Function() {}";
    if (isProgram()) return "[object " + shortClassName(typeid(*std::get<std::shared_ptr<Object>>(_data))) + "]";
    return "[object Object]";
}

bool Value::operator==(const Value& other) const {
    // A whole number and a real one are different alternatives of the variant, which would never
    // compare equal. Two whole numbers go on to the exact comparison below.
    if (isNumber() && other.isNumber() && _data.index() != other._data.index()) return toNumber() == other.toNumber();
    return _data == other._data;
}

bool Value::looselyEquals(const Value& other) const {
    if (isMissing() || other.isMissing()) return isMissing() && other.isMissing();
    const auto isPlain = [](const Value& v) { return v.isFlag() || v.isNumber() || v.isText(); };
    if (_data.index() == other._data.index()) return *this == other;
    if (isPlain(*this) && isPlain(other)) return toNumber() == other.toNumber();
    // The other side is a list, an object, a function or a program object here. It is turned into
    // text once, so both sides are plain in the second round and the recursion ends there.
    if (isPlain(*this)) return looselyEquals(Value(other.toText()));
    if (isPlain(other)) return Value(toText()).looselyEquals(other);
    return false;
}

const Value& Value::operator[](std::string_view key) const& {
    if (const auto* members = std::get_if<std::shared_ptr<Members>>(&_data)) {
        const auto* member = (*members)->find(key);
        return member ? member->second : NOTHING;
    }
    if (isList()) {
        // On a list the key "2" means index 2, while "-1", "1.5" and words read as nothing.
        // isWhole() also keeps the cast within range.
        const double index = number::fromText(key);
        if (!key.empty() && index >= 0 && isWhole(index)) return (*this)[static_cast<std::size_t>(index)];
    }
    return NOTHING;
}

const Value& Value::operator[](std::size_t index) const& {
    const List* list = listData();
    return list && index < list->size() ? (*list)[index] : NOTHING;
}

bool Value::has(std::string_view key) const {
    const auto* members = std::get_if<std::shared_ptr<Members>>(&_data);
    return members && (*members)->find(key);
}

std::size_t Value::size() const {
    // Anything but a list or an object ends up with the empty span of members(), and so with 0.
    return isList() ? items().size() : members().size();
}

std::span<const Value> Value::items() const& {
    const List* list = listData();
    return list ? std::span<const Value>(*list) : std::span<const Value>();
}

std::span<const std::pair<std::string, Value>> Value::members() const& {
    const auto* members = std::get_if<std::shared_ptr<Members>>(&_data);
    if (!members) return {};
    return (*members)->list();
}

void Value::set(std::string_view key, Value value) {
    if (const auto* members = std::get_if<std::shared_ptr<Members>>(&_data)) {
        (*members)->set(key, std::move(value));
    } else if (isList()) {
        const double index = number::fromText(key);
        if (!key.empty() && index >= 0 && isWhole(index)) set(static_cast<std::size_t>(index), std::move(value));
    }
}

void Value::set(std::size_t index, Value value) {
    // A wild index from outside must not take all memory.
    constexpr std::size_t LONGEST = 1u << 24;
    List* list = listData();
    if (!list || index >= LONGEST) return;
    // Setting index 4 in a list of two makes it five long, with nothing at 2 and 3.
    if (index >= list->size()) list->resize(index + 1);
    (*list)[index] = std::move(value);
}

void Value::remove(std::string_view key) {
    if (const auto* members = std::get_if<std::shared_ptr<Members>>(&_data)) (*members)->remove(key);
}

// `value` is a copy of its own, so an element of this same list can be pushed even if the list has
// to move its memory.
void Value::push(Value value) {
    if (List* list = listData()) list->push_back(std::move(value));
}

void Value::clear() {
    if (List* list = listData()) list->clear();
    if (const auto* members = std::get_if<std::shared_ptr<Members>>(&_data)) (*members)->clear();
}

// Const covers the Value but not the list it shares, so the pointer allows changes. It owns
// nothing and lasts only as long as some Value holds the list.
Value::List* Value::listData() const {
    const auto* list = std::get_if<std::shared_ptr<List>>(&_data);
    return list ? list->get() : nullptr;
}

Value Value::call(std::span<const Value> arguments) const {
    const auto* held = std::get_if<std::shared_ptr<Function>>(&_data);
    // An empty std::function can be held as well, and calling it would throw.
    if (!held || !**held) return {};
    const std::shared_ptr<Function> function = *held;  // the call may replace this value
    return (*function)(arguments);
}

Value Value::copy() const {
    return copyOf(*this, nullptr);
}

}  // namespace base

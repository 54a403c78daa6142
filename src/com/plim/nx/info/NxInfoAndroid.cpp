/*
 * Sends the device queries through the shared context, and answers an empty Value while there is
 * none.
 */
#include "com/plim/nx/info/NxInfoAndroid.h"

#include "base/Json.h"
#include "platform/device/Extension.h"

namespace com::plim::nx::info {

using base::Value;

Value NxInfoAndroid::call(std::string_view name, std::initializer_list<Value> arguments) {
    return _context ? _context->call(name, arguments) : Value();
}

Value NxInfoAndroid::getAccounts() {
    // The extension answers with JSON as text; what can't be parsed becomes an empty Value.
    return base::json::parse(call("getAccounts").text()).value_or(Value());
}

Value NxInfoAndroid::getAccountOfType(std::string_view type) {
    // No match gives an empty list, not a missing value.
    Value found = Value::list();
    const Value accounts = getAccounts();
    for (const Value& account : accounts.items()) {
        if (account["type"].text() == type) found.push(account);
    }
    return found;
}

}  // namespace com::plim::nx::info

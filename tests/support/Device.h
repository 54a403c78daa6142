#pragma once
#include <map>
#include <string>
#include <vector>

#include "base/Json.h"
#include "platform/device/Extension.h"

namespace support {

// A native extension that writes down what it is asked, and answers what it was told to.
class Device : public platform::device::Extension {
public:
    base::Value call(std::string_view name, std::initializer_list<base::Value> arguments) override {
        calls.push_back(std::string(name) + base::json::write(base::Value::list(arguments)));
        return answers[std::string(name)];
    }

    std::vector<std::string> calls;
    std::map<std::string, base::Value> answers;
};

}  // namespace support

/*
 * Turns queries about the device into calls by name on one shared extension context, and converts
 * the answers to text, numbers or Values. The public methods go through call(), which deals with a
 * missing context, so none of them has to check for it. initialise() has to hand over the context
 * before any of them reaches the device. Nothing is cached here: asking twice calls the extension
 * twice.
 */
#pragma once
#include <cstdint>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>

#include "base/Value.h"

namespace platform::device {
class Extension;
}

namespace com::plim::nx::info {

// What the device tells about itself, and a few of its switches. A text that it doesn't have is empty.
class NxInfoAndroid {
public:
    static void initialise(std::shared_ptr<platform::device::Extension> context) { _context = std::move(context); }

    static std::string getDeviceId() { return call("getDeviceId").text(); }
    static std::string getOpenUDID() { return call("getOpenUDID").text(); }
    static std::string getSerial() { return call("getSerial").text(); }
    static std::string getModel() { return call("getModel").text(); }
    static std::string getProductName() { return call("getProductName").text(); }
    static std::string getOSName() { return call("getOSName").text(); }
    static std::string getOSVersion() { return call("getOSVersion").text(); }
    static std::string getManufacturer() { return call("getManufacturer").text(); }
    static std::int64_t getSdk() { return call("getSdk").whole(); }
    static std::string getAndroidId() { return call("getAndroidId").text(); }
    static std::string getPhoneType() { return call("getPhoneType").text(); }

    // Accounts on the device: objects, each with a `type`.
    static base::Value getAccounts();
    // Those of getAccounts() whose `type` equals the argument exactly, upper and lower case
    // included.
    static base::Value getAccountOfType(std::string_view type);

    static std::string getLogcat() { return call("getLogcat").text(); }
    static void logToLogCat(const std::string& line) { call("logToLogCat", {line}); }

    static void clearSharedPref(const std::string& name) { call("clearSharedPref", {name}); }
    static std::string getSharedPref(const std::string& name) { return call("getSharedPref", {name}).text(); }

    static void setKeepScreenOn(bool enabled) { call("setKeepScreenOn", {enabled}); }
    static void test(const std::string& streamName) { call("test", {streamName}); }

private:
    // The name is passed on as it is, so a misspelt one isn't noticed when the program is built.
    static base::Value call(std::string_view name, std::initializer_list<base::Value> arguments = {});

    static inline std::shared_ptr<platform::device::Extension> _context;
};

}  // namespace com::plim::nx::info

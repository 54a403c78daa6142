/*
 * Supplies what concrete carriers share: building error objects, reading raw text, failing or
 * completing requests, and reporting network failures. Sending is left to subclasses, so the base
 * executeRequest throws. A refusal is deferred, while a reply goes out at once, first through the
 * request's own signal and then through the carrier's.
 */
#include "zel/net/ObjectProtocol.h"

#include "Log.h"
#include "base/Error.h"
#include "base/Gate.h"
#include "base/Json.h"
#include "zel/Host.h"
#include "zel/errors/NotImplementedError.h"

namespace zel::net {

using base::Error;
using base::Value;

ObjectRequest::Reply ObjectProtocol::executeRequest(const Request&) {
    throw errors::NotImplementedError();
}

Value ObjectProtocol::createErrorObject(const std::string& type, Value data) {
    return Value::object({{"err", type}, {"data", std::move(data)}});
}

// Text that can't be parsed, a missing value and a bare number all become an error object: "7"
// gives err "Invalid JSON" with data "7".
Value ObjectProtocol::parseRawData(const std::string& text) const {
    const std::optional<Value> parsed = base::json::parse(text);
    if (!parsed) Log::debug(this, "Error found in parsing JSON ", text);
    return parsed && !parsed->isMissing() && !parsed->isNumber() ? *parsed : createErrorObject("Invalid JSON", text);
}

void ObjectProtocol::refuse(const Request& request, const std::string& reason) {
    // Copies keep the request and the reason alive until the deferred call, which lets a caller
    // refuse first and take the promise afterwards.
    base::Gate::later([request, reason] { request->setErrorObject(createErrorObject(reason)); });
}

void ObjectProtocol::complete(ObjectRequest& request, const Value& reply) {
    // Two separate gates, so a listener that fails on the reply doesn't keep signalRequestComplete
    // from going out.
    base::Gate::enter([&] { request.setReceievedObject(reply); });
    base::Gate::enter([&] { signalRequestComplete.dispatch(request); });
}

void ObjectProtocol::reportFailure(int errorId, const std::string& text) const {
    if (errorId != Error::INPUT_OUTPUT && errorId != Error::STREAM && errorId != Error::SECURITY) {
        return Log::debug(this, "ErrorID Outside of Automatic Boundaries - ErrorID: ", errorId);
    }
    const std::string description = "Automatic-Forced Error Logging : " + text;
    Host::reports().uploadLogs({.type = "MSG_MOBILE_REPORT",
                                .description = description,
                                .fields = Value::object({{"repSrc", "autoreport"},
                                                         {"bugDesc", description},
                                                         {"email", Host::reports().supportAddress()},
                                                         {"count", "0"},
                                                         {"sub_type", "generic"}})});
    Log::debug(this,
               "Automatic Forced Report sent via " + std::string(_type == "socket" ? "Socket" : "Http") + " Protocol");
}

}  // namespace zel::net

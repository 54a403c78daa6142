/*
 * Describes a failure as a bag of optional values under fixed keys, together with the codes and
 * texts to compare them with. The class interprets nothing: it only tells whether a value is there
 * and hands it out, and the decision is left to whoever reads it.
 */
#pragma once
#include <string_view>

#include "base/Value.h"

namespace zel::fb {

// Why something at the social network failed, as named values. Whoever answers the failure reads what it knows; every
// value may be missing.
class FbNxError {
public:
    // From here to EXCEPTION_DEBUG these are keys for hasVar() and getVar(). Whoever fills the
    // values must use the same ones, as a misspelt key just reads as missing.
    static constexpr const char* FB_CODE = "fbCode";
    static constexpr const char* FB_SUBCODE = "fbSubCode";
    static constexpr const char* FB_MESSAGE = "fbMessage";
    static constexpr const char* FB_SHOULD_NOTIFY = "fbShouldNotifyUser";  // the message is meant for the player
    static constexpr const char* FB_CATEGORY = "fbCategory";
    static constexpr const char* LOGIN_REASON = "loginReason";
    static constexpr const char* HTTP_CODE = "httpCode";
    static constexpr const char* DIALOG_REASON = "dialogReason";
    static constexpr const char* RESPONSE_JSON = "responseJson";
    static constexpr const char* REQUEST_JSON = "requestJson";
    static constexpr const char* EXCEPTION_ID = "exceptionId";
    static constexpr const char* EXCEPTION_DEBUG = "exceptionDebug";

    static constexpr const char* EXCEPTION_AUTHORISATION = "authorisation";
    static constexpr const char* LOGIN_REASON_SYSTEM_DISALLOWED = "com.facebook.sdk:SystemLoginDisallowedWithoutError";

    // The category constants are texts to compare with, not keys.
    static constexpr const char* FB_CATEGORY_INVALID = "invalid";
    static constexpr const char* FB_CATEGORY_AUTHENTICATION_RETRY = "retry";
    static constexpr const char* FB_CATEGORY_AUTHENTICATION_REOPEN_SESSION = "reopenSession";
    static constexpr const char* FB_CATEGORY_PERMISSION = "permissions";
    static constexpr const char* FB_CATEGORY_SERVER = "server";
    static constexpr const char* FB_CATEGORY_THROTTLING = "throttling";
    static constexpr const char* FB_CATEGORY_BAD_REQUEST = "badRequest";
    static constexpr const char* FB_CATEGORY_OTHER = "facebookOther";

    // Unscoped, so that a code compares directly with a plain number.
    enum Code {
        FB_CODE_INVALID = -1,
        FB_CODE_UNKNOWN_ERROR = 1,
        FB_CODE_SERVICE_UNAVAILABLE = 2,
        FB_CODE_APP_TOO_MANY_CALLS = 4,
        FB_CODE_PERMISSION_DENIED = 10,
        FB_CODE_USER_TOO_MANY_CALLS = 17,
        FB_CODE_INVALID_SESSION = 102,
        FB_CODE_COOKIE_FAIL = 110,
        FB_CODE_INVALID_TOKEN = 190,
        // These two are the bounds of a range, both included; a code between them, such as 250,
        // has no name of its own.
        FB_CODE_PERMISSION_START = 200,
        FB_CODE_PERMISSION_END = 299,
    };
    enum SubCode {
        FB_SUBCODE_APP_NOT_INSTALLED = 458,
        FB_SUBCODE_USER_CHECKPOINTED = 459,
        FB_SUBCODE_PASSWORD_CHANGED = 460,
        FB_SUBCODE_EXPIRED = 463,
        FB_SUBCODE_RETRY_ERROR = 65000,
        FB_SUBCODE_SYSTEM_PASSWORD_CHANGED = 65001,
    };

    // Without values it is still a valid error, one that knows nothing.
    explicit FbNxError(base::Value values = {}) : _values(std::move(values)) {}

    bool hasVar(std::string_view key) const { return !_values[key].isMissing(); }
    // The reference is into this error, so do not keep it longer than the error itself. Use
    // hasVar() first where a missing value matters.
    const base::Value& getVar(std::string_view key) const { return _values[key]; }

private:
    base::Value _values;
};

}  // namespace zel::fb

/*
 * Holds what the social network tells of a user and builds the request for his picture. The mask
 * given to parseGraph() selects the parts to read, and _dataMask gathers them, so that a later
 * call can be skipped. One signal at the end announces the whole change.
 */
#include "main/data/user/FbData.h"

#include "base/Url.h"
#include "main/Core.h"
#include "main/data/Record.h"
#include "main/data/UserData.h"
#include "zel/cache/request/BitmapCacheRequest.h"
#include "zel/fb/FbNxManager.h"

namespace client::data::user {

using zel::cache::request::BitmapCacheRequest;

namespace {

// The network's pictures of users, and the one for those who have none. Ours are served with the content.
constexpr const char* PICTURES = "social/";

std::string picturePath(const std::string& name) {
    return Core::cdnAssetPath + PICTURES + name;
}

std::string textOr(const Value& member, const std::string& ifEmpty) {
    const std::string text = member.text();
    return text.empty() ? ifEmpty : text;
}

}  // namespace

void FbData::parseGraph(unsigned mask, const Value& object, bool hasApp, bool overwriting) {
    // A skipped call also leaves _hasApp alone and sends no signal.
    if (hasData(mask) && !overwriting) return;
    parseNames(mask, object);
    if (mask & SQUARE_IMAGE) {
        const Value& picture = object["picture"];
        // The picture comes as plain text or as an object with data.url; with neither, the old one
        // stays.
        _squareImage = (picture.isText() ? picture : picture["data"]["url"]).text(_squareImage);
    }
    _hasApp = hasApp;
    if (mask & GENDER) {
        const std::string gender = object["gender"].text();
        _gender = gender == "male" ? MALE : gender == "female" ? FEMALE : UNKNOWN;
    }
    if (mask & CURRENCY) parseCurrency(object);
    if (mask & PERMISSIONS) parsePermissions(object["permissions"]["data"]);
    if (mask & EMAIL) _email = textOr(object["email"], _email);
    // Marks the parts as read even where the reply left them out, and does so before the signal,
    // whose listeners may check hasData().
    _dataMask |= mask;
    signalUpdated.dispatch(*this);
}

void FbData::parseNames(unsigned mask, const Value& object) {
    if (mask & FIRST_NAME) {
        _isAnon = !object.has("first_name");
        _first = textOr(object["first_name"], "Anon");
    }
    if (mask & LAST_NAME) {
        _last = object["last_name"].text();
        // Uses _first, so the first name has to be read before: "A" and "B" give "A B" if the
        // reply has no name.
        _full = textOr(object["name"], _first + " " + _last);
    }
}

void FbData::parseCurrency(const Value& object) {
    const Value& currency = object["currency"];
    // Only the logged-in user's own record may set the currency; with another user's the old
    // values stay.
    const bool isOwn = object["id"].toBool() && Core::userData && object["id"].text() == Core::userData->getId();
    if (!currency.toBool() || !isOwn) return;
    _currencyLoaded = true;
    _currency = {.userCurrency = currency["user_currency"].text(),
                 .currencyExchange = toReal(currency["currency_exchange"]),
                 .currencyExchangeInverse = toReal(currency["currency_exchange_inverse"]),
                 .currencyOffset = toInt(currency["currency_offset"]),
                 .usdExchange = toReal(currency["usd_exchange"]),
                 .usdExchangeInverse = toReal(currency["usd_exchange_inverse"])};
}

void FbData::parsePermissions(const Value& entries) {
    _permissions.clear();
    if (!entries[0].has("status")) {  // the network's older form: one entry, whose keys are the names
        for (const auto& [name, value] : entries[0].members()) _permissions.push_back(name);
        return;
    }
    for (const Value& entry : entries.items()) {
        // Entries with another status, such as a declined permission, are left out.
        if (entry["status"].text() == "granted" && entry.has("permission")) {
            _permissions.push_back(entry["permission"].text());
        }
    }
}

std::string FbData::getGenderString() const {
    return _gender == MALE ? "male" : _gender == FEMALE ? "female" : "";
}

bool FbData::hasPermission(std::string_view name) const {
    return std::ranges::find(_permissions, name) != _permissions.end();
}

// The local network does not know where the content lies.
std::string FbData::getSquareImage() const {
    // Only a path that begins with PICTURES gets the content address in front; other text is
    // returned as it is.
    return _squareImage.starts_with(PICTURES) ? Core::cdnAssetPath + _squareImage : _squareImage;
}

std::shared_ptr<BitmapCacheRequest> FbData::createProfileImageRequest(int size, bool applyDpiScale) const {
    if (Core::bootVars.has("image_redirect_fix")) {
        // Here the size plays no part: the stored picture is taken, or the placeholder.
        return create<BitmapCacheRequest>(_squareImage.empty() ? picturePath("placeholder.png") : getSquareImage());
    }
    // Size 50 at a scale of 2 asks for 100 pixels.
    const std::string pixels = std::to_string(applyDpiScale ? base::number::toInt32(size * Core::dpiScale) : size);
    const std::string id = base::url::encode(_id);
    const Value query = Value::object(
        {{"width", pixels}, {"height", pixels}, {"access_token", Core::fb ? Core::fb->getAccessToken() : ""}});
    auto request = create<BitmapCacheRequest>(picturePath(id) + "/picture?" + base::url::encodeVariables(query));
    // The local name holds id and size but not the access token, which is in the address:
    // profile_7_100_100.png.
    request->setLocalNameOverride("profile_" + id + "_" + pixels + "_" + pixels + ".png");
    return request;
}

}  // namespace client::data::user

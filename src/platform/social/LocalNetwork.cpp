/*
 * Plays a social network within the program. account() reads the player from the preferences or
 * makes one up, logIn() stores it, and openSession() keeps the session in memory. ask() has
 * answer() work out the reply at once and posts it to the loop. Sharing and inviting open a dialog
 * and report its end by a signal. Through the shared orders, failures and refused permissions can
 * be arranged beforehand.
 */
#include "platform/social/LocalNetwork.h"

#include <algorithm>
#include <random>

#include "base/Json.h"
#include "base/Number.h"
#include "base/Text.h"
#include "base/Url.h"
#include "platform/Loop.h"
#include "platform/device/Preferences.h"
#include "platform/social/LocalDialog.h"
#include "platform/window/NativeStage.h"

namespace platform::social {

using base::Value;
using device::Preferences;

namespace {

constexpr const char* ACCOUNT = "local_account";
constexpr const char* SIGNED_IN = "access_token";  // as long as this is kept, the session outlasts the program
constexpr auto SESSION_LENGTH = 60 * 24h;
constexpr int UNKNOWN_PATH = 100;
constexpr int INVALID_TOKEN = 190;
constexpr int FAILED = 2;
constexpr int PAGE = 25;
constexpr int MAX_PAGE = 5000;

std::string makeSecret() {
    // Eight random numbers of 32 bits in base 36, up to 7 digits each: 56 at most, and fewer when
    // a number is small.
    std::random_device random;
    std::string secret;
    for (int i = 0; i < 8; ++i) secret += base::number::toRadix(random(), 36);
    return secret;
}

// One person for good: the game server knows the player by this id and token.
Value account() {
    // A missing or broken entry reads as empty, and a new player is made. That one isn't stored
    // here: until logIn() writes it, each call gives another id and token.
    Value stored = base::json::parse(Preferences::get(ACCOUNT)).value_or(Value());
    if (!stored["id"].text().empty() && !stored["token"].text().empty()) return stored;
    std::random_device random;
    const std::int64_t id = 1'000'000'000'000'000 + std::int64_t{random()};
    return Value::object({{"id", base::number::toText(id)}, {"token", makeSecret()}, {"permissions", Value::list()}});
}

bool has(const Value& list, const std::string& text) {
    return std::any_of(list.items().begin(), list.items().end(), [&](const Value& item) { return item == text; });
}

// A profile always has its id, and of the rest what was asked for.
Value pick(const Value& profile, const std::vector<std::string>& fields) {
    Value picked = Value::object({{"id", profile["id"]}});
    for (const std::string& field : fields) {
        if (profile.has(field)) picked.set(field, profile[field]);
    }
    return picked;
}

}  // namespace

LocalNetwork::Orders LocalNetwork::orders;

LocalNetwork::LocalNetwork(window::NativeStage& stage) : _stage(stage) {
    const Value known = account();
    // A player made up just now has a fresh token that matches nothing kept, so only a stored one
    // who didn't log out gets a session.
    if (Preferences::get(SIGNED_IN) == known["token"].text()) openSession(known);
}

void LocalNetwork::openSession(const Value& account) {
    // Counted from now, so a restart gives a kept session its full length again.
    _session = {account["id"].text(), account["token"].text(), {}, Clock::epoch() + SESSION_LENGTH, {}};
    for (const Value& permission : account["permissions"].items()) _session->permissions.push_back(permission.text());
}

std::shared_ptr<LocalDialog> LocalNetwork::openDialog(const std::string& title, const std::string& text,
                                                      const std::string& note, const std::string& accept) {
    auto dialog = LocalDialog::show(_stage, {title, text, note, accept});
    // Dispatching _signalDecline closes an open dialog as a no, so the handler of its end still
    // runs.
    _signalDecline.add(dialog.get(), &LocalDialog::decline);
    return dialog;
}

void LocalNetwork::logIn(const std::vector<std::string>& permissions) {
    const auto dialog =
        openDialog("SIGN IN", "Your profile is kept on this device.",
                   "There is no social network here:\nyour friends are played by this computer.", "CONTINUE");
    dialog->signalEnd.add(this, [this, permissions](bool isAccepted) {
        if (!isAccepted) {
            signalLogInCancel.dispatch();
            return;
        }
        Value player = account();
        Value granted = player["permissions"];
        for (const std::string& permission : permissions) {
            // A refused permission is left out without failing the log-in, and one granted before
            // isn't added twice.
            const bool isRefused = orders.refusedPermissions.contains(permission);
            if (!isRefused && !has(granted, permission)) granted.push(permission);
        }
        // What is played on an account that was not kept would be lost with the next quit.
        if (!Preferences::set(ACCOUNT, base::json::write(player))) {
            // Nothing else has been touched yet, so the session and the kept token stay as they
            // were.
            return signalLogInError.dispatch("The profile can't be stored");
        }
        Preferences::set(SIGNED_IN, player["token"].text());
        openSession(player);
        orders.hasExpired = false;
        signalLogInSuccess.dispatch();
    });
}

void LocalNetwork::logOut() {
    // The account stays stored, so the next log-in brings back the same id.
    _session.reset();
    Preferences::clear(SIGNED_IN);
}

void LocalNetwork::ask(const std::string& path, const std::vector<std::string>& fields, const Value& parameters,
                       std::function<void(const GraphReply&)> answered) {
    // "/me/friends" becomes "me/friends". In a path of slashes alone nothing is found, and min()
    // then cuts at the end, where substr() would throw on npos.
    const std::string_view name = std::string_view(path).substr(std::min(path.find_first_not_of('/'), path.size()));
    GraphReply reply = answer(name, fields, parameters);
    if (orders.failures > 0) {
        // Each ordered failure replaces one reply: with 2 ordered, the next two calls fail and the
        // third is answered.
        --orders.failures;
        reply = {{}, FAILED, "An error that was ordered"};
    }
    // The reply is fixed now, so a log-out before the loop runs doesn't change it. answered must
    // hold a function, as calling an empty one throws.
    Loop::post([reply = std::move(reply), answered = std::move(answered)] { answered(reply); });
}

SocialNetwork::GraphReply LocalNetwork::answer(std::string_view path, const std::vector<std::string>& fields,
                                               const Value& parameters) const {
    // profile(), friends() and people() use _session unchecked, so this must stay first.
    if (!session()) return {{}, INVALID_TOKEN, "Nobody is signed in"};
    if (path == "me") return {pick(profile(), fields)};
    if (path == "me/permissions") return {profile()["permissions"]};
    if (path == "me/friends") return {friends(fields, parameters)};
    if (path.empty()) return {people(fields, parameters["ids"].text())};
    return {{}, UNKNOWN_PATH, "The local network has no " + std::string(path)};
}

Value LocalNetwork::profile() const {
    Value permissions = Value::list();
    for (const std::string& permission : _session->permissions) {
        permissions.push(Value::object({{"permission", permission}, {"status", "granted"}}));
    }
    return Value::object({{"id", _session->userId},
                          {"name", LocalDialog::translated("Local Player")},
                          {"first_name", LocalDialog::translated("Player")},
                          {"picture", LocalFriend::picture(_session->userId)},
                          {"permissions", Value::object({{"data", permissions}})}});
}

// A page of them, and where the next one begins.
Value LocalNetwork::friends(const std::vector<std::string>& fields, const Value& parameters) const {
    // Without the permission the list is empty, which is no error.
    const bool isAllowed = std::ranges::count(_session->permissions, "user_friends") > 0;
    const std::int64_t count = isAllowed ? orders.friends : 0;
    // A limit of 0 becomes 1, one of 9000 becomes 5000. With 60 friends and pages of 25 the calls
    // give places 0 to 24, 25 to 49 and 50 to 59; an after past the end gives an empty page.
    const std::int64_t size = std::clamp<std::int64_t>(parameters["limit"].whole(PAGE), 1, MAX_PAGE);
    const std::int64_t begin = std::clamp<std::int64_t>(parameters["after"].whole(), 0, count);
    const std::int64_t end = std::min(begin + size, count);
    Value page = Value::list();
    for (std::int64_t place = begin; place < end; ++place) {
        page.push(pick(LocalFriend{static_cast<int>(place)}.profile(), fields));
    }
    Value reply = Value::object({{"data", page}});
    // Only when more remain. after is the place of the first friend not yet given, so it is 25
    // behind a first page of 25.
    if (end < count) {
        const Value next = Value::object({{"limit", size}, {"after", end}});
        reply.set("paging", Value::object({{"cursors", Value::object({{"after", base::number::toText(end)}})},
                                           {"next", "me/friends?" + base::url::encodeVariables(next)}}));
    }
    return reply;
}

// Those whom it knows, by their ids.
Value LocalNetwork::people(const std::vector<std::string>& fields, std::string_view ids) const {
    // Unknown ids are left out, so there may be fewer entries than ids, and an id given twice has
    // one.
    Value known = Value::object();
    for (const std::string& id : base::text::split(ids, ",")) {
        if (id == _session->userId) {
            known.set(id, pick(profile(), fields));
        } else if (const std::optional<LocalFriend> one = LocalFriend::find(id)) {
            known.set(id, pick(one->profile(), fields));
        }
    }
    return known;
}

bool LocalNetwork::share(const std::string& link) {
    const auto dialog =
        openDialog("SHARE", link, "Your friends are played by this computer:\nno person will see it.", "SHARE");
    dialog->signalEnd.add(this, [this](bool isAccepted) {
        signalShareEnd.dispatch({.kind = isAccepted ? DialogEnd::COMPLETE : DialogEnd::CANCEL});
    });
    return true;
}

bool LocalNetwork::invite(Service service, const Invitation& invitation) {
    // Other services get false, with neither dialog nor signal.
    if (service != Service::SHARING) return false;
    const auto dialog = openDialog("SEND REQUEST", invitation.message,
                                   "Your friends are played by this computer:\nno person receives anything.", "SEND");
    // The recipients are copied, since the invitation may be gone when the dialog ends.
    dialog->signalEnd.add(this, [this, recipients = invitation.recipients](bool isAccepted) {
        DialogEnd end;
        if (isAccepted) end = {DialogEnd::COMPLETE, makeSecret(), recipients};
        signalSharingInviteEnd.dispatch(end);
    });
    return true;
}

}  // namespace platform::social

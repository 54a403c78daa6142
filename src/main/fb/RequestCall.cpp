/*
 * Takes one request from its configuration to the network's dialog, and from there to the game
 * server. start() builds the texts and opens the dialog, and its completion leads to completeH(),
 * which keeps the recipients, lets listeners add variables and then records. signalComplete and
 * signalSuccess follow without waiting for the server's reply.
 */
#include "main/fb/RequestCall.h"

#include "base/Gate.h"
#include "main/Core.h"
#include "main/data/UserData.h"
#include "main/fb/RequestOutManager.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "zel/fb/FbNxManager.h"
#include "zel/helper/ObjectHelper.h"

namespace client::fb {

namespace {

constexpr std::size_t LONGEST_TITLE = 50;
constexpr auto RECORD_TIMEOUT = 30s;
constexpr int SHOW_ALL = 30;

}  // namespace

void RequestCall::start(const Value& content, bool showsWait) {
    if (!content.isObject()) {
        Log::error(this, "The configuration has no request of type " + _type);
        // Put off, because the caller can listen only when it has the call in its hands. The
        // lambda holds the call until then.
        return base::Gate::later([self = sharedFrom(this)] { self->signalCancelled.dispatch(); });
    }
    _showsWait = showsWait;
    _url = content["url"].text();
    // An empty subtype and "0" both leave the address alone, while "1" adds &inv_subtype=1 to its
    // end.
    if (!_subType.empty() && _subType != "0") _url += "&inv_subtype=" + _subType;
    _message = base::text::replaceAll(content["message"].text(), "{user name}", Core::userData->getFbData().getFirst());
    const auto dialog = create<RequestFbDialog>(
        _type, Value::object({{"method", "apprequests"},
                              {"title", base::text::cut(content["prompt"].text(), 0, LONGEST_TITLE)},
                              {"to", base::text::join(_targetUids, ",")},
                              {"message", _message},
                              {"data", Value::object({{"url", _url}})}}));
    dialog->signalComplete.add(
        this, [this](const zel::fb::FbNxDialog& done) { completeH(static_cast<const RequestFbDialog&>(done)); });
    dialog->signalCancel.add(this, [this] { signalCancelled.dispatch(); });
    Core::fb->dialog(dialog);
}

void RequestCall::completeH(const RequestFbDialog& dialog) {
    // A listener may let go of the call, and its members are still needed after the dispatches.
    const Hold hold(*this);
    // A dialog may complete without recipients or an id. Then nothing is recorded, and
    // signalComplete goes out alone.
    if (!dialog.getRecipUids().empty() && !dialog.getRequestId().empty()) {
        _recipUids = dialog.getRecipUids();
        // This must come before record(), which reads _recordVars; what is added later doesn't
        // reach the server.
        signalPreRecord.dispatch(*this);
        record(dialog.getRequestId());
    }
    signalComplete.dispatch(*this);
    if (!_recipUids.empty()) signalSuccess.dispatch(*this);
}

void RequestCall::addRecordVars(const Value& variables) {
    zel::helper::ObjectHelper::appendObject(_recordVars, variables);
}

void RequestCall::record(const std::string& requestId) {
    const auto request = ServerRequest::withRetry(Core::bootVars["http_path"].text() + "remote/add_requests.php");
    if (RequestOutManager::adminIgnoreExcludeIds()) request->addGetVar("showall", SHOW_ALL);
    request->addGetVar("ajax", 1);
    request->addGetVar("request_data[message]", _message);
    request->addGetVar("request_data[url]", _url);
    request->addGetVar("request_data[type]", _type);
    // Each recipient gets an id of his own. With request 55 to 7 and 9, index 0 carries 7 and
    // 55_7, and index 1 carries 9 and 55_9.
    for (std::size_t n = 0; n < _recipUids.size(); ++n) {
        const std::string index = "[" + std::to_string(n) + "]";
        request->addGetVar("recip_ids" + index, _recipUids[n]);
        request->addGetVar("request_ids" + index, requestId + "_" + _recipUids[n]);
    }
    request->appendGetObject(_recordVars);
    const auto reply = Core::server->executeRequest(request, RECORD_TIMEOUT);
    if (!_showsWait) return;
    // It also gives way to the question whether to try again.
    const auto wait = Dialog::openLoading("RequestCall");
    // The dialog owns both listeners, not this call, so the wait doesn't depend on how long the
    // call lives.
    reply.then(wait.get(), [wait = wait.get()](const Value&) { wait->close(); });
    reply.otherwise(wait.get(), [wait = wait.get()](const Value&) { wait->close(); });
}

}  // namespace client::fb

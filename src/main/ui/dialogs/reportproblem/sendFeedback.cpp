/*
 * Builds one log upload from the message, the caller's form fields and the logs, and ties a
 * loading dialog to the progress of its first log. The request goes to the server last, once both
 * slots are in place, so no progress or completion can be missed.
 */
#include "main/ui/dialogs/reportproblem/sendFeedback.h"

#include "main/Core.h"
#include "main/net/LogRequest.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/ProgressLoadingDialog.h"

namespace client::ui::dialogs::reportproblem {

void sendFeedback(const std::string& message, const Value& fields, std::vector<std::string> logs) {
    const auto request = create<net::LogRequest>(std::move(logs), *Core::server, net::LogRequest::REPORT_TYPE,
                                                 "User mobile report: " + message, /*monitorFirstLog=*/true);
    request->appendPostObject(Value::object({{"bugDesc", message}, {"count", "0"}, {"sub_type", "generic"}}));
    request->appendPostObject(fields);
    auto* const progress =
        Dialog::openProgressLoading(Core::localString->load("Sending your feedback, please wait...")).get();
    progress->setPatience(30s);
    // Both slots capture the dialog as a raw pointer and are registered under it as well, so they
    // must not outlive it.
    request->signalFirstLogProgress.add(
        progress, [progress](const net::LogRequest& sent) { progress->setProgress(sent.getFirstLogProgress()); });
    request->signalFirstLogComplete.add(progress, [progress] { progress->closeAndCancelPending(); });
    Core::server->executeRequest(request);
}

}  // namespace client::ui::dialogs::reportproblem

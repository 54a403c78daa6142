/*
 * Posts questions and reports to the advert service and turns its replies into promises. The
 * public calls supply a page and its fields; ask adds the client's id, sends the request and
 * unwraps the reply.
 */
#include "main/ads/AdsService.h"

#include "main/Core.h"

namespace client::ads {

namespace {

constexpr int PICTURE = 1;  // the kind of advert
constexpr int PHONE = 1;    // the platform

}  // namespace

Promise<Value> AdsService::ask(const std::string& page, Value fields) {
    // The page "get-ad" is asked for at the configured address followed by "/api/v1/get-ad".
    // Callers check isAvailable() first, as an empty address would leave only the path.
    const auto request = ServerRequest::quiet(_bootvars.vars()["xpromo_url"].text() + "/api/v1/" + page);
    fields.set("client_id", _bootvars.vars()["xpromo_client_id"].text());
    request->appendPostObject(fields);
    const Deferred<Value> data;
    _server.executeRequest(request)
        .then(this,
              [data](const Value& reply) {
                  // A reply without a status is rejected with a fixed reason, and one with a
                  // status other than "success" with the server's message. Only the "data" part of
                  // a good reply reaches the caller.
                  if (!reply.has("status")) return data.reject("Unexpected result object");
                  if (reply["status"].text() != "success") {
                      return data.reject("Server error: " + reply["message"].text());
                  }
                  data.resolve(reply["data"]);
              })
        .otherwise(this, [data](const Value& error) { data.reject(error); });
    return data.promise();
}

Value AdsService::describePlayer() const {
    constexpr int PAYS = 1;
    constexpr int PLAYS_FOR_FREE = 2;
    return Value::object({{"uid", Core::uid},
                          {"user_target", _users.currentPlayer()->isPayingUser() ? PAYS : PLAYS_FOR_FREE},
                          {"install_time", _bootvars.vars()["install_time"]}});
}

Promise<Value> AdsService::getNextAd() {
    Value fields = describePlayer();
    fields.set("ad_type", PICTURE);
    fields.set("platform", PHONE);
    fields.set("level", _users.currentPlayer()->getLevel()->get());
    return ask("get-ad", fields);
}

void AdsService::record(const std::string& what, const std::string& requestId) {
    // For "impression" the page is "record-impression" and the time goes into "impression_time".
    // The promise is not kept, so the outcome of a report changes nothing here.
    ask("record-" + what, Value::object({{"request_id", requestId}, {what + "_time", _time.serverTimeSec()}}));
}

}  // namespace client::ads

#include "main/stats/SessionStats.h"

#include "base/Json.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "main/Core.h"
#include "main/net/ServerManager.h"
#include "zel/data/Cookie.h"

namespace client::stats {

SessionStats::SessionStats(Cookie& store)
    : _group(store.getGroup("sessionStats")),
      _spins(_group->getData("spins", /*autoFlush=*/false)),
      _machineOpens(_group->getData("machineOpens")) {}

void SessionStats::setUserData(const Value& userRecord) {
    _group->getData("userData")->set(base::json::write(userRecord));
}

std::shared_ptr<ServerRequest> SessionStats::getRequest() const {
    using com::plim::nx::info::NxInfoAndroid;
    const Value& stored = _group->getRawData();
    if (stored["fid"].isMissing() || stored["userData"].isMissing()) return nullptr;

    const Value device = Value::object({{"udid", NxInfoAndroid::getAndroidId()},
                                        {"imei", NxInfoAndroid::getDeviceId()},
                                        {"serial", NxInfoAndroid::getSerial()}});
    const auto table = [](const MachineTally& tally) {
        return tally.stored().isObject() ? tally.stored() : Value::object();
    };
    const Value play = Value::object({{"spins", table(_spins)}, {"machine_opens", table(_machineOpens)}});
    auto request = ServerRequest::report("remote/stat.php");
    request->appendPostObject(Value::object({{"dinfo", base::json::write(device)},
                                             {"g", stored["gender"].text()},
                                             {"ss", stored["startTime"].text()},
                                             {"sid", stored["fid"]},
                                             {"st", base::json::write(play)},
                                             {"initSMU", stored["userData"]}}));
    return request;
}

void SessionStats::reset() {
    _group->clear();
    _group->flush();
}

void SessionStats::postAndReset() {
    if (const auto request = getRequest()) Core::server->executeRequest(request);
    reset();
}

}  // namespace client::stats

#include "main/rateapp/RateAppReports.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/events/AppEvent.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::rateapp {

namespace {

// Each player of the device has his own.
std::string storedAs() {
    return "rateTheAppReports_" + Core::naid;
}

}  // namespace

RateAppReports::RateAppReports(const RateAppModel& model, ServerManager& server, zel::data::IPersistanceManager& store,
                               EventDispatcher& eventBus)
    : _model(model), _server(server), _store(store) {
    eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] {
        if (const auto request = std::exchange(_request, nullptr)) _server.cancel(*request);
    });
}

Value::List RateAppReports::left() const {
    const Value stored = _store.getData(storedAs());
    return {stored.items().begin(), stored.items().end()};
}

void RateAppReports::keep(Value::List reports) {
    _store.setData(storedAs(), Value::list(std::move(reports)));
    _store.update();
}

void RateAppReports::add(const Value& report) {
    Value::List reports = left();
    reports.push_back(report);
    keep(std::move(reports));
    sendNext();
}

void RateAppReports::sendNext() {
    constexpr auto RETRY_DELAY = 3s;
    const Value::List reports = left();
    if (_request || reports.empty()) return;
    _request = ServerRequest::quiet(_model.httpPath + RATE_URL);
    _request->setRetries(-1, RETRY_DELAY);
    _request->appendPostObject(reports.front());
    _server.executeRequest(_request).then(this, &RateAppReports::repliedH).otherwise(this, [this] {
        _request = nullptr;  // refused: the next log-in tries again
    });
}

// The server pays one report once, but names the coins until the next log-in, which has them in the balance.
void RateAppReports::repliedH(const Value& reply) {
    _request = nullptr;
    Value::List reports = left();
    if (!reports.empty()) reports.erase(reports.begin());  // the store may have been cleared meanwhile
    keep(std::move(reports));
    const std::int64_t coins = reply["addedCredits"].whole();
    if (coins > 0) Gui::iconSwarm->coinSwarm(coins);
    sendNext();
}

}  // namespace client::rateapp

/*
 * Fetches the contents of a prize box, and later its doubling, for the set held in
 * PrizeRewardModel. Both go through ask(), which builds the request and turns the reply into a
 * reward or a rejection. A first reward is stored in the model, and a coin offer also waits for
 * its price before the promise resolves. A doubling is merged into the open box or paid
 * separately, depending on whether the model still holds that box.
 */
#include "main/prizes/services/PrizeService.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/prizes/events/PrizeRewardEvent.h"
#include "zel/debug/Debugger.h"

namespace client::prizes::services {

Promise<PrizeReward> PrizeService::loadCollectSymbolRewardData() {
    std::string forced = zel::debug::Debugger::instance().getRegister(REGISTER_REWARD)->get().text();
    // The text "null" counts as no forced type, just like an empty register.
    if (forced == "null") forced.clear();
    if (!forced.empty()) Log::debug(this, "prize reward cheat " + forced);
    return ask("collectSymbolReward", forced).then(this, [this](const PrizeReward& reward) {
        constexpr int TRIES = 10;
        const Deferred<PrizeReward> answer;
        _model.prizeRewardVO = reward;
        // Other types get zero tries, so askForPrice resolves at once.
        askForPrice(reward, answer, reward->type == PrizeRewardVO::IAP ? TRIES : 0);
        return answer.promise();
    });
}

Promise<PrizeReward> PrizeService::loadDoubleUpMysteryBoxData() {
    using events::PrizeRewardEvent;
    // With this debug register on, the doubling is rejected without asking the server.
    const bool isToFail =
        zel::debug::Debugger::instance().getRegister("enable_advertisingSDK_prize_dbl")->get().toBool();
    if (isToFail || !_model.collectionUserSymbolProgress) {
        const Deferred<PrizeReward> nothing;
        nothing.reject(isToFail ? "fake FyberAcknowledgeWatchVideoProcess prize reward double up error"
                                : "The game has started anew since");
        return nothing.promise();
    }
    // Remembers which box was open when the request went out. If the model holds none or another
    // by the time of the reply, the pointers differ and the extra reward gets its own payout
    // instead of being added to the wrong box.
    return ask("doubleUpMysteryBox").then(this, [this, box = _model.prizeRewardVO](const PrizeReward& more) {
        if (box && box == _model.prizeRewardVO) {
            box->add(*more);
            _eventBus.dispatchEvent(PrizeRewardEvent(PrizeRewardEvent::DOUBLEUP_ACTIVATED, box));
        } else {
            _eventBus.dispatchEvent(PrizeRewardEvent(PrizeRewardEvent::PAYOUT, more));
        }
        return more;
    });
}

Promise<PrizeReward> PrizeService::ask(std::string_view message, std::string_view forcedType) {
    const data::CollectionUserSymbolProgress& symbol = *_model.collectionUserSymbolProgress;
    // Copied as a number because the reply arrives later, when the model may hold another set or
    // none.
    const int machine = symbol.machineProgress().getMachineId();
    Value question = Value::object({{"m", message}, {"sm", machine}, {"symbol", symbol.symbolId()}});
    if (!forcedType.empty()) question.set("forcedType", forcedType);
    const auto request = create<GameRequest>(question);
    request->mayRepeat = true;  // the next box may be open before the server has told of this one
    return _requests.executeRequest(request).then(this, [machine](const Value& reply) {
        const Deferred<PrizeReward> answer;
        // A reply without "prizes" and one whose prizes are all unknown are both rejected, with
        // different messages. So whoever gets a resolved promise has a non-null reward.
        if (const PrizeReward reward = PrizeRewardVO::read(reply, machine)) {
            answer.resolve(reward);
        } else if (!reply.has("prizes")) {
            answer.reject("Unexpected prize result object");
        } else {
            answer.reject("Error deserialising VO from " + base::json::write(reply));
        }
        return answer.promise();
    });
}

// An answer may be lost, and without a price there is nothing to buy. The server gives the same one each time.
void PrizeService::askForPrice(const PrizeReward& reward, const Deferred<PrizeReward>& answer, int tries) {
    if (tries == 0) return answer.resolve(reward);
    // The timer starts before the question, since a reply counts only while it runs. Ten tries ask
    // at 0, 4, and so on up to 36 seconds; at 40 the reward resolves without a price. A slow reply
    // to an earlier try is still accepted until then.
    _patience.once(4s, [this, reward, answer, tries] { askForPrice(reward, answer, tries - 1); });
    const Value offer = Value::object({{"iapId", reward->iapId}, {"saleMultiplier", reward->value}});
    _server.askConfiguration({"iapDetails"}, /*patience=*/0s, offer)
        .then(this, [this, reward, answer](const Value& vars) {
            if (!_patience.isRunning() || reward->pricePoint || !vars["iapDetails"].isObject()) return;
            _patience.stop();
            reward->pricePoint =
                std::make_shared<common::purchasing::managers::coins::CoinPricePointData>(vars["iapDetails"]);
            // Comes before the answer resolves, because the dialog asks the same buyer for the
            // formatted price.
            Core::buyer->localiseComponent().registerPrices({reward->pricePoint});
            Core::buyer->localiseComponent().loadPriceList();
            answer.resolve(reward);
        });
}

}  // namespace client::prizes::services

/*
 * Holds the results of one spin's picks and hands them out in order through the _picksMade cursor,
 * while the card history lives on from spin to spin. New results rewind the cursor and open the
 * offer again.
 */
#include "main/doubleyourwin/models/DoubleYourWinModel.h"

namespace client::doubleyourwin::models {

void DoubleYourWinModel::init(bool isEnabled, std::vector<Card> previousCards, int maxPicks) {
    _isEnabled = isEnabled;
    _previousCards = std::move(previousCards);
    _maxPicks = maxPicks;
    setResults({});
}

void DoubleYourWinModel::setResults(const Value& results) {
    _results.clear();
    _picksMade = 0;
    _hasShownDialogThisSpin = false;
    for (const Value& result : results.items()) {
        const double number = result.number(std::numeric_limits<double>::quiet_NaN());
        // The first entry without a finite number ends the list rather than being skipped.
        if (!std::isfinite(number)) break;
        _results.push_back(number);
    }
}

int DoubleYourWinModel::getRemainingPicks() const {
    // With at most 3 picks, 5 results and 1 pick made, 2 remain.
    return std::min(_maxPicks, static_cast<int>(_results.size())) - _picksMade;
}

double DoubleYourWinModel::getNextResult() {
    if (getRemainingPicks() <= 0) throw base::Error("Cannot get next result, no more results");
    return _results[static_cast<std::size_t>(_picksMade++)];
}

void DoubleYourWinModel::pushCard(Card card) {
    _previousCards.insert(_previousCards.begin(), card);
    if (_previousCards.size() > MAX_CARD_HISTORY) _previousCards.resize(MAX_CARD_HISTORY);
}

}  // namespace client::doubleyourwin::models

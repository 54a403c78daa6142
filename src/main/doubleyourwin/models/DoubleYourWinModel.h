#pragma once
#include "Vocabulary.h"
#include "main/doubleyourwin/models/CardTypes.h"

namespace client::doubleyourwin::models {

// The gamble that the last spin offers, with the result of each pick as the server has rolled it, and the last cards.
class DoubleYourWinModel {
public:
    static constexpr std::size_t MAX_CARD_HISTORY = 6;

    void init(bool isEnabled, std::vector<Card> previousCards, int maxPicks);

    void setResults(const Value& results);  // as far as they are numbers; without any, there is no offer
    void spinStarted() { setResults({}); }
    void dialogShown() { _hasShownDialogThisSpin = true; }
    bool isOffered() const { return _isEnabled && !_hasShownDialogThisSpin && getRemainingPicks() > 0; }

    int getRemainingPicks() const;
    double getNextResult();  // from 0 to 1; an error where no pick remains

    const std::vector<Card>& previousCards() const { return _previousCards; }  // newest first
    void pushCard(Card card);

private:
    std::vector<double> _results;
    std::vector<Card> _previousCards;
    int _maxPicks = 0;
    int _picksMade = 0;
    bool _isEnabled = false;
    bool _hasShownDialogThisSpin = false;
};

}  // namespace client::doubleyourwin::models

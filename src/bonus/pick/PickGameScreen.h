#pragma once
#include "bonus/pick/Card.h"
#include "bonus/pick/Figure.h"
#include "bonus/pick/PickBoard.h"
#include "bonus/pick/PickItem.h"
#include "bonus/pick/Verdict.h"
#include "bonus/ui/screens/game/BaseGameScreen.h"
#include "main/Core.h"

namespace bonus::pick {

// The course of a pick game: picks until it is decided, the rest revealed one by one, the finish. A game gives its
// rules, and in init() adds its items, its texts and what lives around them. What else it has to say, it says in the
// hooks.
class PickGameScreen : public BaseGameScreen {
public:
    using Entry = PickScript::Entry;

    static constexpr const char* TOTAL_ID = "TotalWin";
    static constexpr const char* LIVES_ID = "Strikes";
    static constexpr const char* PLAY_ID = "Play";

    struct Rules {
        enum class Progress { AT_TAP, AT_REVEAL, NEVER };
        // What starts the ending of a game that is decided: the tap, or the next, the last or all picks having shown
        // what they found.
        enum class Ending { AT_TAP, NEXT_REVEAL, LAST_PICK, ALL_PICKS };

        std::size_t items;  // of each board
        PickBoard::StopRule stop;
        Progress progress;
        Ending ending;
        // Seconds
        double revealDelay;
        std::optional<double> revealStep;  // none: what was left stays closed
        double finishDelay;                // after the step that finds nothing left
        Point size = {};                   // of the scene, which counts from its upper left; none: from its middle
        std::optional<SoundTable::Row> loop = {};
        std::optional<Verdict> verdict = {};
        double countUp = 0;       // seconds in which the shown total reaches a new one
        bool plainTotal = false;  // "Total win: 1,200"
        int kinds = 0;            // that it has pictures for; whatever else is found is left out. 0: it takes all
    };

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;  // an empty scene
    void start() override;
    void tick(double dt) override;
    virtual bool didWin() const { return _board.didWin(); }

protected:
    explicit PickGameScreen(Rules rules) : _rules(std::move(rules)) {}

    // While it is built
    Container2d& scene() const { return *_box->getContainer(); }
    // They are revealed in the order in which they are added. A negative `scaleX` mirrors.
    void addItem(std::shared_ptr<PickItem> item, Point at, double scaleX = 1, double scaleY = 1);
    void addItem(std::shared_ptr<PickItem> item, Point at, double scaleX, double scaleY, Container2d& layer);
    void addOver(std::shared_ptr<UIObject> card) { _box->addChild(std::move(card)); }  // the whole scene
    std::shared_ptr<Label> addLabel(const std::string& words, const TextStyle& style, Point at, double fitWidth,
                                    const char* id = "");
    // From the bonus atlas. It plays as long as the screen stands.
    std::shared_ptr<AtlasAnimation2d> addAnimation(const std::string& id, Point at = {}, bool loop = true);
    // Who cheers prizes, and sighs at strikes.
    std::shared_ptr<Figure> addFigure(const std::string& id, Point at, double size = 1);
    // These are kept up to date.
    void addTotal(const TextStyle& style, Point at, double fitWidth);
    void addLives(const TextStyle& style, Point at, double fitWidth);
    // A card over all that was added. Nothing can be picked before its piece with PLAY_ID is tapped; without one,
    // before a tap anywhere.
    void addInvitation(const std::vector<Card::Piece>& pieces);
    void blockClicks(bool blocked);  // on the items that are still closed

    // What the picks find, if a game reads its result in a way of its own.
    virtual PickScript::Entries readScript(const Value& resultObject) const;
    virtual std::string getTotalWinText() const;  // "TOTAL WIN: 1,200"
    virtual std::string getLifeText() const;      // "1 OUT OF 2 STRIKES"
    virtual void showTotal();
    std::int64_t shownTotal() const { return static_cast<std::int64_t>(_shownTotal); }  // it may be counting up
    virtual void showLives();

    // The course
    virtual void openItem(std::size_t item, const Entry& entry);    // it was picked
    virtual void itemShown(const Entry&) {}                         // and has shown what it held
    void startEnding();                                             // once
    virtual void endingStarted() {}                                 // it may still change the delays
    virtual void revealItem(std::size_t item, const Entry& entry);  // one that was left
    virtual void allRevealed() {}
    void showVerdict();                                   // where the rules leave that to the game
    virtual void finish() { signalComplete.dispatch(); }  // or go on with deal()

    // A further board, whose items come next.
    void deal(PickScript::Entries entries);

    const PickBoard& board() const { return _board; }
    const std::vector<std::shared_ptr<PickItem>>& items() const { return _itemList; }

    Rules _rules;  // a game whose result has a say in them changes them before it passes that on

private:
    void optionClickedH(std::size_t item);
    void optionRevealedH(std::size_t item);
    void writeTotal(double total);
    void revealTimerH();

    const std::shared_ptr<UIBox> _box = create<UIBox>();
    PickBoard _board;
    std::vector<std::shared_ptr<PickItem>> _itemList;
    std::vector<std::shared_ptr<AtlasAnimation2d>> _animations;  // also the figures
    std::vector<std::shared_ptr<Figure>> _figures;
    std::shared_ptr<Label> _totalWinText;
    std::shared_ptr<Label> _livesText;
    std::optional<Card> _invitation;  // until it is accepted
    std::shared_ptr<BaseButton> _play;
    std::optional<GameTween> _countUp;
    double _shownTotal = 0;
    std::map<std::size_t, Entry> _opening;  // picked, and not yet shown
    std::size_t _lastPick = 0;
    bool _isEnding = false;
};

}  // namespace bonus::pick

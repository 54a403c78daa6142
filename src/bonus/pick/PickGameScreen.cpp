/*
 * Runs a pick game from its result to the finish signal. setResultObject() deals a script onto the
 * board, and a tap on an item takes the next entry, which waits in _opening until the item signals
 * that it has shown it. The rules say whether progress and the ending follow the tap or that
 * signal. Once the ending has started, a timer opens the items left closed one by one and then
 * calls finish(). An item has the same index in the list, the board and _opening, which ties the
 * three together.
 */
#include "bonus/pick/PickGameScreen.h"

#include "bonus/Click.h"
#include "bonus/pick/Amount.h"

namespace bonus::pick {

void PickGameScreen::loadResources(BonusResources& resources) {
    BaseGameScreen::loadResources(resources);
    if (_rules.loop) _sounds.load(resources, {*_rules.loop});
}

void PickGameScreen::setResultObject(const Value& resultObject) {
    BaseGameScreen::setResultObject(resultObject);
    deal(readScript(resultObject));
}

PickScript::Entries PickGameScreen::readScript(const Value& resultObject) const {
    PickScript::Entries entries = PickScript::read(resultObject["symbols"], resultObject["payTable"]);
    const int kinds = _rules.kinds;
    // With 5 kinds, ids 0 to 4 stay. Strikes have the id -1 and are dropped too, so such a script
    // holds prizes only.
    if (kinds > 0) std::erase_if(entries, [kinds](const Entry& entry) { return entry.id < 0 || entry.id >= kinds; });
    return entries;
}

// Empties the item list and counts from 0 again, so the items of a board must be added after this,
// not before.
void PickGameScreen::deal(PickScript::Entries entries) {
    _board = PickBoard(PickScript(std::move(entries)), _rules.items, _rules.stop);
    _itemList.clear();
    _opening.clear();
    _isEnding = false;
}

void PickGameScreen::init() {
    _box->setFixedSize(_rules.size.x, _rules.size.y);
    setUI(_box);
}

void PickGameScreen::addItem(std::shared_ptr<PickItem> item, Point at, double scaleX, double scaleY) {
    addItem(std::move(item), at, scaleX, scaleY, scene());
}

void PickGameScreen::addItem(std::shared_ptr<PickItem> item, Point at, double scaleX, double scaleY,
                             Container2d& layer) {
    // Both handlers capture this index for the board. No more than _rules.items may be added, as a
    // tap on one beyond them makes at() throw while the game is undecided.
    const std::size_t index = _itemList.size();
    item->signalClicked.add(this, [this, index] { optionClickedH(index); });
    item->signalRevealed.add(this, [this, index] { optionRevealedH(index); });
    item->getDisplay()->setPosition(at.x, at.y);
    item->getDisplay()->setScale(scaleX, scaleY);
    layer.addChild(item->getDisplay());
    _itemList.push_back(std::move(item));
}

std::shared_ptr<Label> PickGameScreen::addLabel(const std::string& words, const TextStyle& style, Point at,
                                                double fitWidth, const char* id) {
    const auto added = label(words, style, fitWidth, at);
    added->setId(id);
    scene().addChild(added);
    return added;
}

std::shared_ptr<AtlasAnimation2d> PickGameScreen::addAnimation(const std::string& id, Point at, bool loop) {
    const auto animation = _resources->createAnimation(id, loop);
    animation->setPosition(at.x, at.y);
    scene().addChild(animation);
    return _animations.emplace_back(animation);
}

std::shared_ptr<Figure> PickGameScreen::addFigure(const std::string& id, Point at, double size) {
    const auto figure = Figure::from(*_resources, id);
    figure->setPosition(at.x, at.y);
    figure->setScale(size, size);
    scene().addChild(figure);
    _animations.push_back(figure);
    return _figures.emplace_back(figure);
}

void PickGameScreen::addTotal(const TextStyle& style, Point at, double fitWidth) {
    _totalWinText = addLabel(getTotalWinText(), style, at, fitWidth, TOTAL_ID);
}

void PickGameScreen::addLives(const TextStyle& style, Point at, double fitWidth) {
    _livesText = addLabel(getLifeText(), style, at, fitWidth, LIVES_ID);
}

void PickGameScreen::addInvitation(const std::vector<Card::Piece>& pieces) {
    addOver(_invitation.emplace(*this, pieces).getUI());
    // Reaches only the items already in the list, so they have to be added before the invitation.
    blockClicks(true);
    const auto acceptH = [this] {
        _invitation->getUI()->remove();
        _invitation.reset();
        blockClicks(false);
    };
    _play = _invitation->createButton(PLAY_ID);
    if (_play) {
        _play->signalClicked.addOnce(this, acceptH);
    } else {
        onClick(*_invitation->getUI()->getContainer(), this, acceptH);
    }
}

void PickGameScreen::blockClicks(bool blocked) {
    for (std::size_t item = 0; item < _itemList.size(); ++item) {
        // Open items are skipped, so lifting the block does not make them tappable again. Closed
        // ones come back only while the game is undecided.
        if (!_board.isOpen(item)) _itemList[item]->getDisplay()->setTouch(!blocked && !_board.isDecided());
    }
}

std::string PickGameScreen::getTotalWinText() const {
    const std::string words = Core::localString->load("Total win:");
    return (_rules.plainTotal ? words : base::text::toUpper(words)) + " " + amountText(shownTotal());
}

std::string PickGameScreen::getLifeText() const {
    XMLLocalString& texts = *Core::localString;
    texts.loadNumber("{current_lives_number} OUT OF {total_lives_number} STRIKES", _board.getStrikes(), false,
                     "{current_lives_number}");
    return texts.replaceNumber(_rules.stop.count, false, "{total_lives_number}");
}

void PickGameScreen::showTotal() {
    const auto total = static_cast<double>(getProgress());
    if (_rules.countUp == 0) return writeTotal(total);
    // Starts from the amount now shown, so a new total does not make the text jump: at 300 on the
    // way to 500, a total of 800 counts from 300 to 800.
    _countUp = GameTween::fromTo(_shownTotal, total, _rules.countUp);
}

void PickGameScreen::writeTotal(double total) {
    _shownTotal = total;
    if (_totalWinText) _totalWinText->write(getTotalWinText());
}

void PickGameScreen::showLives() {
    if (_livesText) _livesText->write(getLifeText());
}

void PickGameScreen::start() {
    if (_rules.loop) _sounds[_rules.loop->name].play();
    if (_board.isDecided()) startEnding();  // its script is empty, but the win is still to be collected
}

void PickGameScreen::tick(double dt) {
    const auto tickAll = [dt](const auto& parts) {
        // The size is read anew each time and the pointer copied, because a part that adds another
        // can make the vector move its storage, which would invalidate iterators and references.
        for (std::size_t index = 0; index < parts.size(); ++index) {
            const auto part = parts[index];  // it may bring others
            part->tick(dt);
        }
    };
    tickAll(_animations);
    tickAll(_itemList);
    if (_invitation) _invitation->tick(dt);
    if (_countUp) {
        _countUp->tick(dt);
        writeTotal(_countUp->getValue());
        if (_countUp->isComplete()) _countUp.reset();
    }
    BaseGameScreen::tick(dt);
}

void PickGameScreen::optionClickedH(std::size_t item) {
    const std::optional<Entry> entry = _board.pick(item);
    if (!entry) return;
    // Stored before openItem(), because an item may signal at once that it is revealed, and
    // optionRevealedH() ignores items without an entry here.
    _opening[item] = *entry;
    _lastPick = item;
    if (_board.isDecided()) std::ranges::for_each(_itemList, [](const auto& each) { each->disable(); });
    if (_rules.progress == Rules::Progress::AT_TAP) {
        if (!entry->isStrike()) addProgress(entry->value);
        showLives();
        showTotal();
    }
    openItem(item, *entry);
    if (_board.isDecided() && _rules.ending == Rules::Ending::AT_TAP) startEnding();
}

void PickGameScreen::openItem(std::size_t item, const Entry& entry) {
    _itemList[item]->disable();
    _itemList[item]->runClickResult(entry);
}

void PickGameScreen::optionRevealedH(std::size_t item) {
    const auto shown = _opening.extract(item);
    if (!shown) return;
    // The extracted node owns the entry, so it stays valid below even if itemShown() calls deal(),
    // which clears _opening.
    const Entry& entry = shown.mapped();
    if (_rules.progress == Rules::Progress::AT_REVEAL) {
        // Goes by the value and not by isStrike(): a prize worth 0 also refreshes the lives and
        // makes the figures sigh.
        if (entry.value == 0) showLives();
        if (entry.value != 0) addProgress(entry.value);
        showTotal();
    }
    for (const auto& figure : _figures) figure->act(entry.value != 0 ? Figure::CHEER : Figure::SIGH);
    itemShown(entry);

    using enum Rules::Ending;
    // Several picks can be opening at once. If item 2 is tapped, then item 5 decides the game and
    // shows first, NEXT_REVEAL and LAST_PICK start the ending now, while ALL_PICKS waits for item
    // 2.
    const bool startsEnding = _rules.ending == NEXT_REVEAL || (_rules.ending == ALL_PICKS && _opening.empty()) ||
                              (_rules.ending == LAST_PICK && item == _lastPick);
    if (_board.isDecided() && startsEnding) startEnding();
}

void PickGameScreen::startEnding() {
    // More than one reveal can arrive after the decision, but the timers may be set only once for
    // a board. deal() clears the flag for the next.
    if (std::exchange(_isEnding, true)) return;
    endingStarted();
    // Tests whether a delay is given, not its size: 0 still shows the verdict from here.
    if (_rules.verdict && _rules.verdict->delay) {
        _timeline.wait(*_rules.verdict->delay).call(this, [this] { showVerdict(); });
    }
    _tickTimeout.add(_rules.revealDelay, this, &PickGameScreen::revealTimerH);
}

void PickGameScreen::showVerdict() {
    const Verdict& verdict = *_rules.verdict;
    const auto ribbon = create<Container2d>();
    // Starts below its resting place: with at.y 300 and a rise of 40 it moves from 340 to 300
    // while it fades in.
    ribbon->setPosition(verdict.at.x, verdict.at.y + verdict.rise);
    ribbon->addChild(_resources->createQuad(didWin() ? verdict.wonRibbon : verdict.lostRibbon));
    ribbon->addChild(
        label(Core::localString->load(didWin() ? verdict.won : verdict.lost), verdict.style(didWin()), verdict.width));
    scene().addChild(ribbon);
    _timeline.fadeIn(ribbon, verdict.seconds, TweenFcn::linear);
    _timeline.move(ribbon, verdict.at, verdict.seconds, TweenFcn::linear);
}

void PickGameScreen::revealTimerH() {
    Log::debug(this, "revealTimerH");
    // Three closed items take four calls: three reveal one each, and the fourth finds none and
    // sets the finish. Without a revealStep the first call already goes there.
    const auto left = _rules.revealStep ? _board.revealNext() : std::nullopt;
    if (!left) {
        allRevealed();
        return _tickTimeout.add(_rules.finishDelay, this, [this] { finish(); });
    }
    revealItem(left->first, left->second);
    _tickTimeout.add(*_rules.revealStep, this, &PickGameScreen::revealTimerH);
}

void PickGameScreen::revealItem(std::size_t item, const Entry& entry) {
    _itemList[item]->disable();
    _itemList[item]->revealResult(entry);
}

}  // namespace bonus::pick

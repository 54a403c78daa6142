/*
 * Plays the speeches of the tutorial: a pointing hand and a bubble with words, both placed by one
 * labelled atlas animation. setUp() builds the animation and hooks its labels and placeholders.
 * startAnimation() picks the words by id and shows the view, startEndAnimation() jumps to the
 * goodbye, and endedH() hides the view and signals the end. The animation and the fade advance in
 * tick(), so the owner has to keep calling it.
 */
#include "main/cheststutorial/views/BaseTutorialUI.h"

#include "main/Core.h"
#include "main/Gui.h"

namespace client::cheststutorial::views {

namespace {

constexpr double SLICE = 21;  // of the bubble

struct Speech {
    std::string_view id;  // with which the animation's labels begin
    const char* words;
    int side = 0;  // of the screen, where the hostess stands: 1 is the right one
};

// The hostess says the same, where she has a voice.
constexpr Speech SPEECHES[] = {
    {"machinepick", "Hello, and welcome! Which game would you like to play?", 1},
    {"welcome", "Press the big button three times, and you will win a prize box.", -1},
    {"welcomeTwoMore", "Press the big button two more times, and you will win a prize box.", -1},
    {"welcomeOneMore", "Press the big button once more, and you will win a prize box.", -1},
    {"twoMore", "Two more!", -1},
    {"oneMore", "One more!", -1},
    {"gotBox", "It takes a little time to open a box. Touch the box to start.", 1},
    {"bakingBox", "This first box is my gift to you. You can open it right now!", 1},
    {"gotPrizes", "Great! You have collected your first stickers. Now have a look at your goals.", 1},
    {"infoButton", "Great job! Do you want to know what a game pays? Open the settings, and look at the Paytable.", -1},
    {"legacyPrizeToggle", "Do you miss the prizes of the past? You can bring them back in the settings."},
    {"gameicon", "Tap the picture to play that game."},
    {"cardheader", "Tap the top of a card to open its game."},
    {"anycardheader", "This card is good for any game. Play wherever you want!"},
    {"home", "You have new keys! They open another game in the lobby."},
    {"tournaments", "Have a look at the daily tournament!"},
    {"profile", "Hello! What is your name?"},
    {"leaders", "This is the daily tournament. Win more, and you will climb higher!", 1},
};

// The placeholder may ask again for what it already shows, which changes nothing; a new bubble
// pushes out the old one.
void put(Container2d& place, const std::shared_ptr<zel::gpustage::CoreDisplay>& display) {
    if (place.contains(*display)) return;
    place.removeChildren();
    place.addChild(display);
}

}  // namespace

BaseTutorialUI::BaseTutorialUI() : _theme(Core::injector->getInstance<IThemeHelper>()) {}

void BaseTutorialUI::setUp() {
    MediatedUIBox::setUp();
    setFixedSize(0, 0);
    setIgnoreSize();
    setVisible(false);
    _hand = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("TutorialPointerUIAnim"));
    _player = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("TutorialStagesUIAnim"), false);
    _player->stop();
    for (const Speech& speech : SPEECHES) {
        // For "home", the opening runs from label "home" and rests at "home_end"; the goodbye runs
        // from "homeEnd" to "homeEnd_end", which calls endedH().
        const std::string id(speech.id);
        _player->setLabelCallback(id + "_end", _player.get(), &AtlasAnimation2d::stop);
        _player->setLabelCallback(id + "End_end", this, &BaseTutorialUI::endedH);
    }
    _player->registerUpdateHandler("hand", this, [this](Container2d& place) { put(place, _hand); });
    _player->registerUpdateHandler("words", this, [this](Container2d& place) {
        // There is no bubble before the first startAnimation(), and each speech brings another.
        if (_bubble) put(place, _bubble->getDisplay());
    });
    getContainer()->addChild(_player);
}

void BaseTutorialUI::startAnimation(std::string_view id) {
    if (!_player) return;
    Log::debug(this, "HANDISSUE:startAnimation( " + std::string(id) + " )");
    // The id must be one of SPEECHES, as the entry is used without a check.
    const auto* const speech = std::ranges::find(SPEECHES, id, &Speech::id);
    _side = speech->side;
    resize();
    _bubble = createBubble(speech->words);
    setVisible(true);
    _isRunning = true;
    _player->gotoAndStop(_player->getLabelFrameId(std::string(id)));
    _player->play();
}

// It is drawn for 16:9.
void BaseTutorialUI::resize() {
    // With an offset of 100, side -1 gives -50 and side 1 gives 50; side 0 leaves the box where it
    // was attached.
    if (_side != 0) attachCenterH(_side * Core::aspectRatioOffset / 2);
}

std::shared_ptr<UIBox> BaseTutorialUI::createWords(const char* words, double leftPadding) const {
    constexpr std::size_t LINE = 24;  // letters
    const std::string label = Core::localString->load(words);
    // Short labels get a style of their own: "Two more!", if left as it is, has 9 characters and
    // takes "TutorialBubble_word", while 24 or more take "TutorialBubble_text".
    const auto text = _theme.text(sharedFrom(Core::persistanttextureGroup), label,
                                  label.size() < LINE ? "TutorialBubble_word" : "TutorialBubble_text");
    const auto inside = with(create<UIBox>(), {text});
    inside->setPadding(leftPadding, PADDING, PADDING);
    return with(create<UIBox>(), {IThemeHelper::nineSlice("tutorial.Bubble", SLICE), inside});
}

std::shared_ptr<UIBox> BaseTutorialUI::createBubble(const char* words) const {
    constexpr double BESIDE_MEDAL = 36;
    const auto bubble = createWords(words, BESIDE_MEDAL);
    bubble->addChild(_theme.picture("tutorial.Medal", "TutorialBubble_medal"));
    const auto anchor = with(create<UIBox>(), {bubble});
    anchor->setFixedSize(0, 0);
    return anchor;
}

void BaseTutorialUI::startEndAnimation(std::string_view id) {
    if (!_player) return;
    _isRunning = true;
    _player->gotoAndPlay(_player->getLabelFrameId(std::string(id) + "End"));
}

void BaseTutorialUI::endedH() {
    // The view is stopped and hidden before the signal goes out, because a listener may start the
    // next speech or destroy the view; hiding it afterwards would take the new speech away.
    _player->stop();
    _isRunning = false;
    setVisible(false);
    signalEndAnimationComplete.dispatch();
}

void BaseTutorialUI::fade(bool fadeIn) {
    constexpr double SECONDS = 0.2;
    constexpr double RETURN_DELAY = 0.5;
    // Starting from the current alpha lets a new fade take over from an unfinished one without a
    // jump.
    _fade = GameTween::fromTo(alpha(), fadeIn ? 1 : 0, SECONDS);
    if (fadeIn) _fade->setDelay(RETURN_DELAY);
}

void BaseTutorialUI::tick(double dt) {
    // Taken first, because the player's tick can reach endedH(), and a hint's mediator then calls
    // destroy() on the view while this method still runs.
    const Hold hold(*this);
    // _isRunning stays true while the player rests at its label, so the hand keeps moving until
    // the goodbye is over.
    if (_isRunning) {
        _hand->tick(dt);
        _player->tick(dt);
    }
    if (!_fade) return;
    _fade->tick(dt);
    alpha(_fade->getValue());
    if (_fade->isComplete()) _fade.reset();
}

void BaseTutorialUI::destroy() {
    setVisible(false);
    _isRunning = false;
    // An empty _player makes later calls to start or end an animation return at once.
    if (_player) std::exchange(_player, nullptr)->stop();
    MediatedUIBox::destroy();
}

}  // namespace client::cheststutorial::views

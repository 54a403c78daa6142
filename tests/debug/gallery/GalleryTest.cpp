/*
 * Opens the rows of the dialog gallery in several screen shapes and two languages, checks that
 * each brings something up and that framed dialogs stay on the screen, and keeps pictures. A test
 * launches the game, goes to the place that a row needs and hands the row to lookAt(), which opens
 * it, lets it settle, examines it, walks through its further dialogs and clears up. In French a
 * Proofreader takes the place of the game's texts meanwhile and reports ids without a translation.
 * Rows share one running game, so whatever a row leaves behind would disturb the next.
 */
#include <gtest/gtest.h>

#include <pugixml.hpp>

#include "debug/gallery/DialogGallery.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/theme/dialogs/ThemedEndFreeSpinDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/ui/dialogs/spinwin/ConfettiManager.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceTextDialog.h"
#include "support/FixtureVisit.h"

namespace {

using debug::gallery::DialogGallery;
using debug::gallery::GalleryRow;

// Stands in for the game's French texts, and fails the test on an id that they lack.
class Proofreader : public XMLLocalString {
public:
    // The base copies the current texts first; only then does this object take their place,
    // keeping the old pointer for the destructor.
    Proofreader() : XMLLocalString(*Core::localString), _texts(std::exchange(Core::localString, this)) {
        pugi::xml_document file;
        file.load_file((std::string(std::getenv("VQ_CONTENT")) + "/locale/fr_FR/basic.xlf").c_str());
        for (const pugi::xml_node entry : file.document_element()) _known.insert(entry.attribute("id").value());
        takeWordsOf(Core::bootVars);
    }
    // Without this the game would go on using a destroyed object.
    ~Proofreader() { Core::localString = _texts; }

    std::string load(std::string_view id) override {
        _known.insert(getString());  // a title may come translated and filled in already
        const std::string text = XMLLocalString::load(id);
        if (id.ends_with(".one")) return text;  // few have a singular
        // Only the part before the first placeholder counts, so an id such as "{0}/{1}" needs no
        // translation.
        const bool hasWords = std::ranges::any_of(id.substr(0, id.find('{')), [](char c) { return std::isalpha(c); });
        // An id that comes back unchanged was not found. As insert() succeeds only the first time,
        // known ids pass and a missing one is reported once.
        if (_known.insert(std::string(id)).second && text == id && hasWords) ADD_FAILURE() << "No French for " << id;
        return text;
    }

private:
    // The server writes in the player's language.
    void takeWordsOf(const Value& sent) {
        // Entered in capitals, the form in which such words are asked for as ids: "Bonjour" is
        // kept as "BONJOUR".
        if (sent.isText()) _known.insert(base::text::toUpper(sent.text()));
        for (const Value& item : sent.items()) takeWordsOf(item);
        for (const auto& [name, member] : sent.members()) takeWordsOf(member);
    }

    XMLLocalString* const _texts;
    std::set<std::string> _known;
};

// Opens every row of the gallery, or those with VQ_GALLERY in their name, of which it leaves pictures in full size.
class GalleryTest : public testing::TestWithParam<std::tuple<support::Shape, std::string>> {
protected:
    static constexpr int PICTURES_PER_SHEET = 12;
    static constexpr int MOST_DIALOGS_PER_ROW = 20;
    static constexpr double PATIENCE = 5;

    void lookAt(const GalleryRow& row) {
        SCOPED_TRACE(row.name);
        // Some rows open an overlay and no dialog, so a change of the front overlay counts as
        // opening too.
        const auto overlayBefore = overlays().front();
        row.open();
        const auto hasOpened = [&] { return program.dialog() || overlays().front() != overlayBefore; };
        EXPECT_TRUE(program.runUntil(hasOpened, PATIENCE)) << "opens nothing";
        // The limit ends a row whose dialogs keep bringing new ones.
        for (int shown = 0; shown < MOST_DIALOGS_PER_ROW && hasOpened(); ++shown) {
            settle();
            expectFrameOnScreen();
            keep(row.name + (shown > 0 ? " " + std::to_string(shown + 1) : ""));
            // While dialogs are stacked, the top one is skipped to uncover the next. With a single
            // one left, the row's next step is run and what it opens is awaited; if there is no
            // further step, the row is done.
            if (Core::dialogEngine->getDialogCount() > 1) {
                program.dialog()->skipClose();
            } else if (DialogGallery::runNext()) {
                Core::dialogEngine->clearAll();
                EXPECT_TRUE(program.runUntil(hasOpened, PATIENCE)) << "its next step opens nothing";
            } else {
                break;
            }
        }
        // Unclosed, they set off nothing of what follows them in the game.
        Core::dialogEngine->clearAll();
        endEffects();
        while (overlays().front() && overlays().front() != overlayBefore) overlays().remove(*overlays().front());
    }

    // What a celebration has set off would rain on the next rows.
    static void endEffects() {
        Gui::fireworkManager->stop();
        // Sixty steps of half a second let 30 seconds of effects run out without drawing a frame.
        for (int step = 0; step < 60; ++step) {
            Gui::fireworkManager->tick(0.5);
            Gui::confettiManager->tick(0.5);
            Gui::fountainOverlay->tick(0.5);
        }
        Gui::fountainOverlay->abort();
    }

    // The dialog alone lives through its first seconds, in long steps; a few frames bring what it has asked for.
    void settle() {
        // These two get 4 steps, or 0.8 seconds, and the others 10 steps, or 2 seconds, so that a
        // brief dialog is still there for the picture.
        const bool isBrief = program.dialog<client::ui::dialogs::spinwin::anounce::AnnounceTextDialog>() ||
                             program.dialog<machine::theme::dialogs::ThemedEndFreeSpinDialog>();
        for (int step = 0; step < (isBrief ? 4 : 10); ++step) {
            Core::dialogEngine->tick(0.2);
            platform::Loop::step(20ms);
            program.frame();
        }
    }

    void expectFrameOnScreen() const {
        const auto dialog = program.dialog<client::ui::dialogs::ChromeUIDialog>();
        if (!dialog) return;
        // One unit of slack on each side allows for rounding.
        const Rectangle screen = Rectangle{0, 0, Core::screenWidth, Core::screenHeight}.inflated(1, 1);
        const Rectangle frame = dialog->chromeUI()->getGlobalBounds();
        // Two opposite corners are enough, as both rectangles are upright.
        EXPECT_TRUE(screen.contains({frame.left(), frame.top()}) && screen.contains({frame.right(), frame.bottom()}))
            << "its frame of " << frame.width << " x " << frame.height << " leaves the screen";
    }

    void keep(const std::string& name) {
        const std::string prefix = "gallery-" + _part + shape.name + "-" + language + "-";
        if (wanted) {
            program.shoot(prefix + base::text::replaceAll(name, " ", "_"));
            return;
        }
        // Starts a new sheet after every twelve pictures: the thirteenth finds _kept at 12 and
        // opens sheet 12 / 12 + 1 = 2. The full sheet is destroyed as the new one takes its place.
        if (_kept % PICTURES_PER_SHEET == 0) _sheet.emplace(prefix + std::to_string(_kept / PICTURES_PER_SHEET + 1));
        _sheet->add(program.look(), name);
        ++_kept;
    }

    platform::window::Overlays& overlays() const { return program.stage->overlays(); }

    void launch(const std::string& part = {}) {
        _part = part;
        program.language = language;
        program.install();
        // Half as many pixels each way lay out the same, and are drawn four times as fast.
        program.launch(wanted ? shape : support::Shape{shape.name, shape.width / 2, shape.height / 2});
        program.run(1);
        Core::dialogEngine->clearAll();
        // Only after the launch, because it copies the texts the game has loaded and reads what
        // the server has sent.
        if (language == "fr_FR") _proofreader.emplace();
    }

    void sitDownAt(const std::string& idName) {
        auto& machines = Core::injector->getInstance<MachinesModel>();
        // Rows of one theme that follow each other share a visit.
        if (machines.getCurrentMachineIdName() == idName) return;
        if (MachineBase::open()) program.leave();
        const int id = machines.getPlayableMachineDataByMachineIdName(idName)->getId();
        program.unlock(id);
        program.enter(id);
        program.run(1);
        Core::dialogEngine->clearAll();  // one of them welcomes the player
    }

    bool isWanted(const GalleryRow& row) const {
        return !wanted || std::string_view(row.name).find(wanted) != std::string_view::npos;
    }

    const support::Shape shape = std::get<0>(GetParam());
    const std::string language = std::get<1>(GetParam());
    // Null when the variable is not set, which means that all rows are wanted.
    const char* const wanted = std::getenv("VQ_GALLERY");
    support::FixtureVisit program;

private:
    std::string _part;  // of the sheets' names
    // Declared after the program and so destroyed before it: the game has its own texts back when
    // it shuts down.
    std::optional<Proofreader> _proofreader;
    std::optional<support::ContactSheet> _sheet;
    int _kept = 0;
};

TEST_P(GalleryTest, EveryDialogOpensAndStaysOnTheScreen) {
    launch();
    std::set<std::string_view> names;
    // Rows that need no machine come first, while the game is still in the lobby; the first wanted
    // row of the other kind enters one, and the rest stay there.
    for (const auto machine : {GalleryRow::ANYWHERE, GalleryRow::ANY_MACHINE}) {
        for (const GalleryRow& row : DialogGallery::rows()) {
            if (row.machine != machine) continue;
            // Checked before the filter, so that a doubled name is found even when only a few rows
            // are wanted.
            EXPECT_TRUE(names.insert(row.name).second) << row.name << " stands twice";
            if (!isWanted(row)) continue;
            if (machine == GalleryRow::ANY_MACHINE && !MachineBase::open()) program.enter(program.FIXTURE);
            lookAt(row);
        }
    }
}

TEST_P(GalleryTest, AThemesDialogsOpenInItsMachine) {
    launch("themes-");
    for (const GalleryRow& row : DialogGallery::rows()) {
        if (row.machine == GalleryRow::ANYWHERE || row.machine == GalleryRow::ANY_MACHINE || !isWanted(row)) continue;
        sitDownAt(std::string(row.machine));
        lookAt(row);
    }
}

INSTANTIATE_TEST_SUITE_P(Screens, GalleryTest, testing::Combine(support::SHAPES, testing::Values("en_US", "fr_FR")),
                         [](const auto& screen) {
                             // Joined with an underscore, since test names may hold only letters,
                             // digits and underscores.
                             return std::string("Shape") + std::get<0>(screen.param).name + "_" +
                                    std::get<1>(screen.param);
                         });

}  // namespace

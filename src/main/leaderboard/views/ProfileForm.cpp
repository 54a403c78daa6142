/*
 * Lays out the player's own details as rows of labels and controls, fills them from a profile in
 * the constructor and gives them back through readInto(). No model is written to in between, so
 * what he types lives in the controls until the owner asks for it. An open list and the text
 * fields get in each other's way, so each list reports to coverFields(), and setCovered() lets the
 * owner do the same for the whole form.
 */
#include "main/leaderboard/views/ProfileForm.h"

#include "main/Core.h"
#include "main/cheststutorial/hints.h"

namespace client::leaderboard::views {

using ui::dropdown::ChromeUIDropDown;
using ui::dropdown::DropDownItemVO;

namespace {

// Both ends are offered, which makes 99 - 18 + 1 = 82 ages besides the entry for no answer.
constexpr int YOUNGEST = 18;
constexpr int OLDEST = 99;
constexpr double LABEL_WIDTH = 80;
constexpr double ROW_GAP = 10;
// Both lists use this one value for no answer, the age as well as the gender.
constexpr const char* NOT_GIVEN = LeaderboardCustomProfileModel::NO_GENDER;

}  // namespace

ProfileForm::ProfileForm(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                         const LeaderboardCustomProfileModel& profile, double width)
    : _theme(theme), _textureGroup(std::move(textureGroup)) {
    const auto local = [](const char* id) { return Core::localString->load(id); };
    _theme.uiObjectStylerFactory().produceAndStyleByContext(*this, "TabPageProfile_rightColumn", {});
    _name =
        addField("Name", {.id = "PROFILE_NAME", .maxChars = 30, .softKeyboardType = "contact"}, profile.name, width);
    _name->addChild(_theme.styled(cheststutorial::createHint(ChestTutorialUnStagedLocalHintsEnum::LEADERBOARD_PROFILE),
                                  "TabPageProfile_nameHint"));

    // The entry for no answer comes first, so its index, passed to createList() below, is 0. Among
    // the genders it comes last, at index 2.
    std::vector<DropDownItemVO> ages{{local("N/A"), NOT_GIVEN, {}}};
    for (int age = YOUNGEST; age <= OLDEST; ++age) ages.push_back({std::to_string(age), age, {}});
    // The age goes in as text, 30 as "30", because createList() takes the selection of either list
    // in that form.
    _age = createList("PROFILE_AGE", std::move(ages), 0, std::to_string(profile.age), 200, 100);
    _gender = createList("PROFILE_GENDER",
                         {{local("Female"), "F", {}}, {local("Male"), "M", {}}, {local("N/A"), NOT_GIVEN, {}}}, 2,
                         profile.gender, 110, 150);
    const auto row = _theme.styled(create<UIHBox>(), "TabPageProfile_row");
    row->attachLeft();
    addChild(with(row, {label("Age"), _age, label("Gender"), _gender}));

    _location = addField("Location", {.id = "PROFILE_LOCATION", .maxChars = 30}, profile.location, width);
    _message =
        addField("Status", {.id = "PROFILE_STATUS", .maxChars = 100, .multiline = true, .returnKeyLabel = "default"},
                 profile.msg, width);
}

// Each label sits at the left of a box of the same width, so the controls of the rows start at the
// same place whatever the length of the words.
std::shared_ptr<UIObject> ProfileForm::label(const char* id) const {
    const auto text = _theme.text(_textureGroup, Core::localString->load(id), "TabPageProfile_label");
    const auto box = with(create<UIBox>(), {text});
    text->attachLeft();
    box->setFixedWidth(LABEL_WIDTH);
    return box;
}

std::shared_ptr<LeaderBoardInputField> ProfileForm::addField(const char* labelId,
                                                             const LeaderBoardInputField::Kind& kind,
                                                             const std::string& text, double width) {
    // The field gets what the label and the gap leave of the row: of 430 that is 430 - 80 - 10 =
    // 340.
    const auto field = create<LeaderBoardInputField>(_theme, _textureGroup, kind, width - LABEL_WIDTH - ROW_GAP);
    field->setText(text);
    addChild(with(_theme.styled(create<UIHBox>(), "TabPageProfile_row"), {label(labelId), field}));
    return field;
}

// Its open list is part of the game's picture, and the fields would lie above it.
ProfileForm::DropDown ProfileForm::createList(const char* listId, std::vector<DropDownItemVO> entries,
                                              std::size_t notGiven, const std::string& selected, double paneHeight,
                                              double paneWidth) {
    constexpr double CLOSED_WIDTH = 80;
    const auto list = create<ChromeUIDropDown>(*_textureGroup, paneHeight, paneWidth, CLOSED_WIDTH);
    list->id = listId;
    list->setData(std::move(entries), notGiven);
    // No answer needs no selection of its own, since setData() has been given the index of that
    // entry.
    if (selected != NOT_GIVEN) list->setSelected(selected);
    // The signal brings a flag that goes straight to coverFields(), so the fields follow the list
    // without the owner's help.
    list->signalEdit.add(this, &ProfileForm::coverFields);
    return list;
}

// Overwrites just the five details that the form shows. The caller passes a model that already
// holds the rest, as entries() of the profile page does with its copy.
void ProfileForm::readInto(LeaderboardCustomProfileModel& profile) const {
    profile.name = _name->getText();
    profile.msg = _message->getText();
    // The entry's value is a number or the mark for no answer, so it is read as text first and
    // then turned into a number.
    profile.age = base::number::toInt32(_age->selected().value.toText());
    profile.gender = _gender->selected().value.toText();
    profile.location = _location->getText();
}

void ProfileForm::setCovered(bool isCovered) {
    // The lists are closed first, so that the state asked for is set last, whatever a closing list
    // may signal to coverFields().
    for (const auto& list : {_age, _gender}) list->closeList();
    coverFields(isCovered);
}

void ProfileForm::coverFields(bool isCovered) {
    for (const auto& field : {_name, _location, _message}) field->setCovered(isCovered);
}

}  // namespace client::leaderboard::views

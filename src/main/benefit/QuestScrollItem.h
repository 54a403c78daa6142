#pragma once
#include "main/common/machines/MachinesModel.h"
#include "main/quests/vos/QuestVO.h"
#include "main/theming/IThemeHelper.h"

namespace client::benefit {

// A row of the list of goals: a card, where it is played, what it pays and what it still needs. One without an id says
// that all cards of its kind are done.
class QuestScrollItem : public UIBox {
public:
    static constexpr double HEIGHT = 60;

    struct State {
        std::shared_ptr<PlayableMachineThemeData> machine;  // null: any will do, or there is none such
        bool canBeFilled = false;
        Stickers missingAchievements;
    };

    QuestScrollItem(Quest card, State state, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                    double width);

    Signal<Quest> signalOpen;
    Signal<Quest> signalTileClicked;

    void tick(double dt);

protected:
    void setUp() override;

private:
    bool isPlaceholder() const { return _card->id == -1; }
    std::shared_ptr<UIObject> createTile();
    std::shared_ptr<UIObject> createInfo(double width);
    std::shared_ptr<UIObject> createActions();
    void addNewLabel();

    const Quest _card;
    const State _state;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<IButton> _openButton;
    std::shared_ptr<AtlasAnimation2d> _readyIcon;
    std::shared_ptr<UIQuad> _newLabel;
    std::optional<GameTween> _newLabelWay;
};

// Names the cards below it, and counts down to the next ones.
class QuestHeaderScrollItem : public UIBox {
public:
    static constexpr double HEIGHT = 35;

    QuestHeaderScrollItem(int type, bool allCompleted, const std::shared_ptr<TextureGroup>& textureGroup,
                          const IThemeHelper& theme, double width);

    int questType() const { return _type; }
    void updateCoolDownLabel(std::int64_t seconds);

private:
    const int _type;
    const bool _allCompleted;
    const IThemeHelper::Text _time;
    const std::shared_ptr<UIQuad> _hourglass;
};

}  // namespace client::benefit

#pragma once
#include "main/quests/vos/QuestVO.h"
#include "main/theming/IThemeHelper.h"

namespace client::benefit {

// A row of the list of goals: a card, where it is played, what it pays and what it still needs. One without an id says
// that all cards of its kind are done.
class QuestScrollItem : public UIBox {
public:
    static constexpr double HEIGHT = 60;

    struct State {
        std::shared_ptr<CoreTexture> tile;  // of its machine; null: any will do, or it can't be shown
        bool isLocked = false;
        bool canBeFilled = false;
        Stickers missingAchievements;
    };

    QuestScrollItem(Quest card, State state, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                    double width);

    Signal<Quest> signalOpen;
    Signal<Quest> signalTileClicked;

    const QuestVO& card() const { return *_card; }
    void update(State state);
    void viewed();
    void tick(double dt);

protected:
    void setUp() override;

private:
    bool isPlaceholder() const { return _card->id == -1; }
    void build();
    std::shared_ptr<UIObject> createTile();
    std::shared_ptr<UIObject> createPadlock() const;
    std::shared_ptr<UIObject> createInfo(double width) const;
    std::shared_ptr<UIObject> createRewards() const;
    std::shared_ptr<UIObject> createActions();
    void addNewLabel();

    const Quest _card;
    State _state;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const std::shared_ptr<UIBox> _content = create<UIBox>();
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

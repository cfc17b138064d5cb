#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/Card/Fresh.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Scenes/Cards/Reinforce/TrainingPage.h"

class AttributeGains;
class ExpPropItem;
class ExperienceBar;
class HeadSlot;

// Raises a player's level with the experience of books and of players who are used up.
class UpgreadePanel : public TrainingPage, public Choices {
 public:
  void onEnter() override;
  void onExit() override;
  bool suits(const PlayerInstanceVo& player) const override;
  bool isUnfinished() const override;
  bool isUndoneByAnswer() const override { return false; }

 private:
  using Ids = std::vector<long long>;
  // Two buttons at the same position: one makes a choice, the other clears it.
  struct OneKey {
    ControlButton *choose = nullptr, *cancel = nullptr;
    void showChosen(bool chosen) const;
  };

  void fill() override;
  void fillBoard(Node& board);
  OneKey addOneKey(Node& board, Vec place, const char* key, const Tap& choose, const char* cancelKey,
                   const Tap& cancel);
  void redraw() override;
  void dropSources();
  void showChoice();

  long long needExp() const;  // experience missing to the player's highest level; negative if he already has more
  long long providedExp() const;
  bool refusesMore(const char* fullKey) const;  // if so, shows the reason

  void bigCardCallback();
  void newCardBtnCallback();
  void upDateSmaellCard(const Ids& materials);
  void oneKeyCallback();
  void oneKeyHandler();
  void cancelOneKeyCallback() { upDateSmaellCard({}); }
  void onekeyaddBtnCallback();
  void cancelBtnCallback();
  void propTouchEvent(ExpPropItem* book);
  void useBooks();
  void requestProppertyNum();
  void onPropertyNumCb(PropertyModel& model);

  void levelupCallback();
  void requestLevelUp();
  void onReinforceCb(ReinforceModel& model);
  void playSparks(bool fromMaterial);
  void bigCardAnimation();
  void removeSparks();
  void notificationCallback(int lesson);

  Ids materials_;
  long long sentPlayerId_ = 0;
  Ids sentMaterials_;
  std::array<int, 2> sentBooks_{};

  HeadSlot* material_ = nullptr;
  std::array<ExpPropItem*, 2> books_{};  // small, large
  OneKey cardKeys_, bookKeys_;
  AttributeGains* attributes_ = nullptr;
  ExperienceBar* bar_ = nullptr;
  AtlasLabel* level_ = nullptr;
  Label *provided_ = nullptr, *needed_ = nullptr;
  LabelCoin* cost_ = nullptr;
  ControlButton* levelUp_ = nullptr;
  Node* sparks_ = nullptr;

  FreshSquad squad_;
  Pending<PropertyModel> counts_;
  Pending<ReinforceModel> reinforce_;
};

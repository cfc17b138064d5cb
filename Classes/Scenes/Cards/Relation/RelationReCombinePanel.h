#pragma once
#include "Net/Pending.h"
#include "Scenes/Cards/Relation/RelationGroups.h"
#include "Scenes/Cards/Relation/RelationTab.h"

class Control;
class ControlButton;
class RelationHexagon;

// A player's group at one of the stages, to be renamed or dissolved.
class RelationReCombinePanel : public RelationTab {
 public:
  bool init() override;
  void onEnter() override;
  void updateSmallCard(long long card);  // shows the first stage at which the player is in a relation group
  void setRelationType(int stage);

 private:
  void addStageButtons();
  void addCost();
  void showGroup();
  void showMembers(const PlayerInstanceVo& player, const relation::Group& group);
  void showName(const relation::Group* group);

  void relationBtnCallback(Control* button);
  void smallCardCallback();
  void recombineBtnCallback();
  void modifyBtnCallback();
  void dissolve();
  void onRenamed();
  void onReCombineCb();

  long long card_ = 0;
  int stage_ = 1;
  int shownId_ = 0, actedId_ = 0;  // ids of the group that is shown, and of the one that the user is asked about

  RelationHexagon* hexagon_ = nullptr;
  std::array<ControlButton*, 2> stages_{};
  ControlButton *dissolve_ = nullptr, *rename_ = nullptr;
  Node* terms_ = nullptr;
  Label *cost_ = nullptr, *name_ = nullptr;
  Pending<RelationModel> dissolving_;
};

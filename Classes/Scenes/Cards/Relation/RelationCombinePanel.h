#pragma once
#include <optional>

#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Relation/RelationGroups.h"
#include "Scenes/Cards/Relation/RelationTab.h"

class ControlButton;
class PropertyNumLabel;
class RelationHexagon;

// Combines two to six players into a group. The result stays on the page, and the players can't be changed, until
// "finish" is tapped.
class RelationCombinePanel : public RelationTab {
 public:
  bool init() override;
  void onEnter() override;
  void updateSmallCard(const relation::Cards& cards);

 private:
  void addHexagon();
  void addCosts();
  void addResult();

  void showState();
  void showMarks();
  void showResult(const RelationModel& answer);
  void showStars(bool special, bool sameClub);
  void clearResult();

  void smallCardCallback(Node* head);
  void combineBtnCallback();
  void finishBtnCallback();
  void combine();
  void onLesson() { requestCounts(true); }

  void requestCounts(bool forLesson);
  bool takeCounts(const PropertyModel& model);
  void onPropertyNumCb(PropertyModel& model);
  void onPropertyNumHelpCb(PropertyModel& model);
  void onCombineCb(RelationModel& model);

  relation::Cards selection_;
  bool finished_ = false;
  std::array<int, 3> owned_{};
  SelfPlayerRelationAddData::Groups specials_;

  RelationHexagon* hexagon_ = nullptr;
  ControlButton *combine_ = nullptr, *finish_ = nullptr;
  Sprite *links_ = nullptr, *specialMark_ = nullptr, *clubMark_ = nullptr;
  Sprite *addStar_ = nullptr, *blinkStar_ = nullptr, *clubStar_ = nullptr;
  Label *cost_ = nullptr, *name_ = nullptr;
  std::array<PropertyNumLabel*, 3> counts_{};
  Pending<PropertyModel> counting_;
  Pending<RelationModel> combining_;
  std::optional<int> groupsBefore_;  // number of groups when the open or lost combination was requested
};

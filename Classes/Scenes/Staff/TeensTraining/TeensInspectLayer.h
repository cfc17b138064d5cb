#pragma once
#include <optional>

#include "Model/Staff/Teens/Assessment.h"
#include "Scenes/Staff/Teens/TeensPage.h"
#include "Scenes/Staff/TeensTraining/AssessPanel.h"

// Changes an item that the followed player got from an assessment. First a category is chosen, then an item. The server
// stores this choice until it is paid for.
class TeensInspectLayer : public TeensPage {
 public:
  TeensInspectLayer(const TeensPlayerVo& youth, int assessmentId, const Dictionary<TeensTalkVo>& talks);
  bool init() override;
  void onEnter() override;

 private:
  using Self = TeensInspectLayer;
  struct Change {
    Ref<TeensPlayerAssessVo> row;
    assess::Item item{};
    int kind() const { return row->getMinType(); }
  };

  void takePlayer(const TeensPlayerVo& youth, int assessmentId);
  void restore(const std::string& stored);
  void enterCb(TeensModel& model);
  void showChange();
  void selectBtnCallback();
  void showDetailItemPop(const ReformItemVo& category);
  void selectItemCallback(const ReformItemVo& option);
  void selectKaoheItemCb();
  void xiugaiBtnCallback();
  void resetTargetCb(TeensModel& model);

  PlayerInstanceVo player_;
  const Dictionary<TeensTalkVo> talks_;
  TeensData::Assessments rows_;
  Change choosing_;
  std::optional<Change> pending_;                 // the choice that the server has stored
  bool done_ = false;                             // whether the change is paid and made
  ServerStamp loadedState_ = ServerStamp::now();  // when the player's data was loaded
  AssessPanel panel_;
};

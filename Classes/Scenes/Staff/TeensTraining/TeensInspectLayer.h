#pragma once
#include <optional>

#include "Model/Staff/Teens/Assessment.h"
#include "Scenes/Staff/Teens/TeensPage.h"
#include "Scenes/Staff/TeensTraining/AssessPanel.h"

// Changes an item that an assessment gave the followed player: a category, then an item, which the server keeps until
// it is paid for.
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
  std::optional<Change> pending_;          // as the server has it
  bool done_ = false;                      // it is carried out
  ServerStamp told_ = ServerStamp::now();  // of the player
  AssessPanel panel_;
};

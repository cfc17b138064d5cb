#pragma once
#include "Scenes/Countries/Nation/NationStage.h"

// One day of the nation cup's knock-out: the semi-finals, or the final and the match for third place.
class NationJueSaiLayer : public SubLayer {
 public:
  enum Day { SemiFinals = 1, Finals = 2 };
  explicit NationJueSaiLayer(int matchType) : matchType_(matchType) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestEnter();
  void enterCb(NationModel& model);
  void updatePageInfo(Widget& cell, const NationMatchVo& match) const;
  void matchTapped(Widget* button);

  int matchType_;
  Widget* form_ = nullptr;
  Dictionary<NationMatchVo> matchDic_;  // 1 is the upper match, 2 the lower one
  NationStage matches_{*this};
  Pending<NationModel> request_;
};

#pragma once
#include "Scenes/Countries/Nation/NationStage.h"

// The knock-out of the nation cup, one of its two days: the semi-finals, or the matches for the places.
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
  Dictionary<NationMatchVo> matchDic_;  // 1 above, 2 below
  NationStage matches_{*this};
  Pending<NationModel> request_;
};

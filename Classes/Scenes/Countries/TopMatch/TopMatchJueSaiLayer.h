#pragma once
#include "Scenes/Countries/TopMatch/TopMatchPage.h"

class TopMatchDetails;

// The final and the match for the third place.
class TopMatchJueSaiLayer : public TopMatchPage {
 public:
  TopMatchJueSaiLayer();
  ~TopMatchJueSaiLayer() override;
  bool init() override;
  // Returns the number of the match to show first: the player's own if he has one. 0: there is none.
  static int firstMatch(const TopMatchJueSaiVo& stage);

 private:
  bool request(int group) override;
  void enterCb(WorldCupTopMatchModel& model);
  void feed() override {}
  void updatePageInfo(Widget& panel, const TopMatchMatchVo& match) const;
  void matchInfoClick(Widget* side);
  void showMatch(const Ref<TopMatchMatchVo>& match);
  void taoTaiBtnClick();
  void matchBtnCb();

  TopMatchJueSaiVo jueSaiVo_;
  Widget* panels_[2] = {};
  Ref<TopMatchDetails> details_;
};

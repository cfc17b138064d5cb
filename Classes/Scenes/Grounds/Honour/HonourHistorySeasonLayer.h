#pragma once
#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The club's seasons, one to a page: its league, its cups, its best scorer and assist maker.
class HonourHistorySeasonLayer : public SubLayer {
 public:
  explicit HonourHistorySeasonLayer(int latest) : seasonNum_(latest), curSeason_(latest) {}
  bool init() override;
  void onEnter() override;

 private:
  void addSeasonBar(float y);
  void initCardInfo();
  void lastBtnTouchCallback() { turn(-1); }
  void nextBtnTouchCallback() { turn(1); }
  void turn(int seasons);
  void requestSeasonInfo(int season);
  void onSeasonInfoCb(HonourModel& model);
  void updateNodeInfo(const HonourSeasonInfoVo& season);
  void moveEndCb();

  int seasonNum_, curSeason_, requestedSeason_ = 0;
  bool sliding_ = false;
  TextView* seasonText_ = nullptr;
  Widget *curNode_ = nullptr, *otherNode_ = nullptr;
  Pending<HonourModel> request_;
};

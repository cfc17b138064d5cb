#pragma once
#include "Model/Trades/Treasure/TreasureModel.h"
#include "Net/Pending.h"

class TickerStrip;

// The strip above the treasure map: what other clubs have won crosses it. New notices are fetched while it is on stage.
class TreasureAfficheLayer : public Node {
 public:
  explicit TreasureAfficheLayer(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;
  void stopAffiche();  // nothing more is fetched until it comes on stage again

 private:
  void getAffich();
  void onGetAfficheListCb(TreasureModel& model);

  int activityId_;
  TickerStrip* strip_ = nullptr;
  Pending<TreasureModel> afficheModel_;
};

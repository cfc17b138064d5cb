#pragma once
#include "Model/Trades/Treasure/TreasureModel.h"
#include "Net/Pending.h"

class TickerStrip;

// The strip above the treasure map, with running messages about what other clubs have won. It requests new ones while
// it is on stage.
class TreasureAfficheLayer : public Node {
 public:
  explicit TreasureAfficheLayer(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;
  void stopAffiche();  // stops the requests until the strip enters the stage again

 private:
  void getAffich();
  void onGetAfficheListCb(TreasureModel& model);

  int activityId_;
  TickerStrip* strip_ = nullptr;
  Pending<TreasureModel> afficheModel_;
};

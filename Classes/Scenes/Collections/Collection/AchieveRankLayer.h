#pragma once
#include "Model/Readers/AchieveRanks.h"
#include "Scenes/Common/Pages/SubLayer.h"

class RankBoard;

// Base of the rankings by player collection and by equipment collection. The second of the three tabs is shown only if
// the ranking covers several servers.
class AchieveRankLayer : public SubLayer {
 public:
  void onEnter() override;

 protected:
  struct Look {
    const char *title, *layout, *row;
    float foot = 0;  // height kept free below the list
  };
  void initLayout(const Look& look);
  // Sends the request with enterCb() as its callback. Returns whether it was sent.
  virtual bool requestRanks(int type) = 0;
  void enterCb(AchieveRanksModel& model);
  virtual void showOwnColumns(Widget& row, const AchieveRankVo& club) = 0;

 private:
  void requestEnter();
  void updateBtnPos(bool acrossServers);
  void showRow(Widget& row, size_t index);

  Widget* layout_ = nullptr;
  RankBoard* board_ = nullptr;
  std::vector<Ref<AchieveRankVo>> ranks_;
};

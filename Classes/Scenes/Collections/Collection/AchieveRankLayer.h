#pragma once
#include "Model/Readers/AchieveRanks.h"
#include "Scenes/Common/Pages/SubLayer.h"

class RankBoard;

// Base of the rankings of the two collections: three tabs, of which the second is there only across the servers.
class AchieveRankLayer : public SubLayer {
 public:
  void onEnter() override;

 protected:
  struct Look {
    const char *title, *layout, *row;
    float foot = 0;  // kept free below the list
  };
  void initLayout(const Look& look);
  virtual bool requestRanks(int type) = 0;  // with enterCb; whether it was sent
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

#pragma once
#include "Model/Squads/NationRecruit/NationRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Util/Team/ServerStamp.h"

class DownCountLabel;
struct NationPlayerInfoVo;

// The page on which the nation's squad is put together: every club recommends a player for each line, and the manager
// selects among them.
class NationRecruitLayer : public ScreenPage {
 public:
  static constexpr int kLines[] = {1, 2, 4, 8};  // forwards first
  bool init() override;
  void onEnter() override;

 private:
  void requestInfo();
  void onInfoCb(NationRecruitModel& model);
  void updateRecruitInfo();
  void updateRecommendInfo();
  const NationPlayerInfoVo* recommendationOf(int type) const;

  void recommendCardCallback(Widget* slot);
  void recommendCardListCb(long long playerId);
  void recommendPlayerCb();
  void chooseBtnTouchCb(Widget* button);
  void recruitCardListCb(const std::vector<long long>& indexIds);
  void selectPlayerCb();
  void tongbuBtnTouchEvent();

  Widget* board_ = nullptr;
  DownCountLabel* timer_ = nullptr;
  ServerStamp loadedState_;  // when the squad was loaded
  std::string recruitData_, recommendData_;
  int type_ = 0;  // the line for which a player is being chosen
  // Ids of the user's recommended player for that line, before and after the choice.
  long long recommended_ = 0, newRecommended_ = 0;
  size_t selected_ = 0;  // number of players in the last selection that was sent
  Pending<NationRecruitModel> request_;
};

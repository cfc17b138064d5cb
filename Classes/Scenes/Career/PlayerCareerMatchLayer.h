/*
 * Declares the screen for one chapter's matches. Its constructor fixes the chapter and the first
 * mode; the tabs can change the mode later. The rows are built from state_, which the server's
 * answers replace.
 */
#pragma once
#include "Data/Competitions/PlayerCareerMatch.h"
#include "Model/Career/PlayerCareerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "engine/ui/scroll.h"

// The matches of one chapter: normal ones, and elite ones once the stars are complete.
class PlayerCareerMatchLayer : public SubLayer {
 public:
  PlayerCareerMatchLayer(int categoryId, bool elite) : categoryId_(categoryId), elite_(elite) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestMatchInfo();
  void onMatchInfoCb(PlayerCareerModel& model);
  void fillList();
  void addMatch(const PlayerCareerMatchVo& match, const PlayerCareerMatchResultVo* result, bool open);
  void addReward();
  void switchMode(Widget* tab);
  void challenge(Widget* button);
  void startMatch(int matchId);
  void goOnWithLesson();
  void notificationCallback(int lesson);
  void reset(Widget* button);
  void onResetCb(PlayerCareerModel& model);
  void takeReward();
  void onRewardCb(PlayerCareerModel& model);
  void updateTili();
  void leadHome();

  int categoryId_;
  bool elite_;
  Widget* head_ = nullptr;
  ListView* list_ = nullptr;
  // Null until the first answer arrives. fillList() needs it, and switchMode() checks it.
  Ref<PlayerCareerModel> state_;
  // info_ fetches the results, action_ sends resets and reward claims.
  Pending<PlayerCareerModel> info_, action_;
};

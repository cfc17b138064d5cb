#pragma once
#include "Model/Matches/Fierce/FierceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/Fierce/FierceAwardPop.h"
#include "Util/Clock/SecondsLeft.h"

class LabelCoin;
class TouchCover;

// The level that is being played: the player and two friends against three clubs.
class FierceMatchLayer : public SubLayer {
 public:
  // "known": the state, if it is already loaded; else the screen loads it.
  explicit FierceMatchLayer(const Ref<FierceHomeVo>& known = {}) : known_(known) {}
  bool init() override;
  void onEnter() override;

 private:
  enum Position { Player = 1, FirstFriend, SecondFriend };

  void dressLayout();
  void requestEnter();
  void enterCb(FierceModel& model);
  void updateInfo();
  void updatePosition(const FierceUserMatchVo& pairing);
  void updateEncourageInfo();
  void updateBtn();
  void updateTimes();
  void countDown();
  bool isOpen() const { return home_.getLastMatchStatus() == FierceHomeVo::Open; }
  bool hasSuperStar() const;

  void matchBtnCallback();
  void handleMatchFriends();
  void matchFriendsCb(FierceModel& model);
  void onUpdate();
  void endMatching();

  void encourageBtnCallback();
  void encourageFriendsCb();
  void superStarBtnCallback();
  void superStarCb();
  void inviteBtnCallback(Widget* button);
  void closeBtnCallback(Widget* button);
  void delSuperStar(int position);

  void tiaozhanBtnCallback();
  void lineUpBtnCallback();

  Ref<FierceHomeVo> known_;
  FierceHomeVo home_;
  SecondsLeft matchingIn_, nextIn_;  // seconds until friends can be matched again, and until the next match
  bool waits_ = false;               // the next match is not open yet
  bool matchesByItself_ = false;     // match friends automatically once the next match is open
  // During the search for friends: whether a second has passed, and whether the response has come.
  bool hasWaited_ = false, hasAnswer_ = false;

  Widget* root_ = nullptr;
  LabelCoin* price_ = nullptr;
  ControlButton* challenge_ = nullptr;
  Widget* searching_ = nullptr;
  TouchCover* cover_ = nullptr;
  FierceAwards awards_;
  Pending<FierceModel> model_;
};

#pragma once
#include "Model/Trades/SpecialMagazine/SpecialMagazineModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

class InterviewWheel;
class LabelCoin;
class SpecialMagazineEditPop;
class TouchCover;
struct PlayerInstanceVo;

// The magazine. In the first phase the player interviews his cover player, to make him popular. In the second phase the
// magazine is published, and shows the three most popular cover players.
class SpecialMagazineLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onExit() override;

 private:
  // ---- both phases
  bool wantsInfo() const override { return !rankPop_; }
  void resumed() override;
  void requestInfo() override;
  void requestEnter();
  void enterCb(SpecialMagazineModle& model);
  CommonTimer* addTimer(Widget& ground);
  void fitAboveBar(Widget& page, float foot);
  void updateTimeLab(Widget& root, CommonTimer& timer);
  void updateTipStatus();

  // ---- the interviews
  void initInterViewPanel();
  void showInterviews();
  void updateDiamond();
  void updateCard(int image);
  void chooseAnimation();
  void cardBgCallback();
  void changeCardCallback();
  void cardSelectCb(const PlayerInstanceVo& player);
  void onSelectPlayerCb();
  void interViewBtnCallback(Widget* button);
  void onInterViewCb(SpecialMagazineModle& model);
  void showWon();
  void rankBtnCallback();
  void onRankCb(SpecialMagazineModle& model);
  void updateMsgListView();

  // ---- the gifts
  void updateGiftInfo();
  void giftIconCallback(Widget* icon);
  void onLingquGifyCb(SpecialMagazineModle& model);

  // ---- the published magazine (SpecialMagazineShow.cpp)
  void initShowPanel();
  void showPlace(int place, const SMRankVo* club);
  void setInputFieldText(int place, const std::string& text);
  void editBtnCallback();
  void eidtDescCb(const std::string& text);
  void onEditCb(SpecialMagazineModle& model);
  void closeEditPop();

  ControlButton* edit_ = nullptr;
  Widget *interviews_ = nullptr, *show_ = nullptr;  // only the page of the current phase exists
  CommonTimer *countdown_ = nullptr, *showCountdown_ = nullptr;
  InterviewWheel* wheel_ = nullptr;
  TouchCover* cover_ = nullptr;
  LabelCoin *oneCost_ = nullptr, *tenCost_ = nullptr;
  Weak<Node> rankPop_;
  Weak<SpecialMagazineEditPop> editPop_;

  Ref<SpecialMaganizeVo> infoVo_ = make<SpecialMaganizeVo>();
  int chosenPlayerId_ = 0, chosenImage_ = 0;  // the player in the open request
  int claimedGift_ = 0;
  int myRank_ = 0;        // the club's rank in the magazine, 1 to 3; 0: none
  std::string editText_;  // text in the open request
  GoodsList won_;         // won by an interview, but not shown yet
  Pending<SpecialMagazineModle> pendingModel_;
};

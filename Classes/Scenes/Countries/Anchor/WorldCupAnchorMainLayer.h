/*
 * Declares the screen of the anchors' room, which asks a WorldCupAnchorModel for data through one
 * Pending and hands the answers to callbacks that take the model. The anchor who is shown and the
 * anchor who was requested last have separate ids, because a switch stays open until its answer
 * arrives. The dictionaries of anchors and settlement data are members, so they remain between
 * requests. The widgets hang under one view that belongs to the current status.
 */
#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class DownCountLabel;
class WorldCupAnchorChatPanel;
class WorldCupAnchorGiftPanel;
class WorldCupAnchorPackagePanel;
class WorldCupAnchorPanel;
class WorldCupAnchorPraisePanel;
class WorldCupAnchorSwitchItem;

// The room of the anchors, whom the player praises, talks to and gives gifts. After the event it shows their best
// supporters.
class WorldCupAnchorMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  bool requestInfo(int anchorId, bool showLoading);
  // Repeats the last request, not the anchor on screen, so a reload during an unanswered switch
  // still leads to the new anchor.
  void reload() { requestInfo(switchAnchorId_, true); }
  void infoCb(WorldCupAnchorModel& model);
  bool isTurning();
  bool isRefused(const WorldCupAnchorModel& model);

  void logicPanel(const WorldCupAnchorModel& room);
  void addSwitch();
  DownCountLabel* addClock(const char* key, float y);
  void createMainPanel();
  void updateMainPanel(const WorldCupAnchorModel& room);
  // Both button callbacks end here: giftCallback passes true and closeCallback passes false.
  void showGifts(bool shown);
  void giftCallback() { showGifts(true); }
  void closeCallback() { showGifts(false); }
  void createSettlePanel();
  void createSettleItem(Widget& items, int place);
  void updateSettlePanel();
  void settleBtnCb(Widget* button);
  void rankEnterTouchCb();

  void switchAnchor(int anchorId);
  void switchItemChangeEventCb();
  bool hidesAnchors() const;
  void updateAnchorListStatus();
  void requestPraiseAnchor();
  void praiseAnchorCb(WorldCupAnchorModel& model);
  void requestAnchorChat(const std::string& text);
  void anchorChatCb(WorldCupAnchorModel& model);
  void requestRewardGift(int giftId);
  void rewardGiftCb(WorldCupAnchorModel& model);
  void requestGetGiftPkg();
  void getGiftPkgCb(WorldCupAnchorModel& model);
  void takeAnchors(const WorldCupAnchorModel& model);
  void showAnchorWordsAnim(const WorldCupAnchorModel& model);
  void guizeBtnCb();

  int activityStatus_ = 0, anchorStatus_ = 0;
  int curAnchorId_ = 0, switchAnchorId_ = 0;  // the anchor who is shown, and the one who was requested last
  Dictionary<WorldCupAnchorInfoVo> anchorInfoDic_;
  Dictionary<WorldCupAnchorSettleInfoVo> settleInfoDic_;
  Pending<WorldCupAnchorModel> request_;

  // Whoever removes this widget must also reset the raw pointers below, since they do not notice
  // that their targets are gone.
  Widget* view_ = nullptr;  // the parts for the current ActivityStatus; all pointers below are in it
  DownCountLabel* clock_ = nullptr;
  WorldCupAnchorSwitchItem* switch_ = nullptr;
  WorldCupAnchorPanel* anchors_ = nullptr;
  WorldCupAnchorPackagePanel* bags_ = nullptr;
  WorldCupAnchorChatPanel* chat_ = nullptr;
  WorldCupAnchorPraisePanel* praise_ = nullptr;
  WorldCupAnchorGiftPanel* gifts_ = nullptr;
  Button *giftBtn_ = nullptr, *closeBtn_ = nullptr;
  Weak<Node> words_;
};

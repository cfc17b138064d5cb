#pragma once
#include "Base/Unfinished.h"
#include "Control/GmControl.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Fetter/BondBoard.h"
#include "Scenes/Cards/Fetter/BondTalk.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Clock/SchedulerUtil.h"

class CardItem;
class GiftPanel;
class TouchCover;

// The bond of one owned player: gifts raise it, and at certain levels a break-through has to be paid for.
class FetterLayer : public SubLayer, public Choices {
 public:
  explicit FetterLayer(long long instanceId) : instanceId_(instanceId) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;
  // The first gifts of a day bring more experience, so a choice made yesterday is not kept.
  bool isUnfinished() const override { return openPanel_ != OpenPanel::None && day_ == serverDay(); }
  bool isUndoneByAnswer() const override;
  void setBigCard(long long instanceId);

 private:
  enum class OpenPanel { None, Gifts, Break };

  void addButtons();
  void addPanels();
  PlayerInstanceVo* player() const;
  void updateAllInfo();
  void updateBtnStatus();
  void choiceChanged();
  void showPanel(OpenPanel panel);
  void showBreakPrice();
  void showTalk(bool shown);
  void laterUpdateList();
  void endRise();

  void cardItemCb();
  void guizeBtCallback();
  void promoteBtCallback();
  void closeBtCallback() { showPanel(OpenPanel::None); }
  void confirmBtnEvent();
  void topoBtnEvent();
  void requestPromote(int propId, int count);

  void enterCb(ReinforceModel& model);
  void onGetPropNumCb(PropertyModel& model);
  void promotCb(ReinforceModel& model);
  void oneKeyPromotCb(ReinforceModel& model);
  bool takeAwards(const PlayerFetterGivingGiftVo& answer);
  void storeBond(const PlayerFetterGivingGiftVo& answer);
  void takeBond(const PlayerFetterGivingGiftVo& answer, bool popShown);
  bool celebrateBreak(const BondProgress& before);

  long long instanceId_, day_ = 0;
  int playerId_ = 0;
  BondProgress bond_;
  Dictionary<PlayerFetterGiftVo> gifts_;  // by item id, those with the least experience first
  int breakPropCount_ = 0, sentPropId_ = 0;
  OpenPanel openPanel_ = OpenPanel::None;
  bool rising_ = false;  // the board still animates the rise to the present bond
  Pending<ReinforceModel> request_;
  Pending<PropertyModel> counts_;

  Widget *root_ = nullptr, *breakPanel_ = nullptr;
  CardItem* bigCard_ = nullptr;
  GiftPanel* giftPanel_ = nullptr;
  TouchCover* cover_ = nullptr;
  Ref<BondBoard> board_;
  Ref<BondTalk> talk_;
  struct {
    ControlButton *raise, *confirm, *breakOpen, *breakThrough, *rule, *oneKey, *cancelOneKey;
  } buttons_{};
};

// A gift bag for every few levels of the team. A lesson of the tutorial uses this screen.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Offers/NewServer/ActivityLevelBagModel.h"
#include "Model/Readers/Gained.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Translates the status numbers of a bag into the states of the list: 0 can be claimed, 1 is taken
// and 2 is still locked.
constexpr ClaimNumbers kBagStates{.locked = 2, .ready = 0, .taken = 1};
const ClaimKind kBagRows{.row = {620, 121},
                         .picture = "panel007.png",
                         .text = {20, -15},
                         .goods = {.first = {61, -61}, .width = 68, .step = 100, .origin = "2"},
                         .button = {-85, 0}};

// Enters a gained item into the player's data. Cards and equipment are added as single records,
// while for other goods the amount is passed on under type and id.
void ownBagGoods(const GoodsVo& goods) {
  if (goods.getGoodsType() == goods::kPlayer)
    ownGainedCard(goods).setZhuangTai(1);
  else if (goods.getGoodsType() == goods::kEquipment)
    ownGainedEquipment(goods);
  else
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
}

// Lists the bags and claims them. A tap on a row, or the lesson's event, leads to claim, and the
// answer in onGetLevelBagCb redraws the list and enters the goods. If stamina or energy would
// overflow, the player is asked first, and claimAnyway repeats the request for the bag kept in
// claimed_.
class ActivityLevelLayer : public ActivityPanel {
 public:
  bool init() override {
    list_ = add(make<ClaimList>(kBagRows, Size{620, areaHeight()}), 10, areaBottom());
    list_->setName("bags");
    list_->onClaim = {this, &ActivityLevelLayer::claimRow};
    list_->onRow = {this, &ActivityLevelLayer::finishRow};
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    // Lets the tutorial trigger the claim by an event, without a tap on the row.
    observe("ActivityLevelLayer", &ActivityLevelLayer::claimOfLesson);
  }

 private:
  // Loaded bags are kept until the team's level differs from the one they were loaded at, since a
  // new level can unlock more of them.
  bool wantsInfo() const override { return bags_.empty() || level_ != user().teamInfo.getLevel(); }
  void requestInfo() override {
    model_.ask(this, &ActivityLevelLayer::onGetLevelBagListCb, &ActivityLevelBagModel::getLevelBagList);
  }
  void onGetLevelBagListCb(ActivityLevelBagModel& model) {
    showBags(model);
    NewbieHelper& guide = *NewbieHelper::getInstance();
    if (guide.checkCurHelper(lesson::kLevelGifts))
      guide.checkHelpStep(lesson::kLevelGifts, 2, {545, top() - kBagRows.row.height / 2});
  }

  // Serves the first load and the answer to a claim alike, as both bring the bags in bagDic.
  void showBags(const ActivityLevelBagModel& model) {
    noteLoaded();
    bags_ = model.bagDic;
    level_ = user().teamInfo.getLevel();
    std::vector<Claim> rows;
    for (auto [id, bag] : bags_)
      rows.push_back({.id = bag.getLevelId(),
                      .state = kBagStates.stateOf(bag.getStatus()),
                      .text = bag.getName(),
                      .goods = bag.goodsArray});
    list_->show(std::move(rows));
  }
  void finishRow(Widget& row, const Claim& bag) {
    // A status that fits none of the known states leaves nothing to claim, so the button is
    // hidden.
    if (bag.state == ClaimState::Unknown) row.get<Button>(formatted("claim %d", bag.id))->setVisible(false);
  }

  void claimRow(const Claim& bag) { claim(bag.id); }
  void claim(int bag) {
    // The bag is noted only if the request was accepted, so a refused tap doesn't replace the one
    // already waiting.
    if (model_.send(this, &ActivityLevelLayer::onGetLevelBagCb, &ActivityLevelBagModel::getLevelBag, bag))
      claimed_ = bag;
  }
  void claimAnyway() {
    if (claimed_)
      model_.send(this, &ActivityLevelLayer::onGetLevelBagCb, &ActivityLevelBagModel::getLevelOverBag, claimed_);
  }
  // Claims the bag for level 5 if it is ready, and does nothing otherwise.
  void claimOfLesson() {
    constexpr int kLevel = 5;
    for (auto [id, bag] : bags_)
      if (bag.getLevel() == kLevel && bag.getStatus() == kBagStates.ready) return claim(bag.getLevelId());
  }

  void onGetLevelBagCb(ActivityLevelBagModel& model) {
    const int code = model.getCode();
    // Both overflow codes have to be handled before claimed_ is cleared, because claimAnyway still
    // needs the bag after the question.
    if (code == ActivityLevelBagModel::kStaminaOverflows) return askAnyway("BaghuoliDes");
    if (code == ActivityLevelBagModel::kEnergyOverflows) return askAnyway("BagjingliDes");
    claimed_ = 0;
    if (showGainFailure(model)) return;
    TipUtil& tips = *TipUtil::getInstance();
    // One bag fewer is waiting now; the count never goes below 0.
    tips.setLevelPackage(std::max(tips.getLevelPackage() - 1, 0));
    CommonTip::show(texts::popup("libaolingqu"));
    showBags(model);
    // The goods are entered only after the failure check, so a refused claim adds nothing.
    for (auto [place, goods] : model.gainDic) ownBagGoods(goods);
    NewbieHelper::getInstance()->checkSubHelpStep(lesson::kLevelGifts, 4, inBar(65));
  }
  void askAnyway(const char* question) {
    CsCommonPop::show(texts::activity("levelBagTitle"), texts::activity(question),
                      {this, &ActivityLevelLayer::claimAnyway});
  }

  Dictionary<ActivityLevelBagVo> bags_;
  int level_ = 0;    // the team's level when the bags were loaded
  // It is 0 when nothing is open, and claimAnyway then sends nothing.
  int claimed_ = 0;  // the bag in the open request, or in the open question
  ClaimList* list_ = nullptr;
  Pending<ActivityLevelBagModel> model_;
};

const Door levelBagsDoor{"ActivityLevelLayer", [](int) { return make<ActivityLevelLayer>(); }};

}  // namespace

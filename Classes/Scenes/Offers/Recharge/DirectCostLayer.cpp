// Rewards for spending a number of one item.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Items/Property.h"
#include "Model/Offers/Recharge/DirectCostModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Lists tiers of spending with a progress bar, goods and a claim button in each row. onMainInfoCb
// stores the tiers, sets the row count, passes on whether a reward is ready and starts the clock;
// showTier fills a row from the stored tier of the same index. A claim goes from the row's button
// through the model to gain, which is given requestInfo to follow.
class DirectCostLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    auto* head = add(make<ImageView>("dc_top.png"));
    head->setPosition(width() / 2, top() - head->height() / 2);
    timer_ = addClock(head->position() + Vec{-110, -23}, "active_time");
    timer_->setColor(colors::yellow);
    timer_->thenAsk({this, &DirectCostLayer::requestInfo});
    list_ = add(make<RowList>("dcAwardItem.json", RowList::Fill(this, &DirectCostLayer::showTier)), 0, areaBottom());
    // The list takes the height that the head picture leaves free.
    list_->setSize(width(), areaHeight() - head->height());
    list_->setMargin(10);
    list_->setName("tiers");
    list_->onButton("btn", this, &DirectCostLayer::claim);
    return true;
  }

 private:
  void requestInfo() override {
    model_.ask(this, &DirectCostLayer::onMainInfoCb, &DirectCostModel::getMainInfo, activityId());
  }

  void onMainInfoCb(DirectCostModel& model) {
    // The tiers must be stored before the count is set, since showTier reads them by index.
    tiers_ = model.tierDic;
    list_->setCount(static_cast<size_t>(tiers_.count()));
    bool ready = false;
    // One claimable tier is enough to set the flag for the whole offer.
    for (auto [place, tier] : tiers_) ready |= stateOf(tier) == ClaimState::Ready;
    TipUtil::getInstance()->setDirectCostStatus(ready);
    timer_->setLeftTime(model.getRemainingTime());
  }

  // Rows, flag and claim all read the state here, so they agree on what is ready.
  static ClaimState stateOf(const DirectCostVo& tier) { return ClaimNumbers().stateOf(tier.getAwardStatus()); }

  void showTier(Widget& row, size_t index) {
    // There is no check for null: the index must be below the count given to the list, and the
    // places must run from 0 without gaps.
    const DirectCostVo& tier = *tiers_.at(static_cast<int>(index));
    row.get<ImageView>("board")->load("tx_board3.png");
    auto* name = row.get<TextView>("name");
    name->setText(Property::getInstance()->getPropertyName(tier.getPropId()));
    auto* need = row.get<TextView>("num");
    need->setText(texts::activity("cost_num", tier.getNeedNum()));
    // Placed after both texts are set, as the name's length decides where the need begins.
    putBehind(*need, *name);
    row.get<ImageView>("probg")->load("tx_pro_1t.png");
    auto* bar = row.get<LoadingBar>("pro");
    bar->load("tx_pro_2t.png");
    bar->setPercent(percentOf(tier));
    row.get<TextView>("rate")->setText(formatted("%d/%d", tier.getNewNum(), tier.getNeedNum()));
    showGoods(row, tier.propList, {.first = {132, 92}, .step = 100});
    // An unknown state leaves the button as it was.
    if (const ClaimState state = stateOf(tier); state != ClaimState::Unknown)
      showClaimButton(*row.get<Button>("btn"), state);
  }

  // A need below 1 counts as reached, which also avoids a division by zero. Otherwise the result
  // is rounded down, so 199 of 200 gives 99 and the bar is full only at the goal. 100LL keeps the
  // product from overflowing an int, and a negative number gives 0.
  static float percentOf(const DirectCostVo& tier) {
    if (tier.getNeedNum() < 1 || tier.getNewNum() >= tier.getNeedNum()) return 100;
    return static_cast<float>(std::max(0LL, 100LL * tier.getNewNum() / tier.getNeedNum()));
  }

  void claim(size_t index) {
    const DirectCostVo* tier = tiers_.at(static_cast<int>(index));
    // The state is checked again at the tap, so a tier that isn't ready sends no request.
    if (tier && stateOf(*tier) == ClaimState::Ready)
      model_.ask(this, &DirectCostLayer::onAwardCb, &DirectCostModel::getAward, activityId(), tier->getId());
  }

  void onAwardCb(DirectCostModel& model) { gain(model.awardDic, {this, &DirectCostLayer::requestInfo}); }

  Dictionary<DirectCostVo> tiers_;
  CommonTimer* timer_ = nullptr;
  RowList* list_ = nullptr;
  Pending<DirectCostModel> model_;
};

const Door spendingDoor{"DirectCostLayer", [](int id) { return make<DirectCostLayer>(id); }};

}  // namespace

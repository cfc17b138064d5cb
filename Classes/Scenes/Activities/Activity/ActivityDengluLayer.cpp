// The seven-day login: a bundle for each day.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Activities/Activity/ActivityDengluModel.h"
#include "Model/Readers/Gained.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Tips/ActivityUtil.h"

namespace {

const ClaimKind kLoginDays{.row = {640, 136},
                           .picture = "panel010.png",
                           .text = {31, -24},
                           .fontSize = 20,
                           .textColor = {255, 210, 0},
                           .goods = {.first = {67, -88}, .step = 80, .origin = "2"},
                           .button = {-99, -20}};
// Translates the status numbers of the answer into the states of a claim row: 2 can be claimed, 1
// has been.
constexpr ClaimNumbers kLoginStates{.locked = 0, .ready = 2, .taken = 1};

// The answer to requestInfo becomes one claim row for each day. A claim goes out through the same
// model, and its answer marks the row and books the goods.
class ActivityDengluLayer : public ActivityPanel {
 public:
  bool init() override {
    auto* head = add(make<ImageView>("login001.png"), width() / 2, top());
    head->setAnchor(0.5f, 1);
    list_ = add(make<ClaimList>(kLoginDays, Size{640, areaHeight() - head->height()}), 0, areaBottom());
    list_->setName("days");
    list_->onClaim = {this, &ActivityDengluLayer::requestSignIn};
    return true;
  }

 private:
  void requestInfo() override {
    model_.ask(this, &ActivityDengluLayer::onSignInInfoListCb, &ActivityDengluModel::getDengluList);
  }

  void onSignInInfoListCb(ActivityDengluModel& model) {
    std::vector<Claim> days;
    for (const Ref<SignInfoVo>& day : model.signInfoArray)
      days.push_back({.id = static_cast<int>(days.size()) + 1,
                      .state = kLoginStates.stateOf(day->getStatus()),
                      .text = texts::activity(formatted("day%d", day->getDay())),
                      .goods = day->awardDic});
    list_->show(std::move(days));
    if (list_->countReady() == 0) hideTip();
    // Scrolls towards the current day, in percent of the hidden height. With 952 inside a list of
    // 600, 352 are hidden: day 1 gives 13600 / 352 = 38.6, and day 3 gives 115.9, which is cut to
    // 100. If all rows fit, there is nothing to divide by.
    if (const float room = list_->innerSize().height - list_->height(); room > 0)
      list_->scrollTo(
          std::clamp(static_cast<float>(model.getDay()) * kLoginDays.row.height * 100 / room, 0.0f, 100.0f));
  }

  void requestSignIn(const Claim& day) {
    // The request names no day. The id is kept only to mark the row later, and only if the request
    // was accepted.
    if (model_.ask(this, &ActivityDengluLayer::onSignInCb, &ActivityDengluModel::signIn)) claimed_ = day.id;
  }

  void onSignInCb(ActivityDengluModel& model) {
    list_->markTaken(claimed_);
    CommonTip::show(texts::activity("lingqu"));
    for (auto [place, goods] : model.signAwardDic) {
      // Cards and equipment are owned as single records, so they are added as such; the other
      // goods only change a number.
      if (goods.getGoodsType() == goods::kPlayer)
        ownGainedCard(goods).setZhuangTai(1);
      else if (goods.getGoodsType() == goods::kEquipment)
        ownGainedEquipment(goods);
      else
        PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
    }
    hideTip();
  }

  static void hideTip() {
    constexpr int kSevenDayLogin = 3;
    ActivityUtil::getInstance()->setSeen(kSevenDayLogin);
  }

  ClaimList* list_ = nullptr;
  int claimed_ = 0;  // number of the claimed row, from 1
  Pending<ActivityDengluModel> model_;
};

const Door sevenDaysDoor{"ActivityDengluLayer", [](int) { return make<ActivityDengluLayer>(); }};

}  // namespace

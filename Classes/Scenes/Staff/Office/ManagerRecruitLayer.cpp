/*
 * Fills six slots with the offers in the model's recruitDic and lets the player sign one or ask
 * for new ones. onEnter() requests the list, and the notification "ManagerRecruitLayerRefresh"
 * requests it again. The replies to refreshing and signing both end in paid(), which shows either
 * the failure or the new offers with a tip.
 */
#include "Scenes/Staff/Office/ManagerRecruitLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Office/ClerkCardInfoLayer.h"
#include "Scenes/Staff/Office/ClerkRecruitItem.h"
#include "Util/Team/UserData.h"
#include "engine/scene/taps.h"

bool ManagerRecruitLayer::init() {
  constexpr Vec kPlaces[] = {{130, -295}, {320, -295}, {510, -295}, {130, -635}, {320, -635}, {510, -635}};
  addBackground();
  add(make<ImageView>("mana_title_img6.png"), 320, staffAreaTop() - 36);
  // The board's origin is at the top of the staff area, so a place with -295 is 295 below it.
  Panel* board = addStaffBoard(*this, 950, staffAreaBottom() + 32, 68);
  board->add(makeFrame({600, 840}), 320, -530);
  board->add(make<ImageView>("nation_nr_bg1.png"), 320, -115)
      ->add(make<TextView>(texts::manager("clerkrecruittitle"), 24.0f));
  for (const Vec place : kPlaces) {
    // The vector follows the order of kPlaces, two rows of three. A slot stays empty until a reply
    // brings an offer for it.
    ClerkRecruitItem* slot = slots_.emplace_back(board->add(make<ClerkRecruitItem>(), place));
    slot->setName(formatted("offer %d", static_cast<int>(slots_.size())));
    slot->onHead = {this, &ManagerRecruitLayer::headCallback};
    slot->onSign = {this, &ManagerRecruitLayer::signCallback};
  }
  board->add(make<TextView>(texts::manager("clerkrecruittext"), 20.0f, colors::orange), 320, -885)->setArea({560, 0});
  addBalances();
  auto* refresh = addBarButton(
      *this, GmControl::createImageButton("btn_text_shx.png", {this, &ManagerRecruitLayer::refreshBtnCallback}), 560);
  refresh->setName("refresh");
  taps::markPrice(*refresh);
  addBackBar(*this, 1);
  return true;
}

void ManagerRecruitLayer::onEnter() {
  OfficePage::onEnter();
  observe("ManagerRecruitLayerRefresh", &ManagerRecruitLayer::requestList);
  requestList();
}

void ManagerRecruitLayer::requestList() {
  request_.ask(this, &ManagerRecruitLayer::enterCb, &ManagerModel::getRecruitList);
}

void ManagerRecruitLayer::enterCb(ManagerModel& model) { updateRecruitPanel(model); }

void ManagerRecruitLayer::refreshBtnCallback() {
  request_.send(this, &ManagerRecruitLayer::refreshCb, &ManagerModel::refreshRecruitList);
}

void ManagerRecruitLayer::signCallback(int recruitId) {
  request_.send(this, &ManagerRecruitLayer::signCb, &ManagerModel::signClerk, recruitId);
}

void ManagerRecruitLayer::paid(const ManagerModel& model, const char* tipKey) {
  // After a failure the old offers stay, and the success tip is left out.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds)) return;
  updateRecruitPanel(model);
  CommonTip::show(texts::stadium(tipKey));
}

void ManagerRecruitLayer::headCallback(int clerkId) {
  // A slot that has had no offer yet reports the id 0, for which there is no card to open.
  if (clerkId < 1) return;
  ClerkInstanceVo clerk;
  // The slot passes on only the id, so the clerk's data is looked up here.
  ManagerData::getInstance()->getClerkInfoById(clerkId, clerk);
  ClerkCardInfoLayer::open(clerk);
}

void ManagerRecruitLayer::updateRecruitPanel(const ManagerModel& model) {
  size_t next = 0;
  // The offers take the slots in the order of the dictionary. The check drops a seventh offer,
  // which would have no slot.
  for (auto [id, offer] : model.recruitDic)
    if (next < slots_.size()) slots_[next++]->updateData(offer);
}

/*
 * Shows the user's own offered players in four slots. A tap on a free slot opens the card list,
 * and the chosen card is sent as a new offer; the button in a taken slot withdraws it. offered_
 * isn't edited on the spot: after a change or a save, the list is requested again and
 * updatePanel() redraws the slots from the reply.
 */
#include "Scenes/Clans/ClanLease/ClanRentPanel.h"

#include "Base/Texts.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Clans/ClanLease/LeasedCard.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"

bool ClanRentPanel::init() {
  constexpr int kLendSlots = 4;
  ground_ = addLayout("ClanRentPanel.json", {0, top()}, {0, 1})->get("bg");
  for (int tag = 1; tag <= kLendSlots; ++tag) {
    auto* slot = ground_->get<ImageView>(tag);
    slot->load("cardbkg0.png");
    slot->onTap(this, &ClanRentPanel::cardTouchEvent);
    slot->get("btn")->onTap(this, &ClanRentPanel::backTouchEvent);
    slots_.push_back({slot, slot->addNode(make<Node>())});
  }
  // Must come before updatePanel(), which uses sync_ in its first line.
  sync_ =
      addBarButton(*this, GmControl::createTextButton("tongbu", {this, &ClanRentPanel::tongbuCallback}), "tongbu", 320);
  updatePanel();
  return true;
}

void ClanRentPanel::onEnter() {
  ScreenPage::onEnter();
  requestRentOutList();
}

void ClanRentPanel::requestRentOutList() {
  request_.ask(this, &ClanRentPanel::onRentOutListCb, &ClanModel::clanRentOutList);
}

void ClanRentPanel::onRentOutListCb(ClanCompetitionModel& model) {
  offered_ = model.rentListDic;
  updatePanel();
  ground_->get<TextView>("title")->setText(texts::clanNew("cur_rentout", model.getCurrNum(), model.getLimitNum()));
}

void ClanRentPanel::updatePanel() {
  // With nothing on offer, the button is off.
  sync_->setEnabled(!offered_.empty());
  int index = 0;
  for (const auto& [slot, card] : slots_) {
    // Null for a free slot, which alone takes taps. A taken one shows its card, the borrower's
    // line and the button instead.
    ClanRentPlayerVo* lease = offered_.at(index++);
    card->removeAll();
    slot->setTouchable(!lease);
    for (const char* part : {"user", "btn"}) slot->get(part)->setVisible(lease);
    if (!lease) continue;
    card->add(make<CardItem>())->setConfigData(leasedCard(*lease));
    if (isRented(*lease)) card->add(make<Sprite>("clan_yzc.png"), 80, -125);
    // The line goes by the borrower's name, which is empty if there is none, while the mark on the
    // card goes by the lease's status.
    const std::string& borrower = lease->getRentName();
    putName(*slot->get<TextView>("user"),
            borrower.empty() ? texts::clanNew("rent_none") : texts::clanNew("rent_user", borrower));
    slot->get("btn")->setUserObject(Ref<Object>(lease));
  }
}

void ClanRentPanel::cardTouchEvent() {
  ReinforceListLayer::Ids out;
  // Leases hold the id as a string and the card list works with numbers, so ids are converted here
  // and back again in cardSelectedCallback(). The list gets the ids of the players already on
  // offer before the choice starts.
  for (auto [index, lease] : offered_) out.push_back(Util::getLongLong(lease.getId()));
  const auto list = make<ReinforceListLayer>();
  list->setOnRentOutList(out);
  list->chooseOne({this, &ClanRentPanel::cardSelectedCallback});
}

void ClanRentPanel::cardSelectedCallback(long long cardId) {
  request_.ask(this, &ClanRentPanel::onRentOutCb, &ClanModel::clanRentOut, std::to_string(cardId), true);
}

void ClanRentPanel::backTouchEvent(Widget* button) {
  // Without a lease on the button, nothing is sent. Offers are withdrawn by the lease's id, not by
  // the index id that borrowing uses.
  if (const auto* lease = as<ClanRentPlayerVo>(button->userObject()))
    request_.ask(this, &ClanRentPanel::onRentOutCb, &ClanModel::clanRentOut, lease->getId(), false);
}

void ClanRentPanel::onRentOutCb() { requestRentOutList(); }

void ClanRentPanel::tongbuCallback() {
  request_.ask(this, &ClanRentPanel::onSaveCb, &ClanCompetitionModel::clanLineupUpdate);
}

void ClanRentPanel::onSaveCb() {
  CommonTip::show(texts::clanNew("save_ok"));
  // Reloads the slots too, so they show the state after the save.
  requestRentOutList();
}

/*
 * Shows one page of the clan's offers above the user's borrowed players, both filled from the same
 * reply. Entering, turning a page, borrowing and giving back all lead to requestRentInList(),
 * whose reply stores the two lists and redraws them. A tap on a free slot opens ClanSelectPop with
 * the current offers, and its choice comes back to takeIn(). The button in a taken slot gives the
 * player back.
 */
#include "Scenes/Clans/ClanLease/ClanLeasePanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Clans/ClanLease/ClanSelectPop.h"
#include "Scenes/Clans/ClanLease/LeasedCard.h"
#include "Scenes/Common/Cards/DisplayRecords.h"

namespace {

// Returns the player's name.
std::string addLeasedHead(Node& to, const ClanRentPlayerVo& lease, Vec place) {
  const Ref<ConfigCardItem> card = leasedCard(lease);
  to.add(make<CardSmallItem>(), place)->setConfigData(card);
  return card->playerVo.getName();
}

}  // namespace

bool ClanLeasePanel::init() {
  constexpr int kBorrowSlots = 3;
  ground_ = addLayout("ClanLeasePanel.json", {0, top() + 3}, {0, 1})->get("bg");
  pager_ = ground_->get("board");
  pager_->get("leftBtn")->onTap(this, &ClanLeasePanel::previousPage);
  pager_->get("rightBtn")->onTap(this, &ClanLeasePanel::nextPage);
  for (int tag = 1; tag <= kBorrowSlots; ++tag) {
    Widget* slot = ground_->get(tag);
    slot->onTap(this, &ClanLeasePanel::playerTouchEvent);
    slot->get("btn")->onTap(this, &ClanLeasePanel::backBtnEvent);
    slots_.push_back({slot, slot->addNode(make<Node>())});
  }
  // No reply has come yet, so this draws three free slots, and the next line shows "1/1" with both
  // page buttons off.
  updateRentInView();
  updateBtnState(1);
  return true;
}

void ClanLeasePanel::onEnter() {
  ScreenPage::onEnter();
  requestRentInList(page_);
}

void ClanLeasePanel::requestRentInList(int page) {
  // page_ itself changes when the reply arrives. If page 3 is asked for from page 2, the label and
  // the next step still count from 2 until then, and also if the request fails.
  if (request_.ask(this, &ClanLeasePanel::onRentInListCb, &ClanModel::clanRentInList, page)) requestedPage_ = page;
}

void ClanLeasePanel::onRentInListCb(ClanModel& model) {
  page_ = requestedPage_;
  offers_ = model.rentListDic;
  borrowed_ = model.rentInListDic;
  updateRentView();
  updateRentInView();
  ground_->get<TextView>("title2")->setText(texts::clanNew("cur_rentin", model.getCurrNum(), model.getLimitNum()));
  updateBtnState(model.getMaxPage());
}

void ClanLeasePanel::updateRentView() {
  Widget* grid = ground_->get("page");
  grid->removeAll();
  for (auto [index, offer] : offers_) {
    // The grid has places for the indices 0 to 8. Leaving the loop here counts on the indices
    // rising.
    if (index >= kOffersOnPage) break;
    auto* cell = grid->add(make<Panel>(kOfferCell.width, kOfferCell.height), offerPlace(index));
    cell->setAnchor(0.5f, 0.5f);
    // addLeasedHead() adds the head to the cell and returns the name for the label in one call.
    auto* name = cell->add(make<TextView>(addLeasedHead(*cell, offer, kOfferCell.middle()), 18.0f), 51, -4);
    name->setAnchor(0.5f, 1);
    // Placed by the name's height, so that the score sits 2 below it: a name 20 high puts it at
    // -26.
    cell->add(make<TextView>(texts::clanNew("p_score", offer.getComment()), 18.0f), 51, -6 - name->height())
        ->setAnchor(0.5f, 1);
    if (isRented(offer)) cell->add(make<ImageView>("clan_yzc.png"), 35, 80);
  }
}

void ClanLeasePanel::updateRentInView() {
  int index = 0;
  for (const auto& [slot, head] : slots_) {
    // Null means that the slot is free. It then takes taps and shows its picture, while a taken
    // slot shows name, score and button instead.
    ClanRentPlayerVo* lease = borrowed_.at(index++);
    // The head hangs on a node of its own, so clearing it leaves the layout's parts of the slot
    // alone.
    head->removeAll();
    slot->setTouchable(!lease);
    slot->get("img")->setVisible(!lease);
    for (const char* part : {"name", "score", "btn"}) slot->get(part)->setVisible(lease);
    if (!lease) continue;
    slot->get<TextView>("name")->setText(addLeasedHead(*head, *lease, {}));
    slot->get<TextView>("score")->setText(texts::clanNew("p_score", lease->getComment()));
    // backBtnEvent() reads the lease from the button to know whom to give back.
    slot->get("btn")->setUserObject(Ref<Object>(lease));
  }
}

// Page 2 of 3 enables both buttons and shows "2/3". Switching off the left button on page 1 is
// what keeps previousPage() from asking for page 0.
void ClanLeasePanel::updateBtnState(int pages) {
  const bool several = pages >= 2;
  pager_->get("leftBtn")->setEnabled(several && page_ > 1);
  pager_->get("rightBtn")->setEnabled(several && page_ < pages);
  pager_->get<TextView>("label")->setText(several ? formatted("%d/%d", page_, pages) : "1/1");
}

void ClanLeasePanel::playerTouchEvent() { ClanSelectPop::show({this, &ClanLeasePanel::takeIn}, offers_); }

// The last argument is true to borrow and false to give back; both replies go to onRentInCb().
void ClanLeasePanel::takeIn(int indexId) {
  request_.ask(this, &ClanLeasePanel::onRentInCb, &ClanModel::clanRentIn, indexId, true);
}

void ClanLeasePanel::backBtnEvent(Widget* button) {
  if (const auto* lease = as<ClanRentPlayerVo>(button->userObject()))
    request_.ask(this, &ClanLeasePanel::onRentInCb, &ClanModel::clanRentIn, lease->getIndexId(), false);
}

// Starts again from page 1, whichever page was open.
void ClanLeasePanel::onRentInCb() { requestRentInList(1); }

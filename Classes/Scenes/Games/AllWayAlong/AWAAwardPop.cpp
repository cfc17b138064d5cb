/*
 * Fills one list with the awards of the selected tab and sends the player's claims to the server.
 * Entering the pop asks for the awards; enterCb stores them in awards_, and updateListView turns
 * those under selectIdx_ into claims. After a successful claim the award is marked as taken here,
 * the awards are asked for again, and a notification tells AllWayAlongLayer to refresh.
 */
#include "Scenes/Games/AllWayAlong/AWAAwardPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Games/AllWayAlong/AllWayAlongLayer.h"

bool AWAAwardPop::init() {
  static constexpr ClaimKind kRows{.row = {477, 120},
                                   .text = {20, -23},
                                   .fontSize = 20,
                                   .behind = 2,
                                   .goods = {.first = {72, -73}, .step = 90, .origin = "2"},
                                   .button = {-77, -8},
                                   .buttons = kAwardButtons,
                                   .line = "awa_line2.png"};
  if (!setUpForm("AWAAwadPop.json")) return false;
  // One list serves all the tabs, so the layout's other two are only hidden.
  for (const char* other : {"listView2", "listView3"}) form().get(other)->setVisible(false);
  list_ = putList(make<ClaimList>(kRows, Size{477, 400}), "listView1");
  list_->onClaim = {this, &AWAAwardPop::requestLignqu};
  for (int i = 0; i < AllWayAlongModel::kTypes; ++i) {
    Widget* tab = form().get(formatted("btn%d", i + 1));
    tab->setTag(i);
    tab->onTap(this, &AWAAwardPop::selectBtnCallback);
  }
  // No awards have come yet: this disables the button of the first tab and leaves the list empty.
  updateListView();
  return true;
}

void AWAAwardPop::onEnter() {
  AWAPop::onEnter();
  requestList();
}

void AWAAwardPop::enterCb(AllWayAlongModel& model) {
  awards_ = model.awardDic;
  updateListView();
}

void AWAAwardPop::updateListView() {
  for (int i = 0; i < AllWayAlongModel::kTypes; ++i) form().get(formatted("btn%d", i + 1))->setEnabled(i != selectIdx_);
  std::vector<Claim> claims;
  if (const auto* awards = awards_.at(selectIdx_))
    for (auto [id, award] : *awards) claims.push_back(claimOf(award));
  list_->show(std::move(claims));
}

// Awards of the first kind need a number of votes, and show the progress. The others show how often they can be
// claimed.
Claim AWAAwardPop::claimOf(const AwardVo& award) const {
  // The count is capped at the need, so 12 votes of 10 show as 10 of 10.
  Claim claim{.id = award.getId(),
              .state = kStates.stateOf(award.getAwardStatus()),
              .text = award.getAwardDesc(),
              .goods = award.propDic,
              .have = std::min(award.getCount(), award.getNeedCount()),
              .need = award.getNeedCount()};
  if (selectIdx_ == 0) return claim;
  claim.have = 0, claim.need = 1;
  // With no claims left the note is a single space.
  claim.note = award.getAwardCount() > 0 ? texts::allWayAlong("lingquCount", award.getAwardCount()) : " ";
  return claim;
}

void AWAAwardPop::selectBtnCallback(Widget* button) {
  selectIdx_ = button->tag();
  updateListView();
  list_->scrollToTop();
}

void AWAAwardPop::requestLignqu(const Claim& award) {
  // The award itself is kept, not its id, since the tab may change before the response comes.
  // Nothing is kept when ask returns false.
  auto* awards = awards_.at(selectIdx_);
  if (awards && request_.ask(this, &AWAAwardPop::onLignquCb, &AllWayAlongModel::getAward, award.id))
    claimed_ = Ref(awards->at(award.id));
}

void AWAAwardPop::onLignquCb(AllWayAlongModel& model) {
  gainGoods(model.awardPropDic);
  if (claimed_) claimed_->setAwardStatus(kStates.taken);
  updateListView();
  requestList();
  CommonTip::show(texts::allWayAlong("lingquSucceed"));
  notifications::post(AllWayAlongLayer::kUpdate);
}

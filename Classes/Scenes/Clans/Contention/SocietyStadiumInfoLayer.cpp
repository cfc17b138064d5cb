/*
 * Shows one stadium and sends the player's actions on it to the model. Entering the screen asks
 * for the stadium; that reply, the replies to assist, release and limit requests, and the polls
 * all end in show, which replaces the stored stadium and positions and redraws from them. The row
 * buttons pass an index, which is turned into a position id before anything is sent or confirmed.
 * Challenges and rooters upgrades change the stored stadium in place instead, and then start
 * polling again.
 */
#include "Scenes/Clans/Contention/SocietyStadiumInfoLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Contention/ContentionMatch.h"
#include "Scenes/Clans/Contention/ContentionParts.h"
#include "Scenes/Clans/Contention/ContentionRanks.h"
#include "Scenes/Clans/Contention/PositionRow.h"
#include "Scenes/Clans/Contention/SocietyStadiumLimitPop.h"
#include "Scenes/Clans/Contention/StadiumHolderView.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"

namespace {

// A level is also the index of the price for leaving it: going from level 0 to 1 costs 20, and
// from 2 to 3 costs 200. The number of prices is therefore the best level, 3, which has no entry
// of its own.
constexpr int kRootersPrices[] = {20, 100, 200};  // price of the next level, by the present one
constexpr int kBestRooters = std::size(kRootersPrices);

}  // namespace

SocietyStadiumInfoLayer::SocietyStadiumInfoLayer(int mapType, int stadiumId)
    : mapType_(mapType), stadiumId_(stadiumId) {
  // The limit pop hands back the id it was given, so with the stadium's id in this record limitAll
  // can send it on as the target of the whole-stadium scope.
  oneKeyLimit_.setId(stadiumId);
}

bool SocietyStadiumInfoLayer::init() {
  using Self = SocietyStadiumInfoLayer;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float head = layout.getMidLayoutTop(), foot = layout.getMidLayoutBottom();
  add(make<Sprite>("so_sta_dfbg.png"), size().middle(), -1);
  addHeader()->add(make<ImageView>(formatted("so_sta_title%d.png", mapType_)), 0, 55);
  info_ = addBelowTop("contentionStadium.json", 181);
  info_->get("upgrade")->onTap(this, &Self::rootersUpgradeBtCallback);
  attacks_ = add(make<TextView>(), 150, head - 280);
  attacks_->setName("attacks");

  // The list is 640 wide and starts 320 left of the middle, which centres it. Its height ends it
  // 300 below the head, just under the line with the attacks left.
  rows_ = add(make<RowList>("contentionPosition.json", RowList::Fill(this, &Self::showRow)), width() / 2 - 320, foot);
  rows_->setName("positions");
  rows_->setSize(640, head - foot - 300);
  rows_->setBounces(false);
  // These names must match the buttons that showPositionRow shows or hides in the same row.
  rows_->onButton("challenge", this, &Self::challenge);
  rows_->onButton("limit", this, &Self::limit);
  rows_->onButton("view", this, &Self::view);
  rows_->onButton("assist", this, &Self::assist);
  rows_->onButton("release", this, &Self::askRelease);
  rows_->onButton("lineup", this, &Self::lineupsBtCallback);

  addBackBar(*this);
  oneKey_ =
      addBarButton(*this, GmControl::createTextButton("xianzhi", {this, &Self::onekeyBtnCallback}), "xianzhi", 320);
  // Stays hidden until a reply tells the stage and the player's rights; show then decides.
  oneKey_->setVisible(false);
  addBarButton(*this, GmControl::createImageButton("btn_text_jgb.png", {this, &Self::attackBtnCallback}), "attackers",
               560);
  return true;
}

void SocietyStadiumInfoLayer::onEnter() {
  ContentionPage::onEnter();
  request_.ask(this, &SocietyStadiumInfoLayer::onGetDefendInfo, &SocietyStadiumModel::getStadiumDefendInfo, stadiumId_,
               false);
}

void SocietyStadiumInfoLayer::sendPoll() {
  // The same query as in onEnter, but with true as its last argument and through polling_, so that
  // a poll does not occupy request_.
  polling_.send(this, &SocietyStadiumInfoLayer::onGetPollingInfoCb, &SocietyStadiumModel::getStadiumDefendInfo,
                stadiumId_, true);
}

void SocietyStadiumInfoLayer::onGetDefendInfo(SocietyStadiumModel& model) {
  show(model);
  startPolling();
}

// Serves assist, release and both kinds of limit. Their replies carry the stadium and its
// positions, so no further loading is needed.
void SocietyStadiumInfoLayer::onDefendBtCb(SocietyStadiumModel& model) {
  show(model);
  startPolling();
}

void SocietyStadiumInfoLayer::show(const SocietyStadiumModel& model) {
  // Both copies must be in place before setCount, because showRow fills the rows from them.
  stadium_ = model.defence;
  positions_ = model.positionDic;
  showState(stadium_);
  updateInfoPanel();
  attacks_->setText(attacksLeft(stadium_));
  rows_->setCount(positions_.count());
  oneKey_->setVisible(stage() == ContentionStateVo::kArranging && stadium_.getGuildStatus() == 1);
}

void SocietyStadiumInfoLayer::updateInfoPanel() {
  const auto write = [this](const char* name, const std::string& text) { info_->get<TextView>(name)->setText(text); };
  info_->setVisible(true);
  write("stadiumName", stadium_.getStadiumName());
  write("level", texts::society("zhenduoinfo2", stadium_.getStadiumLevel()));
  write("rooters", texts::society("zhenduoinfo3", stadium_.getRootersLevel()));
  write("holder", Util::getStrBySid(texts::society("zhenduoinfo4", societyName(stadium_.getClubId())),
                                    stadium_.getChannel(), stadium_.getSid()));
  write("bonus", texts::society("zhenduoinfo5", stadium_.getClubAdd()));
  info_->get("breached")->setVisible(stadium_.getFieldStatus() == 1);
  Widget* upgrade = info_->get("upgrade");
  upgrade->setVisible(stage() == ContentionStateVo::kArranging && stadium_.getMyStatus() == 1);
  // Greys the button at level 3, where kRootersPrices has no further price.
  upgrade->setEnabled(stadium_.getRootersLevel() < kBestRooters);
}

void SocietyStadiumInfoLayer::showRow(Widget& row, size_t index) {
  showPositionRow(row, stadium_, *positions_.at(index));
}

// ---- the buttons of a position

const StadiumContentionVo* SocietyStadiumInfoLayer::actedOn(size_t index) const {
  // A poll reply replaces positions_, so a press during a poll is dropped. Callers need just one
  // null test, for this case and for an index without a position.
  return isPolling() ? nullptr : positions_.at(index);
}

void SocietyStadiumInfoLayer::challenge(size_t index) {
  const StadiumContentionVo* position = actedOn(index);
  if (!position) return;
  // Free challenges go first and need no confirmation. With 0 free and a diamond count of 2 the
  // player is asked; with 0 and 0 he gets a tip and nothing is sent.
  if (stadium_.getFreeCount() >= 1)
    requestTiaozhan(position->getId());
  else if (stadium_.getDiamondCount() < 1)
    CommonTip::show(texts::society("zhenduojingong4"));
  else
    CsCommonPop::show({}, texts::society("zhenduojingong3"),
                      {this, &SocietyStadiumInfoLayer::requestTiaozhan, position->getId()}, Align::Left);
}

// After the match this screen enters again, and loads the stadium.
void SocietyStadiumInfoLayer::requestTiaozhan(int positionId) {
  // Takes an id rather than an index, since the positions may be replaced while the confirmation
  // is open.
  startStadiumContentionMatch(this, positionId, {this, &SocietyStadiumInfoLayer::onTiaozhanCb});
}

// Counts the challenge at once. Loading the stadium may fail later, and the next challenge may have a price.
void SocietyStadiumInfoLayer::onTiaozhanCb() {
  // Must spend in the same order as challenge: from 1 free and 2 for diamonds, the counts go to 0
  // and 2, then to 0 and 1. The holder's view calls this too, through onAccepted.
  if (stadium_.getFreeCount() >= 1)
    stadium_.setFreeCount(stadium_.getFreeCount() - 1);
  else
    stadium_.setDiamondCount(stadium_.getDiamondCount() - 1);
  attacks_->setText(attacksLeft(stadium_));
  startPolling();
}

void SocietyStadiumInfoLayer::limit(size_t index) {
  if (const StadiumContentionVo* position = actedOn(index))
    SocietyStadiumLimitPop::show(*position, {this, &SocietyStadiumInfoLayer::limitOne});
}

void SocietyStadiumInfoLayer::view(size_t index) {
  if (const StadiumContentionVo* position = actedOn(index))
    HaomenViewLayer::open({ViewedClub::kRival, position->getDefendUId()});
}

void SocietyStadiumInfoLayer::assist(size_t index) {
  if (const StadiumContentionVo* position = actedOn(index))
    request_.ask(this, &SocietyStadiumInfoLayer::onDefendBtCb, &SocietyStadiumModel::zhushouDefendPos,
                 position->getId());
}

void SocietyStadiumInfoLayer::askRelease(size_t index) {
  // The id is bound now, so the confirmed release still concerns this position if a poll reorders
  // the list meanwhile.
  if (const StadiumContentionVo* position = actedOn(index))
    CsCommonPop::show({}, texts::society("zhenduojiechu"),
                      {this, &SocietyStadiumInfoLayer::release, position->getId()});
}

void SocietyStadiumInfoLayer::release(int positionId) {
  request_.ask(this, &SocietyStadiumInfoLayer::onDefendBtCb, &SocietyStadiumModel::jiechuDefendPos, positionId);
}

void SocietyStadiumInfoLayer::lineupsBtCallback(size_t index) {
  // Reads the position directly instead of through actedOn, so a lineup can be opened during a
  // poll as well.
  const StadiumContentionVo* position = positions_.at(index);
  if (!position) return;
  // Asks the same rule as the row's challenge button, so the view and the row agree on whether
  // this holder can be challenged.
  const bool canChallenge = offerOf(stadium_, *position).challenge == PositionOffer::Shown;
  const auto view = make<StadiumHolderView>(position->getDefendUId(), position->getId(), stadiumId_);
  view->setStaParam(canChallenge, stadium_.getFreeCount(), stadium_.getDiamondCount());
  view->onAccepted = {this, &SocietyStadiumInfoLayer::onTiaozhanCb};
  LayerController::getInstance()->pushSubLayer(view);
}

// ---- the whole stadium

void SocietyStadiumInfoLayer::onekeyBtnCallback() {
  SocietyStadiumLimitPop::show(oneKeyLimit_, {this, &SocietyStadiumInfoLayer::limitAll});
}

void SocietyStadiumInfoLayer::limitAll(const StadiumContentionVo& limit) {
  // Kept so that the next opening of the pop starts from this level and tick. The id survives the
  // copy, because the pop returns the one it received.
  oneKeyLimit_ = limit;
  requestLimit(SocietyStadiumModel::kWholeStadium, limit);
}

// The scope tells what the id means: a position for kOnePosition, the stadium for kWholeStadium.
void SocietyStadiumInfoLayer::requestLimit(SocietyStadiumModel::LimitScope scope, const StadiumContentionVo& limit) {
  request_.ask(this, &SocietyStadiumInfoLayer::onDefendBtCb, &SocietyStadiumModel::limitDefendPos, scope, limit.getId(),
               limit.getLimitLevel(), limit.getLimitChairman());
}

void SocietyStadiumInfoLayer::rootersUpgradeBtCallback() {
  const int level = stadium_.getRootersLevel();
  // The best level can be reached here although the button is greyed then: upgradeRooters comes
  // back when the level has changed, for instance from 2 to 3 during the confirmation. The range
  // test keeps other values away from the price table.
  if (level == kBestRooters)
    CommonTip::show(texts::society("rootersUpgrade3"));
  else if (level >= 0 && level < kBestRooters)
    CsCommonPop::show({}, texts::society(level == 0 ? "rootersUpgrade1" : "rootersUpgrade2", kRootersPrices[level]),
                      {this, &SocietyStadiumInfoLayer::upgradeRooters, level});
}

// Asks once more if another member has raised the level meanwhile, since the next level costs more.
void SocietyStadiumInfoLayer::upgradeRooters(int level) {
  if (level != stadium_.getRootersLevel()) return rootersUpgradeBtCallback();
  request_.send(this, &SocietyStadiumInfoLayer::onRootersUpgradeCb, &SocietyStadiumModel::upgradeRooters, stadiumId_,
                level);
}

void SocietyStadiumInfoLayer::onRootersUpgradeCb(SocietyStadiumModel& model) {
  // A failure that is shown here leaves the stored level and bonus as they were.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds)) return;
  // Takes over just these two values from the reply; the positions and their rows stay as they
  // are.
  stadium_.setRootersLevel(model.defence.getRootersLevel());
  stadium_.setClubAdd(model.defence.getClubAdd());
  updateInfoPanel();
  startPolling();
}

void SocietyStadiumInfoLayer::attackBtnCallback() {
  SocietyStadiumContentionRank::show(stadium_.getStadiumName(), stadiumId_, SocietyStadiumContentionRank::kAttackers);
}

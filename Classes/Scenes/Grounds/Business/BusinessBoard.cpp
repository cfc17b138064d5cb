/*
 * Moves the cells of a map through their states in step with the server. A tap chooses a request
 * by the cell's status, and the handler of the response applies the change locally through
 * clickLogic() instead of loading the map again. current_ ties a response to its cell, so it must
 * not change while a request is open. A victory is kept in fought_ and won_ until it can be
 * applied, since the map may be loading when the match ends.
 */
#include "Scenes/Grounds/Business/BusinessBoard.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Grounds/Business/BusinessMatch.h"
#include "Scenes/Grounds/Business/BusinessPop.h"
#include "Scenes/Grounds/Business/BusinessViewLayer.h"
#include "Util/Team/UserData.h"

namespace {

// Returns true if the response reported a lack of energy, which has then been shown, so that the
// caller stops before it changes the cell.
bool showShortage(const BaseModel& model) {
  if (model.getCode() != code::kNoEnergy) return false;
  OutOfResPop::show(model);
  return true;
}

// Returns the number of medals among the goods.
int medalsIn(const Dictionary<GoodsExVo>& goods) {
  constexpr int kMedal = 737;
  int medals = 0;
  for (auto [place, one] : goods)
    if (one.getGoodsId() == kMedal) medals = one.getGoodsNum();
  return medals;
}

}  // namespace

bool BusinessBoard::init() {
  static constexpr const char* kTitles[] = {"", "bp_mz_title.png", "bp_oz_title.png", "bp_ay_title.png"};
  // The range check keeps the index inside kTitles, whose entry 0 is a filler because the areas
  // start at 1. Another area gets an empty title.
  setUp(area_ >= kAmerica && area_ <= kOlympic ? kTitles[area_] : "");
  adventures_ = addAdventures();
  oneKey_ = add(GmControl::createImageButton("btn_text_yjlq.png", {this, &BusinessBoard::requestOneKeyLingqu}),
                Vec{560, barButtonY()}, 3);
  oneKey_->setName("claim all");
  remaining_ = add(make<CommonTimer>(), Vec{}, 12);
  remaining_->setCustomFormat(texts::match("tuiguang2"), CommonTimer::Days);
  remaining_->setColor(colors::yellow);
  remaining_->thenAsk({this, &BusinessBoard::requestMapInfo});

  // Both notifications are handled even while a match or another screen covers the map.
  observe("worldrankupdatejingli", &BusinessBoard::showProgress);
  observe("BusinessGameLayerAward", &BusinessBoard::awardNotificationCallback);
  return true;
}

void BusinessBoard::onEnter() {
  BusinessPage::onEnter();
  // Shows the state held so far; the response to the request below replaces it.
  showProgress();
  requestMapInfo();
}

// ---- the map

void BusinessBoard::requestMapInfo() { request_.ask(this, &BusinessBoard::mapInfoCb, &Model::getInfo, area_); }

void BusinessBoard::mapInfoCb(Model& model) {
  oneKey_->setEnabled(model.getStatus() == 1);
  guideStatus_ = model.getGuideStatus();
  if (guideStatus_ != 0) endGuide();
  // Counted anew from the loaded cells, since settle() has raised the number since the last load.
  resolved_ = 0;
  for (auto [id, known] : model.gridDic) {
    Cell* cell = cells_.at(id);
    // Cells that the derived class has not put into cells_ are skipped, so it must fill the
    // dictionary before the first response.
    if (!cell) continue;
    *cell = known;
    showCell(*cell, false);
    // Counted after showCell(), which may change the status: BusinessGameLayer turns an opened
    // cell of type kEmpty into a resolved one, and that cell has to count here.
    resolved_ += cell->getGridStatus() == Cell::kResolved;
  }
  awards_ = model.awardDic;
  remaining_->setLeftTime(model.getRemainTime());
  showMap();
  showProgress();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kBusiness)) guide.checkHelpStep(lesson::kBusiness, 4, NewbieHelper::kNoPointer);
  // Comes last, so that a victory is applied to the loaded cells and not overwritten by them.
  takeVictory();
}

void BusinessBoard::raiseAwards() {
  // percent() drops the fraction. With 7 of 24 cells resolved it is 700 / 24 = 29, so an award for
  // 30 stays at 0; the eighth cell makes it 33 and raises the award to 1. A taken award has status
  // 2 and is left alone.
  for (auto [id, award] : awards_)
    if (award.getAwardStatus() == 0 && percent() >= award.getGridNum()) award.setAwardStatus(1);
}

void BusinessBoard::awardNotificationCallback(int award) {
  if (BusinessAwardVo* taken = awards_.at(award)) taken->setAwardStatus(2);
  showProgress();
}

void BusinessBoard::giftTouchEvent(Widget* box) {
  // A box that has not been given an award yet does nothing.
  if (const auto* award = as<BusinessAwardVo>(box->userObject())) BusinessAwardPop::show(*award);
}

// ---- a cell

void BusinessBoard::touchCell(int id) {
  if (request_.waiting()) return;
  current_ = id;
  requestLogic();
}

void BusinessBoard::requestLogic() {
  const Cell* cell = cells_.at(current_);
  if (!cell) return;
  // The status decides what a tap means: open a reachable cell, settle an opened one, or claim the
  // award of a resolved one. Cells in other states ignore the tap.
  const bool isRest = cell->getGridType() == Cell::kRest;
  switch (cell->getGridStatus()) {
    case Cell::kReachable:
      request_.send(this, &BusinessBoard::clickCb, &Model::click, area_, current_);
      break;
    case Cell::kOpened:
      // If restsBelow were 100, a player with 99 energy would pass this test and one with 100
      // would get the tip without a request.
      if (isRest && user().teamInfo.getJingli() >= habits_.restsBelow)
        CommonTip::show(texts::match("jinglispill"));
      else if (cell->isCalm())
        request_.send(this, &BusinessBoard::qiyuResolveCb, &Model::qiyuResolve, area_, current_);
      else
        request_.ask(this, &BusinessBoard::awardCb, &Model::eventAward, area_, current_);
      break;
    case Cell::kResolved:
      if (cell->getBossStatus() == Cell::kEarned && !cell->isCalm())
        request_.send(this, &BusinessBoard::shangyeLingquCb, &Model::shangyeLingqu, area_, current_);
      break;
    default:
      break;
  }
}

void BusinessBoard::clickCb(Model& model) {
  // After a failure the cell keeps its state, so the player can tap it again.
  if (showShortage(model) || showGainFailure(model)) return;
  const Cell* cell = cells_.at(current_);
  // An empty cell is resolved by this very response, so its gain is shown now. Other types are
  // merely opened here and pay out in a later step.
  if (cell && cell->getGridType() == Cell::kEmpty)
    showGainPropNum("blockpropnum3", model.getGainOuyuan(), colors::green);
  clickLogic();
  endGuide();
}

void BusinessBoard::qiyuResolveCb(Model& model) {
  if (showShortage(model) || showGainFailure(model)) return;
  const Cell* cell = cells_.at(current_);
  if (cell && cell->getGridType() == Cell::kRest) showGainPropNum("blockpropnum1", model.getAddJingli(), colors::green);
  clickLogic();
}

void BusinessBoard::awardCb(Model& model) {
  // The cell stays opened while the pop is shown. It is settled by a payment or a victory, which
  // settleWithClub() starts.
  if (const Cell* cell = cells_.at(current_))
    BusinessPop::show(model.getWinDesc(), model.propDic, cell->getGridType(), {this, &BusinessBoard::settleWithClub});
}

void BusinessBoard::renxingResolveCb(Model& model) {
  if (showShortage(model) || CommonTip::showFailure(model)) return;
  // The paid cell now has an earned award, so there is something to claim at once.
  oneKey_->setEnabled(true);
  // Has to run before claimPaid(), whose requestLogic() claims only from a cell that is already
  // resolved and earned.
  clickLogic();
  gainAndShow(model.propDic, {this, &BusinessBoard::claimPaid});
}

void BusinessBoard::claimPaid() {
  if (habits_.claimsAtOnce) requestLogic();
}

void BusinessBoard::shangyeLingquCb(Model& model) {
  if (showShortage(model) || CommonTip::showFailure(model)) return;
  oneKey_->setEnabled(model.getStatus() == 1);
  const Cell* cell = cells_.at(current_);
  const int medals = medalsIn(model.propDic);
  // For events the goods are added without a pop, and a rising label shows the medals, if there
  // are any.
  if (cell && cell->isEvent()) {
    gainGoods(model.propDic);
    if (medals > 0) showGainPropNum("blockpropnum2", medals, colors::yellow);
  } else {
    gainAndShow(model.propDic);
  }
  clickLogic();
}

// Moves the cell of the last request on to its next state.
void BusinessBoard::clickLogic() {
  Cell* cell = cells_.at(current_);
  if (!cell) return;
  // One call makes one step, so a successful response must call this once. A cell goes from
  // reachable to opened, then to resolved with its award earned, then to claimed. A cell of type
  // kEmpty skips the middle and is resolved straight from reachable, with no award earned.
  if (cell->getGridStatus() == Cell::kReachable && cell->getGridType() != Cell::kEmpty) {
    cell->setGridStatus(Cell::kOpened);
    showCell(*cell, false);
  } else if (cell->getGridStatus() == Cell::kReachable) {
    settle(*cell);
  } else if (cell->getGridStatus() == Cell::kOpened) {
    // Set before settle(), because settle() draws the cell.
    cell->setBossStatus(Cell::kEarned);
    settle(*cell);
  } else if (cell->getBossStatus() == Cell::kEarned) {
    cell->setBossStatus(Cell::kClaimed);
    showCell(*cell, false);
  }
  showProgress();
}

void BusinessBoard::settle(Cell& cell) {
  cell.setGridStatus(Cell::kResolved);
  // Raised before raiseAwards(), which compares the new share with the awards' limits.
  ++resolved_;
  showCell(cell, true);
  raiseAwards();
  for (const int id : around(cell.getGridId())) {
    Cell* next = cells_.at(id);
    // Only hidden neighbours become reachable; one that is already opened or resolved must not
    // fall back.
    if (!next || next->getGridStatus() != Cell::kHidden) continue;
    next->setGridStatus(Cell::kReachable);
    showCell(*next, false);
  }
  onward(cell);
}

// Shows an amount that rises from the current cell.
void BusinessBoard::showGainPropNum(const char* key, int amount, Color color) {
  Widget* cell = widgetOf(current_);
  if (!cell) return;
  // The label is added to the cell's parent, so that the cell's position is valid for it and it
  // moves along with the map.
  auto* label = static_cast<Widget*>(cell->parent())->addNode(make<Label>(texts::match(key, amount), 16.0f, color));
  label->setAnchor(0.5f, 0.5f);
  label->setPosition(cell->position());
  label->setZ(12);
  // By this name a derived class can find labels that are still rising and remove them.
  label->setName(kGainLabel);
  label->run(act::sequence({act::moveBy(0.5f, {0, 40}), act::delay(1), act::fadeOut(1), act::removeSelf()}));
}

// ---- all awards at once

void BusinessBoard::requestOneKeyLingqu() {
  request_.ask(this, &BusinessBoard::oneKeyLingquCb, &Model::oneKeyLingqu, area_);
}

void BusinessBoard::oneKeyLingquCb(Model& model) {
  oneKey_->setEnabled(false);
  gainGoods(model.propDic);
  CsCommonPop::tell(texts::match("onekey_tip1"), texts::match("onekey_tip2", medalsIn(model.propDic)));
  // The claim is applied to the earned cells here, without loading the map again.
  for (auto [id, cell] : cells_) {
    if (cell.getBossStatus() != Cell::kEarned) continue;
    cell.setBossStatus(Cell::kClaimed);
    showCell(cell, false);
  }
}

// ---- clubs that hold a cell

void BusinessBoard::settleWithClub(int choice) {
  if (choice == BusinessPop::kChallenge) challenge();
  if (choice == BusinessPop::kPayThrough)
    request_.send(this, &BusinessBoard::renxingResolveCb, &Model::renxingResolve, area_, current_);
  if (choice == BusinessPop::kView)
    LayerController::getInstance()->pushSubLayer(
        make<BusinessViewLayer>(area_, current_, Call<>(this, &BusinessBoard::challenge)));
}

void BusinessBoard::challenge() {
  // Remembered apart from current_, which further taps can change before the victory is applied.
  fought_ = current_;
  startBusinessMatch(this, area_, fought_, {this, &BusinessBoard::eventResolveCb});
}

void BusinessBoard::eventResolveCb(BusinessMatchModel& match) {
  showProgress();
  won_ = match.hasWon();
  // Without claimsAtOnce the victory waits until the map is loaded the next time.
  if (habits_.claimsAtOnce) takeVictory();
}

// Does nothing while the map is being loaded, since mapInfoCb() calls this function again.
void BusinessBoard::takeVictory() {
  if (!won_ || request_.waiting()) return;
  // Cleared first, so that one victory settles one cell.
  won_ = false;
  current_ = fought_;
  const Cell* cell = cells_.at(current_);
  // The loaded map may already report the cell as resolved. Another step would then claim its
  // award on the map without a request.
  if (cell && cell->getGridStatus() == Cell::kOpened) clickLogic();
  // The cell is resolved and earned by now, so this sends the claim.
  if (habits_.claimsAtOnce) requestLogic();
}

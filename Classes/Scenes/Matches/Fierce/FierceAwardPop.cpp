/*
 * Shows the challenge's awards as rows to claim, and puts the awards and rules buttons on a
 * screen. A claim is sent with the award's type, and its response marks the row, shows the goods
 * and, once no row is ready, calls allTaken_. That call leads back to FierceAwards, which then
 * hides the dot on its button.
 */
#include "Scenes/Matches/Fierce/FierceAwardPop.h"

#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr float kFierceRow = 165;

ClaimKind fierceRows(float width) {
  return {.row = {width, kFierceRow},
          .goods = {.first = {55, -107}, .width = 85, .step = 115, .tappable = false, .origin = "2"},
          .button = {400 - width, -25},
          .line = "honr_info_line.png"};
}

}  // namespace

bool FierceAwardPop::init() {
  constexpr ClaimNumbers kStates;
  setUp({.board = "awaed_pop1.png"});
  const auto [width, height] = board()->size();
  board()->add(make<Sprite>("fierce_awardTitle.png"), width / 2, height - 35);
  addButton("close01_1t.png", "close01_2t.png", width / 2, 35, {this, &FierceAwardPop::close})->setName("close");
  const auto* well = board()->add(make<Sprite>("awaed_pop2.png"), width / 2, height / 2 + 2);
  const Rect box = well->box();
  // The list is 10 lower than the well and starts 5 above its foot, which leaves 5 free at both
  // ends.
  list_ = addWidgets(*board())->add(make<ClaimList>(fierceRows(box.width), Size{box.width, box.height - 10}), box.x,
                                    box.y + 5);
  list_->setName("awards");
  list_->onRow = {this, &FierceAwardPop::addPicture};
  list_->onClaim = {this, &FierceAwardPop::lingquBtnCalback};
  std::vector<Claim> claims;
  // The type serves as the claim's id, by which addPicture() finds the award again.
  for (auto [place, award] : awards_)
    claims.push_back({.id = award.getType(), .state = kStates.stateOf(award.getAwardStatus()), .goods = award.propDic});
  list_->show(std::move(claims));
  return true;
}

// The picture's number is that of the row.
void FierceAwardPop::addPicture(Widget& row, const Claim& award) {
  // Counts from 1 in the order of awards_: the third award gets "fierce_title3.png", whatever its
  // type is.
  int number = 1;
  for (auto [place, one] : awards_) {
    if (one.getType() == award.id) break;
    ++number;
  }
  addAnchored(row, make<ImageView>(formatted("fierce_title%d.png", number)), {16, kFierceRow - 35}, 0);
}

void FierceAwardPop::lingquBtnCalback(const Claim& award) {
  const int type = award.id;
  // The type is stored only if ask() accepts the request, so a refused tap can't change which row
  // requestLingquCb() marks.
  if (model_.ask(this, &FierceAwardPop::requestLingquCb, &FierceModel::getAward, type)) requestedType_ = type;
}

void FierceAwardPop::requestLingquCb(FierceModel& model) {
  // The row is marked before countReady(), or the award just claimed would still count as ready.
  list_->markTaken(requestedType_);
  gainAndShow(model.rewardDic);
  if (list_->countReady() == 0) allTaken_();
}

void FierceAwards::addTo(Node& screen, float depth) {
  constexpr int kOverTitle = 2;
  const float y = screen.height() - depth - LayoutHelp::getInstance()->getOffsetTop();
  auto* awards =
      screen.add(GmControl::createButton("jl000_1t.png", "jl000_2t.png", {this, &FierceAwards::awardCallback}),
                 Vec{58, y}, kOverTitle);
  awards->setName("awards button");
  dot_ = awards->add(make<TipItem>(3), awards->width() - 4, awards->height() - 4);
  screen
      .add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &FierceAwards::guizeCallback}), Vec{563, y},
           kOverTitle)
      ->setName("rules");
}

// Needs addTo() to have run, as dot_ is null until then.
void FierceAwards::setReady(bool ready) { dot_->setShown(ready); }

void FierceAwards::guizeCallback() { CommonRulePop::show(65); }

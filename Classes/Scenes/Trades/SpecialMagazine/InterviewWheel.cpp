/*
 * Lays out an interview's awards in a ring and moves a mark round it to the drawn one. cellOf()
 * turns an award's id into a cell, and runTo() lists the cells to pass. step() then takes one cell
 * per call and calls itself through the mark's action until the list is used up, when arrive()
 * tells the caller. show() has to come before runTo(), as it makes the cells and the mark.
 */
#include "Scenes/Trades/SpecialMagazine/InterviewWheel.h"

#include "Data/Players/PlayerData.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Util/Team/UserData.h"

namespace {

constexpr Vec kCellPlaces[InterviewWheel::kCells] = {{42, 248},  {110, 248}, {179, 248}, {248, 248},
                                                     {248, 179}, {248, 110}, {248, 41},  {179, 41},
                                                     {110, 41},  {42, 41},   {42, 110},  {42, 179}};
// The cells that the three special ones leave free, indexed by an award's place in baseAwardDic.
// Place 5 is cell 7, because cell 6 is special.
constexpr int kBaseCells[] = {1, 2, 3, 4, 5, 7, 8, 10, 11};
constexpr int kFirstSpecial = 0, kSecondSpecial = 6, kPlayersSpecial = 9;
constexpr int kFirstSkill = 101, kSecondSkill = 102;

// Returns the type of a player's skill. An honour player has the skill of the club's own card.
int skillTypeOf(int playerId) {
  PlayerInstanceVo player;
  PlayerData::getInstance()->getPlayerInfoById(playerId, player);
  int skill = player.getSkillId1();
  if (player.getHonourStaus() == 1)
    for (auto [id, own] : user().playerDic)
      if (own.getPlayerId() == playerId) {
        skill = own.getSkillId1();
        break;
      }
  return SkillData::getInstance()->getSkillAddTypeById(skill);
}

// Base awards count only as a full set of nine; a smaller set is left out by both show() and
// cellOf().
bool hasAllBaseAwards(const SpecialMaganizeVo& info) { return info.baseAwardDic.count() == std::size(kBaseCells); }

}  // namespace

// A special type other than the two skills belongs to cell 9. An id that isn't found gives 0,
// which is also the first special cell.
int InterviewWheel::cellOf(const SpecialMaganizeVo& info, int awardId) {
  for (auto [type, award] : info.specialAwardDic)
    if (award.getId() == awardId)
      return type == kFirstSkill ? kFirstSpecial : type == kSecondSkill ? kSecondSpecial : kPlayersSpecial;
  if (hasAllBaseAwards(info))
    for (auto [place, award] : info.baseAwardDic)
      if (award.getId() == awardId) return kBaseCells[place];
  return 0;
}

std::vector<int> InterviewWheel::wayOf(int from, int to) {
  std::vector<int> way;
  // From 3 to 5, last is 17: the mark passes 4 to 17, 14 cells, and 17 % 12 is 5. From 5 to 3, one
  // round more is needed: last is 27, 22 cells.
  const int last = to + (from >= to ? 2 : 1) * kCells;
  for (int number = from + 1; number <= last; ++number) way.push_back(number % kCells);
  return way;
}

void InterviewWheel::show(const SpecialMaganizeVo& info) {
  constexpr int kAbove = 100;
  removeAll();
  for (int cell = 0; cell < kCells; ++cell) cells_[cell] = add(make<Node>(), kCellPlaces[cell]);
  if (info.getCurPlayerId() < 1) {
    for (const int cell : {kFirstSpecial, kSecondSpecial, kPlayersSpecial})
      cells_[cell]->add(make<Sprite>("sm_que.png"));
  } else {
    showAward(kFirstSpecial, info.specialAwardDic.at(kFirstSkill));
    showAward(kSecondSpecial, info.specialAwardDic.at(kSecondSkill));
    showAward(kPlayersSpecial, info.specialAwardDic.at(skillTypeOf(info.getCurPlayerId())));
  }
  if (hasAllBaseAwards(info))
    for (auto [place, award] : info.baseAwardDic) showAward(kBaseCells[place], &award);
  // at_ is already the target while a run is on, so a rebuilt ring has its mark at the end of the
  // run.
  mark_ = add(make<Sprite>("sm_select_img.png"), kCellPlaces[at_], kAbove);
  pulseMark();
}

void InterviewWheel::showAward(int cell, const SMProVo* award) {
  GoodsExVo* goods = award ? award->awardDic.at(0) : nullptr;
  if (!goods) return;
  Node& place = *cells_[cell];
  showGoods(place, Ref(goods), {.width = 60, .origin = "2"});
  if (award->getVip() > 0)
    place.add(make<Sprite>(formatted("rfg_vip%d.png", award->getVip())), -14, 16)->setScale(0.72f);
  if (award->getStatus() == 1) place.add(make<Sprite>("luckyTree_ZW.png"));
}

void InterviewWheel::pulseMark(float seconds) {
  if (mark_) pulse(*mark_, true, 1.3f, seconds);
}

void InterviewWheel::runTo(int cell, const Call<>& arrived) {
  // The route must be built before at_ changes, or it would start at its own target.
  route_ = wayOf(at_, cell);
  at_ = cell;
  next_ = 0;
  arrived_ = arrived;
  pulse(*mark_, false);
  step();
}

void InterviewWheel::step() {
  constexpr float kMove = 0.1f, kRest = 0.02f, kAtLast = 0.5f;
  if (next_ == route_.size())
    return void(mark_->run(act::sequence({act::delay(kAtLast), act::call(this, &InterviewWheel::arrive)})));
  const int cell = route_[next_++];
  // A cell takes 0.12 seconds, so a run over 14 cells lasts 1.68 seconds, plus the half second at
  // the last one.
  mark_->run(act::sequence(
      {act::moveTo(kMove, kCellPlaces[cell]), act::delay(kRest), act::call(this, &InterviewWheel::step)}));
  swell(cell);
}

void InterviewWheel::swell(int cell) {
  constexpr float kHalf = 0.05f;
  cells_[cell]->run(act::sequence({act::scaleTo(kHalf, 1.3f), act::scaleTo(kHalf, 1)}));
}

void InterviewWheel::skip() {
  if (!mark_) return;
  for (Node* cell : cells_) {
    // A cell stopped in the middle of swell() would keep its size, so the scale is set back too.
    cell->stopActions();
    cell->setScale(1);
  }
  mark_->setPosition(kCellPlaces[at_]);
  arrive();
}

void InterviewWheel::arrive() {
  pulseMark(0.3f);
  // arrived_ is emptied before the call, so a run started by the callback keeps the one it sets.
  std::exchange(arrived_, {})();
}

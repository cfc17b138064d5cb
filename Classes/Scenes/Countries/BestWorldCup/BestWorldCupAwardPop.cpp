/*
 * Fills the claim pop with the cup's awards and lets the player claim them. Entering it requests
 * the list, which enterCb turns into claims before it posts whether one is ready. After a
 * successful claim the list is requested again, so the posted state follows.
 */
#include "Scenes/Countries/BestWorldCup/BestWorldCupAwardPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool BestWorldCupAwardPop::init() {
  if (!ClaimPop::init()) return false;
  layout().get<ImageView>("img_title")->load("cr_title_award.png");
  return true;
}

void BestWorldCupAwardPop::onEnter() {
  ClaimPop::onEnter();
  requestEnter();
}

void BestWorldCupAwardPop::requestEnter() {
  request_.ask(this, &BestWorldCupAwardPop::enterCb, &BestWorldCupModel::getAwardList);
}

void BestWorldCupAwardPop::enterCb(BestWorldCupModel& model) {
  // In the cup's numbering 0 is ready and 1 is locked, so a status can't be read as a rising
  // stage.
  constexpr ClaimNumbers kCup{.locked = 1, .ready = 0, .taken = 2};
  std::vector<Claim> claims;
  for (auto [id, award] : model.awardDic)
    claims.push_back({.id = award.getAwardId(),
                      .state = kCup.stateOf(award.getAwardStatus()),
                      .text = award.getDesc(),
                      .goods = award.propDic,
                      .have = award.getNum(),
                      .need = award.getDemand()});
  list().show(std::move(claims));
  notifications::post(kUpdated, list().countReady() > 0 ? 1 : 0);
}

void BestWorldCupAwardPop::claim(const Claim& award) {
  // The id is stored only if the request went out, so claimed_ still fits the answer that
  // onLignquCb receives.
  if (request_.ask(this, &BestWorldCupAwardPop::onLignquCb, &BestWorldCupModel::getLingquAward, award.id))
    claimed_ = award.id;
}

void BestWorldCupAwardPop::onLignquCb(BestWorldCupModel& model) {
  gainGoods(model.lingquAwardDic);
  list().markTaken(claimed_);
  requestEnter();
  CommonTip::show(texts::bestWorldCup("lingqu_succeed"));
}

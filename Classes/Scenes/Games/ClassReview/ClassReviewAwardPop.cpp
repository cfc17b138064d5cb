/*
 * Shows the awards as a list of claims and collects them one by one. Each entrance asks for the
 * list, which enterCb() turns into Claim entries. The answer to a claim marks its entry as taken
 * and then loads the list again.
 */
#include "Scenes/Games/ClassReview/ClassReviewAwardPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/WorldCup/WorldCupLayer.h"
#include "Scenes/Games/ClassReview/ClassReviewLayer.h"

bool ClassReviewAwardPop::init() {
  if (!ClaimPop::init()) return false;
  layout().get<ImageView>("img_title")->load("cr_title_award.png");
  return true;
}

void ClassReviewAwardPop::onEnter() {
  ClaimPop::onEnter();
  requestEnter();
}

void ClassReviewAwardPop::close() { closeThen(WorldCupLayer::kUpdate); }

void ClassReviewAwardPop::enterCb(ClassReviewModel& model) {
  constexpr ClaimNumbers kStates;
  std::vector<Claim> claims;
  for (auto [id, award] : model.awardListDic)
    claims.push_back({.id = award.getId(),
                      .state = kStates.stateOf(award.getAwardStatus()),
                      .text = award.getName(),
                      .goods = award.propDic,
                      .have = award.getUserNum(),
                      .need = award.getNeedNum()});
  list().show(std::move(claims));
}

void ClassReviewAwardPop::claim(const Claim& award) {
  // Remembers the id only if the request was accepted, so a refused tap cannot change which award
  // the pending answer marks.
  if (request_.ask(this, &ClassReviewAwardPop::onLignquCb, &ClassReviewModel::lignquAward, award.id))
    claimed_ = award.id;
}

void ClassReviewAwardPop::onLignquCb(ClassReviewModel& model) {
  gainGoods(model.lingquAwardDic);
  list().markTaken(claimed_);
  // The new list comes with a later answer, so the count posted below relies on markTaken() having
  // run first.
  requestEnter();
  CommonTip::show(texts::worldcup2018("wp_lingqu_succeed"));
  notifications::post(ClassReviewLayer::kAwardsLeft, list().countReady());
}

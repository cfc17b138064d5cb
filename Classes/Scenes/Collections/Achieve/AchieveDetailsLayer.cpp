/*
 * Lists the achievements of one category and claims their rewards. Each entry requests the list,
 * infoCb() stores it, and showRow() draws a row from the entry with the same index. A claim is
 * answered in awardCb(), which may ask the player to confirm and then sends a second kind of
 * claim, answered in the same place. After a successful claim the list is requested again, so the
 * rows show the server's state.
 */
#include "Scenes/Collections/Achieve/AchieveDetailsLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Collections/Achieve/AchieveRankPop.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/GainFailure.h"

namespace {

ClaimState claimStateOf(const AchieveDetailsVo& achievement) {
  if (achievement.getAwardStatus() == AchieveModel::kReady) return ClaimState::Ready;
  // Any status other than ready or taken counts as locked.
  return achievement.getAwardStatus() == AchieveModel::kTaken ? ClaimState::Taken : ClaimState::Locked;
}

float percentDone(const AchieveDetailsVo& achievement) {
  // A target below 1 gives 0 and avoids dividing by zero. Otherwise 3 of 8 gives 37, as whole
  // numbers are divided, and a count beyond the target stays at 100.
  if (achievement.getCount() < 1) return 0;
  return static_cast<float>(std::min(100LL, 100LL * achievement.getNewCount() / achievement.getCount()));
}

}  // namespace

bool AchieveDetailsLayer::init() {
  setUp("", "");
  add(make<PictureTextView>(texts::achieve(formatted("title%d", type_)), "title_font.fnt"), 320, top() + 34)
      ->setName("titleLabel");
  add(make<AchieveRankButton>());
  rows_ = addRows("achieveRow.json", {this, &AchieveDetailsLayer::showRow});
  rows_->setName("achievements");
  rows_->setMargin(5);
  rows_->onButton("claim", this, &AchieveDetailsLayer::itemBtnEvent);
  return true;
}

void AchieveDetailsLayer::onEnter() {
  SubLayer::onEnter();
  requestInfo();
}

void AchieveDetailsLayer::requestInfo() {
  request_.ask(this, &AchieveDetailsLayer::infoCb, &AchieveModel::detalsInfo, type_);
}

void AchieveDetailsLayer::infoCb(AchieveModel& model) {
  achievements_.clear();
  // Holding a reference to each entry keeps it for the rows after the model's dictionary has
  // changed or gone.
  for (auto [id, achievement] : model.detailsDic) achievements_.emplace_back(&achievement);
  rows_->setCount(achievements_.size());
}

void AchieveDetailsLayer::showRow(Widget& row, size_t index) {
  const AchieveDetailsVo& achievement = *achievements_[index];
  row.get<TextView>("title")->setText(achievement.getTitle());
  row.get<TextView>("desc")->setText(achievement.getDesc());
  row.get<TextView>("score")->setText(achievement.getScore());
  // A score of 0 hides the caption along with the number, so no label is left on its own.
  for (const char* part : {"score", "scoreCaption"}) row.get(part)->setVisible(achievement.getScore() > 0);
  showGoods(row, achievement.propDic, {.first = {130, 78}, .step = 102});
  row.get<LoadingBar>("progress")->setPercent(percentDone(achievement));
  row.get<TextView>("count")->setText(formatted("%d/%d", achievement.getNewCount(), achievement.getCount()));
  showClaimButton(*row.get<Button>("claim"), claimStateOf(achievement));
}

void AchieveDetailsLayer::itemBtnEvent(size_t index) {
  const int id = achievements_[index]->getId();
  // The id changes only if the request was really sent. A tap that sends nothing therefore can't
  // replace the id of a claim still waiting for its reply.
  if (request_.send(this, &AchieveDetailsLayer::awardCb, &AchieveModel::detalsAward, id)) selectedId_ = id;
}

void AchieveDetailsLayer::awardCb(AchieveModel& model) {
  const int code = model.getCode();
  // These two codes are caught before the general failure message, because the player may still
  // decide to claim.
  if (code == AchieveModel::kTooMuchTili || code == AchieveModel::kTooMuchJingli) {
    CsCommonPop::show(texts::activity("achieveBagTitle"),
                      texts::activity(code == AchieveModel::kTooMuchTili ? "BaghuoliDes" : "BagjingliDes"),
                      {this, &AchieveDetailsLayer::claimAnyway, selectedId_}, Align::Left);
    return;
  }
  if (showGainFailure(model)) return;
  // Without goods there is no pop to show, so the list is requested at once; otherwise the request
  // is handed to the pop as its callback.
  if (model.awardDic.empty()) return requestInfo();
  gainGoods(model.awardDic);
  PropertyPop::show(model.awardDic, {this, &AchieveDetailsLayer::requestInfo});
}

// Takes the id as an argument, so it repeats the claim that the question was about.
void AchieveDetailsLayer::claimAnyway(int id) {
  request_.send(this, &AchieveDetailsLayer::awardCb, &AchieveModel::detalsOverAward, id);
}

/*
 * Shows the outcome of a day on one of two pages and lets the player claim the awards. Each page's
 * init builds its own layout from day_ and adds the shared claim button, which the base class
 * needs when the page enters the stage. The button bounces while the awards are unclaimed; a
 * successful claim stops it, disables it and opens the pop with the goods.
 */
#include "Scenes/Matches/Haomen/NewHaomenResult.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Matches/Haomen/HaomenEntrance.h"
#include "Scenes/Matches/Haomen/HaomenTexts.h"
#include "Scenes/Matches/Haomen/NewHaomenAwardPop.h"
#include "engine/scene/actions.h"

namespace {

const Door haomenResultDoor{"NewHaomenResult", [](const HaomenDay& day) {
                              // A value of 1 marks the day as swept, which disables the record
                              // button in init.
                              return make<NewHaomenResult>(*day.enterCbVo, day.zhanjiEnable == 1);
                            }};

constexpr Color kHaomenAwardColor{255, 0, 0};
enum HaomenAwardStatus { kHaomenUnclaimed, kHaomenClaimed };

std::string haomenAwardChange(int change) { return texts::match(change < 0 ? "hmResultTip6" : "hmResultTip4", change); }

}  // namespace

// Must be called in init of each result page, because onEnter uses claim_ without a null check.
// The place is kept, as the bouncing moves the button and rest has to bring it back.
void HaomenResultPage::addClaimButton(Node& on, Vec place) {
  claimPlace_ = place;
  claim_ = on.add(GmControl::createButton("hm_lingqu_1t.png", "hm_lingqu_1t.png", "hm_lingqu_3t.png",
                                          {this, &HaomenResultPage::requestAward}),
                  place, 1);
  claim_->setName("claim");
  claim_->setEnabled(day_.getAwardStatus() == kHaomenUnclaimed);
}

void HaomenResultPage::onEnter() {
  HaomenScreen::onEnter();
  // Starts from the resting state, so that entering the stage again doesn't put a second bounce on
  // top of an earlier one.
  rest();
  if (claim_->isEnabled()) bounce();
  followDay();
}

// Each press widens the button by as many units as it flattens it, and lowers it by the same
// number. A button of 200 by 80 pressed by 40 is scaled to 1.2 across and 0.5 in height. The lower
// bounds of 1 avoid a division by zero for a picture without size.
void HaomenResultPage::bounce() {
  const float w = std::max(claim_->width(), 1.0f), h = std::max(claim_->height(), 1.0f);
  const auto press = [&](float seconds, float by) {
    return act::together(
        {act::moveTo(seconds, claimPlace_ - Vec{0, by}), act::scaleTo(seconds, (w + by) / w, (h - by) / h)});
  };
  // One round takes 0.88 seconds, including the half second of rest, and ends at by = 0, so the
  // next starts from the normal size and place.
  claim_->run(act::forEver(
      act::sequence({act::delay(0.5f), press(0.08f, 40), press(0.09f, 0), press(0.1f, 20), press(0.11f, 0)})));
}

void HaomenResultPage::rest() {
  claim_->stopActions();
  claim_->setPosition(claimPlace_);
  claim_->setScale(1);
}

void HaomenResultPage::requestAward() {
  award_.send(this, &HaomenResultPage::onAwardCb, &MatchesNewHaomenModel::haomenAward);
}

void HaomenResultPage::onAwardCb(MatchesNewHaomenModel& model) {
  // After a failure the button stays enabled and keeps bouncing, so the player can try again.
  if (showFailure(model)) return;
  // The endless bounce must be stopped by hand; disabling the button wouldn't return it to its
  // place and size.
  rest();
  claim_->setEnabled(false);
  // Keeps the page's own day in step with the claim, since addClaimButton reads this status to
  // enable the button.
  day_.setAwardStatus(kHaomenClaimed);
  gainGoods(model.awardListDic);
  gainGoods(model.addAwardListDic);
  Pop::show<NewHaomenAwardPop>(model.awardListDic, model.addAwardListDic);
}

bool NewHaomenResult::init() {
  Sprite& ground = *addGround("hm_bkg4.jpg");
  const Vec middle = ground.size().middle();
  ground.add(make<Sprite>("hm_title.png"), middle + Vec{0, 359})->setScale(0.5f);
  ground
      .add(make<Label>(texts::match("hmResultTip1") + std::to_string(day_.getWinNum()) + texts::match("hmResultTip2") +
                           std::to_string(day_.getFailNum()),
                       32.0f),
           middle + Vec{0, 280})
      ->setName("counts");
  ground.add(make<Label>(texts::match("hmResultTip3") + std::to_string(day_.getAwardNum()), 28.0f, kHaomenAwardColor),
             middle + Vec{0, 223});
  for (auto [type, goal] : day_.goalListDic) addGoal(ground, goal);
  addClaimButton(ground, middle - Vec{0, 260});
  addRecordButton("hm_zhanji_3t.png")->setEnabled(!swept_);
  addStoreButton();
  addBackBar(*this, 0);
  return true;
}

// The change of the awards is in "awardStatus" for the first five goals, and in "num" for the boss.
void NewHaomenResult::addGoal(Node& ground, const NewHaomenGoalListVo& goal) {
  constexpr int kBossGoal = 6;
  const int type = goal.getType(), status = goal.getAwardStatus(), num = goal.getNum();
  // Types outside 1 to 6 have no line in this layout and are skipped.
  if (type < 1 || type > kBossGoal) return;
  // The type alone fixes the height, so a missing goal leaves a gap: type 1 is at 171 above the
  // middle, type 3 at 55 and type 6 at 119 below it.
  Node& line = *ground.add(make<Node>(), ground.size().middle() + Vec{0, 171 - static_cast<float>(type - 1) * 58});
  line.setName(formatted("goal %d", type));
  const std::string name = texts::match(formatted("hmResultType%d", type));
  addText(line, type == kBossGoal ? name : name + " " + std::to_string(num), {-198, 0}, {.size = 28});
  const auto addAward = [&](const std::string& text) {
    addText(line, text, {78, 0}, {.size = 28, .color = kHaomenAwardColor});
  };
  if (type != kBossGoal) return addAward(haomenAwardChange(status));
  // For the boss the status tells how the match ended. If it is neither won nor lost, there is no
  // change to show and a fixed text takes its place.
  if (status != NewHaomenMatchListVo::kWon && status != NewHaomenMatchListVo::kLost)
    return addAward(texts::match("hmResultTip5"));
  line.add(make<Label>(texts::match(num < 0 ? "hmResultTip8" : "hmResultTip7"), 28.0f));
  addAward(haomenAwardChange(num));
}

bool NewMatchesHaomenResult::init() {
  addGround("hm_bkg4.jpg");
  Sprite& panel = *add(make<Sprite>("hm_panel.png"), area().getMidCenterPoint());
  const float top = panel.height();
  // The league map uses the same panel picture, so these words can't be part of it.
  const auto addCaption = [&](const std::string& text, float right, float down) {
    // Cuts the text at its first placeholder, because the numbers are drawn separately; a text
    // without one is kept whole, as substr accepts npos as a length. The anchor makes the caption
    // end at "right", just before its number.
    panel.add(make<Label>(text.substr(0, text.find('%')), 20.0f), right, top - down)->setAnchor(1, 0.5f);
  };
  addCaption(texts::match("hmResultTip1"), 140, 118);
  addCaption(texts::match("hmResultTip2"), 240, 118);
  addCaption(texts::match("hmResultTip3"), 292, 180);
  panel.add(make<Label>(std::to_string(day_.getWinNum()), 36.0f), 164, top - 118);
  panel.add(make<Label>(std::to_string(day_.getFailNum()), 36.0f), 264, top - 118);
  addText(panel, std::to_string(day_.getAwardNum()), {296, top - 180}, {.size = 30, .color = kHaomenAwardColor});
  // The type is raised before each lookup, so the four rows show goals 1 to 4.
  for (int type = 0; const float down : {250.0f, 319.0f, 387.0f, 457.0f}) {
    const NewHaomenGoalListVo* goal = day_.goalListDic.at(++type);
    addCaption(texts::match(formatted("hmResultType%d", type)), 180, down);
    addCaption(texts::match("hmResultTip4"), 380, down);
    // A goal that is absent from the day is shown with zeros, so that no row of the panel stays
    // blank.
    addText(panel, std::to_string(goal ? goal->getNum() : 0), {193, top - down}, {.size = 30});
    addText(panel, std::to_string(goal ? goal->getAwardStatus() : 0), {384, top - down},
            {.size = 28, .color = kHaomenAwardColor});
  }
  addRecordButton();
  addStoreButton();
  addClaimButton(*this, {320, 175});
  addBackBar(*this, 0);
  return true;
}

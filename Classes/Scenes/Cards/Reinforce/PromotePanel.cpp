/*
 * Shows a player's present and next grade side by side with chance, risk and item cost, and sends
 * one or five attempts. A newly drawn player appears at once from local data, while the extra
 * chance is requested and added when it arrives. The answer to an attempt carries the new grade,
 * the item count and the extra chance together; it is written into the club's own record first,
 * and the page is then drawn from that record. The chance and the attempts share one request
 * object, the item count has its own.
 */
#include "Scenes/Cards/Reinforce/PromotePanel.h"

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Reinforce/FailureSign.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/AttributeGains.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The list behind setPromoteCardList leaves out players from its own kTopGrade on, so the two
// values must change together.
constexpr int kTopGrade = 20, kFirstGradeWithNote = 5;

}  // namespace

void PromotePanel::fill() {
  // Both columns use these eight heights, which keeps each present value level with its next one.
  constexpr std::array<float, 8> kLines{-145, -183, -222, -259, -297, -335, -374, -410};
  card_ = addCard({145, -278}, {this, &PromotePanel::bigCardCallback});
  for (const char* picture : {"re_panel9.png", "re_panel10.png"}) sheet_->add(make<Sprite>(picture), 454, -278);
  now_ = sheet_->add(make<AttributeGains>(AttributeGains::column(363, kLines), GainLook{.color = colors::white}));
  next_ = sheet_->add(make<AttributeGains>(AttributeGains::column(497, kLines), GainLook{.color = colors::red}));
  next_->setName("next attributes");
  fillBoard(*sheet_->add(make<Node>(), 320, -730));

  buttons_ = {addMainButton("jinjie", {this, &PromotePanel::promoteOnce}),
              addSideButton("btn_text_jjwc.png", {this, &PromotePanel::promoteFiveTimes})};
  failure_ = add(make<FailureSign>());
}

void PromotePanel::fillBoard(Node& board) {
  const auto addGrade = [&](const char* name, float x) {
    auto* label = board.add(make<BitmapLabel>("", "txt_grade.fnt"), x, 213);
    // The left grade ends at its x and the right one starts there, so longer numbers grow away
    // from the arrow between them.
    label->setAnchor(x < 0 ? 1 : 0, 0.5f);
    label->setScale(1.8f);
    label->setName(name);
    return label;
  };
  board.add(make<Sprite>("re_panel7.png"));
  arrow_ = board.add(make<Sprite>("arrow002.png"), 0, 193);
  arrow_->setScale(1.8f);
  gradeNow_ = addGrade("grade now", -92);
  gradeNext_ = addGrade("grade next", 92);
  board.add(make<Sprite>("promote_prop.png"), -184, 0);
  items_ = addLabel(board, "items", {-184, -89}, 20, colors::white, 0.5f);
  chance_ = addLabel(board, "chance", {-39, 38}, 26);
  extraChance_ = addLabel(board, "extra chance", {-39, 38}, 24, {255, 113, 13});
  failText_ = addLabel(board, "promoteFailStr", {-39, -38}, 24, colors::red);
  failNote_ = addLabel(board, "promoteFailStr1", {-39, -86}, 20, colors::grey);
  failNote_->setText(texts::reinforce("promoteFailStr1"));
  addLabel(board, "promoteTip1", {0, -206}, 26, colors::orange, 0.5f)->setText(texts::reinforce("promoteTip1"));
}

void PromotePanel::onEnter() {
  TrainingPage::onEnter();
  if (player()) showPlayer(playerId_);
  observe("SN_GRADEUP_3", &PromotePanel::bigCardCallback);
  observe("SN_GRADEUP_6", &PromotePanel::promoteInLesson);
  // Asked again at each entry, as items may have been gained or spent elsewhere. Until the answer
  // comes, the last known count is shown, 0 at first.
  count_.ask(this, &PromotePanel::onEnterCb, &PropertyModel::getPropertyNum, item::kPromotion);
  NewbieHelper& guide = *NewbieHelper::getInstance();
  guide.checkHelpStep(lesson::kPromotion, 2, NewbieHelper::middleOf(*card_));
  guide.checkSubHelpStep(lesson::kPromotion, 6, NewbieHelper::middleOf(*buttons_[0]));
}

void PromotePanel::redraw() {
  // Cleared before drawing, or the extra chance of the player shown before would stand beside this
  // one's chance until the answer arrives.
  addProbValue_ = 0;
  showGrade();
  if (player()) request_.ask(this, &PromotePanel::onPromoteProbCb, &ReinforceModel::getPromoteProbNum, playerId_);
}

void PromotePanel::showGrade() {
  const PlayerInstanceVo* chosen = player();
  // A copy takes the next grade, so the preview leaves the owned player untouched. At the top
  // grade the copy stays as it is, and both columns show the same values.
  PlayerInstanceVo promoted = chosen ? *chosen : PlayerInstanceVo();
  // Emptied first, so that without a player no cost of an earlier one is left over.
  cost_ = {};
  if (chosen) PlayerUtil::getInstance()->getGradationCost(chosen->getGradation() + 1, cost_);
  if (chosen && chosen->getGradation() < kTopGrade) {
    promoted.setGradation(chosen->getGradation() + 1);
    recomputeCard(promoted);
  }
  now_->setValues(chosen ? sublimedValues(*chosen) : EightValues{});
  next_->setValues(sublimedValues(promoted));
  gradeNow_->setText(chosen ? formatted("+%d", chosen->getGradation()) : "");
  gradeNext_->setText(chosen ? formatted("+%d", promoted.getGradation()) : "");
  arrow_->setVisible(chosen);
  for (ControlButton* button : buttons_) button->setEnabled(chosen);
  showItems();
  showChance();
}

void PromotePanel::showItems() { showCount(*items_, ownPropNum_, cost_.getNeedNum()); }

void PromotePanel::showChance() {
  const bool canRise = player() && player()->getGradation() < kTopGrade;
  // The warning needs a grade to rise to, a loss in the table and a chance below 100. At a success
  // chance of 100 it is hidden even if the table names a loss.
  const bool canFall = canRise && cost_.getFailGrade() > 0 && cost_.getSuccessProb() < 100;
  chance_->setText(canRise ? texts::reinforce("promoteProbStr1", cost_.getSuccessProb())
                           : texts::reinforce("promoteProbStr2"));
  // Tenths of a percent: 25 is shown as +2.5%.
  extraChance_->setText(canRise && addProbValue_ > 0 ? formatted("+%.1f%%", addProbValue_ / 10.0) : "");
  // Placed right behind the chance, whose width depends on its text, so this has to follow both
  // setText calls on chance_.
  extraChance_->setX(chance_->position().x + chance_->width());
  failText_->setText(texts::reinforce("promoteFailStr", cost_.getFailGrade()));
  failText_->setVisible(canFall);
  failNote_->setVisible(canFall && cost_.getGrade() >= kFirstGradeWithNote);
}

void PromotePanel::bigCardCallback() {
  auto list = make<ReinforceListLayer>();
  list->setPromoteCardList(playerId_);
  list->chooseOne({this, &PromotePanel::showPlayer});
}

void PromotePanel::onPromoteProbCb(ReinforceModel& model) {
  addProbValue_ = model.getAddProb();
  showChance();
}

void PromotePanel::onEnterCb(PropertyModel& model) {
  ownPropNum_ = model.getPropNum();
  showItems();
}

// If there are too few items for an attempt, the lesson ends here. Otherwise it would start again at each return to the
// home screen.
void PromotePanel::promoteInLesson() {
  promoteOnce();
  // promoteOnce does not tell whether it sent anything, so this is read from the request.
  if (!request_.waiting()) NewbieHelper::getInstance()->endCurHelpStep3();
}

// The items are only checked for one attempt, since the server stops when they run out.
void PromotePanel::promote(int attempts) {
  if (!player()) return;
  if (ownPropNum_ < cost_.getNeedNum()) return reinforceTip("none_juxingzheng");
  // The page may show another player by the time the answer arrives, so the one it belongs to is
  // remembered, and only if the request was really taken.
  if (request_.ask(this, &PromotePanel::onPromoteCb, &ReinforceModel::promotePlayer, playerId_, attempts))
    sentPlayerId_ = playerId_;
}

void PromotePanel::onPromoteCb(ReinforceModel& model) {
  ownPropNum_ = model.getProp();
  addProbValue_ = model.getAddProb();
  PlayerInstanceVo* tried = user().playerDic.at(sentPlayerId_);
  // He may have left the club meanwhile. The new item count and extra chance are still shown.
  if (!tried) return showGrade();

  // Compared before the record is overwritten. After five attempts only the net result counts:
  // from +6, an answer of +8 plays the success, while +6 or +5 plays the failure.
  const bool rose = model.getGradation() > tried->getGradation();
  tried->setGradation(model.getGradation());
  tried->setZhanLi(model.getPromoteZhanli());
  // Works from the grade just set, so it has to come after setGradation, as in showGrade.
  recomputeCard(*tried);
  playerChanged(*tried);
  TipUtil::getInstance()->setNeedRequestCostTip(1);
  showCard();
  // Not redraw, which would clear the extra chance that came with this answer and ask for it
  // again.
  showGrade();
  // The record is brought up to date even if the page has been left; only the effects and the
  // lesson are skipped then.
  if (!isOnStage()) return;

  if (rose)
    AnimateCommon::show({"promote_jin.png", "promote_jie.png", "promote_cheng.png", "promote_gong.png"});
  else
    failure_->play();
  NewbieHelper::getInstance()->checkHelpStep(lesson::kPromotion, 7, {});
}

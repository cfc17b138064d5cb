/*
 * Compares the player with the demands of his next assessment and lets him take it once they are
 * met. Each report goes through enterCb: findAssessment picks the table row and the item,
 * calTargetData derives the demanded values from them, and updateAttrLab compares and sets
 * attrReached_. The order matters, because each step reads what the one before has set. A newly
 * chosen item repeats the later steps without a new report.
 */
#include "Scenes/Staff/TeensTraining/TeensPlayerReportLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Scenes/Staff/TeensTraining/TeensPlayerAttPop.h"
#include "Scenes/Staff/TeensTraining/TeensSelectPop.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

bool TeensPlayerReportLayer::init() {
  constexpr int kRule = 116;
  setUp("st_bg.jpg", "TeensPlayerReportLayer.json");
  addAction("kaohe", {this, &Self::kaoheBtnCallback});
  addRules(kRule);
  board_ = root_->get("pro_bg");
  panel_.attach(*board_);
  board_->get("img_promote")->onTap(this, &Self::trainBtnCallback);
  board_->get("btn_select")->onTap(this, &Self::selectBtnCallback);
  board_->get("btn_select")->setVisible(false);
  return true;
}

void TeensPlayerReportLayer::onEnter() {
  TeensPage::onEnter();
  observe(TeensPlayerAttPop::kChanged, &Self::requestEnter);
  requestEnter();
}

void TeensPlayerReportLayer::requestEnter() { request_.ask(this, &Self::enterCb, &TeensModel::getPlayerReportInfo); }

void TeensPlayerReportLayer::enterCb(TeensModel& model) {
  report_ = model.reportVo;
  const bool hasPoints = report_.getFreedomAttr() > 0;
  // The bool becomes 1 or 0, and TeensDayTrainLayer shows its tip at 1.
  TipUtil::getInstance()->setTeensStatus(hasPoints);
  findAssessment();
  calTargetData();

  pulse(*board_->get("img_promote"), hasPoints, 1.2f, 1);
  root_->get<TextView>("lab_tip")->setText(report_.getTalkDesc());
  board_->get("btn_select")->setVisible(!allPassed_ && choices() > 1);
  panel_.showPlayer(player());
  panel_.showCosts(allPassed_ ? TeensPlayerAssessVo{} : assessment_);
  updateAttrLab();
  showItems();
}

void TeensPlayerReportLayer::findAssessment() {
  constexpr int kKeeper = 8, kNext = 0, kThat = 1;
  const int position = player().getSelfPosition();
  // At position 8 the level is one below the quality, but at least 1: quality 5 gives 4, and
  // quality 1 stays 1.
  const int level = position == kKeeper ? std::max(1, player().getQuality() - 1) : player().getQuality();
  TeensData& table = *TeensData::getInstance();
  // Cleared first, so that the id stays below 1 if the table has no next row, which is how
  // allPassed_ is found. The second lookup then fills the row for display.
  assessment_ = {};
  table.getPlayrAssesssData(position, report_.getAssessmentId(), level, kNext, assessment_);
  allPassed_ = assessment_.getId() < 1;
  if (allPassed_) table.getPlayrAssesssData(position, report_.getAssessmentId(), level, kThat, assessment_);

  item_ = assess::itemOfCode(kind(), storedChoice());
  // With a single choice there is nothing to select, so its item is taken at once. Otherwise
  // kaoheBtnCallback would refuse for want of an item.
  if (storedChoice().empty() && choices() == 1) item_ = assess::itemOfCode(kind(), assessment_.getAssessmentValue());
}

void TeensPlayerReportLayer::calTargetData() {
  // A skill chosen for the assessment goes before the player's first skill, so another choice can
  // change the demanded attributes.
  const int skill = kind() == assess::kSkill && item_.id > 0 ? item_.id : player().getSkillId1();
  const int mainKind = skill > 0 ? SkillData::getInstance()->getSkillAddTypeById(skill) : report_.getMaxGrow();
  TeensPlayerAttInfoVo& target = report_.targetAttVo;
  // With the same grade on both sides, this row never holds the assessment back.
  target.setGrow(report_.curAttVo.getGrow());
  target.setBase(assessment_.getNeedBase());
  target.values = assess::targets(assessment_.getNeedCount(), assessment_.getNeedValue(), mainKind);
}

void TeensPlayerReportLayer::updateAttrLab() {
  const TeensPlayerAttInfoVo &now = report_.curAttVo, &target = report_.targetAttVo;
  // Each call of show moves on to the next label, so the calls have to keep the labels' order:
  // lab_num0 is the base, then come the values, and the grade is last.
  int row = 0;
  const auto show = [&](int have, int need, std::string (*caption)(int) = std::to_string) {
    const std::string name = formatted("lab_num%d", row++);
    TextView& label = *board_->get("img_data_cur")->get<TextView>(name);
    label.setText(caption(have));
    label.setColor(have < need ? colors::white : teens::kReached);
    board_->get("img_data_qua")->get<TextView>(name)->setText(caption(need));
    if (have < need) attrReached_ = false;
  };
  // Set before the rows are compared, since one row that falls short, such as 60 against 62,
  // clears it.
  attrReached_ = true;
  show(now.getBase(), target.getBase());
  for (size_t i = 0; i < now.values.size(); ++i) show(now.values[i], target.values[i]);
  show(now.getGrow(), target.getGrow(), teens::gradeText);
}

void TeensPlayerReportLayer::showItems() {
  if (allPassed_) return panel_.showText(texts::teens("assess_tip6"));
  const bool onlyPosition = kind() == assess::kPosition && choices() == 1;
  if (storedChoice().empty() && !onlyPosition) return panel_.showText(assessment_.getLevelName());
  panel_.showItems(assess::itemOfPlayer(kind(), player()).caption(), item_.caption());
}

void TeensPlayerReportLayer::trainBtnCallback() {
  if (player().getId() != 0) Pop::show<TeensPlayerAttPop>(report_);
}

// ---- the item

void TeensPlayerReportLayer::selectBtnCallback() {
  if (kind() != assess::kSkill || storedChoice().empty()) return selectLogic();
  // Another skill may demand other attributes, so the player has to confirm.
  CsCommonPop::show("", texts::teens("assess_tip7"), {this, &Self::selectLogic});
}

void TeensPlayerReportLayer::selectLogic() {
  const assess::Offer offer = assess::offerOf(assessment_, user().teamInfo.getIcon());
  if (offer.options.empty()) return;
  Pop::show<TeensSelectPop>(offer.options,
                            TeensSelectPop::Choice{.kind = kind(), .current = item_.id, .percent = offer.percent},
                            TeensSelectPop::Chosen(this, &Self::selectTargetCallback));
}

void TeensPlayerReportLayer::selectTargetCallback(const ReformItemVo& option) {
  // selectKaoheItemCb takes over requestedItem_, so it must not change while a request is open.
  if (request_.waiting()) return;
  requestedItem_ = assess::itemOfOption(kind(), option);
  request_.ask(this, &Self::selectKaoheItemCb, &TeensModel::getSelectKaoheItem, requestedItem_.code,
               TeensModel::kAssessment);
}

void TeensPlayerReportLayer::selectKaoheItemCb() {
  item_ = requestedItem_;
  // Noted locally, so that storedChoice() is up to date and showItems draws the item without a new
  // report.
  report_.playerVo.setAssessmentTemp(item_.code);
  calTargetData();
  updateAttrLab();
  showItems();
  teens::tell("assess_tip5");
}

// ---- the assessment

void TeensPlayerReportLayer::kaoheBtnCallback() {
  // Checked first, because assessment_ then holds a row that is already passed.
  if (allPassed_) return teens::tell("assess_tip6");
  if (item_.id <= 0) return teens::tell("assess_tip1");
  if (!attrReached_) return teens::tell("assess_tip2");
  if (!panel_.isCovered()) return teens::tell("assess_tip3");
  request_.ask(this, &Self::kaoheCb, &TeensModel::getPlayerKaohe, item_.code);
}

void TeensPlayerReportLayer::kaoheCb(TeensModel& model) {
  teens::followedChanged();
  enterCb(model);
  teens::tell("assess_tip4");
}

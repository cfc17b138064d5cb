/*
 * Shows the matches of one day of the finals and lets the player turn to the day before or after.
 * Entering the screen, the news clock and the two day buttons all lead to a request that a
 * subclass sends. The subclass passes the response to onInfoCb(), which remembers the day and
 * stage and then redraws the page. The stage kept there is what the stages screen opens with.
 */
#include "Scenes/Countries/CupFinals/FinalsLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Competition/GroupPage.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/CupFinals/MatchCheers.h"
#include "Util/Clock/SchedulerUtil.h"

float FinalsLayer::middleTop() { return LayoutHelp::getInstance()->getMidLayoutTop(); }

bool FinalsLayer::init() {
  constexpr int kOverList = 2;
  const float foot = LayoutHelp::getInstance()->getMidLayoutBottom();
  add(make<Sprite>(kind_.ground), size().middle(), -2);
  addBackBar(*this);
  add(make<TextView>(texts::cseurocup("final1"), 24.0f, kChosenColor), 320, middleTop() - 22);
  date_ = add(make<TextView>("", 24.0f, kChosenColor), 320, middleTop() - 52);
  date_->setName("match day");
  top_ = add(GmControl::createButton("cseu_final_btn1_1t.png", "cseu_final_btn1_2t.png", "cseu_final_btn1_3t.png",
                                     {this, &FinalsLayer::topBtnCallback}),
             Vec{140, middleTop() - 101}, kOverList);
  last_ = add(GmControl::createButton("cseu_final_btn2_1t.png", "cseu_final_btn2_2t.png", "cseu_final_btn2_3t.png",
                                      {this, &FinalsLayer::lastBtnCallback}),
              Vec{500, middleTop() - 101}, kOverList);
  top_->setName("day before");
  last_->setName("day after");
  // Both stay off until a response says whether there is a day before or after.
  top_->setEnabled(false);
  last_->setEnabled(false);

  // A copy, so the taller rows and the other changes below stay with this list and leave the
  // shared kind as it is.
  FixtureKind rows = kCountryFixtures;
  rows.step = 170;
  rows.foot = 26;
  rows.hidesGoalless = kind_.hidesGoalless;
  // The list reaches from the foot of the middle area up to 125 below its top, which leaves the
  // date and the day buttons free.
  list_ = add(make<FixtureList>(Size{640, middleTop() - 125 - foot}, rows), 0, foot);
  list_->setBounces(true);
  list_->onRow = {this, &FinalsLayer::showRow};
  list_->onOpen = {this, &FinalsLayer::viewMatchBtnCallback};

  add(GmControl::createButton("cseu_final_btn3_1t.png", "cseu_final_btn3_2t.png",
                              {this, &FinalsLayer::xiangqingBtnCallback}),
      Vec{320, barButtonY()}, kOverList)
      ->setName("stages");
  add(GmControl::createImageButton("btn_text_jl.png", {this, &FinalsLayer::jiangliBtnCallback}), Vec{560, barButtonY()},
      kOverList);
  // The results of the group rounds take the longest.
  add(make<NewsClock>(Call<>(this, &FinalsLayer::askForNews), kind_.news(kGroupRounds)));
  return true;
}

void FinalsLayer::onEnter() {
  SubLayer::onEnter();
  // loadedDay_ starts at 0 and is set only by a successful response. A failed first request is
  // thus repeated on the next entry, and a change of day brings the recent match day instead of
  // the one last viewed.
  if (loadedDay_ != serverDay())
    requestRecentInfo();
  else if (kind_.asksAgain)
    requestPageInfo(matchDay_);
}

// On a new day nothing is loaded here: that happens when the player next enters the screen.
void FinalsLayer::askForNews() {
  if (loadedDay_ == serverDay()) requestPageInfo(matchDay_);
}

void FinalsLayer::turnTo(int matchDay) {
  // Without this, a late answer for the old day could arrive after the new one and turn the page
  // back, since onInfoCb() takes the match day from whichever response it gets.
  dropNews();
  // matchDay_ is left alone until the response. With day 5 shown, a tap on the next day asks for
  // 6, and if that fails, the page and the buttons still belong to day 5.
  requestPageInfo(matchDay);
}

void FinalsLayer::onInfoCb(FinalsModel& model) {
  // A failure leaves the shown day, the stage and loadedDay_ untouched.
  if (CommonTip::showFailure(model)) return;
  loadedDay_ = serverDay();
  matchDay_ = model.getMatchDay();
  // Groups count from 1, so a 0 from the server becomes the first group.
  stage_ = {model.getMatchLevel(), std::max(model.getGroupGroup(), 1), std::max(model.getElGroup(), 1)};
  updateInfo(model);
}

void FinalsLayer::updateInfo(const FinalsModel& day) {
  constexpr int kThereIs = 1;
  date_->setText(
      texts::cseurocup("final2", day.getMatchDate(), texts::cseurocup(formatted("finalweek%d", day.getTimeWeek()))));
  // topBtnCallback() and lastBtnCallback() do not check the day they ask for; these two states are
  // what keeps them within the existing days.
  top_->setEnabled(day.getTopStatus() == kThereIs);
  last_->setEnabled(day.getLastStatus() == kThereIs);
  list_->show(fixturesOf(day.matchDic));
}

void FinalsLayer::showRow(Widget& row, const Fixture& fixture) {
  row.add(make<ImageView>("cseu_final_img4.png"), 320, 148);
  row.add(make<TextView>(levelCaption(kind_, fixture.stage.group, fixture.stage.level), 14.0f, Color{255, 255, 0}), 320,
          148);
  // Cheers need the full match, which fixturesOf() has attached as the record. A fixture without
  // one just gets its caption.
  if (const auto* match = as<CseuMatchVo>(fixture.record.get())) addCheers(row, *match);
}

// Before the first response, stage_ still has its defaults: level 1 and group 1.
void FinalsLayer::xiangqingBtnCallback() { LayerController::getInstance()->pushSubLayer(kind_.stages(stage_)); }
void FinalsLayer::jiangliBtnCallback() { LayerController::getInstance()->pushSubLayer(kind_.awards()); }

/*
 * Shows one round of the bracket at a time, though a single answer fills all four. A tab's tag is
 * the index of its round in rounds_, and select shows that round and hides the others. The rounds
 * report a tap on a tie through the kViewTie notification, whose id leads to a request and then a
 * popup. The lineup is requested first, and its screen opens only if the answer doesn't say that
 * it is closed.
 */
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleMainLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLineup.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleMatchViewPop.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool SocietyGuildBattleMainLayer::init() {
  addFrame();
  tabs_ = addCentred("guildBattleRounds.json")->get("rounds");
  for (Widget* tab : tabs_->widgets()) tab->onTap(this, &SocietyGuildBattleMainLayer::panelTouchEvent);
  const Vec middle = size().middle();
  eight_ = add(make<SocietyGuildBattleEight>(), middle);
  // The order must match the indexes from kEight to kFinal and the tags of the tabs.
  rounds_ = {eight_, add(make<SocietyGuildBattleFour>(), middle), add(make<SocietyGuildBattleHalf>(), middle),
             add(make<SocietyGuildBattleFinal>(), middle)};
  select(selected_);
  add(GmControl::createImageButton("btn_text_bz.png", {this, &SocietyGuildBattleMainLayer::requestLineupList}), 560,
      barLine());
  // The hours are given in minutes of the day: 21:30 is 1290 and 21:50 is 1310, five minutes after
  // the end that the rounds display.
  add(make<NewsClock>(Call<>(this, &SocietyGuildBattleMainLayer::onEnterLogic),
                      NewsHours(21 * 60 + 30, 21 * 60 + 50, 5)));
  return true;
}

void SocietyGuildBattleMainLayer::onEnter() {
  SocietyPage::onEnter();
  observe(GuildBattleRound::kViewTie, &SocietyGuildBattleMainLayer::requestMatchUserList);
}

void SocietyGuildBattleMainLayer::select(int round) {
  constexpr Color kChosen{17, 247, 247};
  selected_ = round;
  for (Widget* tab : tabs_->widgets()) {
    tab->get("caption")->setColor(tab->tag() == round ? kChosen : colors::white);
    rounds_[static_cast<size_t>(tab->tag())]->setVisible(tab->tag() == round);
  }
}

void SocietyGuildBattleMainLayer::matchListCb(SocietyGuildBattleModel& model) {
  // The status counts from 1 and rounds_ from 0, so status 3 means index 2.
  const int running = model.getMatchStatus() - 1;
  // Picks a round only while none has been chosen, so a reload doesn't take the player away from a
  // tab. A status outside the four rounds leads to the first one.
  if (selected_ == kRunning) select(running >= kEight && running <= kFinal ? running : kEight);
  eight_->setSeeds(model.seedArr);
  rounds_[kEight]->setTies(model.eightDic);
  rounds_[kFour]->setTies(model.fourDic);
  rounds_[kHalf]->setTies(model.sfDic);
  rounds_[kFinal]->setTies(model.fDic);
}

void SocietyGuildBattleMainLayer::requestMatchUserList(int matchId) {
  tie_.ask(this, &SocietyGuildBattleMainLayer::matchUserList, &SocietyGuildBattleModel::matchUserList, matchId);
}

void SocietyGuildBattleMainLayer::matchUserList(SocietyGuildBattleModel& model) {
  SocietyGuildBattleMatchViewPop::show(this, model);
}

void SocietyGuildBattleMainLayer::requestLineupList() {
  lineup_.ask(this, &SocietyGuildBattleMainLayer::onLineupList, &SocietyGuildBattleLineupModel::lineupList);
}

void SocietyGuildBattleMainLayer::onLineupList(SocietyGuildBattleLineupModel& model) {
  if (model.getMatchStatus() == SocietyGuildBattleLineupModel::kClosed)
    return void(CommonTip::show(texts::society("lineuptext6")));
  // The screen takes its clubs from this answer in its constructor, so it can draw them without a
  // request of its own.
  LayerController::getInstance()->pushSubLayer(make<SocietyGuildBattleLineup>(model));
}

/*
 * Shows one chosen youth player of the academy squad at a time, with his card, contract, tutor and
 * career, and starts the actions on him. heads_ holds the squad and the choice, and updateView
 * redraws the page from chosen(). Following, promotion, return and renaming go out through
 * sendFor, and their callbacks check for failure before they touch a record. The tutor and treaty
 * pops report by notification instead, to which onEnter subscribes. Promotion and return also keep
 * the academy skins and the user's sync flag in step with the player's state.
 */
#include "Scenes/Staff/Teens/TeensPlayManagerLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Readers/AcademyReader.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Staff/Teens/TeensCardInfoLayer.h"
#include "Scenes/Staff/Teens/TeensInheritLayer.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensSetNamePop.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Scenes/Staff/Teens/TeensTreatyPop.h"
#include "Scenes/Staff/Teens/TeensTutorPop.h"
#include "Util/Team/UserData.h"

namespace {

const Door academySquadDoor{"TeensPlayManagerLayer", [](int) { return make<TeensPlayManagerLayer>(); }};

// Skins are given up only for a promoted youth, so this can be run over a whole squad. isPromoted
// is asked before setIsChoose writes the new state.
void backToAcademy(TeensPlayerVo& youth) {
  if (youth.isPromoted()) disownAcademySkins(youth.getSkinAttr(), youth.playerInstance.getPlayerId());
  youth.setIsChoose(youthState::kInAcademy);
}

// The row is built from the bottom up: the text stands at 0 and the title above it. With a text 40
// high and a title 26 high, the title sits at y 45 and the row becomes 45 + 26 + 10 = 81 high.
Ref<Panel> careerRow(const TeensCareerVo& line, bool titled) {
  constexpr Color kInk{74, 54, 38};
  constexpr float kWidth = 360;
  const auto row = make<Panel>();
  auto* text = row->add(make<TextView>(line.getCareerDec(), 18.0f, kInk));
  text->setArea({kWidth, 0});
  text->setAlign(Align::Left);
  text->setAnchor(0, 0);
  float height = text->height() + 5;
  if (titled) {
    auto* title =
        row->add(make<TextView>(texts::teens("careerTitle", line.getSeason()), 22.0f, kInk), kWidth / 2, height);
    title->setAnchor(0.5f, 0);
    height += title->height() + 10;
  }
  row->setSize(kWidth, height);
  return row;
}

}  // namespace

bool TeensPlayManagerLayer::init() {
  constexpr int kRule = 114;
  setUp("t_sign_bg1.jpg", "TeensPlayManage.json");
  addRules(kRule);
  promote_ = addAction("tipayidui", {this, &Self::promotionBtnCallback});
  comeBack_ = addAction("comeback", {this, &Self::comeBackBtnCallback});
  card_ = root_->add(make<CardItem>(), 140, 340);
  card_->setName("card");
  card_->setScale(0.7f);
  card_->setRefusesHidden(true);
  card_->onTap(this, &Self::lookBtnCallback);
  career_ = root_->get("textBg")->add(make<ListView>(), -180, -65);
  career_->setName("career");
  career_->setSize(360, 100);
  // chosen() reads heads_, so the heads have to exist before updateView runs at the end of init.
  // They also get updateView as their callback.
  heads_ = root_->add(
      make<TeensHeads>(*root_->get<Button>("arrow2"), *root_->get<Button>("arrow1"), Call<>(this, &Self::updateView)),
      103, 30);

  root_->get("guanzhuBtn")->onTap(this, &Self::guanzhuBtnCallback);
  root_->get("lookBtn")->onTap(this, &Self::inheritBtnCallback);
  root_->get("daoshiBtn")->onTap(this, &Self::daoshiBtnCallback);
  root_->get("heyueBtn")->onTap(this, &Self::heyueBtnCallback);
  root_->get("gaiNameBtn")->onTap(this, &Self::gaiNameBtnCallback);
  updateView();
  return true;
}

void TeensPlayManagerLayer::onEnter() {
  TeensPage::onEnter();
  observe(TeensTutorPop::kChanged, &Self::updateTutorInfo);
  observe(TeensTreatyPop::kRenewed, &Self::updateByRenewContract);
  observe(TeensTreatyPop::kLeft, &Self::updateByRescission);
  observe(TeensTreatyPop::kLastLeft, &Self::leftItemCb);
  if (isStale()) request_.ask(this, &Self::onGetMainInfoCb, &TeensModel::getPlayerManageInfo);
}

void TeensPlayManagerLayer::onGetMainInfoCb(TeensModel& model) {
  loadedState_.note();
  // The id is taken from the old squad before the new one replaces it, so that the choice can
  // survive a reload; 0 stands for no choice.
  heads_->setSquad(model.playerDic, chosen() ? chosen()->id() : 0);
}

// ---- showing

void TeensPlayManagerLayer::updateView() {
  const TeensPlayerVo* youth = chosen();
  // With nobody chosen the whole root is hidden. Button handlers such as daoshiBtnCallback use
  // chosen() without a check and depend on this.
  root_->setVisible(youth);
  promote_->setVisible(youth && !youth->isPromoted());
  comeBack_->setVisible(youth && youth->isPromoted());
  if (!youth) return;

  const auto write = [this](const char* label, const std::string& text) { root_->get<TextView>(label)->setText(text); };
  // The supervisor's id is converted to a number and looked up among the user's players; if he is
  // not found, the tutor label stays empty.
  const PlayerInstanceVo* tutor = user().playerDic.at(toLong(youth->getSupervisorId()));
  write("nameLa", youth->playerInstance.getName());
  write("zizhiLa", texts::teens(formatted("Qualifications%d", youth->getPlayerQuality())));
  write("ageLa", texts::teens("ageYear", youth->getAge()));
  write("templateLa", youth->getTemplateName());
  write("contractLa", texts::teens("hetongYear", youth->getContract()));
  write("tutorLa", tutor ? tutor->getName() : "");
  putBehind(*root_->get("gaiNameBtn"), *root_->get("nameLa"), 15);
  card_->setConfigData(make<ConfigCardItem>(youth->playerInstance));
  heads_->redraw();
  updateCareerView(*youth);
}

void TeensPlayManagerLayer::updateCareerView(const TeensPlayerVo& youth) {
  career_->removeAll();
  // Holds the season of the previous line: exchange stores the new season and returns the old one,
  // so a title appears only where the season changes. Seasons 3, 3, 4 give a titled, an untitled
  // and a titled row. Because it starts at 0, a first line of season 0 would get no title.
  int season = 0;
  for (auto [index, line] : youth.careerDic)
    career_->append(careerRow(line, std::exchange(season, line.getSeason()) != line.getSeason()));
  career_->scrollToEnd();
}

// ---- other screens and pops

void TeensPlayManagerLayer::lookBtnCallback() {
  if (chosen()) lookAside(make<TeensCardInfoLayer>(*chosen(), TeensCardInfoLayer::WithSkins));
}

void TeensPlayManagerLayer::inheritBtnCallback() {
  if (chosen()->isPromoted()) return teens::tell("cannotInherit");
  lookAside(make<TeensInheritLayer>(Ref<TeensPlayerVo>(chosen()), heads_->squad(), Call<>(this, &Self::updateView)));
}

void TeensPlayManagerLayer::daoshiBtnCallback() {
  // A contract below 1 counts as expired, and following a player is refused by the same test.
  if (chosen()->getContract() < 1) return teens::tell("expirationOfContract");
  Pop::overScreen(this, make<TeensTutorPop>(chosen()->id()));
}

void TeensPlayManagerLayer::heyueBtnCallback() { Pop::overScreen(this, make<TeensTreatyPop>(*chosen())); }

// Serves both a change of tutor and a renewal. The matching record is updated in place, so a Ref
// held elsewhere, such as requestedPlayer_, still sees the current data. With a null record no
// player changes and the page is just redrawn.
void TeensPlayManagerLayer::updateTutorInfo(Object* record) {
  const auto* newer = as<TeensPlayerVo>(record);
  for (const Ref<TeensPlayerVo>& youth : heads_->squad())
    if (newer && youth->id() == newer->id()) youth->update(*newer);
  updateView();
}

void TeensPlayManagerLayer::updateByRenewContract(Object* record) {
  teens::tell("xuyuechenggong");
  updateTutorInfo(record);
}

void TeensPlayManagerLayer::updateByRescission(Object* players) {
  // The notification carries the players who remain, so the dictionary replaces the squad as a
  // whole.
  if (const auto* remaining = as<Dictionary<TeensPlayerVo>>(players)) heads_->setSquad(*remaining);
}

// ---- following

void TeensPlayManagerLayer::guanzhuBtnCallback() {
  if (chosen()->getIsFocus() == 1) return teens::tell("hadGuanzhu");
  if (chosen()->getContract() < 1) return teens::tell("expirationOfContract");
  teens::ask("guanzhuTitle", {this, &Self::guanzhuSure}, Align::Left);
}

void TeensPlayManagerLayer::onGuanzhuPlayerCb(TeensModel& model) {
  if (CommonTip::showFailure(model)) return;
  heads_->setSquad(model.playerDic);
  teens::tell("hadFollow");
}

// ---- promotion to the first team, which takes one youth player at a time

void TeensPlayManagerLayer::promotionBtnCallback() {
  // A question is needed only if somebody is promoted already, because onTibaOneTeamCb will send
  // him back to the academy. Otherwise the request goes out at once.
  if (std::ranges::any_of(heads_->squad(), [](const auto& youth) { return youth->isPromoted(); }))
    return teens::ask("promotionTitle", {this, &Self::promotionRefresh});
  promotionRefresh();
}

void TeensPlayManagerLayer::onTibaOneTeamCb(TeensModel& model) {
  if (CommonTip::showFailure(model)) return;
  // Everybody returns to the academy before the new player is marked. In the other order this loop
  // would reset him too, as it runs over the whole squad.
  for (const Ref<TeensPlayerVo>& youth : heads_->squad()) backToAcademy(*youth);
  requestedPlayer_->setIsChoose(youthState::kInFirstTeam);
  ownAcademySkins(requestedPlayer_->getSkinAttr(), requestedPlayer_->playerInstance.getPlayerId());
  user().setPlayerSyncFlag(1);
  updateView();
  teens::tell("tibaOk");
}

void TeensPlayManagerLayer::comeBackBtnCallback() { teens::ask("comebackTitle", {this, &Self::comebackRefresh}); }

// Works on requestedPlayer_ and not on chosen(), since another head may have been chosen while the
// request was under way.
void TeensPlayManagerLayer::onComeBackCb(TeensModel& model) {
  if (CommonTip::showFailure(model)) return;
  backToAcademy(*requestedPlayer_);
  user().setPlayerSyncFlag(1);
  updateView();
  teens::tell("comebackOk");
}

// ---- his name

void TeensPlayManagerLayer::gaiNameBtnCallback() {
  namePop_ = Pop::show<TeensSetNamePop>(TeensSetNamePop::Renaming, SetNamePop::Named(this, &Self::setPlayerName));
}

void TeensPlayManagerLayer::setPlayerName(const std::string& name) {
  if (chosen() && chosen()->isPromoted()) return teens::tell("cannotInherit");
  // An earlier request may have set the name; once the pop is closed, the page loads its data again.
  if (loadedState_.isOld() && namePop_) {
    CommonTip::show("请重新确认");
    return namePop_->close();
  }
  sendFor(&Self::onSetPlayerNameCb, &TeensModel::gaiName, name);
}

void TeensPlayManagerLayer::onSetPlayerNameCb(TeensModel& model) {
  if (CommonTip::showFailure(model)) return;
  // The pop may have been closed before the response came, so the weak pointer is tested first.
  if (namePop_) namePop_->close();
  // The name comes from the response, not from what was typed.
  requestedPlayer_->playerInstance.setName(model.getTeensName());
  updateView();
  CommonTip::show(texts::stadium("gaiNameOk"));
}

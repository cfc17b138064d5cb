/*
 * Shows the coaches in their five positions with the gains they bring, and leads on to choosing,
 * training, recruiting and the team. init builds the widgets once, while onEnter asks for the data
 * again on each entry, so changes made on a page opened from here show on return. euroCup_ picks
 * one of two paths: enterCb works on the club's own data and euroEnterCb on the euro cup team, and
 * both end in showTeam. Only the club's path reveals the team button and its marks.
 */
#include "Scenes/Staff/Coach/StadiumCoachLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Coaches/CoachHallBit.h"
#include "Model/Squads/EuroSquad/CseuPrepareModel.h"
#include "Model/Staff/Coach/CoachModel.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Scenes/Staff/Coach/CoachGainsPanel.h"
#include "Scenes/Staff/Coach/CoachItem.h"
#include "Scenes/Staff/Coach/StadiumCoachRecruitLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachTeamLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachUpgreadeLayer.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The number passed to the door becomes the flag: 1 opens the euro cup team, any other value the
// club's own.
const Door coachHallDoor{"StadiumCoachLayer", [](int euroCup) { return make<StadiumCoachLayer>(euroCup == 1); }};

}  // namespace

StadiumCoachLayer::StadiumCoachLayer(bool euroCup) : euroCup_(euroCup) {}
StadiumCoachLayer::~StadiumCoachLayer() = default;

// A tap handler has no way to name a page, so the template gives each target page a member
// function of its own.
template <class Page>
void StadiumCoachLayer::openPage() {
  LayerController::getInstance()->pushSubLayer(make<Page>());
}

bool StadiumCoachLayer::init() {
  addBackground();  // fills the strip above the picture that is added next
  add(make<Sprite>("coach_bkg1.jpg"), Vec{width() / 2, staffAreaTop()}, -2)->setAnchor(0.5f, 1);
  add(make<TextView>(texts::stadium("coachtitle", oneLine(user().teamInfo.getTeamName())), 30.0f), 14,
      staffAreaTop() - 45)
      ->setAnchor(0, 0.5f);
  Panel* board = addStaffBoard(*this, 917, bottom() + 104);
  addPositions(*board);
  gains_ = board->add(make<CoachGainsPanel>());
  addButtons();
  addBackBar(*this, 1);
  return true;
}

void StadiumCoachLayer::addPositions(Widget& board) {
  float x = 70;
  // The order on screen is not the order of the numbers: position 1 comes third, at x = 320, in
  // the middle. The number is also stored as the tag, from which coachSelect learns the position
  // whatever the order here.
  for (const int position : {3, 2, 1, 4, 5}) {
    const int openLevel = CoachHallBit::getInstance()->getCoachPosOpenLevel(position);
    auto* item = board.addNode(make<CoachItem>(position, openLevel, coachHallLevel()), x, -292, 0, position);
    item->setName(formatted("position %d", position));
    item->onTap(this, &StadiumCoachLayer::coachSelect);
    positions_.push_back(item);
    x += 125;
  }
}

void StadiumCoachLayer::addButtons() {
  // The name yields both pictures as well as the node's name: "coach_shm" loads coach_shm_1t.png
  // and coach_shm_2t.png.
  const auto addPictureButton = [&](const char* name, Vec place, const Tap& tap) {
    auto* button =
        add(GmControl::createButton(formatted("%s_1t.png", name), formatted("%s_2t.png", name), tap), place, 2);
    button->setName(name);
    return button;
  };
  addPictureButton("coach_shm", {576, staffAreaTop() - 45}, {this, &StadiumCoachLayer::shuominBtnCallback});
  teamButton_ = addPictureButton("coach_chakan", {320, bottom() + 67},
                                 {this, &StadiumCoachLayer::openPage<StadiumCoachTeamLayer>});
  // Stays hidden until enterCb has the club's coaches, and for good in the euro cup.
  teamButton_->setVisible(false);
  advanceMark_ = teamButton_->add(make<Sprite>("coach_jj001.png"), 21, teamButton_->height() - 12);
  advanceMark_->setName("can advance");
  // Both marks lie on the same spot, so updateJinJieTipImg has to keep them from showing together.
  awakeMark_ = teamButton_->add(make<Sprite>("coach_jx001.png"), advanceMark_->position());
  awakeMark_->setName("can awaken");

  Node* training = addBarButton(
      *this, GmControl::createTextButton("jinxiu", {this, &StadiumCoachLayer::openPage<StadiumCoachUpgreadeLayer>}),
      320);
  trainingTip_ = training->add(make<TipItem>(), training->width() - 2, training->height() - 1);
  trainingTip_->setName("training tip");
  Node* recruit = addBarButton(
      *this,
      GmControl::createImageButton("btn_text_lt.png", {this, &StadiumCoachLayer::openPage<StadiumCoachRecruitLayer>}),
      560);
  recruitTip_ = recruit->add(make<TipItem>(), recruit->width() - 20, recruit->height() - 20);
}

void StadiumCoachLayer::onEnter() {
  CoachPage::onEnter();
  trainingTip_->setShown(TipUtil::getInstance()->getCoachStatus() >= 1);
  recruitTip_->setShown(TipUtil::getInstance()->getSenoriCoachStatus() >= 1);
  // Removes the marks of the last visit until the new answer decides them.
  updateJinJieTipImg(false, false);
  if (euroCup_)
    euroList_.ask(this, &StadiumCoachLayer::euroEnterCb, &CseuPrepareModel::lineupInfo);
  else
    list_.ask(this, &StadiumCoachLayer::enterCb, &CoachModel::getCoachList);
}

void StadiumCoachLayer::enterCb(CoachModel& model) {
  UserData& club = user();
  // The new list has to be taken over before the gains are computed from the club's dictionaries.
  // The gains are stored before clubChanged, so that it already finds them.
  model.takeCoachList();
  const bool luaTactics = model.getLuaMatchStatus() == 1;
  club.coachInfo = coachGains(club.coachDic, club.coachBattleDic, luaTactics);
  clubChanged();
  club.setLuaMatchStatus(model.getLuaMatchStatus());

  showTeam(club.coachBattleDic, club.coachInfo);
  if (luaTactics) gains_->showLuaTactics(club.coachInfo);
  gains_->showFormations(club.coachBattleDic);

  // One coach who can advance or awaken is enough for a mark. All coaches of the club are looked
  // at, not just those placed, and once a flag is set its check is skipped for the rest.
  bool advance = false, awake = false;
  for (auto [id, coach] : club.coachDic) {
    advance = advance || coachCanAdvance(coach);
    awake = awake || coachCanAwaken(coach);
  }
  TipUtil::getInstance()->setCoachJinjieStatus(advance);
  TipUtil::getInstance()->setCoachAwakeStatus(awake);
  teamButton_->setVisible(true);
  updateJinJieTipImg(advance, awake);
}

// Works on the euro cup team's own dictionaries and gains, so the club's stay as they are. The
// placed coaches are updated first because the gains are computed from them, and recompute follows
// once the gains are stored.
void StadiumCoachLayer::euroEnterCb() {
  EuroCupData& team = *EuroCupData::getInstance();
  team.updateCoachBattleDic();
  team.coachInfo = coachGains(team.coachDic, team.coachBattleDic, false);
  team.recompute();
  showTeam(team.coachBattleDic, team.coachInfo);
}

void StadiumCoachLayer::showTeam(const Dictionary<CoachInstanceVo>& placed, const CoachInfoVo& gains) {
  // Visits every position and not just the placed coaches, so that a position whose coach was
  // taken away is cleared with an empty reference.
  for (CoachItem* item : positions_) {
    const CoachInstanceVo* coach = placed.at(item->getCoachType());
    item->setConfigData(coach ? coachItemOf(*coach) : Ref<ConfigCoachItem>());
  }
  gains_->showAttributes(gains);
}

// Awakening goes before advancing: if both are possible, only the awakening mark is shown.
void StadiumCoachLayer::updateJinJieTipImg(bool advance, bool awake) {
  awakeMark_->setVisible(awake);
  advanceMark_->setVisible(advance && !awake);
}

void StadiumCoachLayer::coachSelect(Node* item) {
  // Passes the flag on, so that the choice concerns the same team as this screen.
  StadiumCoachSelectLayer::open({.purpose = CoachChoice::Position, .position = item->tag(), .euroCup = euroCup_});
}

void StadiumCoachLayer::shuominBtnCallback() {
  constexpr int kHallRules = 3;
  CommonRulePop::show(kHallRules);
}

/*
 * Shows one of two teams, the club's own or the euro cup's, depending on euroCup_. init takes a
 * CoachTeam for it, draws a head for each position and passes the same team to addGains for the
 * bonuses. The button to the coach hall comes last, as the euro cup team does not always have it.
 */
#include "Scenes/Staff/Coach/CoachInfoPop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Coaches/CoachHallBit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Staff/Coach/CoachItem.h"
#include "Scenes/Staff/Coach/StadiumCoachLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Any argument other than 0 opens the euro cup team.
const Door coachesDoor{"CoachInfoPop", [](int euroCup) { return make<CoachInfoPop>(euroCup != 0); }};

// One of the five positions with its coach. In the euro cup team all positions are open, and awakenings are not shown.
class CoachHeadItem : public Sprite {
 public:
  CoachHeadItem(int position, const CoachInstanceVo* coach, bool euroCup) : Sprite("headbkg.png") {
    put(make<Sprite>(coachPostPicture(position)), {0, -71});
    const bool opened = euroCup || coachHallLevel() >= CoachHallBit::getInstance()->getCoachPosOpenLevel(position);
    // A closed position shows its mask even if a coach is passed for it; an open one without a
    // coach gets the other mask. The rest of the constructor can therefore rely on a coach.
    if (!opened || !coach) {
      put(make<Sprite>(opened ? "coachmask1.png" : "coachmask2.png"), {});
      return;
    }
    put(make<Sprite>(formatted("headlight%d.png", coach->getStar())), {});
    // Falls back to the plain background when there is no picture for this coach.
    put(make<Sprite>(GmControl::getImageNameOrDefault(AuditUtil::getInstance()->getSmallCoach(coach->getImage()),
                                                      "headbkg.png")),
        {});
    put(make<Label>(coach->getName(), 16.0f, Color{245, 206, 13}), {0, -97})->setAnchor(0.5f, 0.5f);
    put(make<Label>(formatted("Lv%d", coach->getLevel()), 20.0f), {45, 47})->setAnchor(1, 1);
    if (!euroCup && coach->getAwakeLevel() > 0)
      put(make<Sprite>(formatted("coach_awake%d.png", coach->getAwakeLevel())), {-35, -35})->setScale(0.7f);
  }

 private:
  // Places a part relative to the middle of the background, whose picture is set by the base class
  // before the first call.
  Node* put(const Ref<Node>& part, Vec fromMiddle) { return add(part, size().middle() + fromMiddle); }
};

}  // namespace

bool CoachInfoPop::init() {
  if (!setUp({.board = "coachinfopop.png"})) return false;
  const float middle = board()->width() / 2, top = board()->height();
  const CoachTeam team = CoachTeam::of(euroCup_);
  // Position 1 stands in the middle, 2 and 3 go to the left, 4 and 5 to the right, 104 points
  // apart.
  constexpr float kBeside[CoachTeam::kPositions] = {0, -104, -208, 104, 208};
  for (int position = 1; position <= CoachTeam::kPositions; ++position) {
    auto* head = board()->add(make<CoachHeadItem>(position, team.coaches.at(position), euroCup_),
                              middle + kBeside[position - 1], top - 117);
    // Brings each head to a width of 90: one of 180 is scaled by 0.5. The lower limit of 1 avoids
    // a division by zero if the picture has no width.
    head->setScale(90 / std::max(1.0f, head->width()));
  }
  addText(*board(), texts::stadium("coachteamtitle", oneLine(team.name)), {38, top - 45});
  addButton("coachinfoclose.png", "coachinfoclose.png", 558, top - 35, {this, &Pop::close})->setName("close");
  addGains(team);
  board()->add(make<Label>(texts::stadium("coachinfotext"), 16.0f, Size{500, 0}), 297, 122)->setAnchor(0.5f, 0.5f);

  // In the euro cup only a head coach gets the button. The pop is complete without it, so this
  // still counts as success.
  if (euroCup_ && EuroCupData::getInstance()->getHeadCoach() != 1) return true;
  auto* jump = addButton("coach_btn_1t.png", "coach_btn_2t.png", middle, 55, {this, &CoachInfoPop::jumpBtnCallback});
  jump->setName("coach hall");
  // The mark on the button concerns the club's own coaches and stays hidden for the euro cup team.
  jump->add(make<TipItem>(), jump->width() - 10, jump->height() - 10)
      ->setShown(!euroCup_ && TipUtil::getInstance()->getSenoriCoachStatus() >= 1);
  return true;
}

void CoachInfoPop::addGains(const CoachTeam& team) {
  const CoachInfoVo& gains = team.gains;
  for (const auto& [tactic, x] : {std::pair{team.attackTactic, 122.0f}, {team.defenceTactic, 291.0f}}) {
    // A tactic outside the array, such as 0 when none is set, shows a bonus of 0. Values are in
    // thousandths, so 25 is shown as 2.5.
    const int perMille = tactic >= 1 && tactic < std::ssize(gains.tactics) ? gains.tactics[tactic] : 0;
    addText(*board(), texts::stadium("coachaddvalue", perMille / 10.0), {x, 260}, {.size = 16});
  }
  constexpr Color kAttack{255, 2, 3}, kDefence{23, 248, 8}, kGoal{249, 252, 1};
  // One column each for attack, defence and goal, told apart by colour; the goal column has two
  // values, the others three.
  const struct {
    int value;
    Vec place;
    Color color;
  } lines[] = {{gains.getShemen(), {115, 225}, kAttack},     {gains.getChuanqiu(), {115, 199}, kAttack},
               {gains.getDaiqiu(), {115, 170}, kAttack},     {gains.getJiewei(), {282, 225}, kDefence},
               {gains.getQiangduan(), {282, 199}, kDefence}, {gains.getDingren(), {282, 170}, kDefence},
               {gains.getPujiu(), {487, 225}, kGoal},        {gains.getVs1(), {487, 199}, kGoal}};
  for (const auto& [value, place, color] : lines)
    addText(*board(), std::to_string(value), place, {.size = 16, .color = color});
}

void CoachInfoPop::jumpBtnCallback() {
  // Copied first, since the pop may no longer exist after close().
  const bool euroCup = euroCup_;
  close();
  // Without a coach hall there is nothing to open: the euro cup team gets a message, the club's
  // own team is led to the stadium screen.
  if (coachHallLevel() >= 1)
    LayerController::getInstance()->pushSubLayer(make<StadiumCoachLayer>(euroCup));
  else if (euroCup)
    CommonTip::show(texts::cseurocup("nostadiumcoach"));
  else
    openScreen("StadiumSceneModify");
}

/*
 * Lists the qualifying screens and makes up the records they show. rankOf builds a rank for the
 * season and star screens, while pickedMatch builds one match that the face-to-face, lineup,
 * formations and tactics screens share. Pressed wraps a layer whose interesting state appears only
 * after a button press. Two entries ask for an account of their own, and one of these also changes
 * the user's team before its layer is made.
 */
#include "Scenes/Leagues/Qualifying/QualifyGetStarLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingAniLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLineupLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Scenes/Leagues/Qualifying/QualifyingMatchLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingPlayerLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingVsLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// Wins default to 0, so only a caller that wants to show a run of them passes the last argument.
QualifyingInfoVo rankOf(int grade, int level, int star, int win = 0) {
  QualifyingInfoVo rank;
  rank.setSeason(2);
  rank.setDan1(grade);
  rank.setDan2(level);
  rank.setStar(star);
  rank.setWin(win);
  // Comes after the setters because it works on the rank they have filled in.
  qualifying::completeFromTable(rank);
  return rank;
}

Ref<QualifyingPollingVo> pickedMatch() {
  const auto match = make<QualifyingPollingVo>();
  std::string ids;
  // Odd positions draw on the 300 block and even ones on the 200 block: position 1 gives 10030301,
  // position 2 gives 10030202. Each id is followed by a comma, the last one too.
  for (int position = 1; position <= QualifyingSquad::kSize; ++position)
    ids += formatted("%d,", 10030200 + position % 2 * 100 + position);
  match->setMyPlayerIds(ids);
  match->setFormation(1);
  match->setRemainTime(90);
  match->setMyDan1(5);
  match->setMyDan2(1);
  match->setMySid(2);
  match->setOppoTeamName("北境铁骑");
  match->setOppoIcon(4);
  match->setOppoDan1(qualifying::kTopGrade);
  match->setOppoStar(17);
  match->setOppoSid(3);
  return match;
}

Ref<QualifyingVsLayer> faceToFace() {
  // Both sides are derived from this one record, so they cannot disagree about the match.
  const auto match = pickedMatch();
  return make<QualifyingVsLayer>(qualifying::ownSide(*match), qualifying::otherSide(*match));
}

// Changes the shared user data, so it must do so before the layer is built.
Ref<QualifyingPlayerLayer> opponentsTurn() {
  user().teamInfo.setTeamName("星河少年");  // the newcomer has yet to choose his name and crest
  user().teamInfo.setIcon(20101);
  return make<QualifyingPlayerLayer>();
}

// A screen on which a button is pressed after the data has loaded.
template <class S>
class Pressed : public S {
 public:
  // The button's name comes first and everything after it goes on to the constructor of S, so any
  // layer can be wrapped without a subclass of its own.
  template <class... A>
  explicit Pressed(const char* button, const A&... arguments) : S(arguments...), button_(button) {
    // The press waits 0.3 seconds, because the constructor is too early: the data that the button
    // works on has yet to arrive.
    this->scheduleOnce(&Pressed::press, 0.3f);
  }

 private:
  void press() { this->template find<Control>(button_)->send(ControlEvent::TouchUpInside); }
  // Only the pointer is kept until the press, so the name must outlive the layer, as the string
  // literals in the table do.
  const char* button_;
};

const Screen qualifyingScreens[] = {
    {"qualifying", +[] { return make<QualifyingLayer>(); }},
    {"qualifying ranking", +[] { return make<Pressed<QualifyingLayer>>("ranking"); }},
    {"qualifying new season",
     +[] { return make<QualifyingAniLayer>(rankOf(4, 2, 0), rankOf(6, 1, 12), QualifyingAniLayer::OverHub); }},
    {"qualifying search", +[] { return make<QualifyingMatchLayer>(); }},
    {"qualifying opponent", &faceToFace},
    {"qualifying pick", +[] { return make<QualifyingPlayerLayer>(); }, sample::Account::Manager},
    {"qualifying pick of the opponent", &opponentsTurn, sample::Account::Newcomer},
    {"qualifying lineup", +[] { return make<QualifyingLineupLayer>(pickedMatch()); }},
    {"qualifying formations", +[] { return make<Pressed<QualifyingLineupLayer>>("formations", pickedMatch()); }},
    {"qualifying tactics", +[] { return make<Pressed<QualifyingLineupLayer>>("back", pickedMatch()); }},
    {"qualifying win",
     +[] {
       // The first rank is the state before the match and the second the state after it: here the
       // stars go from 1 to 3, with 4 wins. The loss below goes from 9 to 8.
       return make<QualifyGetStarLayer>(StarChange{rankOf(4, 2, 1), rankOf(4, 2, 3, 4)});
     }},
    {"qualifying loss", +[] {
       return make<QualifyGetStarLayer>(StarChange{rankOf(6, 1, 9), rankOf(6, 1, 8)});
     }}};

}  // namespace

/*
 * Shows a bracket of four teams from two different kinds of record. Each updateData goes through
 * show, where matchOf turns a record into the private Match, so that showMatch and showWinner draw
 * without knowing where the data came from. The holders in places_ last as long as the view, but
 * their content is rebuilt on each update, including the light behind the winner. The kind given
 * to the constructor decides which parts are drawn and what a tap opens.
 */
#include "Scenes/Countries/CupFinals/CsFourToOneView.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Model/Countries/CupFinals/TeamMatchVo.h"
#include "Scenes/Common/Effects/ChampionLight.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/CupFinals/MatchCheers.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// Positions of the matches, from the panel's lower left corner.
constexpr Vec kFourPlaces[] = {{73, 390}, {73, 105}, {224, 248}, {479, 248}};
constexpr int kDecider = 3, kWinner = 4;
constexpr Color kPlayedColor{255, 207, 17};

int leadOf(int home, int away) { return home - away; }

}  // namespace

CsFourToOneView::CsFourToOneView(const FourToOneKind& kind) : kind_(kind) {
  auto* panel = add(make<ImageView>("cseu_421.png"));
  panel->setName("bracket");
  setSize(panel->size());
  for (int number = 1; Widget * &place : places_) {
    place = panel->add(make<Widget>(), size().middle() * -1 + kFourPlaces[number - 1]);
    place->setName(formatted("tie %d", number++));
  }
  // Draws the empty bracket at once, which also creates halo_, so setAnima can be called before
  // the first data arrives. The type is spelled out because a bare {} would fit both overloads.
  updateData(Dictionary<CseuMatchVo>());
}

void CsFourToOneView::updateData(const Dictionary<CseuMatchVo>& matches) { show(matches); }
void CsFourToOneView::updateData(const Dictionary<TeamMatchVo>& matches) { show(matches); }

template <class R>
void CsFourToOneView::show(const Dictionary<R>& matches) {
  for (int number = 1; number <= kWinner; ++number) {
    places_[number - 1]->removeAll();
    const R* found = matches.at(number);
    Match match = found ? matchOf(*found) : Match{};
    // A missing match has no record to take cheers from, so both sides get this text, in the
    // default grey of Match.
    if (!found && kind_.cheers) match.home.cheers = match.away.cheers = texts::cseurocup("finaltext3");
    if (number == kWinner)
      showWinner(match.home);
    else
      showMatch(number, match);
  }
}

// There are three cases. An id below 1 gives the date and time. An id with a score above 0 on
// either side gives the score, the replay mark and the lead. An id with 0:0 gives a text, and
// keeps the green colour and lead 0. A 3:1 gives lead 2, so the home side gets the line.
CsFourToOneView::Match CsFourToOneView::matchOf(const CseuMatchVo& match) const {
  const AuditUtil& pictures = *AuditUtil::getInstance();
  Match shown{
      {match.getHomeName(), match.getHomeUid(), pictures.getCountryImage(match.getHomeCountryIcon(), "zx_un.png")},
      {match.getVisitingName(), match.getVisitingUid(),
       pictures.getCountryImage(match.getVisitingCountryIcon(), "zx_un.png")}};
  const MatchCheers cheers = cheersOf(match);
  shown.home.cheers = cheers.home;
  shown.away.cheers = cheers.visiting;
  shown.cheerColor = cheers.color;
  shown.opens = match.getMatchId();
  if (match.getMatchId() < 1) {
    shown.result = match.getMatchDate() + " " + match.getTime();
  } else if (match.getHomeScore() > 0 || match.getVisitingScore() > 0) {
    shown.result = formatted("%d:%d", match.getHomeScore(), match.getVisitingScore());
    shown.resultColor = kPlayedColor;
    shown.replay = true;
    shown.lead = leadOf(match.getHomeScore(), match.getVisitingScore());
  } else {
    shown.result = texts::cseurocup("starsfinaltext6");
  }
  return shown;
}

// Here the end status, not the score, tells whether a match is over, so a finished 0:0 is shown as
// "0:0", with lead 0 and no line. Before the end, a text that depends on own stands in for the
// score.
CsFourToOneView::Match CsFourToOneView::matchOf(const TeamMatchVo& match) {
  constexpr int kOwn = 2, kOver = 2;
  const AuditUtil& pictures = *AuditUtil::getInstance();
  Match shown{
      {match.getHomeName(), match.getHomeUid(), pictures.getTeamImage(match.getHomeIcon(), "zx_un.png")},
      {match.getVisitingName(), match.getVisitingUid(), pictures.getTeamImage(match.getVisitingIcon(), "zx_un.png")}};
  if (match.getMatchId() < 1) {
    shown.result = match.getMatchDate() + " " + match.getTime();
    return shown;
  }
  const bool own = match.getMyHomeSatus() == kOwn || match.getMyVisitingStatus() == kOwn,
             over = match.getMatchEndStatus() == kOver;
  shown.resultColor = kPlayedColor;
  shown.result = over ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore())
                      : texts::team(own ? "matchtaotai1" : "matchtaotai2");
  // Matches that are neither own nor over keep opens at 0, which leaves their result without a tap
  // handler.
  if (own || over) shown.opens = match.getMatchId();
  if (over) shown.lead = leadOf(match.getHomeScore(), match.getVisitingScore());
  return shown;
}

void CsFourToOneView::showMatch(int number, const Match& match) {
  Widget& place = *places_[number - 1];
  const bool decides = number == kDecider;
  const float y = decides ? 143 : 79.5f;
  addSide(place, match.home, y);
  addSide(place, match.away, -y);
  // SidesOnly ends here, so the deciding match then has no line, no result and no cheers, whatever
  // its record holds.
  if (decides && kind_.decision == FourToOneKind::SidesOnly) return;
  if (match.lead != 0) {
    const bool away = match.lead < 0;
    const Vec middle = decides ? Vec{164, 95} : Vec{109, 52.25f};
    // The picture is drawn for a home win. With a negative lead it moves to the mirrored height
    // and is turned over: in the first two matches from 52.25 to -52.25.
    auto* line =
        place.add(make<ImageView>(decides ? "zx_line4.png" : "zx_line2.png"), middle.x, away ? -middle.y : middle.y);
    line->setScale(decides ? 0.9478673f : 0.9065421f, 1);
    line->setFlip(false, away);
    line->setName(away ? "away goes on" : "home goes on");
  }
  if (!decides || kind_.decision == FourToOneKind::Whole) {
    // The tag carries the match id to timeBkgTouch. A deciding match of the kind ResultOnly skips
    // this widget, so its result is plain text that cannot be tapped.
    auto* ground = place.add(make<ImageView>("zx_time.png"), Vec{}, 0, match.opens);
    ground->setName("open");
    if (match.opens > 0) ground->onTap(this, &CsFourToOneView::timeBkgTouch);
  }
  place.add(make<TextView>(match.result, 12.0f, match.resultColor), match.replay ? -7 : 0, 0)->setName("result");
  if (match.replay) place.add(make<ImageView>("zx_record.png"), 28.5f, 0);
  if (!kind_.cheers) return;
  // The cheers sit between the two names: 79.5 - 40 + 0.5 = 40 for the first two matches and 143 -
  // 40 = 103 for the deciding one, with the minus sign for the away side.
  const float cheerY = y - 40 + (decides ? 0 : 0.5f);
  for (const Side* side : {&match.home, &match.away}) {
    const float at = side == &match.home ? cheerY : -cheerY;
    place.add(make<ImageView>("cseu_final_img3.png"), 0, at)->setFlip(false, true);
    place.add(make<TextView>(side->cheers, 18.0f, match.cheerColor), 0, at);
  }
}

// The sign of y tells the sides apart: above 0 the label is called "home", otherwise "away". A
// side without a name keeps its icon but gets a picture instead of a label.
void CsFourToOneView::addSide(Widget& place, const Side& side, float y) {
  scaleToWidth(*place.add(make<ImageView>(side.icon), -51, y), 46);
  if (side.name.empty()) return void(place.add(make<ImageView>("zx_kong.png"), 18, y));
  auto* name = keepClear(place.add(make<TextView>(side.name, 18.0f, clubNameColor(side.uid)), 18, y));
  name->setArea({98, 0});
  name->setAlign(Align::Center);
  name->setName(y > 0 ? "home" : "away");
}

void CsFourToOneView::showWinner(const Side& winner) {
  Widget& place = *places_[kWinner - 1];
  const bool named = kind_.winner == FourToOneKind::Named;
  // The light is added before the winner's picture, to stay behind it. As each update makes a new
  // one, the stored anima_ has to be applied again.
  halo_ = place.add(make<ChampionLight>(named ? "gjeft.png" : "kfeft.png"), 0, named ? 0 : 10);
  halo_->shine(anima_);
  // Cup and Title show a fixed picture and ignore the winner; the icon and the name below are for
  // Named.
  if (kind_.winner == FourToOneKind::Cup) return void(place.add(make<ImageView>("kf_juesai.png"), 0, 10));
  if (kind_.winner == FourToOneKind::Title) return void(place.add(make<ImageView>("st_title8.png")));
  place.add(make<ImageView>("zx_win1.png"));
  scaleToWidth(*place.add(make<ImageView>(winner.icon)), 46);
  if (winner.name.empty()) return;
  place.add(make<ImageView>("zx_name.png"), 0, -29);
  keepClear(place.add(make<TextView>(winner.name, 14.0f, clubNameColor(winner.uid, colors::black)), 0, -25))
      ->setName("winner");
}

void CsFourToOneView::setAnima(bool anima) {
  // Kept for later updates too, since the next updateData replaces halo_.
  anima_ = anima;
  halo_->shine(anima);
}

void CsFourToOneView::timeBkgTouch(Widget* result) {
  // An empty opens, tested by its first character, means a replay. The pointer is read without a
  // check, so a kind must not set it to null.
  if (*kind_.opens)
    openScreen(kind_.opens, result->tag());
  else
    startCSEUFinalPvpMatch(nullptr, result->tag());
}

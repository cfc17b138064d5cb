/*
 * Draws seven ties and the winner's place on one panel, with the BracketKind deciding which parts
 * appear. The constructor creates eight lasting place widgets; updateData() empties and refills
 * them, so it can run again whenever new results arrive. In a match the masks are added last,
 * which puts them above the clubs and legs to take the taps there. A leg's picture carries its
 * match id as its tag for the replay, while a mask hands the club's uid to preview_.
 */
#include "Scenes/Leagues/Competition/EightToOneView.h"

#include "Control/GmControl.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Effects/ChampionLight.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/ServerMark.h"
#include "engine/base/text.h"

struct EightToOneView::Round {
  float slotY;  // height of the home side; the away side and its connector are mirrored
  const char* connector;
  Vec connectorPlace;
  bool badges = false;
};

namespace {

// Positions from the panel's lower left corner.
constexpr Vec kBracketPlaces[] = {{102, 548.5f}, {102, 389.5f}, {102, 230.5f}, {102, 71.5f},
                                  {242, 469},    {242, 151},    {393, 310},    {561, 310}};
constexpr Color kScoreColor{255, 207, 17};
constexpr const char* kBye = "-1";

// The lookup with an empty default tells whether the icon has a picture at all. Without one, or
// with an icon below 1, the club gets zx_un.png at the same width.
Ref<ImageView> makeFlag(int icon) {
  constexpr float kWidth = 46;
  if (icon > 0 && !GmControl::getImageNameOrDefault(formatted("%d.png", icon), "").empty())
    return makeClubIcon(icon, "icondefault.png", kWidth);
  const auto flag = make<ImageView>("zx_un.png");
  scaleToWidth(*flag, kWidth);
  return flag;
}

}  // namespace

EightToOneView::EightToOneView(const BracketKind& kind) : kind_(kind) {
  auto* panel = add(make<ImageView>("zx_panel2.png"));
  panel->setName("bracket");
  setSize(panel->size());
  // Places count from the panel's middle, so its lower left corner lies at minus half its size.
  const Vec corner = size().middle() * -1;
  if (kind.previews) panel->add(make<ImageView>("preview_tip.png"), 0, corner.y - 60);
  for (size_t at = 0; at < places_.size(); ++at) {
    places_[at] = panel->add(make<Widget>(), corner + kBracketPlaces[at]);
    places_[at]->setName(formatted("tie %d", at + 1));
  }
  // Draws the bracket without ties, so the places aren't blank before the first results.
  updateData({});
}

void EightToOneView::updateData(const Ties& ties) {
  static constexpr Round kFirst{46.5f, "zx_line1.png", {103.5f, 35.75f}, true},
      kSecond{79.5f, "zx_line2.png", {109, 52.25f}}, kFinal{159, "zx_line3.png", {118, 97}};
  // Declared outside the loop because tie refers to it for a number that the map lacks.
  const Tie none;
  for (int number = 1; Widget * place : places_) {
    const auto found = ties.find(number);
    const Tie& tie = found == ties.end() ? none : found->second;
    place->removeAll();
    if (number == kPlaces)
      showWinner(*place, tie.home);
    else
      showMatch(*place, number <= 4 ? kFirst : number <= 6 ? kSecond : kFinal, tie);
    ++number;
  }
}

void EightToOneView::showMatch(Widget& place, const Round& round, const Tie& tie) {
  addClub(place, tie.home, round.slotY);
  addLeg(place, tie, 1);
  if (kind_.twoLegs) addLeg(place, tie, 2);
  addClub(place, tie.away, -round.slotY);
  // Without a winner there is no connector at all. For the away side the same picture is turned
  // upside down below the middle: in the first round its height goes from 35.75 to -35.75.
  if (const Tie::Winner winner = kind_.winnerOf(tie); winner != Tie::Nobody) {
    const bool away = winner == Tie::Away;
    auto* line = place.add(make<ImageView>(round.connector), round.connectorPlace.x,
                           away ? -round.connectorPlace.y : round.connectorPlace.y);
    line->setFlip(false, away);
    line->setName(away ? "away goes on" : "home goes on");
  }
  if (round.badges) {
    addBadge(place, tie.home, 70);
    addBadge(place, tie.away, -24);
  }
  addMask(place, "home", tie.home.uid, round.slotY);
  addMask(place, "away", tie.away.uid, -round.slotY);
}

// A bye needs all three: a kind with byes, an empty name and the uid "-1". It then takes the place
// of both flag and name. Any other side without a name keeps its flag and gets a picture instead
// of the text.
void EightToOneView::addClub(Widget& place, const Fixture::Side& side, float y) const {
  if (kind_.byes && side.name.empty() && side.uid == kBye)
    return place.add(make<ImageView>("cup_lunkong.png"), 0, y)->setName("bye");
  place.add(makeFlag(side.icon), -40, y);
  if (side.name.empty()) return void(place.add(make<ImageView>("zx_kong.png"), 18, y));
  auto* name = keepClear(place.add(make<TextView>(side.name, 18.0f, clubNameColor(side.uid)), 18, y));
  name->setArea({72, 0});
  name->setAlign(Align::Center);
}

void EightToOneView::addLeg(Widget& place, const Tie& tie, int number) {
  const Tie::Leg& leg = number == 1 ? tie.first : tie.second;
  // A single leg sits in the middle. With two legs the factor 1 or -1 puts the first above and the
  // second below: pictures at 40 and -40, texts at 10 and -10.
  const float side = !kind_.twoLegs ? 0.0f : number == 1 ? 1.0f : -1.0f, y = 10 * side;
  auto* ground = place.add(make<ImageView>(kind_.twoLegs ? formatted("zx_time%d.png", number) : "zx_time.png"),
                           Vec{0, 40 * side}, 0, leg.matchId);
  const bool recorded = leg.matchId >= 1, replayed = recorded && kind_.replays != BracketKind::NoReplays;
  const bool scored = kind_.showsScore(leg);
  std::string text = scored ? formatted("%d:%d", leg.homeScore, leg.awayScore) : leg.date + " " + leg.time;
  // The decider is split over the two legs, the home side's part on the first and the away side's
  // on the second. With both legs 2:1 and a decider of 4:3, they read "2:1(4)" and "2:1(3)".
  if (kind_.twoLegs && recorded && tie.decider.matchId == 1)
    text += formatted("(%d)", number == 1 ? tie.decider.homeScore : tie.decider.awayScore);
  // The text moves 7 to the left to make room for the replay picture beside it.
  place.add(make<TextView>(text, 12.0f, scored ? kScoreColor : colors::green), replayed ? -7 : 0, y)
      ->setName(formatted("leg %d", number));
  if (!replayed) return;
  place.add(make<ImageView>("zx_record.png"), 28.5f, y);
  ground->onTap(this, &EightToOneView::timeBkgTouch);
}

// No badge appears without a server id or, for a kind by channel, without a channel. Server 12
// reads "A12" for the iOS channel of such a kind, otherwise "S12".
void EightToOneView::addBadge(Widget& place, const Fixture::Side& side, float y) const {
  const bool byChannel = kind_.badges == BracketKind::ByChannel;
  if (kind_.badges == BracketKind::NoBadges || side.sid < 1 || (byChannel && side.channel < 1)) return;
  place.add(make<Widget>(), -60, y)
      ->addNode(make<TipScaleItem>())
      ->setStringText(formatted(byChannel && side.channel == kIosChannel ? "A%d" : "S%d", side.sid));
}

void EightToOneView::addMask(Widget& place, const char* name, const std::string& uid, float y) {
  auto* mask = place.add(make<ImageView>("zx_mask.png"), 0, y);
  mask->setName(name);
  // The mask also keeps taps away from the pictures of the legs, which reach below it.
  mask->setTouchable(kind_.twoLegs);
  if (kind_.previews) preview_.offer(*mask, uid);
}

void EightToOneView::showWinner(Widget& place, const Fixture::Side& winner) {
  const BracketKind::Plate& plate = kind_.plate;
  // The light goes in before the picture so that it turns behind it. It needs both a name and a
  // uid, so an undecided final stays dark.
  if (kind_.celebrates && !winner.name.empty() && !winner.uid.empty())
    place.add(make<ChampionLight>(plate.effect), 0, plate.y)->shine(true);
  place.add(make<ImageView>(plate.picture), 0, plate.y)->setScale(plate.scale);
  if (plate.named) {
    place.add(makeFlag(winner.icon), 0, plate.flagY);
    if (*plate.namePlate && !winner.name.empty()) place.add(make<ImageView>(plate.namePlate), 0, -29);
    keepClear(place.add(make<TextView>(winner.name, 14.0f, clubNameColor(winner.uid, colors::black)), 0, plate.nameY));
  }
  addMask(place, "home", winner.uid, 0);
}

// The tag is the match id that addLeg() gave the picture. Cross-server matches have a replay call
// of their own.
void EightToOneView::timeBkgTouch(Widget* leg) {
  if (kind_.replays == BracketKind::CrossServer)
    startKuafuPvpMatch(nullptr, leg->tag());
  else
    startLeaguePvpMatch(nullptr, leg->tag());
}

/*
 * Draws the bracket of eight clubs into eight fixed holders that the constructor makes once.
 * updateData empties each holder and has showTie rebuild it from the record of the same number, so
 * nothing of the previous data stays behind. showTie adds clubs just for the first four matches
 * and, through addLine, the line of the winning side. Later matches show a result without clubs,
 * and number 8 carries the name of the winner instead of a match.
 */
#include "Scenes/Countries/CupCheer/CsCheerEightToOneView.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"

namespace {

// Positions of the matches, from the panel's lower left corner.
constexpr Vec kEightPlaces[] = {{71, 227},     {71, 72},      {536.5f, 227}, {536.5f, 72},
                                {174.5f, 150}, {431.5f, 150}, {304, 72},     {304, 72}};
constexpr int kFirstRound = 4, kFinal = 7, kWinner = 8;

// The matches 3, 4 and 6 are on the right side, and their lines lead to the left.
bool isRight(int number) { return number == 3 || number == 4 || number == 6; }

}  // namespace

CsCheerEightToOneView::CsCheerEightToOneView() {
  auto* panel = add(make<ImageView>("cseu_cheer_bkg7.png"));
  setSize(panel->size());
  // The places are counted from the lower left corner; taking off half of the panel's size turns
  // them into positions from its middle.
  for (int number = 1; Widget * &place : places_) {
    place = panel->add(make<Widget>(), size().middle() * -1 + kEightPlaces[number - 1]);
    place->setName(formatted("tie %d", number++));
  }
  updateData({});
}

void CsCheerEightToOneView::updateData(const Dictionary<CsCheerMatchVo>& matches) {
  for (int number = 1; number <= kWinner; ++number) {
    places_[number - 1]->removeAll();
    const CsCheerMatchVo* match = matches.at(number);
    showTie(number, match ? *match : CsCheerMatchVo(), match != nullptr);
  }
}

void CsCheerEightToOneView::showTie(int number, const CsCheerMatchVo& match, bool known) {
  Widget& place = *places_[number - 1];
  if (number == kWinner) {
    // Matches 7 and 8 share the place 304, 72, so this name, 35 up, lands on the picture that the
    // final adds at the same height.
    const std::string& name = match.getHomeName();
    keepClear(place.add(make<TextView>(name.empty() ? texts::cseurocup("finaltext1") : name, 20.0f,
                                       clubNameColor(match.getHomeUid())),
                        0, 35))
        ->setName("home");
    return;
  }
  if (number <= kFirstRound) {
    addSide(place, match.getHomeName(), match.getHomeUid(), match.getHomeIcon(), true);
    addSide(place, match.getVisitingName(), match.getVisitingUid(), match.getVisitingIcon(), false);
  }
  if (number == kFinal) place.add(make<ImageView>("cseu_final_img3.png"), 0, 35);
  // An id above 0 or kNotRecorded brings up the score, any other id the time. A played 2:1 gives
  // lead 1 and the home line; a 1:1 gives lead 0 and no line.
  const bool played = match.getMatchId() > 0 || match.getMatchId() == CsCheerMatchVo::kNotRecorded;
  const int lead = match.getHomeScore() - match.getVisitingScore();
  if (played && lead != 0 && number != kFinal) addLine(place, number, lead > 0);
  const float x = number == 5 ? -2 : number == 6 ? 2 : 0;
  place.add(make<ImageView>("cseu_time_bkg.png"), x, 0);
  const std::string time = known ? match.getMatchTime() : "00:00";
  place
      .add(make<TextView>(played ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore()) : time, 12.0f,
                          known && !played ? colors::green : Color{255, 127, 0}),
           x, 0)
      ->setName("result");
}

void CsCheerEightToOneView::addSide(Widget& place, const std::string& name, const std::string& uid, int icon,
                                    bool home) const {
  const float y = home ? 49 : -49;
  // Without a name, the uid "-1" leaves this one picture; another uid still gets a crest, with
  // zx_kong.png in place of the name.
  if (name.empty() && uid == "-1") return void(place.add(make<ImageView>("cup_lunkong.png"), 0, y));
  auto* crest =
      place.add(make<ImageView>(GmControl::getImageNameOrDefault(formatted("%d.png", icon), "zx_un.png")), -51, y);
  scaleToWidth(*crest, home ? 46 : 40);
  if (name.empty()) return void(place.add(make<ImageView>("zx_kong.png"), 17, y));
  auto* label = keepClear(place.add(make<TextView>(name, 18.0f, clubNameColor(uid)), 17, y));
  label->setArea({98, 0});
  label->setAlign(Align::Center);
  label->setName(home ? "home" : "visiting");
}

void CsCheerEightToOneView::addLine(Widget& place, int number, bool home) const {
  const bool first = number <= kFirstRound, right = isRight(number);
  const Vec at = first ? Vec{right ? -105.5f : 104, 25} : Vec{right ? -43.0f : 43, 39};
  auto* line = place.add(make<ImageView>(first ? "escu_line1.png" : "escu_line2.png"), at.x, home ? at.y : -at.y);
  // The pictures fit a home win on the left side, so they are mirrored for the right side and
  // turned over for a visiting win. If the visitors win match 3, x is 536.5 - 105.5 = 431, close
  // to match 6 at 431.5, y is -25, and both flips are on.
  line->setFlip(right, !home);
  line->setName(home ? "home goes on" : "visiting goes on");
}

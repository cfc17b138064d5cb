/*
 * Shows two matches, each with its clubs, score and replay button, below a cup for the champion.
 * init() builds everything in its undecided state, and the responses only update it. Entering the
 * screen and the clock both lead to requestJuesaiInfo(), whose callback fills the two Match
 * panels. The champion comes from the first match alone.
 */
#include "Scenes/Leagues/CrossServer/CrossServerJuesaiLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/FinalClub.h"
#include "Scenes/Common/Effects/ChampionLight.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Leagues/CrossServer/CrossServerLook.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// Positions count from the middle of the panel.
struct FinalMatchPlaces {
  const char *name, *titleKey;
  float titleY, clubY, badgeY, fontSize;
  const char* line;  // picture that marks the winner
  Vec homeLine, awayLine;
};

// The two matches differ only in these values, so one Match class builds both.
constexpr FinalMatchPlaces kFirstFinal{"first match",  "juesaitip1", 92,      50, 70, 16,
                                       "kf_line1.png", {-41, 95},    {42, 95}};
constexpr FinalMatchPlaces kSecondFinal{"second match", "juesaitip2", -78,       -118, -100, 18,
                                        "kf_line2.png", {-40, -120},  {40, -120}};

}  // namespace

// One match, built once with empty texts and then only updated. Until the first response its id is
// 0 and its replay button takes no taps.
class CrossServerJuesaiLayer::Match : public Widget {
 public:
  explicit Match(const FinalMatchPlaces& places) {
    setName(places.name);
    add(make<TextView>(texts::crossserver(places.titleKey), 18.0f), -212, places.titleY)->setAnchor(0, 0.5f);
    date_ = add(make<TextView>("", 18.0f), 212, places.titleY);
    date_->setAnchor(1, 0.5f);
    home_ = addSide(places, -131, -218, places.homeLine);
    home_.line->setName("home won");
    away_ = addSide(places, 172, 218, places.awayLine);
    away_.line->setName("away won");
    // Both sides use the same line picture, so the away side's is mirrored from left to right.
    away_.line->setFlip(true, false);
    constexpr const char* kButton = "kf_juesai_viewBt.png";
    view_ = add(make<Button>(kButton, kButton, kButton), 0, places.clubY - 2);
    view_->setName("replay");
    view_->onTap(this, &Match::viewMatch);
    view_->setTouchable(false);
    score_ = add(make<TextView>("", 24.0f), 0, places.clubY);
    score_->setName("score");
  }

  // Each side also gets its opponent, because it needs the other score to tell whether it won.
  void updateJuesaiInfo(const Fixture& match) {
    home_.show(match.home, match.away);
    away_.show(match.away, match.home);
    matchId_ = match.matchId;
    // The same check governs button and text: a match that fails it shows the "weisai" text and
    // can't be replayed.
    view_->setTouchable(hasGoal(match));
    score_->setText(hasGoal(match) ? formatted("%d:%d", match.home.score, match.away.score)
                                   : texts::crossserver("weisai"));
    date_->setText(match.date + " " + match.time);
  }

 private:
  // The widgets of one club. They belong to the match; the struct only keeps pointers for later
  // updates.
  struct Side {
    FinalClub* club;
    TipScaleItem* server;
    ImageView* line;

    void show(const Fixture::Side& side, const Fixture::Side& other) const {
      club->show(side);
      // A server id below 1 hides the badge, so the "S0" set below is not seen.
      server->setVisible(side.sid >= 1);
      server->setStringText(formatted("S%d", side.sid));
      // The comparison is strict, so at equal scores neither side has a line.
      line->setVisible(side.score > other.score);
    }
  };

  Side addSide(const FinalMatchPlaces& places, float nameX, float badgeX, Vec line) {
    const Side side{add(make<FinalClub>(FinalClub::Look{-60, places.fontSize, "default002.png"}), nameX, places.clubY),
                    addNode(make<TipScaleItem>(), badgeX, places.badgeY), add(make<ImageView>(places.line), line)};
    // Badge and line stay hidden until show() has a server id and scores to judge by.
    side.server->setVisible(false);
    side.line->setVisible(false);
    return side;
  }
  void viewMatch() { startKuafuPvpMatch(nullptr, matchId_); }

  Side home_, away_;
  Button* view_;
  TextView *score_, *date_;
  int matchId_ = 0;
};

bool CrossServerJuesaiLayer::init() {
  const Vec middle = size().middle();
  crossServer::addStageFrame(*this);
  add(GmControl::createUITitle("js"), 320, LayoutHelp::getInstance()->getMidLayoutTop() - 31);
  add(make<ImageView>("so_guild_panel6.png"), middle + Vec{0, 136});
  // Added between the panel and the cup, so that the light shines behind the cup.
  light_ = add(make<ChampionLight>(), middle + Vec{0, 161});
  add(make<ImageView>("so_guild_cup.png"), middle + Vec{0, 146});
  champion_ = add(make<TextView>(texts::crossserver("kong1"), 20.0f, Color{131, 89, 31}), middle + Vec{0, 83});
  champion_->setName("winner");
  auto* panel = add(make<ImageView>("kf_juesai_bkg.png"), middle + Vec{0, -125});
  first_ = panel->add(make<Match>(kFirstFinal));
  second_ = panel->add(make<Match>(kSecondFinal));
  // The clock gets the same request as onEnter(), so both ways end in the same callback.
  add(make<NewsClock>(Call<>(this, &CrossServerJuesaiLayer::requestJuesaiInfo), crossServer::kMatchHour));
  return true;
}

// Asking here and not in init() renews the results each time the screen is entered.
void CrossServerJuesaiLayer::onEnter() {
  SubLayer::onEnter();
  requestJuesaiInfo();
}

void CrossServerJuesaiLayer::requestJuesaiInfo() {
  model_.ask(this, &CrossServerJuesaiLayer::onJuesaiInfoCb, &CrossServerModel::getJuesaiInfo);
}

// The response must hold both matches, under the keys 1 and 2.
void CrossServerJuesaiLayer::onJuesaiInfoCb(CrossServerModel& model) {
  const Fixture first = crossServer::fixtureOf(*model.juesaiDic.at(1));
  first_->updateJuesaiInfo(first);
  second_->updateJuesaiInfo(crossServer::fixtureOf(*model.juesaiDic.at(2)));
  // A null winner means the final isn't decided: the light goes off and the name returns to the
  // "kong1" text that init() set.
  const Fixture::Side* winner = winnerOfFinal(first);
  light_->shine(winner != nullptr);
  putName(*champion_, winner ? winner->name : texts::crossserver("kong1"));
}

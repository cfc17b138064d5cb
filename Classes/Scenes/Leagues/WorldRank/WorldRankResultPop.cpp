/*
 * Lays out the result of a spar: the banner with both scores, the points, the goods and the
 * buttons. All of it is read from the model in the constructor, so afterwards the pop needs only
 * the callback that starts more spars.
 */
#include "Scenes/Leagues/WorldRank/WorldRankResultPop.h"

#include "Base/Texts.h"
#include "Model/Matches/Show/MatchModel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Matches/Show/OutcomeBanner.h"
#include "Util/Team/UserData.h"

WorldRankResultPop::WorldRankResultPop(const MatchModel& spar, Call<int> again) : again_(again) {
  setUp({.board = ""});
  const Vec middle = size().middle();
  add(make<NineSlice>("showmask.png"), middle)->setSize(size());
  add(make<OutcomeBanner>(OutcomeBanner::Side{user().getClubName(), spar.home.score},
                          OutcomeBanner::Side{spar.away.nickName, spar.away.score}),
      middle)
      ->showStars(spar.gains.stars);
  addPoints(spar.gains.points, spar.gains.activityNum);
  showGoods(*this, spar.gains.drops,
            {.first = middle + Vec{0, -203}, .width = 82, .step = 120, .centred = true, .tappable = false});
  addButtons();
}

void WorldRankResultPop::addPoints(int points, int eventFactor) {
  const std::string text = texts::matchresult("gainjifen", points) + eventBonusText(eventFactor);
  add(make<Label>(text, 20.0f), size().middle() + Vec{0, 40})->setAnchor(0.5f, 0.5f);
}

void WorldRankResultPop::addButtons() {
  constexpr int kLongestSeries = 10;
  // The number of spars travels as the button's tag, which againBtnCallback reads; the closing
  // button has no use for it and keeps 0.
  const auto put = [this](const std::string& key, float x, const Tap& tap, int spars = 0) {
    const auto button =
        GmControl::createCaptionButton(key, "me_btn001_1t.png", "me_btn001_2t.png", "me_btn001_1t.png", tap);
    button->setTouchPriority(buttonPriority());
    add(button, Vec{x, height() / 2 - 332}, 0, spars);
  };
  const Tap again(this, &WorldRankResultPop::againBtnCallback);
  // The series is capped by what getJingli() gives: 4 offers a series of 4, 25 offers 10. With 0
  // or 1 the third button is left out and the other two move to 420 and 220.
  const int series = std::min(user().teamInfo.getJingli(), kLongestSeries);
  put("queding", series > 1 ? 120 : 420, {this, &Pop::close});
  put("qiecuo", series > 1 ? 320 : 220, again, 1);
  if (series > 1) put(formatted("qiecuo%d", series), 520, again, series);
}

void WorldRankResultPop::againBtnCallback(Control* button) {
  again_(button->tag());
  close();
}

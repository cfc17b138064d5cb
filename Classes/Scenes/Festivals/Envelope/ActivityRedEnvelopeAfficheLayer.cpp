/*
 * Shows running messages about envelopes that have been taken. While the view is on screen it asks
 * for news on entering and then once a minute, and each entry of an answer is pushed to the ticker
 * as one coloured notice.
 */
#include "Scenes/Festivals/Envelope/ActivityRedEnvelopeAfficheLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Ticker.h"

// A message crosses the view in five seconds.
ActivityRedEnvelopeAfficheLayer::ActivityRedEnvelopeAfficheLayer()
    : ImageView("red_env_timebg.png"),
      strip_(add(make<TickerStrip>(size(), StripKind{.pause = 0.5f, .speed = width() / 5, .most = 11}), -width() / 2,
                 -height() / 2)) {}

void ActivityRedEnvelopeAfficheLayer::onEnter() {
  constexpr float kEvery = 60;
  ImageView::onEnter();
  // Asked for directly as well, so the first messages don't wait for the timer.
  getAffich();
  scheduleUntilExit(kEvery, &ActivityRedEnvelopeAfficheLayer::getAffich);
}

void ActivityRedEnvelopeAfficheLayer::onExit() {
  // Drops the open request first, so that a late answer doesn't push messages into a view that has
  // left the screen.
  model_.drop();
  ImageView::onExit();
}

void ActivityRedEnvelopeAfficheLayer::onGetAfficheListCb(ActivityRedEnvelopModel& model) {
  for (auto [place, news] : model.afficheDic)
    strip_->push(noticeOf({{news.getSendTeamName(), colors::orange},
                           {texts::activity("redenvepop1")},
                           {news.getGainTeamName(), colors::orange},
                           {texts::activity("redenvepop2")},
                           {std::to_string(news.getGainDiamond()), colors::yellow},
                           {texts::activity("redenvepop3")}},
                          24));
}

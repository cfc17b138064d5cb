#include "Scenes/Festivals/Envelope/ActivityRedEnvelopeAfficheLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Ticker.h"

namespace {

constexpr Color kEnvelopeTeam{255, 127, 0};

Ref<Node> envelopeNotice(const RedEnvelopAfficheVo& news) {
  const auto line = make<Panel>();
  float x = 0, height = 0;
  for (const auto& [text, color] : {std::pair{news.getSendTeamName(), kEnvelopeTeam},
                                    {texts::activity("redenvepop1"), colors::white},
                                    {news.getGainTeamName(), kEnvelopeTeam},
                                    {texts::activity("redenvepop2"), colors::white},
                                    {std::to_string(news.getGainDiamond()), colors::yellow},
                                    {texts::activity("redenvepop3"), colors::white}}) {
    auto* part = line->add(make<TextView>(text, 24.0f, color), x, 0);
    part->setAnchor(0, 0);
    x += part->width();
    height = std::max(height, part->height());
  }
  line->setSize({x, height});
  return line;
}

}  // namespace

// A view's width takes five seconds.
ActivityRedEnvelopeAfficheLayer::ActivityRedEnvelopeAfficheLayer()
    : ImageView("red_env_timebg.png"),
      strip_(add(make<TickerStrip>(size(), StripKind{.pause = 0.5f, .speed = width() / 5, .most = 11}), -width() / 2,
                 -height() / 2)) {}

void ActivityRedEnvelopeAfficheLayer::onEnter() {
  constexpr float kEvery = 60;
  ImageView::onEnter();
  getAffich();
  every(kEvery, &ActivityRedEnvelopeAfficheLayer::getAffich);
}

void ActivityRedEnvelopeAfficheLayer::onExit() {
  model_.drop();
  ImageView::onExit();
}

void ActivityRedEnvelopeAfficheLayer::onGetAfficheListCb(ActivityRedEnvelopModel& model) {
  for (auto [place, news] : model.afficheDic) strip_->push(envelopeNotice(news));
}

/*
 * Fills a list with a poster for each kind of draw, whose button opens the recruit screen with the
 * number of that kind. init builds the posters and gathers their player cards in cards_, in groups
 * of three; onEnter then makes them sway. The cards belong to the posters, so cards_ is usable
 * only while those exist.
 */
#include "Scenes/Store/StoreRecruitPanel.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Data/PlayerData.h"
#include "Scenes/Common/CardItem.h"
#include "Util/LayoutHelp.h"
#include "Util/SchedulerUtil.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kKinds = 3, kShown = 3;
// Each kind ends where the next begins: poster 1 asks for 74 and leaves out players from 86 on.
constexpr int kLeastRatings[kKinds + 1] = {62, 74, 86, 1000};  // of the players on a poster; the last: no limit
constexpr int kDay = 24 * 60 * 60;

}  // namespace

bool StoreRecruitPanel::init() {
  constexpr float kTitle = 68, kBelow = 115, kPoster = 312;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float low = layout.getOffsetBottom() + kBelow, height = layout.getMidLayoutTop() - kTitle - low;
  posters_ = add(make<ListView>(), 0, low);
  posters_->setSize(width(), height);
  // The posters share the spare height, up to 76 each: at 1086, (1086 - 936) / 3 gives 50.
  posters_->setMargin(std::clamp((height - kKinds * kPoster) / kKinds, 0.0f, 76.0f));
  for (int kind = 0; kind < kKinds; ++kind) addPoster(kind);
  return true;
}

void StoreRecruitPanel::addPoster(int kind) {
  Widget* poster = posters_->append(loadLayout("recruitPoster.json"));
  poster->get<ImageView>("icon")->load(format("recruit_poster%d.png", kind + 1));
  poster->get<TextView>("desc")->setText(StringHelp::get("home.xml", format("recruit%d_desc", kind + 1)));
  auto* go = poster->get<Button>("go");
  go->setTag(kind + 1);
  go->onTap(this, &StoreRecruitPanel::draw);
  showPlayers(*poster, kind);
}

// Other ones each day.
void StoreRecruitPanel::showPlayers(Widget& poster, int kind) {
  PlayerData::Cards all;
  PlayerData::getInstance()->getPlayerListByCommonBase(kLeastRatings[kind], all);
  std::vector<PlayerInstanceVo*> players;
  for (auto [id, player] : all)
    if (player.getCommentBase() < kLeastRatings[kind + 1]) players.push_back(&player);
  // With fewer than three candidates the poster shows none, which also keeps the remainder below
  // from dividing by zero.
  if (players.size() < kShown) return;
  const auto today = static_cast<size_t>(SchedulerUtil::getInstance()->serverTime / kDay);
  for (size_t i = 0; i < kShown; ++i) {
    auto item = make<ConfigCardItem>();
    // The start moves on by three a day, and the picks lie a third of the list apart, so they
    // differ: with 10 players on day 4, 12 + 0, 12 + 3 and 12 + 6 give places 2, 5 and 8.
    item->playerVo = *players[(today * kShown + i * players.size() / kShown) % players.size()];
    item->playerVo.setZonghe(item->playerVo.getCommentBase());
    auto card = make<CardItem>();
    card->setConfigData(item);
    card->setTouchEnabled(false);
    card->setScale(132 / card->width());
    const float place = static_cast<float>(i) - 1;
    // Makes a fan: the cards stand at 378, 470 and 562, the outer two 8 lower and behind the
    // middle one.
    cards_.push_back(poster.addNode(card, 470 + 92 * place, 196 - 8 * place * place, i == 1 ? 2 : 1));
  }
}

// The cards sway as if held in a hand.
void StoreRecruitPanel::onEnter() {
  WidgetLayer::onEnter();
  for (size_t i = 0; i < cards_.size(); ++i) {
    const float lean = 9 * (static_cast<float>(i % kShown) - 1);
    // The panel can be entered again, and a second sway must not run on top of the first.
    cards_[i]->stopActions();
    cards_[i]->setRotation(lean);
    cards_[i]->run(act::forEver(act::sequence(
        {act::easeInOut(act::rotateTo(1.6f, lean + 3), 2), act::easeInOut(act::rotateTo(1.6f, lean - 3), 2)})));
  }
}

void StoreRecruitPanel::draw(Widget* button) { openScreen("RecruitShow", button->tag()); }

/*
 * Shows the club's seasons a page at a time and turns between them. Two pages take turns: curNode_
 * holds the season on show, otherNode_ waits hidden. An arrow goes through turn to a request,
 * whose answer swaps the pages, fills the hidden one and slides the old one out; moveEndCb then
 * brings in the new one. The request made on entering fills curNode_ without a slide. A waiting
 * request or sliding_ holds back further turns.
 */
#include "Scenes/Grounds/Honour/HonourHistorySeasonLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Honour/SeasonResult.h"
#include "engine/scene/actions.h"

namespace {

// initCardInfo adds the card under the tag in card, and showStar finds it by that tag. caption and
// count name widgets of the page, the two keys name their texts.
struct Star {
  HonourSeasonInfoVo::PlayerType type;
  int card;  // tag of the player's card
  float x;   // position when both players are shown
  const char *caption, *captionKey, *count, *countKey;
};
constexpr Star kStars[] = {
    {HonourSeasonInfoVo::Scorer, 101, 160, "label_shoot", "striker", "label_shoot_num", "totleGoals"},
    {HonourSeasonInfoVo::AssistMaker, 102, 470, "label_assists", "assists", "label_assists_num", "totleAssists"}};

// Two cups share the third panel. A type without a panel gives null, and showCompetition then
// leaves the page as it is.
const char* panelOf(int competition) {
  switch (competition) {
    case HonourMatchVo::League:
      return "bg_cup1";
    case HonourMatchVo::GroupCup:
      return "bg_cup2";
    case HonourMatchVo::ChampionsCup:
    case HonourMatchVo::AllianceCup:
      return "bg_cup3";
    default:
      return nullptr;
  }
}

void showCompetition(Widget& page, const HonourMatchVo& match) {
  const char* name = panelOf(match.getType());
  if (!name) return;
  Widget* panel = page.get(name);
  panel->get<TextView>("label1")->setText(seasonResult::reached(match));
  panel->get<TextView>("label2")->setText(seasonResult::record(match));
  panel->get<TextView>("label3")->setText(match.getMatchLevel() == 0 ? texts::stadium("no_enter") : "");
  // Counts on both cups of the third panel being numbered from ChampionsCup upwards and the other
  // types below it.
  if (match.getType() < HonourMatchVo::ChampionsCup) return;
  panel->get<ImageView>("icon")->load(match.getType() == HonourMatchVo::AllianceCup ? "hh_lianmeng.png"
                                                                                    : "hh_guanjun.png");
}

void showStar(Widget& page, const Star& star, const PlayerInstanceVo* player, bool alone) {
  auto* card = page.child<CardItem>(star.card);
  auto *caption = page.get<TextView>(star.caption), *count = page.get<TextView>(star.count);
  // Card, caption and count move together: a scorer shown alone stands at 320 instead of 160.
  // Without a player they are hidden, and the return below keeps the null pointer from being read.
  for (Node* part : std::initializer_list<Node*>{card, caption, count}) {
    part->setVisible(player);
    part->setX(alone ? 320 : star.x);
  }
  if (!player) return;
  card->setConfigData(make<ConfigCardItem>(*player));
  caption->setText(texts::stadium(star.captionKey));
  count->setText(texts::stadium(star.countKey, player->getNumber()));
}

}  // namespace

bool HonourHistorySeasonLayer::init() {
  constexpr float kBar = 56;
  add(make<Sprite>("hh_bg.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  setUp("", "lssj", {.strip = true});
  auto* shine = add(make<ImageView>("hh_bg3.png"));
  shine->setPosition(320, top() - shine->height() / 2 + 4);
  addSeasonBar(top() + 7);
  Widget* root = addSheetWith(*this, "historySeason.json", {width() / 2, top() - kBar + 2});
  curNode_ = root->get("node_info_1");
  otherNode_ = root->get("node_info_2");
  otherNode_->setVisible(false);
  initCardInfo();
  return true;
}

void HonourHistorySeasonLayer::addSeasonBar(float y) {
  auto* bar = add(make<ImageView>("nzs_type_img.png"), Vec{}, 1);
  bar->setPosition(320, y - bar->height() / 2);
  const auto arrow = [&](const char* name, int look, float x, void (HonourHistorySeasonLayer::*tap)()) {
    auto* button =
        bar->add(make<Button>(formatted("hh_type%d_1t.png", look), formatted("hh_type%d_2t.png", look)), x, 0);
    button->setName(name);
    button->setZooms(false);
    button->onTap(this, tap);
  };
  arrow("earlier", 1, -212, &HonourHistorySeasonLayer::lastBtnTouchCallback);
  arrow("later", 3, 212, &HonourHistorySeasonLayer::nextBtnTouchCallback);
  seasonText_ = bar->add(make<TextView>("", 24.0f));
  seasonText_->setName("season");
}

void HonourHistorySeasonLayer::initCardInfo() {
  constexpr float kCardWidth = 245;
  for (const Star& star : kStars) {
    // Halfway between caption and count, measured on the first page and used for both: heights of
    // 300 and 260 put the card at 280.
    const float y = (curNode_->get(star.caption)->position().y + curNode_->get(star.count)->position().y) / 2;
    for (Widget* page : {curNode_, otherNode_}) {
      auto* card = page->addNode(make<CardItem>(), star.x, y, 0, star.card);
      card->setScale(kCardWidth / card->width());
      card->setVisible(false);
    }
  }
}

void HonourHistorySeasonLayer::onEnter() {
  SubLayer::onEnter();
  requestSeasonInfo(curSeason_);
}

void HonourHistorySeasonLayer::turn(int seasons) {
  if (sliding_) return;
  const int season = curSeason_ + seasons;
  if (season < 1) return void(CommonTip::show(texts::stadium("the_first_season")));
  if (season > seasonNum_) return void(CommonTip::show(texts::stadium("the_latest_season")));
  requestSeasonInfo(season);
}

void HonourHistorySeasonLayer::requestSeasonInfo(int season) {
  if (request_.waiting()) return;
  // Set after the waiting check, so that a tap during a request cannot change the season to which
  // the pending answer belongs.
  requestedSeason_ = season;
  request_.ask(this, &HonourHistorySeasonLayer::onSeasonInfoCb, &HonourModel::getSeasonInfo, season);
}

// Slides the current page out, to the right for an earlier season, and shows the new page afterwards.
void HonourHistorySeasonLayer::onSeasonInfoCb(HonourModel& model) {
  // Going from season 5 to 4 gives back = 1 and a slide to x = 700, going from 4 to 5 gives -1 and
  // -700. Zero means that the season on show was asked for again, so its page is refilled in
  // place.
  const int back = std::exchange(curSeason_, requestedSeason_) - requestedSeason_;
  if (back != 0) std::swap(curNode_, otherNode_);
  updateNodeInfo(model.seasonInfoVo);
  if (back == 0) return;
  sliding_ = true;
  otherNode_->run(act::sequence({act::moveTo(0.3f, {700.0f * static_cast<float>(back), 0}), act::delay(0.2f),
                                 act::call(this, &HonourHistorySeasonLayer::moveEndCb)}));
}

void HonourHistorySeasonLayer::moveEndCb() {
  otherNode_->setVisible(false);
  // The page may still stand 700 to one side from its own last slide, so it is moved back before
  // it is shown.
  curNode_->setPosition(0, 0);
  curNode_->setVisible(true);
  sliding_ = false;
}

void HonourHistorySeasonLayer::updateNodeInfo(const HonourSeasonInfoVo& season) {
  seasonText_->setText(texts::stadium("season_num", curSeason_));
  // A page comes back with the texts of the season it showed before, so its three panels are first
  // filled from blank matches.
  for (const int competition : {HonourMatchVo::League, HonourMatchVo::GroupCup, HonourMatchVo::ChampionsCup}) {
    HonourMatchVo notEntered;
    notEntered.setType(competition);
    showCompetition(*curNode_, notEntered);
  }
  const bool played = season.getMatchStatus() != 0;
  // Skips a cup without this club, since two cups share a panel.
  if (played)
    for (auto [place, match] : season.matchDic)
      if (match.getMatchLevel() != 0) showCompetition(*curNode_, match);

  const auto best = [&](const Star& star) { return played ? season.best(star.type) : nullptr; };
  // Gives 0, 1 or 2: 0 brings up the label below, 1 centres the single player.
  const auto stars = std::ranges::count_if(kStars, best);
  for (const Star& star : kStars) showStar(*curNode_, star, best(star), stars == 1);
  auto* none = curNode_->get<TextView>("label_des");
  none->setText(texts::stadium("no_goals_for_the_season"));
  none->setVisible(stars == 0);
}

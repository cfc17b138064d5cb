/*
 * Draws the state of a clan melee: a scrolling map of points, the figures of the user's clan and
 * of the user, and the clans' standings. The constructor loads the map and gives the clans their
 * colours; show() then redraws everything from a state and can be repeated. It also notes the
 * point to look at, but the map moves there when scrollToFocus() is called. Taps on points leave
 * through onPoint with the point's number.
 */
#include "Scenes/Clans/ClanMelee/MeleeMap.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/ClanUserData.h"
#include "engine/ui/layout.h"

MeleeMap::MeleeMap(Widget& layout, const PromoteMeleeMainVo& first)
    : layout_(layout), view_(layout.get<ScrollView>("scrollView")) {
  const Ref<Widget> panel = loadLayout("PromoteMeleeGrapPanel.json");
  view_->setInnerSize(panel->size());
  view_->add(panel, 50, 117)->setAnchor(0, 0);
  points_ = panel->get("Grap");
  // Colours count from 1, as showStandings() takes 0 for no colour. They are dealt out once, so a
  // clan keeps its colour when the ranks change.
  int colour = 0;
  for (auto [place, clan] : first.teamListDic) colours_.set(clan.getCorpsId(), make<Box<int>>(++colour));
}

void MeleeMap::show(const PromoteMeleeMainVo& state) {
  constexpr Vec kMiddle{846, 852};
  // Set before the points are drawn, because showPoint() replaces it with the user's own point if
  // there is one.
  focus_ = kMiddle;
  for (auto [number, point] : state.pointDic) showPoint(point);
  showOwnClan(state.teamInfo);
  showPlayer(state.userInfo);
  showStandings(state.teamListDic);
}

void MeleeMap::showPoint(const PromoteMeleeGrapVo& point) {
  auto* image = points_->find<ImageView>(std::to_string(point.getNumber()));
  // A point without a widget on the map is skipped.
  if (!image) return;
  const bool own = point.getIsOwn() == 1;
  // The colour is added to the point's icon number: icon 10 with colour 2 loads pm_icon_12.png.
  image->load(formatted("pm_icon_%d.png", point.getIcon() + colourOf(point.owner())));
  image->setVisible(true);
  image->setTag(point.getNumber());
  // Raises the user's point above its neighbours, so that they don't cover its name and mark.
  image->setZ(own ? 100 : 0);
  image->onTap(this, &MeleeMap::grapIconBtnCallback);
  // Removes the name and marks of the last state, which would otherwise pile up with each redraw.
  image->removeAll();
  if (own || point.isStronghold()) {
    image->add(make<ImageView>("pm_name_bg.png"), 0, -31)->setScale(0.6f, 0.8f);
    image->add(make<TextView>(point.getName(), 18.0f), 0, -31);
  }
  if (own) {
    image->add(make<ImageView>("pm_my_own.png"), 60, 43);
    focus_ = image->position();
  }
  if (point.getIsEnemy() == 1) image->add(make<ImageView>("pm_my_enemy.png"));
}

void MeleeMap::scrollToFocus() {
  // Both values are percentages, held at 0 or 100 near the edges. Heights count upwards but
  // scrolling counts from the top, so y is turned round: the middle, 846 and 852, gives about 52.9
  // across and 43.2 down.
  const float across = focus_.x <= 240 ? 0 : focus_.x >= 1290 ? 100 : focus_.x * 100 / 1600;
  const float down = focus_.y <= 300 ? 100 : focus_.y >= 1260 ? 0 : (1500 - focus_.y) * 100 / 1500;
  view_->scrollTo(Vec{across, down}, 0);
}

// Ignores taps on the transparent corners of a point's picture.
void MeleeMap::grapIconBtnCallback(Widget* point) {
  // The test uses the outline of this one picture, whichever icon the point shows.
  if (Util::alphaTouchCheck(*point, point->touchNow(), "pm_icon_10.png")) onPoint(point->tag());
}

void MeleeMap::write(const std::string& label, const std::string& text) { layout_.get<TextView>(label)->setText(text); }

void MeleeMap::showOwnClan(const PromoteMeleeTeamVo& clan) {
  write("lab_own_score", texts::clanNew("pm_own_score", clan.getScore()));
  write("lab_own_speed", texts::clanNew("pm_own_speed", clan.getPerScore()));
  write("lab_own_dot", texts::clanNew("pm_own_dot", clan.getPointNum()));
  putName(*layout_.get<TextView>("lab_own_max_name"),
          texts::clanNew("pm_own_max_name", Util::getStrBySid(clan.getTeamName(), clan.getChannel(), clan.getSid())));
}

void MeleeMap::showPlayer(const PromoteMeleeUserInfoVo& player) {
  write("lab_my_score", texts::clanNew("pm_my_score", player.getScore()));
  write("lab_my_left_count", texts::clanNew("pm_my_count", player.getNum()));
  // Holding and attacking differ in the name's text and share the durability line. Any other value
  // leaves both labels as they were.
  const int place = player.getIsOwn();
  if (place == PromoteMeleeUserInfoVo::kNowhere) {
    write("lab_my_name", texts::clanNew("pm_no_name"));
    write("lab_my_durable", "");
  } else if (place == PromoteMeleeUserInfoVo::kHolding || place == PromoteMeleeUserInfoVo::kAttacking) {
    write("lab_my_name",
          texts::clanNew(place == PromoteMeleeUserInfoVo::kHolding ? "pm_my_name" : "pm_eney_name", player.getName()));
    write("lab_my_durable", texts::clanNew("pm_my_durable", player.getDurability(), player.getTotalDurability()));
  }
}

void MeleeMap::showStandings(const Dictionary<PromoteMeleeTeamListVo>& clans) {
  constexpr int kClans = 3;
  // The layout is filled for exactly three clans; with another number the old standings stay.
  if (clans.count() != kClans) return;
  std::vector<const PromoteMeleeTeamListVo*> ranked;
  for (auto [place, clan] : clans) ranked.push_back(&clan);
  // Highest score first. Equal scores keep the dictionary's order: 50, 80, 80 ranks the second
  // clan first and the third clan second.
  std::ranges::stable_sort(ranked, std::greater(), &PromoteMeleeTeamListVo::mScore);

  int rank = 0;
  for (const PromoteMeleeTeamListVo* clan : ranked) {
    auto* icon = layout_.get<ImageView>(formatted("icon%d", ++rank));
    // A clan that wasn't in the constructor's state has no colour, and the icon then stays as it
    // is.
    if (const int colour = colourOf(clan->getCorpsId())) icon->load(formatted("pm_icon%d.png", colour));
    auto* score = layout_.get<TextView>(formatted("lab_score_%d", rank));
    score->setText(texts::clanNew("pm_score", clan->getScore()));
    const bool own = clan->getCorpsId() == ClanUserData::getInstance()->getCorpsId();
    layout_.get<ImageView>(formatted("img_score%d", rank))->load(own ? "pm_bg8.png" : "pm_bg7.png");
    if (!own) continue;
    Widget* flag = layout_.get("img_flag");
    flag->setVisible(true);
    // Needs the score's new text, as the flag stands 3 to the right of it: a score at 200 and 60
    // wide puts the flag at 263.
    flag->setPosition(score->position().x + score->width() + 3, icon->position().y);
  }
}

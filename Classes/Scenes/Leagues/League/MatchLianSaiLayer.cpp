/*
 * Shows four level panels and marks the club's own one. Entering the layer asks the server only if
 * the loaded data is old; the answer fills level_, group_, week_ and fall_, which markOwnLevel and
 * openLevel use. A status in the answer decides which of the two middle buttons is shown.
 */
#include "Scenes/Leagues/League/MatchLianSaiLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Leagues/League/LeagueAwards.h"
#include "Scenes/Leagues/League/MatchLianSaiHomeLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

bool MatchLianSaiLayer::init() {
  constexpr Vec kPlaces[] = {{133, 0}, {440, 170}, {440, 0}, {440, -170}};
  const float middle = LayoutHelp::getInstance()->getMidCenterPoint().y;
  addSeasonFrame(*this);
  season_ = add(make<PictureTextView>("", "ls_font.fnt"), 320, middle + 345);
  season_->setName("season");
  // level is raised in the name, so the lines before it must use it first: panel 1 takes picture
  // 1, kPlaces[0] and tag 1. selectCallback reads the tag back as the level.
  for (int level = 1; ImageView * &panel : panels_) {
    panel = add(make<ImageView>(formatted("ls_panel_%d.png", level)), kPlaces[level - 1] + Vec{0, middle}, 0, level);
    panel->setName(formatted("level %d", level++));
    panel->onTap(this, &MatchLianSaiLayer::selectCallback);
  }
  // This button and the next share one place. Both start hidden, and the status shows at most one:
  // 1 this one, 2 the other, anything else neither.
  notice_ = addBarButton(GmControl::createUIButton("mymatch"), "notice", 320, &MatchLianSaiLayer::zigeBtnCallback);
  mine_ = addBarButton(GmControl::createUIButton("mymatch"), "my league", 320, &MatchLianSaiLayer::myBtnCallback);
  notice_->setVisible(false);
  mine_->setVisible(false);
  addBarButton(GmControl::createImageUIButton("btn_text_jl.png"), "awards", 560,
               &MatchLianSaiLayer::jiangliBtnCallback);
  return true;
}

Button* MatchLianSaiLayer::addBarButton(const Ref<Button>& button, const char* name, float x,
                                        void (MatchLianSaiLayer::*tap)()) {
  button->setName(name);
  button->setZooms(false);
  button->onTap(this, tap);
  return add(button, Vec{x, barButtonY()}, kOverBackBar);
}

void MatchLianSaiLayer::onEnter() {
  SubLayer::onEnter();
  if (!loadedState_.isOld())
    markOwnLevel();
  else
    requestInfo();
}

void MatchLianSaiLayer::requestInfo() {
  model_.ask(this, &MatchLianSaiLayer::onLiansaiInfoCb, &LeagueModel::getLeagueInfo);
}

void MatchLianSaiLayer::onLiansaiInfoCb(LeagueModel& model) {
  constexpr int kToQualify = 1, kPlaying = 2;
  loadedState_.note();
  fall_ = model.getLeagueFall();
  level_ = model.getLeagueLevel();
  group_ = model.getLeagueGroup();
  week_ = model.getLeagueWeek();
  notice_->setVisible(model.getLeagueStatus() == kToQualify);
  mine_->setVisible(model.getLeagueStatus() == kPlaying);
  season_->setText(texts::match("leaguefall", fall_));
  markOwnLevel();
}

// Clears the panels first, so that a repeated call or a changed level doesn't leave a second mark.
void MatchLianSaiLayer::markOwnLevel() {
  for (ImageView* panel : panels_) panel->removeAll();
  // Level 0, the value before loading, and level 5, the amateur league, have no panel here.
  if (level_ < 1 || level_ > std::ssize(panels_)) return;
  ImageView& panel = *panels_[static_cast<size_t>(level_ - 1)];
  // A panel of 200 by 100 gives {-80, 30}. The mark hangs from there by its top left corner.
  const Vec place{20 - panel.width() / 2, panel.height() / 2 - 20};
  auto* mark = panel.add(make<ImageView>("ls_my.png"), place);
  mark->setName("own level");
  mark->setScale(0.5f);
  mark->setAnchor(0, 1);
  // Rises by 5 and sinks back, 0.4 seconds a turn, for as long as the mark exists.
  mark->run(act::forEver(act::sequence({act::moveTo(0.2f, place + Vec{0, 5}), act::moveTo(0.2f, place)})));
}

// group_ counts within the club's own level, so other levels open at group 1. A club in group 5 of
// level 2 gets group 5 there, but group 1 on level 3.
void MatchLianSaiLayer::openLevel(int level) {
  // The tap isn't remembered; after the answer the player has to tap again.
  if (loadedState_.isNone()) return requestInfo();  // the week and the club's group are not loaded yet
  LayerController::getInstance()->pushSubLayer(
      make<MatchLianSaiHomeLayer>(level, level == level_ ? group_ : 1, week_, fall_));
}

void MatchLianSaiLayer::zigeBtnCallback() {
  constexpr int kLeagueNotice = 105;
  ActivityPop::show(kLeagueNotice);
}

void MatchLianSaiLayer::jiangliBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<MatchLianSaiJiangLiLayer>());
}

/*
 * Plays the opening of a duel. init fills both panels from duel_ and parks them outside the
 * screen, runAni slides them in, runTitle fades the title in, and runAniEnd hands the same duel_
 * to the question page. After the timer in onEnter, the steps are chained by calls at the end of
 * their actions.
 */
#include "Scenes/Grounds/FootballClass/FootballClassPKAni.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Grounds/FootballClass/ClassClub.h"
#include "Scenes/Grounds/FootballClass/FootballClassPKLayer.h"

namespace {

constexpr float kPanelWidth = 640;

void showSide(Widget& panel, const FCMainInfoVo& side) {
  const int won = side.getSucessiveWin();
  panel.get("img_liansheng")->setVisible(won >= 1);
  panel.get<TextView>("lab_liansheng")->setText(won >= 1 ? texts::footballClass("liansheng", won) : "");
  panel.get<TextView>("lab_dan_des")->setText(side.getRankDesc());
  panel.get<TextView>("lab_star_num")->setText(side.getStar());
  panel.get<ImageView>("img_icon")->load(classClubIcon(side));
  putName(*panel.get<TextView>("lab_name"), classClubName(side));
}

}  // namespace

bool FootballClassPKAni::init() {
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -1);
  Widget* root = addLayout("FootBallClassPkAni.json", size().middle());
  top_ = root->get("panel_top");
  bottom_ = root->get("panel_bottom");
  title_ = root->get("img_title");
  showSide(*top_, duel_->own);
  showSide(*bottom_, duel_->robot);
  top_->setX(-kPanelWidth);
  bottom_->setX(kPanelWidth);
  title_->setOpacity(0);
  return true;
}

void FootballClassPKAni::onEnter() {
  ScreenPage::onEnter();
  scheduleOnce(&FootballClassPKAni::runAni, 0.1f);
}

void FootballClassPKAni::runAni() {
  // Two relative moves of half the width, so the top panel goes from -640 to -320 in 0.5 seconds
  // and on to 0 in another 0.2.
  const auto slide = [](float deltaX) {
    return std::vector{act::delay(0.1f), act::moveBy(0.5f, {deltaX, 0}), act::moveBy(0.2f, {deltaX, 0})};
  };
  top_->run(act::sequence(slide(kPanelWidth / 2)));
  auto second = slide(-kPanelWidth / 2);
  // Both slides last equally long, so the title can wait for the bottom one alone.
  second.push_back(act::call(this, &FootballClassPKAni::runTitle));
  bottom_->run(act::sequence(second));
}

void FootballClassPKAni::runTitle() {
  title_->run(act::sequence({act::fadeIn(0.5f), act::delay(1), act::call(this, &FootballClassPKAni::runAniEnd)}));
}

void FootballClassPKAni::runAniEnd() {
  // Replaced rather than pushed, so that leaving the question page does not lead back to this
  // animation.
  LayerController::getInstance()->replaceSubLayer(make<FootballClassPKLayer>(duel_));
}

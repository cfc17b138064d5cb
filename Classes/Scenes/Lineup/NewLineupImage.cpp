/*
 * Shows the team on the pitch and saves a new arrangement. On entry the view is filled from the
 * user's data and the server is asked about the bench places. Moves in the view only raise
 * LineupChanged; the player records stay as they are until the server has accepted the positions
 * sent by requestSaveLineup. Then the records are updated, the view is filled again, and
 * "jumplineup" lets the surrounding tab go on to a page that was waiting.
 */
#include "Scenes/Lineup/NewLineupImage.h"

#include "Base/StringHelp.h"
#include "Data/Club/TeamClub.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Scenes/Tutorial/NewbieHelperTouch.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kDragLesson = 5;

}  // namespace

bool NewLineupImage::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float low = bottom() - 48;
  view_ = add(make<LineupView>(), Vec{0, layout.getMidCenterPoint().y - 320}, 2);
  view_->setTiliBarEnable(true);
  view_->onChange({this, &NewLineupImage::positionChangeCallback});
  ratings_ = add(make<NewZongHeItem>(), Vec{width() / 2, top() - 34}, 3);
  constexpr float kPitch = 760, kRatings = 60;  // low windows have no room for both
  // With the top at 900 and the view at y 100, 40 is left and the ratings are hidden; a top of 930
  // leaves 70 and shows them.
  ratings_->setVisible(top() - view_->position().y - kPitch > kRatings);
  players_ = add(make<Node>(), Vec{}, 3);
  kits_ = add(make<Node>(), Vec{}, 3);
  kits_->setVisible(false);
  const Tap bench{this, &NewLineupImage::switchBench}, kits{this, &NewLineupImage::switchKits};
  // Both buttons share one spot and one callback, and one of them is visible at a time. The
  // visible one names the view that a press leads to.
  formations_ = players_->add(GmControl::createTextButton("zhenxing", bench), width() / 2, low);
  bench_ = players_->add(GmControl::createTextButton("tibu", bench), width() / 2, low);
  bench_->setVisible(false);
  kits_->add(GmControl::createTextButton("xzqy", chooseKit_), width() / 2, low);
  const Vec corner{55.5f, layout.getMidLayoutTop() - 120};
  players_->add(GmControl::createButton("zs_cloth_1t.png", "zs_cloth_2t.png", kits), corner)->setName("kits");
  kits_->add(GmControl::createButton("zs_zx_1t.png", "zs_zx_2t.png", kits), corner)->setName("heads");
  add(GmControl::createImageButton("btn_text_bczr.png", {this, &NewLineupImage::requestSaveLineup}), 560, low)
      ->setName("save lineup");
  return true;
}

void NewLineupImage::onEnter() {
  ScreenPage::onEnter();
  observe("newhelper", &NewLineupImage::newHelperCallback);
  observe("formationChanged", &NewLineupImage::positionChangeCallback);
  updateLineupView();
  status_.send(this, &NewLineupImage::onSubPositionCb, &SubPosModel::getSubPosStatusList);
}

void NewLineupImage::onSubPositionCb(SubPosModel& model) {
  if (CommonTip::showFailure(model)) return;
  // NewLineupList holds a reference to this dictionary, so it is assigned in place and the list
  // sees the new places too.
  places = model.alternateDic;
  view_->setDataTibu(places, user().playerBattleDic, model.getCardStatus());
  goOnWithLesson();
}

void NewLineupImage::updateLineupView() {
  // Must come before the view is filled, which reads playerBattleDic.
  user().updatePlayerBattleDic();
  user().calcBattleZhanli();
  view_->setDataWithArrayAndFormationId(user().playerBattleDic, user().teamInfo.getformationId());
  view_->setClothIcon(user().teamInfo.getClub(), user().clothInfo.getDebrisId());
  ratings_->refreshZongHe(user().getZongheQianchang(), user().getZongheZhongchang(), user().getZongheHouchang());
  ratings_->refreshValue(user().honorRoom, 0);
  ratings_->setWoundState(user().getTeamWound());
  // Lowered at the end, so that a change reported while the view is being filled would not count
  // as an unsaved move.
  setLineupChanged(false);
}

void NewLineupImage::goOnWithLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  const float top = LayoutHelp::getInstance()->getMidLayoutTop();
  const Vec bench = view_->position() + Vec{57.5f, -70};
  // The x of 320 is that of the middle tab in NewLineupLayer, which opens the list of players.
  if (guide.checkCurHelper(4)) guide.checkHelpStep(4, 2, {320, top - 30});
  if (guide.checkCurHelper(kDragLesson)) guide.checkHelpStep(kDragLesson, 2, bench);
  if (guide.checkCurHelper(31)) guide.checkHelpStep(31, 1, bench);
}

void NewLineupImage::newHelperCallback(Object*) {
  // The object sent along is ignored; what counts is whether the drag lesson is the current one.
  if (!NewbieHelper::getInstance()->checkCurHelper(kDragLesson)) return;
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(user().teamInfo.getClub(), club);
  NewbieHelperTouch::show(club.getPosition(), view_);
}

void NewLineupImage::switchBench() {
  // Read before the buttons change: if the bench button was the visible one, the press turns the
  // bench on, otherwise off.
  const bool bench = bench_->isVisible();
  bench_->setVisible(!bench);
  formations_->setVisible(bench);
  view_->setTibuStatus(bench);
}

void NewLineupImage::switchKits() {
  const bool kits = !kits_->isVisible();
  view_->setClothStatus(kits);
  kits_->setVisible(kits);
  players_->setVisible(!kits);
}

void NewLineupImage::requestSaveLineup() {
  Dictionary<Box<long long>> positions;
  for (const auto& [position, player] : view_->getPositions()) positions.set(position, make<Box<long long>>(player));
  // Without any position nothing is sent, and LineupChanged stays as it is.
  if (positions.count() > 0)
    save_.send(this, &NewLineupImage::onRequestSaveLineupCb, &LineupListModel::getModifyLineup, view_->getFormationId(),
               positions);
}

void NewLineupImage::onRequestSaveLineupCb(LineupListModel& model) {
  // After a failure the arrangement stays on the pitch and still counts as unsaved, so saving can
  // be tried again.
  if (CommonTip::showFailure(model)) return;
  user().teamInfo.setformationId(view_->getFormationId());
  // Carries the positions from the view over to the player records; an id without a record is
  // skipped.
  for (const auto& [position, id] : view_->getPositions())
    if (PlayerInstanceVo* player = user().playerDic.at(id)) player->setPosition(position);
  // The positions have just changed, so the flag is raised before updateLineupView refreshes
  // playerBattleDic.
  user().setPlayerBattleSyncFlag(1);
  user().updatePlayersZhanli();
  updateLineupView();
  CommonTip::show(StringHelp::get("lineup.xml", "saveOk2"));
  NewbieHelper::getInstance()->checkSubHelpStep(kDragLesson, 5, NewbieHelper::backButton());
  // Comes last, because the tab may leave this page in answer; by then the records are updated and
  // LineupChanged is down.
  notifications::post("jumplineup");
}

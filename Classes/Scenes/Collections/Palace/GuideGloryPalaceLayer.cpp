/*
 * Shows the clubs on a carousel and opens the screens for the club in front, the lent cards, the
 * players and the collection. items_ and the carousel use the same indexes, and selected_ is the
 * club in front. The carousel sets it on coming to rest, and markHomeTeam sets it when it is
 * empty. updateFetterView derives the dimming, the pulse, the name and the switch button from it.
 * On entry, loadedState_ decides whether to ask for the clubs again, and updateZhanli_ whether to
 * calculate the power again.
 */
#include "Scenes/Collections/Palace/GuideGloryPalaceLayer.h"

#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Scenes/Collections/Collection/PlayerActiveLayer.h"
#include "Scenes/Collections/Palace/GuideGloryActionLayer.h"
#include "Scenes/Collections/Palace/GuideGloryAidPop.h"
#include "Scenes/Collections/Palace/GuideGloryPlayerLayer.h"
#include "Scenes/Collections/Palace/PalaceParts.h"
#include "Scenes/Collections/Palace/PalacePops.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Carousel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kPalaceRule = 130;
constexpr int kArrowBefore = 100, kArrowNext = 101;
constexpr CarouselKind kPalaceClubs{
    .track = CarouselKind::Ring, .area = {640, 280}, .step = 210, .smallest = 0.4f, .reach = 420};

// The palace needs no argument, so the number is ignored.
const Door palaceDoor{"GuideGloryPalaceLayer", [](int) { return make<GuideGloryPalaceLayer>(); }};

}  // namespace

bool GuideGloryPalaceLayer::init() {
  add(make<Sprite>("palace_bg.jpg"), size().middle(), -2);
  addBar();
  addCarousel();
  clubName_ = add(make<ImageView>(), 320, height() / 2 - 50);
  clubName_->setName("club name");
  switch_ = add(make<Button>("palace_switch.png", "palace_switch.png", "palace_switch1.png"), 320, height() / 2 - 100);
  switch_->setName("switch");
  switch_->onTap(this, &GuideGloryPalaceLayer::switchBtnCallback);
  const float low = LayoutHelp::getInstance()->getMidLayoutBottom() + 140;
  addButton("aid", "palace_aid01.png", "palace_aid02.png", {120, low})
      ->onTap(this, &GuideGloryPalaceLayer::myAidBtnCallback);
  addButton("players", "palace_guide01.png", "palace_guide02.png", {520, low})
      ->onTap(this, &GuideGloryPalaceLayer::guideBtnCallback);
  // No club is loaded yet, so this hides the club's name and the switch button until the answer
  // arrives.
  updateFetterView();
  return true;
}

void GuideGloryPalaceLayer::addBar() {
  const float line = barButtonY();
  addBackBar(*this, 1);
  add(CommonRulePop::button(kPalaceRule), Vec{560, line}, 2);
  Control* collection =
      add(GmControl::createTextButton("rysj", {this, &GuideGloryPalaceLayer::chooseBtnCallback}), Vec{320, line}, 2);
  collectionTip_ = collection->add(make<TipItem>(1), Vec{collection->width() - 20, collection->height() - 20}, 2);
}

void GuideGloryPalaceLayer::addCarousel() {
  const float line = height() / 2 + 130;
  carousel_ = add(make<Carousel>(kPalaceClubs), 320, line);
  carousel_->onRest = {this, &GuideGloryPalaceLayer::updateItemInfo};
  carousel_->onTap = {this, &GuideGloryPalaceLayer::clubBtnCallback};
  // The pulse stops while the carousel moves. updateItemInfo starts it again, through
  // updateFetterView, for the club that comes to rest in front.
  carousel_->onMove = {this, &GuideGloryPalaceLayer::stopPulse};
  for (const int tag : {kArrowBefore, kArrowNext}) {
    const bool next = tag == kArrowNext;
    Control* arrow = add(GmControl::createButton("abus_arrow1.png", "abus_arrow2.png", "",
                                                 {this, &GuideGloryPalaceLayer::arrowBtnCallback}, touchlevel::kFront),
                         Vec{next ? 600.0f : 40.0f, line}, 2000, tag);
    // The negative horizontal scale mirrors the picture, so one picture serves for both
    // directions.
    arrow->setScale(next ? 0.7f : -0.7f, 0.7f);
    arrow->setName(next ? "next" : "before");
  }
}

Button* GuideGloryPalaceLayer::addButton(const char* name, const char* normal, const char* pressed, Vec place) {
  Button* button = add(make<Button>(normal, pressed), place);
  button->setName(name);
  return button;
}

void GuideGloryPalaceLayer::onEnter() {
  SubLayer::onEnter();
  if (loadedState_.isOld())
    request_.ask(this, &GuideGloryPalaceLayer::onGetMainInfoCb, &GuideGloryPalaceModel::getGloryPalaceMainInfo);
  else
    updateFetterView();
  collectionTip_->setShown(TipUtil::getInstance()->getPlayerAchieveTip() > 0);
  if (!updateZhanli_) return;
  progress_ = GmProgressHUD::show("Loading");
  // The calculation blocks this thread, so the short delay lets the loading sign be drawn first.
  scheduleOnce(&GuideGloryPalaceLayer::laterUpdateZhanli, 0.1f);
}

void GuideGloryPalaceLayer::onExit() {
  if (progress_) laterUpdateZhanli();  // at once, since the timer pauses off stage and the loading sign would stay
  SubLayer::onExit();
}

void GuideGloryPalaceLayer::laterUpdateZhanli() {
  // progress_ also marks that the work is still to be done. If onExit has already done it, a timer
  // that fires later finds the field empty and stops here.
  if (!progress_) return;
  updateZhanli_ = false;
  user().calePlayerCollectAddZhanli();
  clubChanged();
  std::exchange(progress_, {})->hide();
}

// Returns 0 if no club is selected.
int GuideGloryPalaceLayer::frontClubId() const { return selected_ ? items_[*selected_]->club().getClubId() : 0; }

void GuideGloryPalaceLayer::onGetMainInfoCb(GuideGloryPalaceModel& model) {
  loadedState_.note();
  items_.clear();
  bool anyTip = false;
  for (auto [place, club] : model.clubDic) {
    // The item refers to the model's own record, so the home flag that markHomeTeam sets is
    // written into the model too.
    items_.push_back(make<GuideGloryItem>(Ref(&club)));
    anyTip |= club.getBackTips() != 0;
  }
  TipUtil::getInstance()->setGuideGloryPalaceTip(anyTip);
  // A shorter list can leave the old index past the end: index 5 with 4 clubs is dropped, and
  // markHomeTeam then selects anew. An index that still fits is kept, so the user stays at the
  // same place. An empty optional compares as less than any number and is left alone.
  if (selected_ >= items_.size()) selected_.reset();
  markHomeTeam(model.getMainClubId());
  // Comes after markHomeTeam, which may have just chosen the club to start with.
  carousel_->setItems({items_.begin(), items_.end()}, selected_.value_or(0));
  updateFetterView();
}

// If no club is selected, selects the home team or, without one, the first club.
void GuideGloryPalaceLayer::markHomeTeam(int clubId) {
  homeClubId_ = clubId;
  for (size_t index = 0; index < items_.size(); ++index) {
    GuideGloryItemVo& club = items_[index]->club();
    // Written for each club and not just the new one, so that the former home team loses its flag.
    club.setHomeTeam(club.getClubId() == clubId);
    items_[index]->updateView();
    if (club.getHomeTeam() && !selected_) selected_ = index;
  }
  if (!selected_ && !items_.empty()) selected_ = 0;
}

void GuideGloryPalaceLayer::updateItemInfo(size_t index) {
  selected_ = index;
  updateFetterView();
}

void GuideGloryPalaceLayer::updateFetterView() {
  for (size_t index = 0; index < items_.size(); ++index) items_[index]->setDark(index != selected_);
  const int club = frontClubId();
  clubName_->setVisible(bool(selected_));
  if (selected_) {
    items_[*selected_]->playScaleAni();
    clubName_->load(palace::namePicture(club));
  }
  // Only the user's own club and the two fixed ones can become the home team, so for other clubs
  // the button is hidden.
  const bool mayBeHome = selected_ && (club == user().teamInfo.getIcon() || club == palace::kSecondHomeClub ||
                                       club == palace::kThirdHomeClub);
  switch_->setVisible(mayBeHome);
  // The present home team keeps a visible but disabled button: with 20890 as home team and in
  // front, the button shows and can't be tapped.
  switch_->setEnabled(mayBeHome && club != homeClubId_);
}

void GuideGloryPalaceLayer::stopPulse() {
  for (const Ref<GuideGloryItem>& item : items_) item->stopActions();
}

void GuideGloryPalaceLayer::arrowBtnCallback(Control* arrow) { carousel_->turn(arrow->tag() == kArrowNext ? 1 : -1); }

void GuideGloryPalaceLayer::clubBtnCallback(size_t index) {
  // Opens only the club in front; a tap on another one has no effect here.
  if (index != selected_) return;
  // Marks the shown clubs as possibly out of date, so that onEnter can load them again on the way
  // back.
  loadedState_.doubt();
  LayerController::getInstance()->pushSubLayer(make<GuideGloryActionLayer>(items_[index]->club()));
}

void GuideGloryPalaceLayer::switchBtnCallback() {
  // The button is only visible with a club selected, so the id isn't 0 here.
  Pop::show<GuideGloryHomeTeamPop>(frontClubId(), Call<int>(this, &GuideGloryPalaceLayer::chooseHeamTeam));
}

void GuideGloryPalaceLayer::chooseHeamTeam(int clubId) {
  if (clubId == homeClubId_) return;
  request_.ask(this, &GuideGloryPalaceLayer::onChooseHeamTeamCb, &GuideGloryPalaceModel::chooseHomeTeam, clubId);
}

void GuideGloryPalaceLayer::onChooseHeamTeamCb(GuideGloryPalaceModel& model) {
  // markHomeTeam only selects a club if none is selected. Without this reset, the old selection
  // would stay and the carousel wouldn't glide to the new home team.
  selected_.reset();
  markHomeTeam(model.getMainClubId());
  // Bonuses are stored by goal, so this passes the record's getId and not getClubId, by which
  // markHomeTeam finds the team.
  for (const auto& item : items_)
    if (item->club().getHomeTeam()) palace::moveHomeBonus(item->club().getId());
  carousel_->glideTo(selected_.value_or(0));
  CommonTip::show(texts::guide("glory_homeTeamTip"));
}

void GuideGloryPalaceLayer::myAidBtnCallback() { Pop::over(this, make<GuideGloryAidPop>(), 3000); }

void GuideGloryPalaceLayer::guideBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<GuideGloryPlayerLayer>());
}

// The call given to the collection screen only sets a flag. The power is calculated once, in the
// next onEnter, however many times the flag was set.
void GuideGloryPalaceLayer::chooseBtnCallback() {
  LayerController::getInstance()->pushSubLayer(
      make<PlayerActiveLayer>(Call<Object*>(this, &GuideGloryPalaceLayer::activeCallback)));
}

/*
 * Lets the user pick a level from a carousel of cards, then challenge it or sweep it for diamonds.
 * Each entry requests the state: if a match is in progress its screen replaces this one, else
 * home_ is replaced and the cards and texts are rebuilt from it. Taps, flicks and arrows all end
 * in updateLevelInfo(), which alone sets front_ and selected_. The buttons send the id of
 * selected_, so it must follow what the carousel shows.
 */
#include "Scenes/Matches/Fierce/FierceLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/Carousel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Fierce/FierceLevelItem.h"
#include "Scenes/Matches/Fierce/FierceMatchLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr CarouselKind kFierceLevels{.track = CarouselKind::Ellipse,
                                     .area = {550, 523},
                                     .radii = {275, 2},
                                     .smallest = 0.7f,
                                     .reach = 550,
                                     .glide = 0.1f,
                                     .flicks = true};
constexpr Color kFierceYellow{234, 255, 0};

const Door fierceDoor{"FierceLayer", [](int) { return make<FierceLayer>(); }};

// Returns the y of a point at this distance from the top, measured in a window that is 20 points taller.
float fromTop(float depth) {
  // With a window height of 960 and no offset, a depth of 165 gives 960 + 20 - 165 = 815.
  const LayoutHelp& area = *LayoutHelp::getInstance();
  return area.getWinHeight() + 20 - depth - area.getOffsetTop();
}

}  // namespace

bool FierceLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  awards_.addTo(*this, 80);
  add(make<Sprite>("fierce_title.png"), width() / 2, fromTop(165));
  addTime();
  addPanel();
  const float bar = area.getOffsetBottom();
  challenge_ =
      add(GmControl::createTextButton("tiaozhan", {this, &FierceLayer::tiaozhanBtnCallback}), Vec{320, bar + 32}, 10);
  add(GmControl::createImageButton("btn_text_fcsd.png", {this, &FierceLayer::saodangBtnCallback}), Vec{560, bar + 32},
      10)
      ->setName("sweep");
  addBackBar(*this, 0);

  addLevels();
  // Comes last because it writes to the labels, the challenge button and the awards dot made
  // above. home_ still has its initial values here, and enterCb() calls this again with the loaded
  // ones.
  updateOtherInfo();
  return true;
}

// In a low window the level cards shrink, so that they don't cover the level's text.
void FierceLayer::addLevels() {
  constexpr float kCards = 420;
  // The room lies between the panel side below and the time line above. With a room of 336 the
  // cards are scaled to 336 / 420 = 0.8 and centred in it, 168 above foot.
  const float foot = LayoutHelp::getInstance()->getMidLayoutBottom() + 285, room = fromTop(260) - foot;
  const bool low = room < kCards;
  levels_ = add(make<Carousel>(kFierceLevels), Vec{width() / 2, low ? foot + room / 2 : fromTop(508)}, 10);
  if (low) levels_->setScale(room / kCards);
  levels_->onMove = {this, &FierceLayer::followLevels};
  levels_->onTap = {this, &FierceLayer::chooseLevel};
  const auto addArrow = [this](const char* name, float x, float side, const Tap& tap) {
    auto* arrow = add(GmControl::createButton("fierce_arrow1.png", "fierce_arrow2.png", "", tap, touchlevel::kFront),
                      levels_->position() + Vec{x, 0}, 11);
    arrow->setName(name);
    // A side of -1 mirrors the picture, so that one image serves both arrows.
    arrow->setScale(side, 1);
  };
  // The arrows stand 265 to either side of the carousel's centre, 10 inside its radius of 275.
  addArrow("left arrow", 10 - kFierceLevels.radii.x, -1, {this, &FierceLayer::nextLevel});
  addArrow("right arrow", kFierceLevels.radii.x - 10, 1, {this, &FierceLayer::previousLevel});
}

void FierceLayer::addTime() {
  add(make<Sprite>("cr_time_bg.png"), width() / 2, fromTop(228))->setScale(1.7f, 1);
  // The x of both labels is provisional: updateOtherInfo() centres the pair when the width of the
  // time is known.
  timeTitle_ = addText(*this, texts::match("fierce_time"), {170, fromTop(228)});
  time_ = addText(*this, "", {170, fromTop(228)}, {.color = kFierceYellow});
}

void FierceLayer::addPanel() {
  constexpr float kWide = 550;
  Node& panel =
      *add(make<Sprite>("fierce_bg1.png"), width() / 2, LayoutHelp::getInstance()->getMidLayoutBottom() + 190);
  const Vec middle = panel.size().middle();
  panel.add(make<Sprite>("fierce_bg2.png"), middle);
  const auto addLines = [&](const std::string& text, float y) {
    auto* lines = panel.add(make<Label>(text, 20.0f, Size{kWide, 0}, Align::Left), middle + Vec{-kWide / 2, y});
    // The top left corner is the fixed point, so a text with more lines grows downwards.
    lines->setAnchor(0, 1);
    return lines;
  };
  about_ = addLines(texts::match("fierce_des"), 85);
  condition_ = addLines("", -55);
  addText(panel, texts::match("fierce_tiaozhanLab"), middle + Vec{35, -122}, {.anchor = 1});
  count_ = addText(panel, "", middle + Vec{37, -122}, {.color = kFierceYellow});
  count_->setName("levels left");
  addText(panel, texts::match("fierce_saodang_tip"), middle + Vec{0, -165}, {.anchor = 0.5f});
  sweepPrice_ = panel.add(make<LabelCoin>("", 20.0f, Currency::Diamond), middle + Vec{0, -165});
  sweepPrice_->setName("sweep price");
}

void FierceLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("fierce_bg.jpg");
  // Requested on each entry and not in init(), so that a return to this screen also shows the
  // current state.
  model_.ask(this, &FierceLayer::enterCb, &FierceModel::homeInfo);
}

void FierceLayer::enterCb(FierceModel& model) {
  // The match screen gets its own copy of the state just loaded, which spares it a second request.
  if (model.home.getMatchStatus() == 1)
    return LayerController::getInstance()->replaceSubLayer(make<FierceMatchLayer>(make<FierceHomeVo>(model.home)));
  home_ = model.home;
  initLevelPane();
  updateOtherInfo();
}

void FierceLayer::initLevelPane() {
  std::vector<Ref<Node>> cards;
  for (auto [place, level] : home_.levelDic) cards.push_back(make<FierceLevelItem>(level));
  // The front index is read before the cards are replaced, so that a reload keeps the user's
  // place. updateLevelInfo() then takes selected_ from the new home_, or the texts and the status
  // checked for a sweep would be those of the old list.
  const size_t front = levels_->front();
  levels_->setItems(std::move(cards), front);
  updateLevelInfo(levels_->front());
}

void FierceLayer::updateLevelInfo(size_t index) {
  const FierceLevelVo* level = home_.levelDic.at(static_cast<int>(index));
  // With an empty list or an index past its end, the former selection and texts stay.
  if (!level) return;
  front_ = index;
  selected_ = *level;
  about_->setText(level->getDesc());
  condition_->setText(texts::match("fierce_condition", level->getPreDesc()));
}

void FierceLayer::updateOtherInfo() {
  count_->setText(texts::match("fierce_count", home_.getCount(), home_.getMaxCount()));
  awards_.setReady(home_.getAwardStatus() == 1);
  time_->setText(home_.getActivityTime());
  // Centres title and time as one line with a gap of 2, so both texts must be set first. With
  // widths of 100 and 200 around a middle of 320, the title starts at 320 - 150 - 1 = 169 and the
  // time ends at 471.
  timeTitle_->setX(width() / 2 - (timeTitle_->width() + time_->width()) / 2 - 1);
  putBehind(*time_, *timeTitle_, 2);
  challenge_->setEnabled(home_.getCount() > 0);
  sweepPrice_->setText(std::to_string(home_.getCostDiamond()));
  sweepPrice_->setX(sweepPrice_->parent()->width() / 2 + 240 - sweepPrice_->width() / 2);  // centred above the button
  // A sweep without a price shows no coin label.
  sweepPrice_->setVisible(home_.getCostDiamond() > 0);
}

// Selects the level at once, while its card is still moving to the front.
void FierceLayer::chooseLevel(size_t index) {
  levels_->glideTo(index);
  updateLevelInfo(index);
}

// The cards move in the direction of the arrow.
void FierceLayer::turnLevels(int places) {
  const int count = static_cast<int>(levels_->count());
  // Adding count keeps the remainder from being negative: with 6 levels, one step back from index
  // 0 gives (0 - 1 + 6) % 6 = 5, and one step on from 5 gives 0. The check for an empty carousel
  // prevents a division by zero.
  if (count > 0) chooseLevel(static_cast<size_t>((static_cast<int>(front_) + places + count) % count));
}

// A flick also selects its level at once, while the cards are still moving.
void FierceLayer::followLevels() {
  // The comparison avoids rewriting the texts while the goal is still the selected level.
  if (levels_->goal() != front_) updateLevelInfo(levels_->goal());
}

void FierceLayer::tiaozhanBtnCallback() {
  model_.ask(this, &FierceLayer::selectLevelCb, &FierceModel::selectLevel, selected_.getId());
}

// No state is passed on here, so the match screen loads it on entry.
void FierceLayer::selectLevelCb() { LayerController::getInstance()->replaceSubLayer(make<FierceMatchLayer>()); }

void FierceLayer::saodangBtnCallback() {
  // The checks run from attempts left to level finished to diamonds, and the first that fails ends
  // the tap. Only a tap that passes all three is sent.
  if (home_.getCount() < 1) return void(CommonTip::show(texts::match("fierce_tiaozhan_tip5")));
  if (selected_.getFinishStatus() != 1) return void(CommonTip::show(texts::match("fierce_saodang_tip")));
  if (!affordsDiamonds(home_.getCostDiamond(), OutOfMoneyPop::Matches)) return;
  model_.ask(this, &FierceLayer::saodangCb, &FierceModel::saodang, selected_.getId());
}

void FierceLayer::saodangCb(FierceModel& model) {
  // Only the count and the award status are taken from the response, so the levels, the cards and
  // the selection stay as they are.
  home_.setCount(model.home.getCount());
  home_.setAwardStatus(model.home.getAwardStatus());
  gainAndShow(model.rewardDic);
  updateOtherInfo();
}

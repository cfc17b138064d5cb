/*
 * Draws the level-up page and carries out the level-up. fill() creates the nodes once, and
 * redraw() sets them for one of three states: no piece, a piece that can grow, or a piece at its
 * level cap. A button sends its tag as the number of levels, and the reply handler writes the new
 * level into the user's data before it shows the piece again. The prices stored by redraw() are
 * what updateTotalCoin() compares with the balance, so redraw() calls it last.
 */
#include "Scenes/Equipment/Equip/EquipPanel.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Records/LevelCap.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Equipment/Equip/EquipGrowth.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr Color kAffordable{0, 255, 168};
constexpr float kLevelSignX = 125, kLevelDigitsX = 150, kPresentRowsX = 136;

}  // namespace

void EquipPanel::fill() {
  const Vec barPlace{320, below(555)};
  track_ = sheet_->add(make<Sprite>("progress005_bg.png"), barPlace);
  bar_ = sheet_->add(make<ProgressBar>(make<Sprite>("progress005.png")), barPlace);
  maxMark_ = sheet_->add(make<Sprite>("lvlmax.png"), barPlace);
  maxMark_->setName("max level");
  level_ = addLevel("level", kLevelSignX, kLevelDigitsX);
  nextLevel_ = addLevel("next level", 493, 517);
  now_ = addColumn(*sheet_, "attribute", {kPresentRowsX, below(593)}, 30);
  next_ = addColumn(*sheet_, "next attribute", {505, below(593)}, 30);
  offers_ = {addOffer(1, "rl_btn_", 165), addOffer(5, "re_btn_", 475)};
  const Label* caption = addText(*sheet_, texts::equip("curCoin"), {5, below(935)});
  // The amount is placed by the caption's width, which depends on the text.
  coins_ = addCoins(*sheet_, "coins", {caption->width() + 8, below(935)});
  coins_->setColor(kAffordable);
}

EquipPanel::Level EquipPanel::addLevel(const char* name, float signX, float digitsX) {
  const Level level{sheet_->add(make<Sprite>("lv004.png"), signX, below(525)),
                    sheet_->add(make<AtlasLabel>("0", "num004.png", 41.0f, 56.0f), digitsX, below(525))};
  level.digits->setScale(0.5f);
  // Anchored at the left, the digits begin at the same x however many there are.
  level.digits->setAnchor(0, 0.5f);
  level.digits->setName(name);
  return level;
}

EquipPanel::Offer EquipPanel::addOffer(int levels, const std::string& picture, float x) {
  // The key, "up1ji" or "up5ji", names the button and also finds its caption.
  const std::string key = formatted("up%dji", levels);
  // The last argument is the tag. redraw() computes the price from it and equipUpgradeCallback()
  // sends it, so both use the same number of levels.
  auto* button = sheet_->add(GmControl::createButton(picture + "1t.png", picture + "2t.png", picture + "3t.png",
                                                     {this, &EquipPanel::equipUpgradeCallback}),
                             Vec{x, below(755)}, 0, levels);
  button->setName(key);
  button->add(make<Label>(texts::equip(key), 25.0f), button->size().middle(), 1);
  return {button, addCoins(*sheet_, (key + " price").c_str(), {x, below(805)})};
}

void EquipPanel::onEnter() {
  EquipGrowthPage::onEnter();
  updateTotalCoin();
}

void EquipPanel::autoOnEnter() {
  NewbieHelper::getInstance()->checkHelpStep(lesson::kEquipGrowth, 2, {480, below(34)});
}

bool EquipPanel::suits(const EquipmentInstanceVo& piece) const {
  // This matches the condition of the kLevelUp list. A piece with no star is refused before its
  // cap is looked up.
  return piece.getStar() > 0 && piece.getLevel() < levelCap(piece.getStar());
}

void EquipPanel::redraw() {
  const EquipmentInstanceVo* shown = piece();
  // Without a piece both are false, so neither the maximum mark nor a price appears.
  const bool atCap = shown && shown->getLevel() >= levelCap(shown->getStar()), grows = shown && !atCap;
  level_.digits->setText(std::to_string(shown ? shown->getLevel() : 0));
  // At the cap this number is one too high, but showMaxLevel() hides it.
  nextLevel_.digits->setText(std::to_string(shown ? shown->getLevel() + 1 : 0));
  if (shown)
    showAttributes(*shown, shown->getStar(), shown->getLevel() + 1);
  else
    now_.setVisible(false);
  if (!grows) next_.setVisible(false);
  showMaxLevel(atCap);
  for (Offer& offer : offers_) {
    offer.coins = grows ? levelUpCoins(*shown, offer.button->tag()) : 0;
    offer.button->setEnabled(grows);
    offer.price->setVisible(grows);
    offer.price->setText(std::to_string(offer.coins));
    // The label is centred under its button, so its text must be set first. With the button at 165
    // and a label 60 wide, x is 135.
    offer.price->setPosition(offer.button->position().x - offer.price->width() / 2, below(805));
  }
  updateTotalCoin();
}

// At the cap there is no next level to compare with, so the present values move to the middle and
// the right side and the bar are hidden. Passing false restores the places from fill().
void EquipPanel::showMaxLevel(bool reached) {
  level_.sign->setPosition(reached ? 290 : kLevelSignX, below(525));
  level_.digits->setPosition(reached ? 320 : kLevelDigitsX, below(525));
  now_.moveTo(reached ? 320 : kPresentRowsX);
  maxMark_->setVisible(reached);
  for (Node* part : std::initializer_list<Node*>{nextLevel_.sign, nextLevel_.digits, track_, bar_})
    part->setVisible(!reached);
}

void EquipPanel::updateTotalCoin() {
  const long long coins = user().teamInfo.getCoin();
  coins_->setText(std::to_string(coins));
  // A balance equal to the price is enough: 500 coins against a price of 500 keeps the normal
  // colour.
  for (const Offer& offer : offers_) offer.price->setColor(coins < offer.coins ? colors::red : kAffordable);
}

// The server checks coins and level cap, so the button for five levels requests five even if fewer are left.
void EquipPanel::equipUpgradeCallback(Control* button) {
  if (!checkChosen() || request_.waiting()) return;
  // Another piece may be chosen before the reply comes, so the id that was sent is kept apart from
  // equipId_.
  requestedId_ = equipId_;
  request_.send(this, &EquipPanel::onEquipLevelupCb, &EquipmentModel::equipmentLevelup, button->tag(), requestedId_);
}

void EquipPanel::onEquipLevelupCb(EquipmentModel& model) {
  // This code has its own pop, so it is handled before the general failure message.
  if (model.getCode() == code::kNoCoins)
    return void(OutOfMoneyPop::show(code::kNoCoins, model.getMsg(), OutOfMoneyPop::Training));
  if (CommonTip::showFailure(model)) return;
  if (EquipmentInstanceVo* raised = user().equipmentDic.at(requestedId_)) {
    // The level comes from the reply and is not counted up here, since the server may grant fewer
    // levels than requested.
    raised->setLevel(model.getLevel());
    soulHasGrown(*raised);
  }
  // This redraws the piece now on the page, which need not be the one that was raised.
  show(equipId_);
  if (model.getPid() > 0) playerChanged(model.getPid());
  // A second level-up can come while the bar still moves, and two actions would then compete for
  // it. The bar is only an effect: after 0.1 s it fills in 0.4 s and falls back to 1 in 0.2 s.
  bar_->stopActions();
  bar_->run(act::sequence({act::delay(0.1f), act::progressFromTo(0.4f, 0, 100), act::progressTo(0.2f, 1)}));
  playFire();
}

/*
 * Raises the star of a spirit by spending items and other spirits on it. onEnter leads over
 * askMaterials to enterCb, which stores the price and calls restock; that refreshes spirit_,
 * gathers the materials and draws the page. Taps and the one-key button then change the chosen
 * counts in materials_, and showChoice redraws cost and progress. evolutBtnCallback sends the
 * choice, and evoluteCb books the result and goes through restock again.
 */
#include "Scenes/Cards/FightSpirit/FightSpiritEvoluteLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Currency.h"
#include "Scenes/Cards/FightSpirit/SpiritView.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"
#include "engine/ui/rows.h"

namespace {

constexpr int kEvolutionRule = 146;
constexpr int kPresentCard = 900, kNextCard = 901;

}  // namespace

bool FightSpiritEvoluteLayer::init() {
  using Self = FightSpiritEvoluteLayer;
  setUp("rl_bkg.jpg", "dhjh", {.ground = PageFrame::InMiddleArea});
  evolve_ = addBarButton(*this, GmControl::createTextButton("jinhua", {this, &Self::evolutBtnCallback}), 320);
  add(CommonRulePop::button(kEvolutionRule), Vec{560, bottom() - 48}, 2);
  // The buttons that are added below reach down to -10.
  root_ = spirits::addPage(*this, "FSEvoluteLayer.json", 0, -10);
  // Stays hidden until enterCb, as there is no price or material to show before the answer.
  root_->setVisible(false);
  oneKey_ = root_->add(
      GmControl::createButton("fs_btn7_1.png", "fs_btn7_2.png", "fs_btn7_3.png", {this, &Self::onekeyBtnCallback}), 120,
      20);
  oneKey_->setName("one key");
  cancel_ = root_->add(
      GmControl::createButton("fs_btn6_1.png", "fs_btn6_2.png", "fs_btn6_3.png", {this, &Self::cancelBtnCallback}), 534,
      20);
  grid_ = root_->add(make<RowList>("spiritTile.json", RowList::Fill{this, &Self::showTile}), 20, 80);
  grid_->setSize(600, 300);
  grid_->setAcross(6);
  grid_->onRow(this, &Self::itemCallback);
  for (const auto& [name, picture] : {std::pair{"bg", "cti_bg1.png"},
                                      {"arr", "hp_arrow.png"},
                                      {"arrow", "hp_arrow.png"},
                                      {"proBg", "progress001_bg.png"},
                                      {"max", "eq_info_max.png"}})
    root_->get<ImageView>(name)->load(picture);
  root_->get<LoadingBar>("progressBar")->load("progress001.png");
  star_ = root_->add(make<AtlasLabel>("", "fs_star_num.png", 20, 22), Vec{68, 405}, 2);
  star_->setAnchor(0.5f, 0.5f);
  cost_ = root_->add(make<LabelCoin>("0", 16, Currency::Coin, true), 105, 460);
  cost_->setColor(colors::white);
  coins_ = root_->add(make<LabelCoin>("0", 16, Currency::Coin, false), 630, 460);
  return true;
}

void FightSpiritEvoluteLayer::onEnter() {
  SubLayer::onEnter();
  // A sync flag of 1 has the list of spirits fetched before the materials, since spirits can be
  // materials too.
  if (user().getFsSyncFlag() == 1)
    request_.send(this, &FightSpiritEvoluteLayer::askMaterials, &FightSpititModel::getFightSpiritList);
  else
    askMaterials();
}

void FightSpiritEvoluteLayer::askMaterials() {
  request_.ask(this, &FightSpiritEvoluteLayer::enterCb, &FightSpititModel::getEvoluteInfo);
}

void FightSpiritEvoluteLayer::enterCb(FightSpititModel& model) {
  root_->setVisible(true);
  // Set before restock, which shows the cost. evoluteCb doesn't pass here, so later rounds keep
  // this price.
  coinPrice_ = model.getCoinPrice();
  restock(model);
}

void FightSpiritEvoluteLayer::restock(const FightSpititModel& model) {
  // spirit_ is a copy, so it is read anew before the need and the preview are worked out from it.
  // If the spirit isn't found, the old copy stays.
  if (const FightSpiritVo* owned = user().fightSpiritDic.at(spirit_.getId())) spirit_ = *owned;
  nextExp_ = atTop() ? 0 : FightSpiritData::getInstance()->getNeedExpByStar(spirit_.getStar() + 1);
  materials_.gather(spirit_.getId(), model.getProNum1(), model.getProNum2());
  grid_->setCount(materials_.entries.size());
  for (ControlButton* button : {evolve_, oneKey_, cancel_}) button->setEnabled(!atTop());
  showPreview();
  showChoice();
}

void FightSpiritEvoluteLayer::showPreview() {
  const int star = spirit_.getStar();
  // At the top a single card stands at 320; otherwise the present one is at 155 and the next at
  // 480.
  const float presentX = atTop() ? 320 : 155;
  spirits::showCard(*root_, spirit_, {presentX, 780}, 150, kPresentCard);
  spirits::showCard(*root_, spirit_, {480, 780}, 150, kNextCard, true)->setVisible(!atTop());
  spirits::showStars(*root_->get("star"), star, presentX);
  spirits::showStars(*root_->get("star"), atTop() ? 0 : star + 1, 480, 35, "1_%d");
  root_->get("arrow")->setVisible(!atTop());
  root_->get("next")->setVisible(!atTop());
  auto* left = root_->get<TextView>("left");
  left->setText(spirits::bonuses(spirits::baseAdds(spirit_, star), "\n"));
  if (atTop()) left->setX(-left->width() / 2);
  root_->get<TextView>("right")->setText(spirits::bonuses(spirits::baseAdds(spirit_, star + 1), "\n"));
  const std::string unlocked = spirits::bonuses(spirits::unlockedAdds(spirit_, star + 1), " ", "");
  root_->get<TextView>("add")->setText(unlocked.empty() ? ""
                                                        : texts::fightSpirit("star_unlock_pro", star + 1) + unlocked);
}

void FightSpiritEvoluteLayer::showChoice() {
  grid_->refresh();
  const long long coins = user().teamInfo.getCoin();
  cost_->setText(std::to_string(cost()));
  coins_->setText(std::to_string(coins));
  coins_->setColor(coins < cost() ? colors::white : spirits::kReached);
  root_->get("desc2")->setX(coins_->position().x - coins_->width() - 2);
  const bool filled = atTop() || full();
  // With 30 experience, 50 chosen and 200 needed this gives 80 * 100 / 200 = 40. A full choice is
  // set to 100 outright, so surplus experience doesn't run past the bar's end. std::max prevents a
  // division by zero.
  const long long percent = filled ? 100 : (spirit_.getExp() + materials_.exp()) * 100 / std::max(1, nextExp_);
  root_->get<LoadingBar>("progressBar")->setPercent(static_cast<float>(percent));
  root_->get("max")->setVisible(filled);
  // The running blink ends here and the opacity is restored, or a new blink would run beside the
  // old one and the star could stay half faded.
  star_->stopActions();
  star_->setOpacity(255);
  showStar();
  // The number changes right after a fade-out, while the label is transparent, so present and next
  // star alternate without a visible jump.
  if (full())
    star_->run(act::forEver(
        act::sequence({act::call(this, &FightSpiritEvoluteLayer::showStar), act::fadeIn(1), act::fadeOut(1),
                       act::call(this, &FightSpiritEvoluteLayer::showNextStar), act::fadeIn(1), act::fadeOut(1)})));
}

void FightSpiritEvoluteLayer::showTile(Widget& tile, size_t index) {
  const SpiritMaterials::Entry& entry = materials_.entries[index];
  tile.setName(formatted("material %d", static_cast<int>(index) + 1));
  // A tile may be filled again with another entry, so the old card goes first; it would otherwise
  // stay on a tile that now shows an item.
  tile.removeByTag(kPresentCard);
  auto* icon = tile.get<ImageView>("icon");
  icon->setVisible(!entry.spirit);
  if (entry.spirit) {
    spirits::showCard(tile, *entry.spirit, {50, 50}, 85, kPresentCard);
  } else {
    icon->load(isUnderReview() ? "audit_710.png"
                               : GmControl::getImageNameOrDefault(formatted("%d.png", entry.itemId), "700.png"));
    icon->setGrey(entry.held < 1);
  }
  const int number = entry.spirit ? entry.spirit->getStar() : entry.held;
  tile.get("badge")->setVisible(number > 0);
  tile.get<TextView>("count")->setText(formatted(entry.spirit ? texts::fightSpirit("star_num") : "x%d", number));
  tile.get("tick")->setVisible(entry.spirit && entry.chosen);
  tile.get("chosen")->setVisible(!entry.spirit && entry.chosen);
  tile.get<PictureTextView>("chosen")->setText(entry.chosen);
}

void FightSpiritEvoluteLayer::itemCallback(size_t index) {
  SpiritMaterials::Entry& entry = materials_.entries[index];
  // While an answer is awaited the choice must stay as sent, because evoluteCb removes the spirits
  // that are marked as chosen at that time.
  if (request_.waiting()) return;
  // The held count is compared before full(), so a chosen spirit can be dropped again even when
  // the experience suffices. An item with 3 held goes up by one a tap to 3 and stays there; one
  // with none held stays at 0.
  if (atTop())
    CommonTip::show(texts::fightSpirit("max_star"));
  else if (entry.chosen == entry.held)
    entry.chosen = entry.spirit ? 0 : entry.chosen;
  else if (full())
    CommonTip::show(texts::fightSpirit("full_exp"));
  else
    ++entry.chosen;
  showChoice();
}

void FightSpiritEvoluteLayer::onekeyBtnCallback() {
  if (request_.waiting()) return;
  // Passes what is still missing: 200 needed and 30 present give 170. 1LL makes the subtraction at
  // least 64 bits wide.
  materials_.oneKey(1LL * nextExp_ - spirit_.getExp());
  showChoice();
}

void FightSpiritEvoluteLayer::cancelBtnCallback() {
  if (request_.waiting()) return;
  materials_.clear();
  showChoice();
}

void FightSpiritEvoluteLayer::evolutBtnCallback() {
  if (materials_.units() < 1)
    CommonTip::show(texts::fightSpirit("select_tip"));
  else if (affordsCoins(cost(), OutOfMoneyPop::Training))
    request_.ask(this, &FightSpiritEvoluteLayer::evoluteCb, &FightSpititModel::evolute, spirit_.getId(),
                 spirit_.getPlayerId(), materials_.chosenOf(SpiritMaterials::kLowerItem),
                 materials_.chosenOf(SpiritMaterials::kHigherItem), materials_.spiritIds());
}

void FightSpiritEvoluteLayer::evoluteCb(FightSpititModel& model) {
  // Compared before restock, which overwrites spirit_ with the new star.
  const bool rose = spirit_.getStar() < model.getStar();
  if (FightSpiritVo* owned = user().fightSpiritDic.at(spirit_.getId())) {
    owned->setStar(model.getStar());
    owned->setExp(model.getExp());
  }
  // The spent spirits are removed before restock gathers the materials, or they would be offered
  // again.
  for (const SpiritMaterials::Entry& entry : materials_.entries)
    if (entry.spirit && entry.chosen) user().fightSpiritDic.remove(entry.spirit->getId());
  restock(model);
  // Announced after the owned spirit has its new star and experience, so that listeners find the
  // new values.
  playerChanged(spirit_.getPlayerId(), Announce::InLineup);
  if (rose) AnimateCommon::show({"promote_jin.png", "promote_hua.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}

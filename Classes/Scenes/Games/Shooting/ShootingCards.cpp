/*
 * Puts three difficulty cards above a rules button and a start button, and keeps one card selected
 * at a time. The owner fills each card through show(); choose() marks one, whether a tap or the
 * owner calls it, and reports it through onChoose. leave() plays the exit. init() has to run
 * first, because the other methods work on the cards and the button it creates.
 */
#include "Scenes/Games/Shooting/ShootingCards.h"

#include "Control/GmControl.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "engine/scene/actions.h"

namespace {

struct Difficulty {
  const char *card, *cost;
  float y;
};
// The index is the type minus 1, so type 3 is the last entry, at y -250. The table needs kHardest
// entries.
constexpr Difficulty kDifficulties[] = {{"MenShen_ChuJi_Card", "MenShen_ChuJi_Cost.png", 110},
                                        {"MenShen_GaoJi_Card", "MenShen_GaoJi_Cost_2.png", -70},
                                        {"MenShen_ZhongJi_Card", "MenShen_ZhongJi_Cost.png", -250}};

}  // namespace

bool ShootingCards::init() {
  // Positions here count from the middle of the window, so half its height is taken off: 40 in a
  // window 960 high becomes -440.
  const float bar = barButtonY() - LayoutHelp::getInstance()->getWinHeight() / 2;
  for (int type = 1; type <= kHardest; ++type) addCard(type);
  auto* rules = add(GmControl::createImageUIButton("btn_text_gzjs.png"), 240, bar);
  rules->setZooms(false);
  rules->setName("rules");
  rules->onTap(this, &ShootingCards::ruleCallback);
  start_ = add(GmControl::createUIButton("kaishitiaozhan"), 0, bar);
  start_->setZooms(false);
  start_->setName("start");
  start_->onTap(this, &ShootingCards::tiaozhanCallback);
  return true;
}

void ShootingCards::addCard(int type) {
  const Difficulty& kind = kDifficulties[type - 1];
  Card& card = cards_[type];
  card.card = add(make<Widget>(), 0, kind.y);
  const std::string plain = std::string(kind.card) + "_1t.png", chosen = std::string(kind.card) + "_2t.png";
  card.box = card.card->add(make<CheckBox>());
  card.box->load(plain, plain, chosen, plain, chosen);
  card.box->setTag(type);
  card.box->setName(formatted("difficulty %d", type));
  card.box->onChange(this, &ShootingCards::selectCallback);
  card.cost = card.card->add(make<ImageView>(kind.cost), 190, 0);
  card.number = card.cost->add(make<PictureTextView>("", "ms_num.png", 45.0f, 69.0f, '0'));
  card.number->setScale(0.5f);
  card.number->setAnchor(1, 0.5f);
}

void ShootingCards::show(const ShootingCardVo& state, bool isLuckFull) {
  const auto found = cards_.find(state.getType());
  if (found == cards_.end()) return;
  Card& card = found->second;
  card.price = state.getNum();
  // The price is stored above in either case, so price() returns it even when this picture
  // replaces the cost.
  if (state.getCount() > 0 || (state.getType() == kHardest && isLuckFull))
    card.cost->load("MenShen_GaoJi_Cost_1.png");
  else
    card.number->setText(card.price);
}

void ShootingCards::selectCallback(Widget* box, CheckBox::Event event) {
  if (event == CheckBox::Event::Selected) choose(box->tag());
}

void ShootingCards::choose(int chosen) {
  for (auto& [type, card] : cards_) {
    card.box->setSelected(type == chosen);
    // The chosen box takes no taps, so a second tap cannot clear the selection.
    card.box->setTouchable(type != chosen);
  }
  onChoose(chosen);
}

void ShootingCards::ruleCallback() {
  constexpr int kKeeperRules = 13;
  CommonRulePop::show(kKeeperRules);
}

void ShootingCards::leave(int chosen) {
  // The first card that was not chosen goes left, the next one right: with 2 chosen, card 1 moves
  // by -640 and card 3 by 640.
  float deltaX = -640;
  for (auto& [type, card] : cards_) {
    if (type == chosen) {
      card.card->run(act::moveTo(0.5f, {}));
    } else {
      card.card->run(act::sequence({act::moveBy(0.3f, {deltaX, 0}), act::hide()}));
      deltaX = 640;
    }
  }
}

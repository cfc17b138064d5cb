/*
 * Shows one of two faces of a loaded layout: the three ratings or the club's value. A tap flips
 * showsWorth_, and refreshItem() turns that flag into visibility and vertical scale, with or
 * without a folding animation. The number setters only write texts, except refeshWorthBack(),
 * which also turns to the value. init() has to run first, because it fills the pointers that the
 * other methods use.
 */
#include "Scenes/Common/Pitch/NewZongHeItem.h"

#include <cmath>

#include "Data/Records/HonorRoomVo.h"
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

bool NewZongHeItem::init() {
  root_ = add(loadLayout("zongheItem.json"));
  root_->setAnchor(0.5f, 0.5f);
  setSize(root_->size());
  power_ = root_->get("zhanli");
  worth_ = root_->get<PictureTextView>("value");
  root_->get("btn")->onTap(this, &NewZongHeItem::btnEventCb);
  refreshItem(false);
  return true;
}

// Settles both faces without animation, so a fold cut short here does not leave a face half folded
// when the node is shown again.
void NewZongHeItem::onExit() {
  WidgetLayer::onExit();
  refreshItem(false);
}

void NewZongHeItem::refreshZongHe(int front, int middle, int back) {
  power_->get<PictureTextView>("fw")->setText(front);
  power_->get<PictureTextView>("mf")->setText(middle);
  power_->get<PictureTextView>("df")->setText(back);
}

// Adds a fixed sum for each title to the rating raised to 2.5. A rating of 100 gives 100000, and
// two titles from getFaCup() add 16000, so the result is 116000.
long long NewZongHeItem::worth(const HonorRoomVo& titles, int rating) {
  const struct {
    int titles, worth;
  } prizes[] = {{titles.getKuafuCount(), 30000}, {titles.getSuperLeague(), 10000}, {titles.getGradeALeague(), 5000},
                {titles.getUefaCup(), 3500},     {titles.getGradeBLeague(), 2500}, {titles.getChamCup(), 20000},
                {titles.getFaCup(), 8000},       {titles.getGradeCLeague(), 1000}};
  auto sum = toWhole<long long>(std::pow(static_cast<double>(rating), 2.5));
  for (const auto& prize : prizes) sum += static_cast<long long>(prize.titles) * prize.worth;
  return sum;
}

void NewZongHeItem::refreshValue(const HonorRoomVo& titles, int rating) {
  worth_->setText(worth(titles, rating ? rating : user().getTotalZonghe()));
  embrace();
}

void NewZongHeItem::refeshWorth(int value) { worth_->setText(value); }

void NewZongHeItem::refeshWorthBack(int value) {
  refeshWorth(value);
  embrace();
  showsWorth_ = true;
  refreshItem(true);
}

// Needs the text to be set first, since it reads the width of the number. A width of 100 gives x =
// -48 for "zi" and 53 for "dia".
void NewZongHeItem::embrace() {
  const float half = worth_->width() / 2;
  worth_->get("zi")->setX(2 - half);
  worth_->get("dia")->setX(3 + half);
}

void NewZongHeItem::setWoundState(bool shown) { root_->get("wound")->setVisible(shown); }
void NewZongHeItem::setBtnState(bool enabled) { root_->get("btn")->setEnabled(enabled); }

void NewZongHeItem::setNewBg() {
  root_->get("bg")->setVisible(false);
  if (auto* face = as<ImageView>(power_)) face->load("pm_zl_bg.png");
}

void NewZongHeItem::btnEventCb() {
  showsWorth_ = !showsWorth_;
  refreshItem(true);
}

void NewZongHeItem::refreshItem(bool animated) {
  constexpr float kFold = 0.2f;
  Widget &comes = showsWorth_ ? static_cast<Widget&>(*worth_) : *power_,
         &goes = showsWorth_ ? *power_ : static_cast<Widget&>(*worth_);
  // Ends a fold still running from an earlier tap; otherwise two actions would scale the same
  // face.
  for (Widget* face : {&comes, &goes}) face->stopActions();
  comes.setVisible(true);
  goes.setVisible(animated);
  comes.setScale(1, animated ? 0.0f : 1.0f);
  goes.setScale(1, 1);
  if (!animated) return;
  goes.run(act::scaleTo(kFold, 1, 0));
  // The delay equals the folding time of the other face, so this one opens only when that one is
  // flat. The whole turn takes 0.4 seconds.
  comes.run(act::sequence({act::delay(kFold), act::scaleTo(kFold, 1, 1)}));
}

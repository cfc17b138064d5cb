/*
 * Lets the user choose a number of books of one kind, by tap or by a long touch that repeats
 * addOne. choose and setOwned keep the number between 0 and the stock, and report changes through
 * countChanged. The need has to be set before touches have an effect, since addOne stops the
 * repetition at a need of 0.
 */
#include "Scenes/Cards/Reinforce/ExpPropItem.h"

#include <algorithm>

#include "Control/HoldRepeat.h"
#include "Data/Items/Property.h"
#include "Scenes/Common/Labels/Fit.h"

bool ExpPropItem::init() {
  PropertyVo book;
  Property::getInstance()->getPropertyByType(propId_, book);
  propExp_ = book.getPrice();

  add(make<ImageView>("propertybkg000.png"));
  auto* icon = add(make<ImageView>("equipbkg000.png"));
  icon->load(formatted("%d.png", book.getIcon()));
  icon->setName(formatted("book %d", propId_));
  hold_ = HoldRepeat::on(*icon, {.cancelSteps = true});
  hold_->step = {this, &ExpPropItem::addOne};
  hold_->began = {this, &ExpPropItem::touchStarted};
  hold_->ended = {this, &ExpPropItem::touchLifted};

  mask_ = icon->add(make<ImageView>("propmask.png"));
  ownedPlate_ = icon->add(make<ImageView>("num_mask.png"));
  ownedPlate_->setPosition((icon->width() - ownedPlate_->width()) / 2 - 2,
                           (icon->height() - ownedPlate_->height()) / 2 - 2);
  ownedLabel_ = ownedPlate_->add(make<TextView>("", 22.0f, Color{255, 170, 0}), ownedPlate_->width() / 2 - 5, 0);
  ownedLabel_->setAnchor(1, 0.5f);
  ownedLabel_->setName(formatted("owned %d", propId_));
  chosenDigits_ = icon->addNode(make<AtlasLabel>("", "num003.png", 35.0f, 62.0f));
  chosenDigits_->setAnchor(0.5f, 0.5f);
  chosenDigits_->setScale(0.6f);
  chosenDigits_->setName(formatted("chosen %d", propId_));
  icon->add(make<TextView>(book.getName()), 0, -65);
  // Both write to the labels and the mask, so these must exist by now.
  setOwned(0);
  reset();
  return true;
}

void ExpPropItem::setOwned(int count) {
  propNum_ = std::max(count, 0);
  ownedPlate_->setVisible(propNum_ > 0);
  ownedLabel_->setText(formatted("x%d", propNum_));
  keepOnPlate(*ownedLabel_, *ownedPlate_);
  // A smaller stock pulls the choice down: with 5 chosen, setOwned(3) leaves 3 and reports the
  // change.
  if (willNum_ > propNum_) choose(propNum_);
}

void ExpPropItem::addOne() {
  if (!hasMore() || needExp_ <= 0) return hold_->stop();
  // The last book may overshoot: with 100 per book and a need of 250, a sum of 200 still allows a
  // third book, and 300 allows no more.
  if (expSum() < needExp_) choose(willNum_ + 1);
}

void ExpPropItem::choose(int count) {
  setChosen(std::clamp(count, 0, propNum_));
  countChanged();
}

void ExpPropItem::setChosen(int count) {
  willNum_ = count;
  chosenDigits_->setText(count > 0 ? std::to_string(count) : "");
  mask_->setVisible(count > 0);
}

// An unchanged number means that the whole touch chose nothing, which the owner can then explain.
void ExpPropItem::touchLifted() {
  if (willNum_ == touchStartNum_) tappedInVain(this);
}

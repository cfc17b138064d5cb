/*
 * Tells the player whether the club's drinks cover the amount needed, and acts on the answer.
 * show() stores the amount and the action, onEnter() asks for the stock, and the reply sets both
 * the text and state_, which decides what the confirming button does.
 */
#include "Scenes/Common/Pops/TiliAllPop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Items.h"

bool TiliAllPop::init() {
  if (!setUp({.board = "commonpop.png"})) return false;
  const Vec middle = board()->size().middle();
  message_ = addText("", 20, middle.x, middle.y + 30, 320);
  addOk({this, &TiliAllPop::useBtnCallback}, {middle.x - 100, 55});
  addCancel({this, &Pop::close}, {middle.x + 100, 55});
  return true;
}

TiliAllPop* TiliAllPop::show(int needed, const Call<>& use) {
  auto pop = make<TiliAllPop>();
  pop->needed_ = needed;
  pop->use_ = use;
  return Pop::over(stage::running(), pop);
}

void TiliAllPop::onEnter() {
  Pop::onEnter();
  count_.ask(this, &TiliAllPop::onGetPropety, &PropertyModel::getPropertyNum, item::kDrink);
}

void TiliAllPop::onGetPropety(PropertyModel& model) {
  state_ = model.getPropNum() < needed_ ? TooFew : Enough;
  message_->setText(texts::cardinfo(state_ == Enough ? "tilialltext1" : "tilialltext2", needed_, model.getPropNum()));
}

void TiliAllPop::useBtnCallback() {
  // Until the reply has arrived, state_ is Unknown: neither branch runs, and the tap just closes
  // the pop.
  if (state_ == Enough) use_();
  if (state_ == TooFew) openScreen("StoreGoodsPanel");
  close();
}

/*
 * Asks for a confirmation and runs the caller's callback on OK, after the dialog has closed.
 * Cancel only closes, so a ticked box is stored on OK alone.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorBuyPop.h"

#include "Base/Texts.h"
#include "Util/Tips/TipUtil.h"

// With a parent the dialog lies over that node at order 120, otherwise over the running stage.
WorldCupAnchorBuyPop* WorldCupAnchorBuyPop::show(const std::string& text, const Call<>& confirmed, Node* parent) {
  const auto pop = make<WorldCupAnchorBuyPop>(text, confirmed);
  return parent ? over(parent, pop, 120) : over(stage::running(), pop);
}

bool WorldCupAnchorBuyPop::init() {
  if (!setUp({.board = "commonpop.png"})) return false;
  const Vec middle = board()->size().middle();
  addText(text_, 22, middle.x, middle.y + 45, 400)->setAnchor(0.5f, 1);
  notToday_ = addWidgets(*board())->add(make<CheckBox>(), middle + Vec{-70, -30});
  notToday_->setName("not today");
  notToday_->load("help_t1.png", "help_t1.png", "help_t2.png", "help_t2.png", "help_t2.png");
  addText(texts::worldcup2018("wp_ancho_day_tip"), 20, middle.x - 40, middle.y - 17, 0, Align::Left)->setAnchor(0, 1);
  addOk({this, &WorldCupAnchorBuyPop::okBtnClick}, {middle.x - 100, 50});
  addCancel({this, &Pop::close}, {middle.x + 100, 50});
  return true;
}

void WorldCupAnchorBuyPop::okBtnClick() {
  if (notToday_->isSelected()) TipUtil::getInstance()->setWorldCupAnchoTip(1);
  // Closing may destroy the dialog together with confirmed_, so the callback is copied first and
  // called from the copy.
  const Call<> confirmed = confirmed_;
  close();
  confirmed();
}

#include "Scenes/Common/Pops/CsCommonPop.h"

#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"
#include "Scenes/Common/Goods/GoodsIcon.h"

CsCommonPop* CsCommonPop::show(std::optional<std::string_view> title, const std::string& text, const std::string& ok,
                               const Ref<Object>& object, Align align, Buttons buttons, const std::string& cancel) {
  CsCommonPop* pop = Pop::show<CsCommonPop>();
  if (!pop) return nullptr;
  pop->setUserObject(object);
  const Size board = pop->board()->size();
  if (title && !title->empty()) pop->addText(std::string(*title), 24, board.width / 2, board.height - 55);
  pop->message_ = pop->addText(text, 20, board.width / 2, board.height / 2 + (title ? 10 : 25), 340, align);
  pop->message_->setName("message");
  pop->fitMessage(*pop->message_);
  pop->addButtons(buttons, ok, cancel);
  return pop;
}

CsCommonPop* CsCommonPop::showGoods(const Ref<GoodsVo>& goods, const std::string& text, const std::string& ok,
                                    Align align, Buttons buttons, const std::string& cancel) {
  CsCommonPop* pop = Pop::show<CsCommonPop>("snatch_pop.png");
  if (!pop) return nullptr;
  pop->setUserObject(goods);
  const float middle = pop->board()->width() / 2, top = pop->board()->height();
  pop->board()->add(make<Sprite>("snatch_title2.png"), middle, top - 40);
  if (goods) pop->board()->add(goodsIcon(*goods, {.counts = true}), middle, top - 140);
  pop->message_ = pop->addText(text, 20, middle, top - 230, 340, align);
  pop->message_->setName("message");
  pop->addButtons(buttons, ok, cancel);
  return pop;
}

void CsCommonPop::addButtons(Buttons buttons, const std::string& ok, const std::string& cancel) {
  ok_ = ok;
  cancel_ = cancel;
  const Tap yes{this, &CsCommonPop::okBtnCallback};
  if (buttons == OkAndCancel) addOkAndCancel(yes, {this, &CsCommonPop::cancelBtnCallback});
  if (buttons == OkOnly) addOk(yes);
}

bool CsCommonPop::backKey() {
  if (!back_) return Pop::backKey();
  answer(*back_);
  return true;
}

void CsCommonPop::answer(const std::string& name) {
  if (!name.empty()) notifications::post(name, userObject());
  close();
}

bool CsImagePop::init() {
  if (!setUp({.board = picture_, .closesAnywhere = true})) return false;
  if (!board() || !as<Sprite>(board())->hasPicture()) closeAfter(1);
  return true;
}

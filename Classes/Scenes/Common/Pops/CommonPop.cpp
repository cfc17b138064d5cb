#include "Scenes/Common/Pops/CommonPop.h"

#include "Base/Texts.h"
#include "engine/base/log.h"

CommonPop::~CommonPop() { logInfo("CommonPop destroy"); }

void CommonPop::addMessage(const std::string& text) {
  addText(text, 20, board()->width() / 2, board()->height() / 2 + 20)->setName("message");
}

CommonPop* CommonPop::show(const std::string& text, const std::string& notification) {
  CommonPop* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  pop->left_ = notification;
  pop->addMessage(text);
  pop->addOk({pop, &CommonPop::leftItemCb});
  return pop;
}

CommonPop* CommonPop::show(const std::string& leftNormal, const std::string& leftPressed,
                           const std::string& rightNormal, const std::string& rightPressed, const std::string& text,
                           const std::string& leftName, const std::string& rightName) {
  CommonPop* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  const Size board = pop->board()->size();
  pop->left_ = leftName;
  pop->right_ = rightName;
  pop->addButton(leftNormal, leftPressed, 100, 55, {pop, &CommonPop::leftItemCb})->setTag(12);
  pop->addButton(rightNormal, rightPressed, board.width - 100, 55, {pop, &CommonPop::rightItemCb})->setTag(13);
  Label* label = pop->addText(text, 22, board.width / 2, board.height - 80);
  label->setAnchor(0.5f, 1);
  if (label->height() > 40) label->setAlign(Align::Left);
  if (label->height() > 70) label->setY(board.height - 65);
  return pop;
}

CommonPop* CommonPop::show(int kind, const std::string& text, const std::string& note) {
  CommonPop* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  const Size board = pop->board()->size();
  pop->addText(text, 22, board.width / 2, board.height - 80)->setAnchor(0.5f, 1);
  if (!note.empty()) {
    Label* label = pop->addText(note, 16, board.width / 2, board.height - 170);
    label->setAnchor(0.5f, 1);
    label->setColor(colors::red);
  }
  if (kind == 107)
    pop->addOkAndCancel({pop, &CommonPop::goOn}, {pop, &Pop::close});
  else
    pop->closeAfter(1);  // nothing else would close it
  return pop;
}

CommonPop* CommonPop::show(int notice) {
  static const char* const keys[] = {"lingtili",   "zanzhushang", "duihuanma", "libaolingqu",
                                     "xuanzenull", "nocard",      "noequip"};
  return show(notice >= 100 && notice <= 106 ? texts::popup(keys[notice - 100]) : "", false);
}

CommonPop* CommonPop::show(const std::string& text, bool exitButton) {
  CommonPop* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  pop->addMessage(text);
  if (exitButton)
    pop->addButton("quding001_1t.png", "quding001_2t.png", pop->board()->width() / 2, 55, {pop, &CommonPop::exitGame})
        ->setName("exit");
  else
    pop->closeAfter(1);
  return pop;
}

void CommonPop::answer(const std::string& name) {
  if (!name.empty()) notifications::post(name);
  close();
}
void CommonPop::leftItemCb() { answer(left_); }
void CommonPop::rightItemCb() { answer(right_); }
void CommonPop::goOn() {
  notifications::post("resetcount");
  answer("didcurrentoperation");
}
void CommonPop::exitGame() {
  close();
  stage::end();
}

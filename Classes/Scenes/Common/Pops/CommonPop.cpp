/*
 * Builds the variants of a notice on one board. Each function opens a pop, gives up with null if
 * none was opened, stores its callbacks in left_ and right_, and then adds text and buttons. Taps
 * on the answering buttons run through answer(), which calls the stored callback and closes the
 * pop.
 */
#include "Scenes/Common/Pops/CommonPop.h"

#include "engine/scene/stage.h"

namespace {

// The pop made by showLast(). The weak reference does not keep it alive, so isLastShown() checks
// both that it exists and that it is on the stage.
Weak<CommonPop> lastPop;

}  // namespace

void CommonPop::addMessage(const std::string& text) {
  addText(text, 20, board()->width() / 2, board()->height() / 2 + 20)->setName("message");
}

Label* CommonPop::addHighMessage(const std::string& text) {
  Label* label = addText(text, 22, board()->width() / 2, board()->height() - 80);
  // Anchored at its upper edge, so a longer text grows downwards and its top stays put.
  label->setAnchor(0.5f, 1);
  return label;
}

CommonPop* CommonPop::show(const std::string& text, const PopCallback& read) {
  auto* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  pop->left_ = read;
  pop->addMessage(text);
  pop->addOk({pop, &CommonPop::leftItemCb});
  return pop;
}

CommonPop* CommonPop::ask(const std::string& text, const PopChoice& left, const PopChoice& right) {
  auto* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  pop->left_ = left.answer;
  pop->right_ = right.answer;
  const auto addChoice = [pop](const PopChoice& choice, float x, Tap tap, int tag) {
    const std::string pictures = choice.pictures;
    pop->addButton(pictures + "_1t.png", pictures + "_2t.png", x, 55, tap)->setTag(tag);
  };
  // The tags 12 and 13 tell the left button from the right one.
  addChoice(left, 100, {pop, &CommonPop::leftItemCb}, 12);
  addChoice(right, pop->board()->width() - 100, {pop, &CommonPop::rightItemCb}, 13);
  Label* label = pop->addHighMessage(text);
  // The height shows how far the text has wrapped. Above 40 it is aligned left; above 70 it also
  // moves up by 15, from 80 to 65 below the board's top. A label 75 high gets both.
  if (label->height() > 40) label->setAlign(Align::Left);
  if (label->height() > 70) label->setY(pop->board()->height() - 65);
  return pop;
}

CommonPop* CommonPop::askToGoOn(const std::string& text, const std::string& note, const PopCallback& ok) {
  auto* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  pop->left_ = ok;
  pop->addHighMessage(text);
  if (!note.empty()) {
    Label* label = pop->addText(note, 16, pop->board()->width() / 2, pop->board()->height() - 170);
    label->setAnchor(0.5f, 1);
    label->setColor(colors::red);
  }
  // "Cancel" only closes the pop, so "ok" is not called.
  pop->addOkAndCancel({pop, &CommonPop::leftItemCb}, {pop, &Pop::close});
  return pop;
}

CommonPop* CommonPop::showBriefly(const std::string& text) {
  auto* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  pop->addMessage(text);
  pop->closeAfter(1);
  return pop;
}

CommonPop* CommonPop::showLast(const std::string& text) {
  auto* pop = Pop::show<CommonPop>();
  if (!pop) return nullptr;
  pop->left_ = &stage::end;
  pop->addMessage(text);
  pop->addButton("quding001_1t.png", "quding001_2t.png", pop->board()->width() / 2, 55, {pop, &CommonPop::leftItemCb})
      ->setName("exit");
  lastPop = pop;
  return pop;
}

bool CommonPop::isLastShown() { return lastPop && lastPop->isOnStage(); }

// The callback runs before close(), while the pop is still open.
void CommonPop::answer(const PopCallback& answer) {
  answer();
  close();
}

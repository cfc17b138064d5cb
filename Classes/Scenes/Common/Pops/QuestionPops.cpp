/*
 * Builds three pops that put a question to the player and pass the answer on. Each static show()
 * lets Pop::show() create the pop, gives up with null if that yields none, then fills in the
 * fields and the widgets. The button callbacks run later and read those fields: a tag, the names
 * of notifications, or the name typed so far. The confirm and jump pops close themselves after any
 * answer, while the name pop stays open after "ok".
 */
#include "Scenes/Common/Pops/QuestionPops.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"

CommonConfirmPop* CommonConfirmPop::show(const std::string& title, const std::string& text, int tag, int buttons,
                                         Align align, const Ref<Object>& object) {
  auto* pop = Pop::show<CommonConfirmPop>();
  if (!pop) return nullptr;
  pop->setUserObject(object);
  pop->tipTag_ = tag;
  pop->text_ = pop->addQuestion(title, text, align);
  const Tap ok{pop, &CommonConfirmPop::okBtnCallback}, cancel{pop, &Pop::close};
  const float middle = pop->board()->width() / 2;
  if (buttons == OkAndCancel)
    pop->addOkAndCancel(ok, cancel);
  else if (buttons == OkOnly)
    pop->addOk(ok);
  else if (buttons == CancelOnly)
    pop->addCancel(cancel, {middle, 55});
  else
    pop->closesOutside(true);  // nothing else would close it
  return pop;
}

// Moves the title from where it is now, so two calls add up. Without a child named "title" nothing
// happens.
void CommonConfirmPop::setTitleLabelOffset(Vec offset) {
  if (Node* title = board()->find("title")) title->setPosition(title->position() + offset);
}

// Only the tags 0 and 1 have a notification. With another tag, such as 2, "ok" just closes the
// pop.
void CommonConfirmPop::okBtnCallback() {
  if (tipTag_ == 0) notifications::post("CsHistoryLayerBuyCount");
  if (tipTag_ == 1) notifications::post("DecomposeeSouvenir");
  close();
}

CommonJumpPop* CommonJumpPop::show(const std::string& title, const std::string& text, const std::string& go,
                                   const Ref<Object>& object, Align align, const std::string& cancelled) {
  auto* pop = Pop::show<CommonJumpPop>();
  if (!pop) return nullptr;
  pop->setUserObject(object);
  pop->go_ = go;
  pop->cancelled_ = cancelled;
  pop->text_ = pop->addQuestion(title, text, align);
  const float width = pop->board()->width();
  pop->addButton("prop_goto_1t.png", "prop_goto_2t.png", width / 4, 55, {pop, &CommonJumpPop::okBtnCallback})
      ->setName("go");
  pop->addCancel({pop, &CommonJumpPop::cancelBtnCallback}, {width * 0.75f, 55});
  return pop;
}

// The object is read and handed over before close(), while the pop still holds it.
void CommonJumpPop::okBtnCallback() {
  if (go_.empty())
    openScreen("VipLayer", 1);
  else
    notifications::post(go_, userObject());
  close();
}

// An empty name means that nobody is told, unlike "ok", which has a screen to fall back on.
void CommonJumpPop::cancelBtnCallback() {
  if (!cancelled_.empty()) notifications::post(cancelled_, userObject());
  close();
}

SetNamePop* SetNamePop::show(const std::string& title, const std::string& suggested, const Call<Object*>& named) {
  auto* pop = Pop::show<SetNamePop>();
  if (pop) pop->setContent(title, suggested, named);
  return pop;
}

void SetNamePop::setContent(const std::string& title, const std::string& suggested, const Call<Object*>& named,
                            Vec boxShift) {
  name_ = suggested_ = suggested;
  named_ = named;
  // setUp() got no board, so the plate becomes the board here. The inner rectangle leaves rims of
  // 30 (438 - 30 - 378), which keep their size while the middle stretches from 378 to 482.
  auto plate = make<NineSlice>("emailpop002.png", Rect{0, 0, 438, 384}, Rect{30, 30, 378, 324});
  plate->setAnchor(0.5f, 0.5f);
  plate->setSize(542, 360);
  setBoard(plate);
  const Vec middle = plate->size().middle();
  addText(title, 28, middle.x, middle.y + 100, 480);
  auto box =
      GmControl::createEditBox({350, 40}, "editbkg2.png", "", EditBox::Hides::Nothing, EditBox::Mode::Email, this);
  box->setFont(20, colors::white);
  // The suggestion is only a placeholder and the box itself starts empty, so editBoxReturned() has
  // to turn an empty text back into the suggestion.
  box->setPlaceholder(suggested_, 20, colors::white);
  box->setTouchPriority(buttonPriority());
  plate->add(box, middle + boxShift)->setName("name box");
  addOk({this, &SetNamePop::okBtnCallback}, {middle.x - 100, middle.y - 120});
  addCancel({this, &Pop::close}, {middle.x + 100, middle.y - 120});
}

void SetNamePop::editBoxReturned(EditBox* box) { name_ = box->text().empty() ? suggested_ : box->text(); }

void SetNamePop::okBtnCallback() {
  constexpr int kLongest = 8;
  const int length = Util::getStrLength(name_);
  if (length > kLongest) {
    CommonTip::show(texts::stadium("teensLength"));
  } else if (length == 0) {
    CommonTip::show(noName_.text());
  } else {
    // This Ref holds the boxed name only until the method ends. A receiver that wants it longer
    // must keep its own Ref or copy the string.
    const Ref<Object> name = make<Box<std::string>>(name_);
    named_(name.get());
  }
}

/*
 * Tells the player about the discharge in a title and a red text, with one button that runs ok_
 * and one that just closes the pop.
 */
#include "Scenes/Grounds/Infirmary/InfirmaryPlayerCurePop.h"

void InfirmaryPlayerCurePop::show(const Call<>& ok, const std::string& title, const std::string& body) {
  if (auto* pop = Pop::show<InfirmaryPlayerCurePop>(ok)) pop->setContent(title, body);
}

void InfirmaryPlayerCurePop::setContent(const std::string& title, const std::string& body) {
  constexpr float kButtons = 117;
  const Vec middle = board()->size().middle() + Vec{0, 50};
  Label* head = addText(title, 28, middle.x, middle.y, 0);
  Label* text = addText(body, 24, middle.x, middle.y, 360);
  text->setColor(colors::red);
  // Both texts are created at the middle first, because their heights decide the distance: heights
  // of 84 and 34 move each by 25 + 22 = 47.
  const float apart = (text->height() - head->height()) / 2 + 22;
  head->setY(middle.y + apart);
  text->setY(middle.y - apart);
  addButton("zrgl001_1t.png", "zrgl001_2t.png", board()->width() * 0.25f, kButtons,
            {this, &InfirmaryPlayerCurePop::okBtnCallback})
      ->setName("ok");
  addCancel({this, &Pop::close}, {board()->width() * 0.75f, kButtons});
}

void InfirmaryPlayerCurePop::okBtnCallback() {
  ok_();
  close();
}

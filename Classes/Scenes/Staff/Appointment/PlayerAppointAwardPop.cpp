/*
 * Builds the pop for a finished task: the grade at the top, then the basic and the extra awards in
 * one continuous row. Confirming closes the pop and the screen beneath it.
 */
#include "Scenes/Staff/Appointment/PlayerAppointAwardPop.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"

bool PlayerAppointAwardPop::init() {
  setUp({.board = "papop.png"});
  const float middle = board()->width() / 2;
  addOk({this, &PlayerAppointAwardPop::quedingBtnCalback}, {middle, 50});
  board()->add(make<Sprite>("awaed_popTitle1.png"), middle, board()->height())->setAnchor(0.5f, 0);
  board()->add(make<Sprite>("papop.png"), middle, 198)->setScale(0.93f, 0.57f);
  showGrade();
  showAwards();
  return true;
}

void PlayerAppointAwardPop::showGrade() {
  static constexpr struct {
    const char *banner, *text;
  } kGrades[] = {{"mmqq.png", "msmmqq"}, {"sldc.png", "mssldc"}, {"wmdc.png", "mswmdc"}};
  const int grade = result_.getFinishStatus();
  // Grades run from 1 to 3, so 2 takes the second entry. With any other value the pop shows the
  // awards without a grade.
  if (grade < 1 || grade > std::ssize(kGrades)) return;
  const Size panel = board()->size();
  board()->add(make<Sprite>(kGrades[grade - 1].banner), panel.width / 2, panel.height)->setAnchor(0.5f, 0);
  addText(texts::stadium(kGrades[grade - 1].text), 20, panel.width / 2, panel.height - 88);
}

void PlayerAppointAwardPop::showAwards() {
  GoodsRow row{.first = {69, 176}, .width = 70, .step = 90, .tappable = false};
  const size_t basic = showGoods(*board()->add(make<Node>()), result_.basicAwardDic, row).size();
  // Extra awards continue where the basic ones end: after two basic awards they start at 69 + 2 *
  // 90 = 249.
  row.first.x += row.step * static_cast<float>(basic);
  for (const TapItem* icon : showGoods(*board()->add(make<Node>()), result_.extraAwardDic, row))
    addText(texts::stadium("ewjl"), 18, icon->position().x, row.first.y + 45, 0)->setColor({212, 144, 73});
}

void PlayerAppointAwardPop::quedingBtnCalback() {
  // The pop may be gone after this, so the next line uses none of its members.
  close();
  LayerController::getInstance()->popSubLayer();
}

/*
 * Builds a question box from two plates, a title, a message and one button. The kind picks a row
 * of kQuestions, which gives both the message and the button's pictures. Tapping the button closes
 * the pop first and then calls yes_.
 */
#include "Scenes/Matches/Tactical/TacticalSurePop.h"

#include "Base/Texts.h"
#include "Scenes/Matches/Tactical/TacticalPieces.h"

namespace {

// Indexed by Kind, so the rows must keep the order of that enum.
constexpr struct {
  const char *text, *stem;
  bool hasDisabled = true;
} kQuestions[] = {{"laladui_tip", "ta_huifu_"},
                  {"yiliaodian_tip", "ta_kangfu_"},
                  {"shensu_tip", "ta_shensu_"},
                  {"zhanganwu_tip", "ta_confirm_", false},
                  {"xiuxi_tip", "ta_xiuxi_"}};

}  // namespace

bool TacticalSurePop::init() {
  setUp({.board = "", .closesOutside = true});
  const auto plate = [](const char* picture, const Rect& middle, Size size) {
    auto made = make<NineSlice>(picture, middle);
    made->setSize(size);
    made->setAnchor(0.5f, 0.5f);
    return made;
  };
  setBoard(plate("awaed_pop1.png", {20, 20, 479, 665}, {577, 400}));
  const Vec middle = board()->size().middle();
  board()->add(plate("awaed_pop2.png", {20, 20, 437, 528}, {520, 240}), middle + Vec{0, 20});
  board()->add(make<Sprite>("ta_sure_title.png"), middle + Vec{0, 170});
  const auto& question = kQuestions[kind_];
  // Of the five texts, the one for a rest takes a number.
  const std::string text =
      kind_ == kRest ? texts::tacticalAdvance(question.text, recovery_) : texts::tacticalAdvance(question.text);
  addText(text, 24, middle.x, middle.y + 25, 460)->setName("message");
  const std::string stem = question.stem;
  // The stem "ta_huifu_" gives ta_huifu_1t.png, ta_huifu_2t.png and ta_huifu_3t.png. The obstacle
  // has no third picture, so its first one also serves as the disabled one.
  auto* button = addWidgets(*board())->add(
      make<Button>(stem + "1t.png", stem + "2t.png", stem + (question.hasDisabled ? "3t.png" : "1t.png")),
      middle + Vec{0, -153});
  button->setName("sure");
  button->onTap(this, &TacticalSurePop::sureBtnCallback);
  button->setEnabled(can_);
  if (far_) showGoThere(*button);
  return true;
}

void TacticalSurePop::sureBtnCallback() {
  close();
  yes_();
}

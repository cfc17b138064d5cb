/*
 * Shows the trained attributes before and after a trial and lets the user keep or give up the
 * result. show() closes an earlier pop, opens another and then fills it, since setContent needs
 * the board and the button that init makes.
 */
#include "Scenes/Cards/Develop/DevelopPop.h"

#include "Base/Texts.h"
#include "Scenes/Cards/Develop/DevelopParts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"

DevelopPop* DevelopPop::show(const PlayerInstanceVo& player, const DevelopTrial& trial, const Call<>& keep) {
  // A weak pointer does not keep the pop alive and is empty once the pop is gone, so it can be
  // tested at any time.
  static Weak<DevelopPop> shown;
  if (shown) shown->close();
  shown = Pop::show<DevelopPop>(keep);
  if (shown) shown->setContent(player, trial);
  return shown.get();
}

bool DevelopPop::init() {
  setUp({.board = "texun_pop.png"});
  observe("SN_TEXUN_8", &DevelopPop::okBtnCallback);
  board()->add(make<Sprite>("texun_zi.png"), board()->size().middle());
  // With a "keep" call, OK leaves the pop open; whoever gave the call closes it when the result
  // has been saved.
  addOk({this, &DevelopPop::okBtnCallback}, {board()->width() / 4, 45});
  addButton("fangqi001_1t.png", "fangqi001_2t.png", board()->width() * 3 / 4, 45, {this, &DevelopPop::close})
      ->setName("give up");
  return true;
}

void DevelopPop::setContent(const PlayerInstanceVo& player, const DevelopTrial& trial) {
  // One height for each trained attribute, in the order of kTrainedAttributes.
  constexpr float kLines[] = {570, 527, 484, 442, 398, 354, 310, 269};
  constexpr Color kBlue{102, 155, 234};
  for (size_t i = 0; i < trial.changes.size(); ++i) {
    const TrainedAttribute& attribute = kTrainedAttributes[i];
    // A value of 80 with an addition of 5 and a change of -2 shows "80(5)" with "-2" behind it on
    // the left, and "80(3)" on the right.
    const int value = sublimatedValue(player, attribute.kind), addition = player.*attribute.addition,
              change = trial.changes[i];
    const Label* before = addValue(value, addition, {90, kLines[i]});
    addValue(value, addition + change, {420, kLines[i]})->setName(formatted("after %d", attribute.kind));
    if (change == 0) continue;
    // A negative number brings its own sign; only a gain needs the plus.
    const auto label =
        make<Label>(formatted(change > 0 ? "+%d" : "%d", change), 20.0f, change > 0 ? colors::red : kBlue);
    addFromLeft(*board(), label, behind(*before))->setName(formatted("change %d", attribute.kind));
  }
  // No line is added when gains and losses cancel out.
  if (const int sum = trial.sum(); sum != 0) {
    const TextKey key{texts::popup, sum > 0 ? "qianlijia" : "qianlijian"};
    board()->add(make<Label>(key.text(sum), 20.0f, kBlue), board()->width() / 2, 210)->setName("sum");
  }
  NewbieHelper::getInstance()->checkSubHelpStep(lesson::kDevelop, 8, NewbieHelper::middleOf(*find("ok")));
}

Label* DevelopPop::addValue(int value, int addition, Vec place) {
  const Label* first = addFromLeft(*board(), make<Label>(std::to_string(value), 20.0f, develop::kValueColor), place);
  return addFromLeft(*board(), make<Label>(formatted("(%d)", addition), 20.0f, Color{157, 255, 55}), behind(*first));
}

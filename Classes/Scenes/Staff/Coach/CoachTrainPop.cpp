/*
 * Compares two copies of a coach and shows what has changed between them. init builds the board at
 * scale zero, onEnter makes it spring up, and close shrinks it again before vanish removes the
 * pop. The copies are held by value, so later changes to the coach do not reach a pop that is
 * open.
 */
#include "Scenes/Staff/Coach/CoachTrainPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "engine/scene/actions.h"

void CoachTrainPop::show(const CoachInstanceVo& before, const CoachInstanceVo& after) {
  // The weak reference does not own the pop, so one that is gone or has left the stage does not
  // block the next.
  static Weak<CoachTrainPop> current;
  if (!current || !current->isOnStage()) current = Pop::show<CoachTrainPop>(before, after);
}

bool CoachTrainPop::init() {
  setUp({.board = "", .closesAnywhere = true});
  setName("coach improved");
  setBoard(make<NineSlice>("cu_pop.png"));
  board()->setAnchor(0.5f, 0.5f);
  const float top = board()->height();
  board()->add(make<CoachSmallItem>(), 125, top - 106)->setConfigData(coachItemOf(after_), true);
  addText(*board(), after_.getName(), {125, top - 177}, {.size = 18, .anchor = 0.5f});
  board()->add(make<Sprite>("cu_you.png"), 125, top - 210);
  addAttributes();

  const bool levelRose = after_.getLevel() > before_.getLevel();
  if (levelRose) board()->add(make<Sprite>("cu_poptext1.png"), board()->width() / 2, 85);
  // A gained star goes before a gained level, because both steps would be written on the same
  // line. The tactic row is added for a star only.
  if (after_.getStar() > before_.getStar()) {
    addStep(texts::stadium(formatted("coachstardes%d", before_.getStar())),
            texts::stadium(formatted("coachstardes%d", after_.getStar())));
    addTactic();
    board()->add(make<Sprite>("cu_poptext2.png"), board()->width() / 2, 85);
  } else if (levelRose) {
    addStep(formatted("Lv%d", before_.getLevel()), formatted("Lv%d", after_.getLevel()));
  }
  board()->setScale(0);
  return true;
}

// The two texts stand on either side of the picture that init puts at x = 125: the old value ends
// at 110 and the new one begins at 140.
void CoachTrainPop::addStep(const std::string& from, const std::string& to) {
  const float y = board()->height() - 210;
  addText(*board(), from, {110, y}, {.size = 16, .anchor = 1});
  addText(*board(), to, {140, y}, {.size = 16, .color = {255, 199, 0}});
}

// Row 0 lies 62.5 below the top of the board and each further row 31 lower, so row 2 is at height
// - 124.5.
float CoachTrainPop::rowY(int row) const { return board()->height() - 62.5f - 31 * static_cast<float>(row); }

void CoachTrainPop::addAttributes() {
  int row = 0;
  // The row number also picks the label text, so the order of kCoachAttributes has to match the
  // numbering of the "coachpopprop" texts.
  for (const CoachAttribute& attribute : kCoachAttributes) {
    const auto valueOf = [&](const CoachInstanceVo& coach) {
      // The growth is kept as a thousandfold whole: 1500 is shown as 1.5.
      return texts::stadium("coachpowerbar2", coach.*attribute.value, coach.*attribute.grow / 1000.0);
    };
    addText(*board(), texts::stadium(formatted("coachpopprop%d", row)) + valueOf(before_), {220, rowY(row)},
            {.size = 16});
    board()->add(make<Sprite>("cu_you2.png"), 400, rowY(row));
    addText(*board(), valueOf(after_), {410, rowY(row)}, {.size = 16, .color = colors::red});
    ++row;
  }
}

void CoachTrainPop::addTactic() {
  // Takes the first row after the attributes, and so moves down by itself if their table grows.
  const float y = rowY(std::size(kCoachAttributes));
  const std::string before = texts::stadium(formatted("coachtactics%d", before_.getTacticalId())) +
                             formatted(" +%g%%", before_.getTactticsAdd() * 0.1);
  // The old text has no fixed length, so the rest is placed from its measured width. A width of
  // 150 gives end = 370, the picture at 390 and the new value at 400.
  const float end = 220 + addText(*board(), before, {220, y}, {.size = 16})->width();
  board()->add(make<Sprite>("cu_you2.png"), end + 20, y);
  addText(*board(), formatted("%g%%", after_.getTactticsAdd() * 0.1), {end + 30, y},
          {.size = 16, .color = colors::red});
}

void CoachTrainPop::onEnter() {
  Pop::onEnter();
  board()->run(act::sequence({act::scaleTo(0.15f, 1.1f), act::scaleTo(0.05f, 1)}));
}

void CoachTrainPop::close() {
  // Only the first call gets past this line. Further taps while the board shrinks would otherwise
  // start the animation again and put off vanish.
  if (std::exchange(closing_, true)) return;
  // Stops the opening animation, which would otherwise work on the same scale as the closing one.
  board()->stopActions();
  board()->run(act::sequence({act::scaleTo(0.15f, 0), act::call(this, &CoachTrainPop::vanish)}));
}

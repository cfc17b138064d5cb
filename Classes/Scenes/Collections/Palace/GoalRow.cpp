/*
 * Draws one goal level as lines of text: name and progress on top, the bonuses below. The
 * constructor places pen_ at the start of a line and then writes piece by piece, so the order of
 * the calls sets the layout. progress_ must be set before the first piece, because put dims the
 * text of a row that is not lit.
 */
#include "Scenes/Collections/Palace/GoalRow.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Collections/Palace/PalaceParts.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr Color kGoalGold{255, 198, 0};

}  // namespace

GoalRow::GoalRow(const GuideGloryGoalVo& goal, const GuideGloryItemVo& club, const Progress& progress)
    : Panel(540, 106), progress_(progress) {
  setName(formatted("goal %d", goal.getGoalLevel()));
  add(make<ImageView>("palace_line.png"), width() / 2, 0);
  ImageView* crest = add(make<ImageView>(AuditUtil::getInstance()->getClubIcon(club.getClubId())), 25, 75);
  crest->setScale(0.3f);
  crest->setColor(progress.lit ? colors::white : Color{140, 140, 140});
  pen_ = {45, 75};
  write(goal.getGoalName() + " ");
  write(formatted("Lv.%d", goal.getGoalLevel()), kGoalGold);

  pen_ = {width() - 20, 75};
  // A goal that is not open gets a note in place of its progress, and no bonus lines.
  if (goal.getOpenStatus() == 0) {
    writeLeftwards(texts::guide("glory_noOpen"));
    return;
  }
  // This line grows from the right edge, so its last piece is written first: a count of 2 in 5
  // slots reads as the condition followed by "(2/5)".
  writeLeftwards(")");
  writeLeftwards(formatted("%d/%d", progress.count, progress.slots), kGoalGold);
  writeLeftwards(goal.getConditionDesc() + "(");

  pen_ = {45, 45};
  write(goal.getAdditionDesc());
  writeAdditions(goal.getAddition());
  // The last line is only for clubs with a home team.
  if (club.getHomeTeam() == 0) return;
  pen_ = {45, 15};
  write(texts::guide("glory_zhuLa"));
  write(goal.getMainDesc());
  writeAdditions(goal.getMainAddition());
}

TextView* GoalRow::put(const std::string& text, Color color, float fontSize, float anchorX) {
  TextView* label = add(make<TextView>(text, fontSize, color), pen_);
  label->setAnchor(anchorX, 0.5f);
  label->setOpacity(progress_.lit ? 255 : 120);
  return label;
}

void GoalRow::write(const std::string& text, Color color, float fontSize) {
  pen_.x += put(text, color, fontSize, 0)->width();
}

void GoalRow::writeLeftwards(const std::string& text, Color color) { pen_.x -= put(text, color, 18, 1)->width(); }

void GoalRow::writeAdditions(std::string_view additions) {
  constexpr int kPoints = 1, kPercent = 2;
  // For example, "3-1-20@5-2-4" gives attribute 3 with "+20" and attribute 5 with "+4%".
  for (const std::vector<int>& entry : Util::numbers(additions, "@", "-", 3)) {
    const int attribute = entry[0], type = entry[1], value = progress_.active ? entry[2] : 0;
    pen_.x += 10;
    write(PlayerDataItem::getInstance()->nameOf(attribute));
    // For a type other than 1 and 2 the format is empty, and only the attribute's name appears.
    write(formatted(type == kPoints ? "+%d" : type == kPercent ? "+%d%%" : "", value), kGoalGold, 16);
  }
}

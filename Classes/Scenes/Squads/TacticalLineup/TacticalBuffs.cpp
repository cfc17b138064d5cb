/*
 * Builds the widgets that show buffs: a name with its value, a grid of such labels, a card and a
 * frame. Nothing here remembers the buffs, so a page shows changed ones by building the widgets
 * again.
 */
#include "Scenes/Squads/TacticalLineup/TacticalBuffs.h"

#include "Scenes/Common/Labels/InLine.h"
#include "engine/ui/layout.h"

TacticalProAddLab::TacticalProAddLab(const std::string& name, int value, Value kind) {
  constexpr float kFont = 18;
  constexpr Color kGold{255, 198, 0};
  // NoValue leaves the second text empty, so only the name takes up width.
  const std::string text = kind == Points     ? formatted("+%d", value)
                           : kind == PerMille ? formatted("+%d%%", value / 10)
                                              : "";
  const Node* caption = addText(*this, name, {}, {.size = kFont});
  const Node* number = addText(*this, text, behind(*caption), {.size = kFont, .color = kGold});
  setSize(caption->width() + number->width(), caption->height());
}

// Adds to what the node already holds, so callers clear it first. With the default grid, index 4
// lands in the second line, at 160 and -30 from the first label.
void showBuffs(Node& on, const Dictionary<TacticalBuffVo>& buffs, const BuffGrid& grid) {
  int index = 0;
  for (auto [id, buff] : buffs) on.add(make<TacticalProAddLab>(buff), grid.place(index++));
}

Ref<Widget> tacticalCell(const TacticalBuffVo& buff) {
  const Ref<Widget> cell = loadLayout("TATacticalCell.json");
  cell->get<TextView>("lab_title")->setText(buff.getName());
  cell->get<TextView>("lab_desc")->setText(buff.getText());
  cell->get<ImageView>("icon")->load(formatted("ta_icon%d.png", buff.getIcon()));
  return cell;
}

Ref<NineSlice> tacticalFrame(const char* picture, Size size) {
  constexpr float kCorner = 11;
  auto frame = make<NineSlice>(picture);
  const Size natural = frame->naturalSize();
  // Only the middle stretches: a picture of 50 by 40 has one of 28 by 18.
  frame->setMiddle({kCorner, kCorner, natural.width - 2 * kCorner, natural.height - 2 * kCorner});
  frame->setSize(size);
  return frame;
}

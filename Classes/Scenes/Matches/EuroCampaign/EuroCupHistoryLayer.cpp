/*
 * Shows a past campaign from the matches handed to the constructor, without a request of its own.
 * Their count steers the page: init() uses it to choose the groups that setItemInfo() fills, and
 * resultOf() turns it into the number of the title picture. With more than seven matches no group
 * is filled and the result is 0.
 */
#include "Scenes/Matches/EuroCampaign/EuroCupHistoryLayer.h"

#include "Scenes/Matches/EuroCampaign/EuroCupStage.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kMostMatches = 7;

}  // namespace

// The count tells how far the campaign went: up to 3 matches give 1, 4 give 2, 5 give 3 and 6 give
// 4. With seven, the score of the final decides between 6 for a win and 5.
int EuroCupHistoryLayer::resultOf(const EuroCupMatches& matches) {
  const int played = matches.count();
  if (played > kMostMatches) return 0;
  if (played < kMostMatches) return std::max(played, 3) - 2;
  const EuroCupPveVo* final = matches.at(kMostMatches);
  return final && final->lead() > 0 ? 6 : 5;
}

bool EuroCupHistoryLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  add(make<ImageView>("ec_bkg5.jpg"), size().middle(), -1);
  addBackBar(*this);
  layout_ = addLayout("EuroHistoryLayer.json", {width() / 2, area.getMidLayoutTop()}, {0.5f, 1});
  const auto addFrame = [this](const char* name, float height, float y) {
    auto* frame = layout_->add(make<ImageView>("ec_item_bg.png"), Vec{320, y}, -1);
    frame->setName(name);
    frame->setNineSlice({13, 16, 500, 100});
    frame->setSize(640, height);
    return frame;
  };
  addFrame("upper frame", 310, 667);
  const int played = matches_.count();
  addFrame("lower frame", 217, 398)->setVisible(played > 3 && played <= kMostMatches);

  if (played <= kMostMatches) {
    setItemInfo(1, 3, 0);
    if (played > 3) setItemInfo(2, played == 4 ? 1 : 2, 3);
    if (played > 5) setItemInfo(3, 1, 5);
    if (played > 6) setItemInfo(4, 1, 6);
  }
  // A campaign that ended with match 4 fills only the first of the two rows in item2, so the parts
  // of the second are hidden.
  if (played == 4)
    for (const char* part : {"bg2_1", "bg2_2", "icon2_1", "icon2_2", "win2", "score2"})
      layout_->get("item2")->get(part)->setVisible(false);
  layout_->get<ImageView>("icon")->load(formatted("ec_difficult%d.png", difficulty_));
  layout_->get<ImageView>("title")->load(formatted("ec_his_title%d.png", resultOf(matches_)));
  return true;
}

// Row r shows match before + r: item 2 with before = 3 shows matches 4 and 5. A row whose match is
// absent keeps what the layout holds.
void EuroCupHistoryLayer::setItemInfo(int item, int rows, int before) {
  Widget* group = layout_->get(formatted("item%d", item));
  group->setVisible(true);
  for (int row = 1; row <= rows; ++row) {
    const EuroCupPveVo* match = matches_.at(before + row);
    if (!match) continue;
    group->get<ImageView>(formatted("icon%d_1", row))->load(formatted("%d.png", match->getAtkIcon()));
    group->get<ImageView>(formatted("icon%d_2", row))->load(formatted("%d.png", match->getDefIcon()));
    group->get<ImageView>(formatted("win%d", row))->load(outcomePicture(*match));
    group->get<PictureTextView>(formatted("score%d", row))
        ->setText(formatted("%d:%d", match->getAtkScore(), match->getDefScore()));
  }
}

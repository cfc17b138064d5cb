#include "Scenes/Grounds/Business/MapBlock.h"

#include "engine/base/text.h"
#include "engine/scene/actions.h"

namespace {

using Square = BusinessInfoVo;

// Returns the picture of a cell; "": the picture stays as it is.
std::string pictureOf(const Square& info) {
  static constexpr const char* kTypes[] = {"", "xingzheng", "shangye", "shequ", "xiuxi", "qiyu"};
  const int type = info.getGridType();
  switch (info.getGridStatus()) {
    case Square::kNowhere:
      return "bp_block_kong.png";
    case Square::kHidden:
      return "bp_block_idle.png";
    case Square::kReachable:
      return "bp_block_canview.png";
    case Square::kOpened:
    case Square::kResolved:
      break;
    default:
      return "";
  }
  if (type < Square::kEmpty || type > Square::kAdventure) return "";
  if (type == Square::kEmpty) return "bp_block_null.png";
  if (info.getGridStatus() == Square::kOpened) return formatted("bp_block_viewed_%s.png", kTypes[type]);
  if (info.isCalm()) return "bp_block_null.png";
  return formatted("bp_block_resolved_%s%s.png", kTypes[type], info.getBossStatus() == Square::kEarned ? "2" : "");
}

}  // namespace

MapBlock::MapBlock()
    : light_(add(make<ImageView>("bp_block_light.png"))), cell_(add(make<ImageView>("bp_block_idle.png"))) {
  light_->setVisible(false);
  setSize(cell_->size());
}

void MapBlock::setInfo(const BusinessInfoVo& info) {
  if (const std::string picture = pictureOf(info); !picture.empty()) cell_->load(picture);
  if (info.isEvent() && info.getGridStatus() == Square::kResolved && info.getBossStatus() == Square::kEarned)
    showAnima();
  else
    stopAnima();
}

void MapBlock::showAnima() {
  if (light_->isVisible()) return;
  light_->setVisible(true);
  light_->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.8f), act::scaleTo(0.5f, 1.1f)})));
}

void MapBlock::stopAnima() {
  light_->stopActions();
  light_->setVisible(false);
}

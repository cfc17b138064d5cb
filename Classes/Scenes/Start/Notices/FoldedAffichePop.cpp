/*
 * Replaces the full notices of the base class with titles that unfold. Each title carries its
 * notice's id as its tag, by which a tap finds the notice again. open_ and panel_ change together
 * and describe the one unfolded notice; both are null while all are folded.
 */
#include "Scenes/Start/Notices/FoldedAffichePop.h"

#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "engine/ui/scroll.h"

void FoldedAffichePop::addNotice(const LoginNoticeVo& notice) {
  auto* item = addItem(notice, 60);
  item->setName(formatted("notice %d", notice.getId()));
  item->setTag(notice.getId());
  item->onTap(this, &FoldedAffichePop::itemTouchEvent);
}

void FoldedAffichePop::itemTouchEvent(Widget* item) {
  if (panel_) panel_->remove();
  panel_ = nullptr;
  // A tap on the title that is already open leaves nothing open, so it only folds.
  open_ = open_ == item ? nullptr : item;
  const LoginNoticeVo* notice = open_ ? notices_.at(open_->tag()) : nullptr;
  if (notice) {
    const auto panel = createExpendPanel(*notice);
    // The old panel is gone by now, so the index is right even if it stood above this title.
    list_->insert(panel, list_->indexOf(open_) + 1);
    panel_ = panel.get();
  }
  showArrows();
}

Ref<Panel> FoldedAffichePop::createExpendPanel(const LoginNoticeVo& notice) {
  constexpr float kEdge = 18, kLine = 96, kButton = 55;
  constexpr size_t kAcross = 3;
  const GoodsList& goods = notice.package.goods;
  const auto text = make<Label>(notice.getDesc(), 20.0f, Size{416, 0}, Align::Left);
  // Rounds up to whole rows: 7 goods give (7 + 2) / 3 = 3 rows, and no goods give 0.
  const float lines = static_cast<float>((goods.size() + kAcross - 1) / kAcross),
              height = text->height() + kLine * lines + (notice.getJump() ? kButton : 0) + 2 * kEdge;
  auto panel = make<Panel>(489.0f, height);
  panel->setBackground("affiche_panel.png", true);
  panel->addNode(text, 36.5f, height - kEdge)->setAnchor(0, 1);
  showGoods(*panel, goods,
            {.first = {244.5f, height - kEdge - text->height() - kLine / 2},
             .step = 130,
             .centred = true,
             .across = kAcross,
             .down = kLine,
             .counts = false});
  if (notice.getJump()) addGoButton(*panel, notice.getJump(), 38);
  return panel;
}

/*
 * Supplies the shared parts of the preparation screens: the frame around a page, the picture for
 * an empty list, and player heads for rows and dialogs.
 */
#include "Scenes/Squads/EuroRecruit/PrepareFrame.h"

#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Util/Helpers/LayoutHelp.h"

void addPrepareFrame(Node& screen, BottomPanelDelegate* delegate) {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float middle = screen.width() / 2;
  screen.add(make<Sprite>("rl_bkg.jpg"), Vec{middle, screen.height() / 2}, -2);
  auto* title = screen.add(make<Sprite>("cseu_pre_img1.png"), middle, 0);
  // Half the title's height is taken off so that its upper edge meets the layout's top: with a top
  // of 900 and a height of 60, its middle is at 870.
  title->setY(layout.getMidLayoutTop() - title->height() / 2);
  const auto bar = BottomPanel::createWithType(delegate);
  screen.add(bar, Vec{middle, layout.getOffsetBottom() + bar->height() / 2}, -1);
}

Sprite* addEmptyPicture(Node& screen, const char* picture) {
  auto* empty = screen.add(make<Sprite>(picture), screen.width() / 2, screen.height() / 2);
  // Stays hidden while a list loads; the screens show it once they know that there are no entries.
  empty->setVisible(false);
  return empty;
}

void showPlayerHead(Widget& row, const PlayerInstanceVo& player) {
  CardSmallItem& head = headOf<CardSmallItem>(row);
  head.setScale(0.85f);
  head.setConfigData(make<ConfigCardItem>(player));
}

void addPlayerHead(CsCommonPop& pop, const Ref<ConfigCardItem>& card, Vec fromMiddle) {
  auto* head = pop.addNode(make<CardSmallItem>(), fromMiddle);
  // The head only illustrates the question, so taps on it do nothing.
  head->refuseTouches();
  head->setConfigData(card, false);
  head->setPositionEnabled(true);
}

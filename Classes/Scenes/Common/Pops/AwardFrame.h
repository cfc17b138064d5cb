#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/scroll.h"

// Turns the layout "TeensTutor.json" into a pop that lists rewards, and returns its empty list.
//   Widget& root = *addLayout("TeensTutor.json");
//   list_ = dressAwardFrame(*this, root);
inline ListView* dressAwardFrame(Pop& pop, Widget& root) {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  root.setAnchor(0.5f, 1);
  root.setPosition(layout.getWinWidth() / 2, layout.getMidLayoutTop() + 50);
  root.get<ImageView>("bg")->load("awaed_pop1.png");
  root.get<ImageView>("title")->load("awaed_popTitle.png");
  root.get<ImageView>("content")->load("awaed_pop2.png");
  root.get("tipLa")->setVisible(false);
  auto* close = root.get<Button>("closeBtn");
  close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->setY(135);
  close->onTap(&pop, &Pop::close);
  auto* list = root.add(make<ListView>(), Vec{64, 200}, 10);
  list->setSize(512, 600);
  return list;
}

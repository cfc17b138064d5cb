/*
 * Loads the layout for one kind of member, places it by its top right corner, and reports the tag
 * of the tapped button as the action number.
 */
#include "Scenes/Clans/ClanMembers/ClanMemberPop.h"

#include "engine/base/text.h"

ClanMemberPop::ClanMemberPop(Kind kind, Vec place, Call<int> chosen) : chosen_(chosen) {
  constexpr int kActions = 4;
  setUp({.board = "", .closesAnywhere = true});
  setOpacity(0);
  Widget* root = add(make<WidgetLayer>(buttonPriority()))
                     ->add(loadLayout(formatted("ClanMemPop%d.json", static_cast<int>(kind))), place + Vec{-60, 34});
  root->setAnchor(1, 1);
  // Keeps the lower edge inside the window: a layout 200 high that would be placed at y 150 is
  // raised to 200.
  root->setY(std::max(root->position().y, root->height()));
  // A layout needn't contain all four actions; missing tags are skipped.
  for (int action = 1; action <= kActions; ++action)
    if (Widget* button = root->widgetByTag(action)) button->onTap(this, &ClanMemberPop::choose);
}

void ClanMemberPop::choose(Widget* button) {
  close();
  chosen_(button->tag());
}

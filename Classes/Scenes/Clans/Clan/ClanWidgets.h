#pragma once
#include <string>

#include "engine/ui/rows.h"
#include "engine/ui/widgets.h"

class CommonZonghe;
struct ClanListVo;
struct ClanMainVo;

inline std::string clanEmblem(int icon) { return "clan_icon" + std::to_string(icon) + ".png"; }

// Fills the widgets that all layouts about a clan have: "icon", "tname", "pname", the level in "img", and the number of
// members.
void showClan(Widget& block, const ClanListVo& clan);
void showClan(Widget& block, const ClanMainVo& clan);

// Returns the ratings at the foot of a club's row. The first call adds them.
CommonZonghe& ratingBoardOf(Widget& row, float left);

inline Vec anchorInWindow(const Node& node) {
  return node.toWorld({node.anchor().x * node.width(), node.anchor().y * node.height()});
}

// Replaces a list of a layout by another widget, such as a RowList, which creates only the visible rows.
template <class T>
T* putInPlaceOf(Widget& list, const Ref<T>& replacement) {
  list.setVisible(false);
  return list.parent()->add(replacement, list.box().x, list.box().y);
}

inline RowList* addRowsInPlaceOf(Widget& list, std::string_view layout, const RowList::Fill& fill) {
  RowList* rows = putInPlaceOf(list, make<RowList>(layout, fill));
  rows->setSize(list.size());
  return rows;
}

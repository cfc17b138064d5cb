/*
 * Adds up the prices of transfer options and keeps track of which options are selected.
 */
#include "Model/Cards/Transfer/TransferOptions.h"

#include "Util/Helpers/Util.h"

void TransferPrice::add(const PlayerInheritConsumeVo* row) {
  if (!row) return;
  coin += row->getCoin();
  const auto pairs = Util::numbers(row->getPropStr(), "#", "-");
  // The coins are already added here. The items count only if the row names exactly two, since
  // each pair belongs to a fixed place.
  if (pairs.size() != items.size()) return;
  for (size_t i = 0; i < items.size(); ++i) {
    if (pairs[i].size() != 2) continue;
    items[i] = pairs[i][0];
    needs[i] += pairs[i][1];
  }
}

int TransferOptions::selected(Group group) const {
  int set = 0;
  for (auto [type, option] : groups[group])
    if (option.getSelect()) set |= option.getType();
  return set;
}

void TransferOptions::selectAll(Group group, bool select) {
  for (auto [type, option] : groups[group]) option.setSelect(select);
}

void TransferOptions::toggle(TransferItemVo& option) const {
  // The whole selection equals this option's bit only if no other option is selected in either
  // group.
  if (!option.getSelect() || selected() != option.getType()) option.setSelect(!option.getSelect());
}

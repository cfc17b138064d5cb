/*
 * Builds a list of claims around one vector: show() stores it, and heights, row contents and taps
 * are worked out from it. Rows are filled by index in showRow(), and a tap finds its claim again
 * by the id in the button's tag. mark() changes the stored state and then refreshes, so claims_
 * stays the single source of what a row shows.
 */
#include "Scenes/Common/Boards/ClaimList.h"

#include <algorithm>

#include "Scenes/Common/Labels/InLine.h"
#include "engine/base/text.h"

void showClaimButton(Button& button, ClaimState state, bool leads, const ClaimButtons& pictures) {
  // A locked claim that leads somewhere gets the "go" pictures and stays enabled; one that leads
  // nowhere is disabled and has the locked picture.
  const bool locked = state == ClaimState::Locked, goes = locked && leads;
  if (goes)
    button.load(pictures.go, pictures.goPressed);
  else
    button.load(pictures.ready, pictures.pressed, locked ? pictures.locked : pictures.taken);
  button.setZooms(false);
  button.setEnabled(goes || state == ClaimState::Ready);
  // An unknown state leaves the button disabled, but bright.
  if (state == ClaimState::Unknown) button.setBright(true);
}

ClaimList::ClaimList(const ClaimKind& kind, Size size) : MixedRowList(size), kind_(kind) {
  setFill({this, &ClaimList::showRow});
}

void ClaimList::show(std::vector<Claim> claims) {
  // The claims are stored before setRows(), because showRow() reads claims_ by index.
  claims_ = std::move(claims);
  std::vector<float> heights;
  for (const Claim& claim : claims_) heights.push_back(heightOf(claim));
  setRows(heights);
}

// An unknown id changes nothing; if several claims share the id, all of them change.
void ClaimList::mark(int id, ClaimState state) {
  for (Claim& claim : claims_)
    if (claim.id == id) claim.state = state;
  refresh();
}

int ClaimList::countReady() const {
  return static_cast<int>(std::ranges::count(claims_, ClaimState::Ready, &Claim::state));
}

float ClaimList::heightOf(const Claim& claim) const {
  const size_t across = kind_.goods.across;
  // With 4 across, 4 goods give (4 - 1) / 4 = 0 further lines and 5 give 1. The test for empty
  // goods keeps the unsigned size from wrapping below 0, and 0 across means a single line.
  const size_t further = across && !claim.goods.empty() ? (claim.goods.size() - 1) / across : 0;
  return kind_.row.height + kind_.goods.down * static_cast<float>(further);
}

void ClaimList::showRow(Widget& line, size_t index) {
  const Claim& claim = claims_[index];
  auto* row = line.add(make<Panel>(kind_.row.width, line.height()), (line.width() - kind_.row.width) / 2, 0);
  if (*kind_.background) row->setBackground(kind_.background, true, kind_.slice);
  if (*kind_.picture) row->add(make<ImageView>(kind_.picture), row->size().middle());
  // Offsets from the upper edge are negative: in a row 130 high, a text at {0, -16} lands at y
  // 114.
  const Vec corner{0, row->height()};
  auto* text = addFromLeft(*row, make<TextView>(claim.text, kind_.fontSize, kind_.textColor), corner + kind_.text);
  showProgress(*row, *text, claim);
  GoodsRow goods = kind_.goods;
  goods.first = corner + goods.first;
  showGoods(*row, claim.goods, goods);
  auto* button = row->add(make<Button>(), Vec{row->width(), row->height() / 2} + kind_.button, 0, claim.id);
  button->setName(formatted("claim %d", claim.id));
  button->onTap(this, &ClaimList::tapped);
  showClaimButton(*button, claim.state, claim.jump > 0, kind_.buttons);
  if (*kind_.line) row->add(make<ImageView>(kind_.line), row->width() / 2, 1)->setScale(0.9f, 1);
  onRow(*row, claim);
}

void ClaimList::showProgress(Widget& row, const TextView& text, const Claim& claim) {
  // A claim with 0 of 0 counts as reached.
  const Color color = claim.have >= claim.need ? kind_.reachedColor : kind_.progressColor;
  if (kind_.progress)
    row.add(make<TextView>(formatted("%lld/%lld", claim.have, claim.need), kind_.fontSize, color),
            Vec{0, row.height()} + *kind_.progress);
  if (!kind_.behind) return;
  const std::string note = claim.note.empty() ? formatted("(%lld/%lld)", claim.have, claim.need) : claim.note;
  addFromLeft(row, make<TextView>(note, kind_.fontSize, color), behind(text, *kind_.behind));
}

void ClaimList::tapped(Widget* button) {
  const auto found = std::ranges::find(claims_, button->tag(), &Claim::id);
  if (found == claims_.end()) return;
  const Claim claim = *found;  // a copy, since the handler may call show()
  // Both tests read the copy, so a claim marked by the first handler cannot set off the second one
  // as well.
  if (claim.state == ClaimState::Ready) onClaim(claim);
  if (claim.state == ClaimState::Locked) onGo(claim);
}

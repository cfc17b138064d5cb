/*
 * Shows candidate clerks four to a row and lets the player mark as many as the duty needs.
 * chosenClerks_ holds the choice in the order of marking, and the mark pictures are redrawn from
 * it after each tap. Confirming passes the ids to the callback and closes the list.
 */
#include "Scenes/Home/Delegation/HelpClerkListLayer.h"

#include <algorithm>

#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Scenes/Staff/Shared/StaffPage.h"
#include "Util/Team/UserData.h"

namespace {

constexpr size_t kClerksAcross = 4;
constexpr float kClerkRowHeight = 178, kFirstClerkX = 87, kClerkStep = 152, kClerkHeadY = 110;
constexpr Color kClerksVeil{6, 20, 30, 215};  // dark enough for small white text

}  // namespace

// Keeps a reference to the duty, which must therefore outlive the layer. Present ids are marked
// from the start, a repeated one once: {7, 7} marks 7 a single time.
HelpClerkListLayer::HelpClerkListLayer(const ClerkDuty& duty, const ClerkIds& present, const Callback& callback)
    : duty_(duty), callback_(callback), clerks_(duty.candidates(user().managerDic, present)) {
  // A clerk who is not in the list could never be unmarked.
  for (const int id : present)
    if (!isChosen(id) && std::ranges::count(clerks_, id, &ClerkInstanceVo::mClerkId) > 0) chosenClerks_.push_back(id);
}

bool HelpClerkListLayer::init() {
  add(make<Panel>(width(), height()), Vec{}, -2)->setBackground(kClerksVeil);
  add(GmControl::createTitle("jltd"), 320, top() + 34);
  const Size view{640, staffAreaTop() - staffAreaBottom() - 65};
  auto* rows =
      add(make<MixedRowList>(view, MixedRowList::Fill{this, &HelpClerkListLayer::fillRow}), 10, staffAreaBottom());
  rows->setName("clerks");
  // Rounds up: 9 clerks need (9 + 3) / 4 = 3 rows, and none need 0.
  rows->setRows((clerks_.size() + kClerksAcross - 1) / kClerksAcross, kClerkRowHeight);
  if (clerks_.empty()) add(make<Sprite>("emptylist.png"), 320, 0.75f * staffAreaTop())->setScale(0.5f);
  addBarButton(*this, GmControl::createTextButton("queding", {this, &HelpClerkListLayer::confirmBtCallback}), 320);
  addBackBar(*this);
  return true;
}

void HelpClerkListLayer::fillRow(Widget& row, size_t index) {
  const size_t first = index * kClerksAcross;
  // The last row may be short: with 9 clerks, row 2 begins at index 8 and fills one slot.
  for (size_t slot = 0; slot < kClerksAcross && first + slot < clerks_.size(); ++slot) {
    const float x = kFirstClerkX + kClerkStep * static_cast<float>(slot);
    fillCell(*row.add(make<ImageView>("headbkg.png"), x, kClerkHeadY), clerks_[first + slot]);
  }
}

void HelpClerkListLayer::fillCell(Widget& cell, const ClerkInstanceVo& clerk) {
  const int id = clerk.getClerkId();
  // A clerk busy elsewhere can't be tapped, unless he is already chosen; then he must stay
  // tappable to be unmarked.
  const bool grey = !isChosen(id) && duty_.isBusyElsewhere(clerk);
  cell.setName(formatted("clerk %d", id));
  cell.setTag(id);
  if (!grey) cell.onTap(this, &HelpClerkListLayer::selectBtCallback);

  auto* head = cell.addNode(make<ClerkSmallItem>());
  head->setConfigData(clerkItemOf(clerk), true, true);
  head->setGrayEnabled(grey);
  cell.add(make<ImageView>("guide001.png"), 0, -62)->setGrey(grey);
  cell.add(make<TextView>(clerk.getName(), 16.0f), 0, -62);
  cell.add(make<TextView>(clerk.getAddName(), 14.0f), 0, -90);
  Node* mark = cell.addNode(make<Sprite>("luxury_sign_ok.png"), 23, -20);
  mark->setName("mark");
  mark->setVisible(isChosen(id));
  marks_[id] = mark;
}

bool HelpClerkListLayer::isChosen(int clerkId) const { return std::ranges::count(chosenClerks_, clerkId) > 0; }

void HelpClerkListLayer::selectBtCallback(Widget* head) {
  const int id = head->tag();
  if (isChosen(id))
    std::erase(chosenClerks_, id);
  else if (duty_.needed == 1)
    chosenClerks_ = {id};
  else if (chosenClerks_.size() < duty_.needed)
    chosenClerks_.push_back(id);
  else
    helpToast("del_clerk_tip");
  for (const auto& [clerkId, mark] : marks_)
    if (mark) mark->setVisible(isChosen(clerkId));
}

void HelpClerkListLayer::confirmBtCallback() {
  if (chosenClerks_.size() != duty_.needed) return helpToast(duty_.wrongCountKey);
  callback_(chosenClerks_);
  leftItemCb(nullptr);
}

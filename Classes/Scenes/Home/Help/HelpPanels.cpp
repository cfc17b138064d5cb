/*
 * Shows one panel at a time from a cache of built layouts, with an optional preview in front of
 * it. show() first clears the current panel, its preview and the countdown's timer, then takes the
 * panel from built_ or builds it. Removed panels stay in built_, so a reopened panel keeps its
 * former content until it is filled again. Awards and preview share one layout and therefore one
 * panel, which fillAwards() sets up for each use.
 */
#include "Scenes/Home/Help/HelpPanels.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Home/Help/AwardGrid.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"
#include "engine/ui/scroll.h"

namespace {

constexpr Vec kPanelPlace{179, 115};
constexpr const char* kAwardsLayout = "helpPanel4.json";
enum AwardsTag { kAwardsTitle = 1, kAwardsList = 2, kAwardsButton = 3 };

constexpr struct {
  int kind;
  const char* picture;
} kSectionTitles[] = {{1, "help_title22.png"}, {2, "help_title02.png"},  {4, "help_title01.png"},
                      {8, "help_title08.png"}, {16, "help_title61.png"}, {100, "help_title62.png"}};

Ref<Widget> sectionHead(long long kind) {
  const auto head = make<Panel>(kAwardGridWidth, 47.0f);
  head->add(make<ImageView>("help_line.png"))->setAnchor(0, 0);
  // A kind without a picture gets just the line.
  for (const auto& title : kSectionTitles)
    if (title.kind == kind) head->add(make<ImageView>(title.picture), 10, 23)->setAnchor(0, 0.5f);
  return head;
}

}  // namespace

Widget& HelpPanels::panel(std::string_view layout, const Call<Widget&>& wire) {
  if (Widget* built = built_.at(layout)) return *built;
  const Ref<Widget> made = loadLayout(layout);
  built_.set(std::string(layout), made);
  made->setPosition(kPanelPlace);
  wire(*made);
  return *made;
}

Widget& HelpPanels::show(std::string_view layout, const Call<Widget&>& wire) {
  clear();
  currentPanel_ = add(Ref<Widget>(&panel(layout, wire)));
  return *currentPanel_;
}

void HelpPanels::clear() {
  closePreview();
  unschedule(&HelpPanels::updateEndTime);
  if (currentPanel_) std::exchange(currentPanel_, nullptr)->remove();
}

// ---- awards

void HelpPanels::showPreview(const Sections& sections) {
  closePreview();
  // preview_ must be set before fillAwards(), which leaves out the counts when the panel it fills
  // is preview_.
  preview_ = add(Ref<Widget>(&panel(kAwardsLayout, {})));
  preview_->setTouchable(true);  // keeps touches from the panel below
  fillAwards(*preview_, sections, "help_btn_zi1.png", 1.5f);
}

void HelpPanels::closePreview() {
  if (preview_) std::exchange(preview_, nullptr)->remove();
}

void HelpPanels::showAwards(const Sections& sections, const Call<>& claim) {
  claim_ = claim;
  fillAwards(show(kAwardsLayout), sections, "help_title1.png", 1);
  // NewHelpPop::markVisit() looks for this 1 the next time the pop enters, saves the visit's time
  // and resets the status to 0.
  TipUtil::getInstance()->setCoachAwardStatus(1);
}

void HelpPanels::fillAwards(Widget& panel, const Sections& sections, const char* title, float titleScale) {
  panel.get<ImageView>(kAwardsTitle)->load(title);
  panel.get(kAwardsTitle)->setScale(titleScale);
  panel.get(kAwardsButton)->onTap(this, &HelpPanels::okBtnEvent);
  ListView& list = *panel.get<ListView>(kAwardsList);
  list.removeAll();
  for (auto [kind, goods] : sections) {
    if (goods.empty()) continue;
    list.append(sectionHead(kind));
    list.append(awardGrid(goods, {.showsCounts = &panel != preview_}));
  }
  list.scrollToTop();
}

// The preview and the awards use the same button, so preview_ decides what a tap means.
void HelpPanels::okBtnEvent() { preview_ ? closePreview() : claim_(); }

// ---- countdown

void HelpPanels::showCountdown(int seconds, int days) {
  Widget& panel = show("helpPanel5.json", {this, &HelpPanels::addCountdownLabel});
  panel.get<TextView>("lab_leftday")->setText(days > 0 ? texts::newhelp("ad_clerk_time_tip", days) : "");
  leftSeconds_ = std::max(seconds, 0);
  showSecondsLeft();
  schedule(&HelpPanels::updateEndTime, 1);
}

void HelpPanels::addCountdownLabel(Widget& panel) {
  countdownLabel_ = panel.addNode(make<TextView>("", 20.0f, Color{234, 255, 0}), 202, 240);
  countdownLabel_->setName("countdown");
}

void HelpPanels::showSecondsLeft() { countdownLabel_->setText(clockText(leftSeconds_)); }

void HelpPanels::updateEndTime() {
  // 0 is still shown; the countdown ends only below it. clear() stops the timer first, so the
  // callback runs once for each countdown, and a panel that it opens isn't removed again.
  if (leftSeconds_ >= 0) return showSecondsLeft();
  clear();
  countdownEnded_();
}

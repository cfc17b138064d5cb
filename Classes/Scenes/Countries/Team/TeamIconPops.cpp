/*
 * Builds the pops in which a team's icon is chosen, once to create a team and once to change its
 * icon. TeamIconsPop makes the shared part: pages of icons, dots for the pages and two buttons.
 * Each derived pop calls setUpIcons first, adds what is its own, and sends its own request on ok.
 * Success comes back to the shared succeeded, which tells observers and closes the pop.
 */
#include "Scenes/Countries/Team/TeamIconPops.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "engine/ui/scroll.h"

TeamIconItem::TeamIconItem() {
  add(make<ImageView>("equipbkg000.png"));
  mark_ = add(make<ImageView>("bs_mask.png"));
  mark_->setScale(1.2f);
  mark_->setVisible(false);
}

bool TeamIconsPop::setUpIcons(const Look& look) {
  constexpr float kSide = 420, kFootY = -358, kButtonsY = -291;
  // After a failure area_ and the other widgets are still null, so init of a derived pop must give
  // up as well.
  if (!setUp({.board = "t_bg5.png"})) return false;
  area_ = addWidgets(*board())->add(make<Widget>(), board()->size().middle());
  area_->add(make<ImageView>(look.title), 0, look.titleY);
  area_->add(make<ImageView>("t_bg6.png"), 0, look.frameY);
  pages_ = area_->add(make<PageView>(), -kSide / 2, look.pagesY);
  pages_->setName("icons");
  pages_->setSize(kSide, kSide);
  // With 18 icons and 9 on a page, the pages begin at icons 1 and 10.
  for (int first = 1; first <= kTeamIcons; first += kIconsOnPage) addPage(first);
  pages_->onTurn(this, &TeamIconsPop::pageTurned);
  dots_ = area_->addNode(make<CommonTabItem>(), 0, look.dotsY);
  dots_->setTabDistance(25);
  dots_->setTabTexture("info_count1.png", "info_count2.png");
  // No page has been turned yet, so the dots are set once by hand.
  pageTurned();

  auto* ok = area_->add(make<Button>(look.ok, look.okPressed, look.ok), -105, kButtonsY);
  ok->setName("ok");
  ok->onTap(this, &TeamIconsPop::okBtnCallback);
  auto* cancel = area_->add(make<Button>("t_btn8_1t.png", "t_btn8_2t.png"), 105, kButtonsY);
  cancel->setName("cancel");
  cancel->onTap(this, &Pop::close);
  foot_ = area_->add(make<TextView>("", 20.0f, Color{255, 127, 0}), 0, kFootY);
  return true;
}

void TeamIconsPop::addPage(int first) {
  constexpr int kAcross = 3;
  constexpr float kStep = 140;
  auto page = make<Panel>(kStep * kAcross, kStep * kAcross);
  for (int place = 0; place < kIconsOnPage; ++place) {
    // The y axis points up, so the row is counted from the top to put the first icon top left.
    // Place 0 lies at {70, 350}, place 4 at {210, 210} and place 8 at {350, 70}.
    const Vec middle{kStep / 2 + kStep * static_cast<float>(place % kAcross),
                     kStep / 2 + kStep * static_cast<float>(kAcross - 1 - place / kAcross)};
    const int icon = first + place;
    cells_.push_back(page->add(make<TeamIconItem>(), middle));
    // The tag carries the icon's number to iconClickCallback.
    auto* picture = cells_.back()->add(make<Button>(formatted("t_icon%d.png", icon)), Vec{}, 0, icon);
    picture->setName(formatted("icon %d", icon));
    picture->setScale(0.8f);
    picture->onTap(this, &TeamIconsPop::iconClickCallback);
  }
  pages_->addPage(page);
}

void TeamIconsPop::iconClickCallback(Widget* picture) {
  teamIcon_ = picture->tag();
  mark(teamIcon_);
}

void TeamIconsPop::mark(int icon) {
  // The cells were added in the order of the icon numbers, so counting from 1 finds the number of
  // each. Every other cell loses its mark, and a number outside the list leaves none marked.
  for (int number = 1; TeamIconItem * cell : cells_) cell->setSelected(number++ == icon);
}

void TeamIconsPop::showPage(int page) { pages_->scrollToPage(page); }
void TeamIconsPop::pageTurned() { dots_->refreshTab(pages_->count(), pages_->current()); }

void TeamIconsPop::succeeded() {
  // Keeps the pop alive until the end of this method, even if an observer or close() releases it.
  const Ref<Pop> held(this);
  notifications::post("TeamCreatePop");
  close();
}

bool TeamCreatePop::init() {
  constexpr Vec kName{0, 257};
  if (!setUpIcons({.title = "t_title3.png",
                   .ok = "t_btn7_1t.png",
                   .okPressed = "t_btn7_2t.png",
                   .titleY = 332,
                   .frameY = 296,
                   .pagesY = -210,
                   .dotsY = -224}))
    return false;
  area().add(make<ImageView>("t_bg7.png"), kName);
  name_ = area().addNode(GmControl::createEditBox({409, 40}, "tc_4.png", texts::team("createname"),
                                                  EditBox::Hides::Nothing, EditBox::Mode::SingleLine),
                         kName.x, kName.y);
  name_->setName("team name");
  name_->setFont(20, colors::black);
  // Gives the field the same touch priority as the pop's buttons.
  name_->setTouchPriority(buttonPriority());
  foot_->setText(texts::team("create"));
  return true;
}

void TeamCreatePop::okBtnCallback() {
  request_.ask(this, &TeamCreatePop::succeeded, &TeamModel::create, getTeamIcon(), name_->text());
}

bool TeamIconModifyPop::init() {
  if (!setUpIcons({.title = "t_title4.png",
                   .ok = "t_btn9_1t.png",
                   .okPressed = "t_btn9_2t.png",
                   .titleY = 305,
                   .frameY = 255,
                   .pagesY = -176,
                   .dotsY = -190}))
    return false;
  mark(icon_);
  // Pages count from 0, so icons 10 to 18 are on page 1. Without this step the mark on the current
  // icon would be out of sight at first.
  if (icon_ > kIconsOnPage) showPage(1);
  foot_->setText(texts::team("costdiamond", price_));
  return true;
}

void TeamIconModifyPop::okBtnCallback() {
  request_.ask(this, &TeamIconModifyPop::succeeded, &TeamModel::modifyIocn, getTeamIcon());
}

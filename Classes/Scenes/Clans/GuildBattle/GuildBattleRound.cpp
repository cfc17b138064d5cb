/*
 * Builds the panels of a knockout round and fills them with ties. Each round's init calls addTies,
 * which creates the date label and numbers the panels from 1. setTies then stores the ties and
 * calls the virtual updateMatchData, which finds each panel's tie by that number. The buttons stay
 * disabled until a tie is shown, because only then do they get the tie's id. A view button posts
 * this id as a notification, while a support button sends it to the server together with the
 * chosen side.
 */
#include "Scenes/Clans/GuildBattle/GuildBattleRound.h"

#include "Base/Texts.h"
#include "Scenes/Clans/GuildBattle/GuildCrest.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/layout.h"

namespace {

using TiePlaces = GuildBattleRound::TiePlaces;

// Returns the positions of two ties for each line, which face each other. "spread": distance of a tie's two sides from
// its middle.
std::vector<TiePlaces> facingTies(std::initializer_list<float> lines, float spread) {
  std::vector<TiePlaces> ties;
  for (const float y : lines) {
    ties.push_back({{-150, y}, false, {105.5f, 0}, {{-22, spread}, -138}, {{-22, -spread}, -138}});
    ties.push_back({{150, y}, true, {-105.5f, 0}, {{58, spread}, 138}, {{58, -spread}, 138}});
  }
  return ties;
}

std::vector<TiePlaces> fourTies() { return facingTies({133, -23}, 40); }

const char* sideName(int side) { return side == SocietyGuildBattleVo::kHome ? "home" : "visiting"; }

void showSide(Widget& panel, const SocietyGuildBattleVo& tie, int side) {
  const bool home = side == SocietyGuildBattleVo::kHome;
  const int icon = home ? tie.getHomeIcon() : tie.getVisitingIcon();
  const std::string& name = home ? tie.getHomeName() : tie.getVisitingName();
  Widget& shown = *panel.get(sideName(side));
  // Icon 0 stands for a side without a club picture, which gets the crest of an open side.
  showGuildCrest(*shown.get<ImageView>("crest"), icon ? AuditUtil::getInstance()->getClubIcon(icon) : kOpenSideCrest);
  putName(*shown.get<TextView>("name"), name);
  shown.get("open")->setVisible(name.empty());
  // The status of a decided tie is the winning side, so the side that differs from it has lost.
  shown.get("lost")->setVisible(tie.isDecided() && tie.getMatchStatus() != side);
  shown.get("support")->setEnabled(tie.getTopStatus() == 1);
  // The id travels with the button, and the side is in its tag. topBtnTouchEvent needs both.
  shown.get("support")->setUserObject(make<Box<int>>(tie.getId()));
}

}  // namespace

void GuildBattleRound::addTies(const char* picture, const std::vector<TiePlaces>& ties) {
  // Zero is the middle of the window, so this lies 14 from its left edge: for a width of 640, x is
  // 14 - 320 = -306.
  date_ = add(make<TextView>("", 18.0f, Color{254, 140, 5}), 14 - LayoutHelp::getInstance()->getWinWidth() / 2, 215);
  date_->setAnchor(0, 0.5f);
  for (const TiePlaces& places : ties) {
    // The place becomes the panel's tag, with which updateMatchData looks up the tie.
    const int place = static_cast<int>(panels_.size()) + 1;
    auto* panel = add(make<ImageView>(picture), places.panel, 0, place);
    panel->setName(formatted("tie %d", place));
    panel->setFlip(places.mirrored, false);
    auto* view =
        panel->add(make<Button>("so_guild_view_1t.png", "so_guild_view_2t.png", "so_guild_view_3t.png"), places.view);
    view->setName("view");
    view->onTap(this, &GuildBattleRound::viewBtnTouchEvent);
    view->setEnabled(false);
    addSide(*panel, places.home, SocietyGuildBattleVo::kHome);
    addSide(*panel, places.visiting, SocietyGuildBattleVo::kVisiting);
    panels_.push_back(panel);
  }
}

void GuildBattleRound::addSide(Widget& panel, const SidePlaces& places, int side) {
  Widget* shown = panel.add(loadLayout("guildBattleSide.json"), places.name);
  shown->setName(sideName(side));
  showGuildCrest(*shown->get<ImageView>("crest"), kOpenSideCrest);
  Widget* support = shown->get("support");
  // supportX counts from the panel's middle, but the button is a child of the side's layout. A
  // button at -138 in a side at -22 therefore gets x -116.
  support->setPosition(places.supportX - places.name.x, 0);
  support->setTag(side);
  support->onTap(this, &GuildBattleRound::topBtnTouchEvent);
  support->setEnabled(false);
}

void GuildBattleRound::setTies(const SocietyGuildBattleModel::Ties& ties) {
  // Kept beyond this call because topCb changes the ties and draws them again without a new
  // request.
  ties_ = ties;
  updateMatchData();
}

void GuildBattleRound::updateMatchData() {
  for (Widget* panel : panels_)
    if (const SocietyGuildBattleVo* tie = tieAt(panel->tag())) showTie(*panel, *tie);
}

void GuildBattleRound::showTie(Widget& panel, const SocietyGuildBattleVo& tie) {
  // The round has a single date label, so the last tie shown decides its text.
  date_->setText(tie.getMatchTime() + " 21:30-21:45");
  Widget* view = panel.get("view");
  view->setUserObject(make<Box<int>>(tie.getId()));
  // One known side is enough to view a tie.
  view->setEnabled(!tie.getHomeName().empty() || !tie.getVisitingName().empty());
  showSide(panel, tie, SocietyGuildBattleVo::kHome);
  showSide(panel, tie, SocietyGuildBattleVo::kVisiting);
}

void GuildBattleRound::viewBtnTouchEvent(Widget* button) { notifications::post(kViewTie, button->userObject()); }

void GuildBattleRound::topBtnTouchEvent(Widget* button) {
  support_.ask(this, &GuildBattleRound::topCb, &SocietyGuildBattleModel::top, button->tag(),
               numberIn(button->userObject()));
}

// The player can support only one side in each round.
void GuildBattleRound::topCb() {
  CommonTip::show(texts::society("top"));
  // Status 0 makes showSide disable the support buttons of both sides in each stored tie.
  for (auto [place, tie] : ties_) tie.setTopStatus(0);
  updateMatchData();
}

// ---- the four rounds

bool SocietyGuildBattleEight::init() {
  addTies("so_guild_panel3.png", fourTies());
  auto* panel = add(make<ImageView>("so_guild_panel4.png"), 0, -215);
  panel->setName("seeds");
  for (const Vec place : {Vec{-157, 4}, {144, 4}, {-157, -41}, {144, -41}})
    seeds_.push_back(panel->add(make<TextView>("", 18.0f), place));
  return true;
}

void SocietyGuildBattleEight::setSeeds(const std::vector<std::string>& names) {
  // Stops at the shorter list: labels without a name keep their text, and a fifth name is ignored.
  for (size_t i = 0; i < names.size() && i < seeds_.size(); ++i) putName(*seeds_[i], names[i]);
}

bool SocietyGuildBattleFour::init() {
  addTies("so_guild_panel3.png", fourTies());
  return true;
}

bool SocietyGuildBattleHalf::init() {
  addTies("so_guild_panel5.png", facingTies({55}, 75.5f));
  return true;
}

bool SocietyGuildBattleFinal::init() {
  add(make<ImageView>("so_guild_panel6.png"), 0, 44);
  // Added before the cup so that it lies behind it.
  light_ = add(make<ChampionLight>(), 0, 91);
  light_->setName("light");
  add(make<ImageView>("so_guild_cup.png"), 0, 70);
  winner_ = add(make<TextView>(texts::society("wintext"), 18.0f, colors::black), 0, 7);
  winner_->setName("winner");
  // The single tie has its sides next to each other, both at y 27, unlike the earlier rounds with
  // one above the other.
  addTies("so_guild_panel7.png", {{{0, -159}, false, {0, -51.5f}, {{-139, 27}, -255}, {{172, 27}, 255}}});
  return true;
}

void SocietyGuildBattleFinal::updateMatchData() {
  GuildBattleRound::updateMatchData();
  const SocietyGuildBattleVo* tie = tieAt(1);
  // Without a final yet, the winner's text and the light stay as they are.
  if (!tie) return;
  const bool homeWon = tie->getMatchStatus() == SocietyGuildBattleVo::kHome;
  putName(*winner_, !tie->isDecided() ? texts::society("wintext")
                    : homeWon         ? tie->getHomeName()
                                      : tie->getVisitingName());
  light_->shine(tie->isDecided());
}

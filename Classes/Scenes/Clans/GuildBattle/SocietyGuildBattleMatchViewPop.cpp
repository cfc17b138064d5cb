/*
 * Shows a tie between two societies: crest, name, total and supporters for each side, and a row
 * for each game. show() creates the pop, fills it and then lays it over the screen; setContent
 * looks up widgets under root_, so init must have run before it. A watch button carries the number
 * of its game's log, which a tap hands on to start the replay.
 */
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleMatchViewPop.h"

#include "Base/Texts.h"
#include "Scenes/Clans/GuildBattle/GuildCrest.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr int kGamesOfTie = 4;

void showGamePlayer(TextView& label, const std::string& name, const std::string& uid) {
  putName(label, name);
  label.setColor(clubNameColor(uid));
}

}  // namespace

SocietyGuildBattleMatchViewPop* SocietyGuildBattleMatchViewPop::show(Node* screen, const SocietyGuildBattleModel& tie) {
  const auto pop = make<SocietyGuildBattleMatchViewPop>();
  pop->setContent(tie);
  return overScreen(screen, pop);
}

bool SocietyGuildBattleMatchViewPop::init() {
  setUp({.board = "so_guild_pop.png"});
  root_ = addWidgets(*this)->add(loadLayout("guildBattleTie.json"), size().middle() + Vec{0, board()->height() / 2});
  // The rows are called game1 to game4 in the layout and userDic uses the same numbers as keys, so
  // the count begins at 1.
  for (int number = 1; number <= kGamesOfTie; ++number) {
    gameRow(number)->get<TextView>("title")->setText(texts::society(formatted("match%d", number)));
    Widget* watch = gameRow(number)->get("watch");
    watch->onTap(this, &SocietyGuildBattleMatchViewPop::playerBtnCallback);
    // Stays disabled until showGame stores a log number on the button, because playerBtnCallback
    // reads that number without checking for it.
    watch->setEnabled(false);
  }
  addButton("so_guild_ok_1t.png", "so_guild_ok_2t.png", board()->width() / 2, 45,
            {this, &SocietyGuildBattleMatchViewPop::close})
      ->setName("close");
  return true;
}

Widget* SocietyGuildBattleMatchViewPop::gameRow(int number) const { return root_->get(formatted("game%d", number)); }

void SocietyGuildBattleMatchViewPop::setContent(const SocietyGuildBattleModel& tie) {
  showSociety("home", tie.getHomeIcon(), tie.getHomeName(), tie.getHomeScore(), tie.getHomeNum());
  showSociety("visiting", tie.getVisitingIcon(), tie.getVisitingName(), tie.getVisitingScore(), tie.getVisitingNum());
  for (int number = 1; number <= kGamesOfTie; ++number)
    if (const SocietyGuildBattleUserVo* game = tie.userDic.at(number)) showGame(*gameRow(number), *game);
}

void SocietyGuildBattleMatchViewPop::showSociety(const char* side, int icon, const std::string& name, int total,
                                                 int supporters) {
  Widget& shown = *root_->get(side);
  // An icon of 0 has no club picture to look up, so the crest for an open side stands in.
  showGuildCrest(*shown.get<ImageView>("crest"), icon ? AuditUtil::getInstance()->getClubIcon(icon) : kOpenSideCrest);
  putName(*shown.get<TextView>("name"), name);
  shown.get<TextView>("total")->setText(texts::society("zongfen", total));
  // The text isn't a child of the side's widget, whose x counts from the middle. On a board 600
  // wide, a side at -150 puts it at 150.
  addText(texts::society("zhichi", supporters), 18, board()->width() / 2 + shown.position().x, 30, 0);
}

void SocietyGuildBattleMatchViewPop::showGame(Widget& row, const SocietyGuildBattleUserVo& game) {
  showGamePlayer(*row.get<TextView>("homePlayer"), game.getHomeName(), game.getHomeUid());
  showGamePlayer(*row.get<TextView>("visitingPlayer"), game.getVisitingName(), game.getVisitingUid());
  // Without a log the players are named, but the score isn't filled in and the button stays
  // disabled.
  if (game.getMatchLog() < 1) return;
  row.get<TextView>("score")->setText(formatted("%d : %d", game.getHomeScore(), game.getVisitingScore()));
  row.get("watch")->setEnabled(true);
  row.get("watch")->setUserObject(make<Box<int>>(game.getMatchLog()));
}

void SocietyGuildBattleMatchViewPop::playerBtnCallback(Widget* button) {
  startLeaguePvpMatch(nullptr, numberIn(button->userObject()));
}

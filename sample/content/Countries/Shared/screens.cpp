/*
 * Lists pieces that several cups share: a chart of day scores, a rank board and a group board.
 * Each function makes a CupStage, fills one piece with made-up data and sets the stage over the
 * home ground. The stage also serves the boards, as the target of the row callback and as the
 * owner of the group board.
 */
#include "Base/Texts.h"
#include "Scenes/Common/Boards/CupRankRow.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Countries/Shared/CupGroupBoard.h"
#include "Scenes/Countries/Shared/CupNames.h"
#include "Scenes/Countries/Shared/DayScoreChart.h"
#include "engine/ui/layout.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const char* const kClubs[] = {"银杉镇", "云顶城", "风车堡", "港湾联"};

// Binds the text table, so that the function has the three parameters that nameOf passes.
std::string sideOf(const std::string& name, int channel, int sid) {
  return cupSideName(name, channel, sid, texts::worldcup2018);
}

struct CupStage : WidgetLayer {
  // Fills one row from its index, which starts at 0: index 0 becomes rank 1 with 2400 points,
  // index 13 rank 14 with 1880. The four names repeat, the channels alternate, and the third row
  // has sid 0 as a special case.
  void showRank(Widget& row, size_t index) {
    NationRankVo club;
    club.setRank(static_cast<int>(index) + 1);
    club.setTeamName(kClubs[index % 4]);
    club.setTeamIcon(20311 + static_cast<int>(index));
    club.setSid(index == 2 ? 0 : 7);
    club.setChannel(index % 2 ? kIosChannel : kAndroidChannel);
    club.setScore(2400 - 40 * static_cast<int>(index));
    for (int i = 0; i < 3; ++i) club.propDic.set(i, make<GoodsExVo>(3, 713 + i, 5));
    showCupRank(row, club,
                {.myRank = 5, .prizesUpTo = 10, .goods = GoodsRow{.first = {400, 60}, .width = 60, .step = 68}});
  }
  // Keeps the board alive after cupGroup returns, since the local reference to it would end there.
  Ref<CupGroupBoard> group;
};

Ref<Layer> dayChart() {
  const auto screen = make<CupStage>();
  auto* chart = screen->add(make<DayScoreChart>(DayScoreKind{.layout = "NationMatchGraph.json"}), 0, 300);
  Dictionary<CupDayScoreVo> days;
  for (const int score : {1000, 1180, 1120, 1390, 1420, 1610, 1580, 1790}) {
    // The key is the count before the entry is added and the day number is the count after it, so
    // the first day has key 0 and number 1, the last key 7 and number 8.
    CupDayScoreVo& day = days.need(days.count());
    day.setCount(days.count());
    day.setScore(score);
    // Gives 1 for the first five scores and 2 for the last three.
    day.setWinStatus(score % 3);
  }
  // The bounds are the lowest and highest score above, so change them along with the list.
  chart->show(days, {1000, 1790}, 12);
  return overHomeGround(screen);
}

Ref<Layer> cupRanks() {
  const auto screen = make<CupStage>();
  const RankKind kind{.tabs = {{1, "cupRankRow.json"}}};
  // The callback holds a plain pointer to the stage, which works because the board is a child of
  // that stage. The 14 rows run past prizesUpTo, so rows beyond the prizes show too.
  screen->add(make<RankBoard>(kind, Size{640, 800}, RankBoard::Fill(screen.get(), &CupStage::showRank)), 0, 90)
      ->show(14);
  return overHomeGround(screen);
}

Ref<Layer> cupGroup() {
  const auto screen = make<CupStage>();
  Widget* form = screen->add(loadLayout("NationXiaoZuLayer.json"), 0, 150);
  screen->group = make<CupGroupBoard>(*form, CupGroupKind{.rounds = 6, .nameOf = &sideOf});
  Dictionary<CupGroupVo> table;
  for (int rank = 1; rank <= 4; ++rank) {
    CupGroupVo& club = table.need(rank);
    club.setRank(rank);
    club.setTeamName(kClubs[rank - 1]);
    club.setIcon(20311 + rank);
    club.setScore(15 - 3 * rank);
  }
  screen->group->showTable(table);
  // Pairs club 1 with 3 and club 2 with 4, with the same icons as in the table. The ids are 0 and
  // 1.
  for (int place = 1; place <= 2; ++place) {
    const auto match = make<CupMatchVo>();
    match->setHomeName(kClubs[place - 1]), match->setVisitingName(kClubs[place + 1]);
    match->setHomeIcon(20311 + place), match->setVisitingIcon(20313 + place);
    match->setMatchDate("3月4日 20:00");
    match->setMatchId(place - 1), match->setHomeScore(2), match->setVisitingScore(1);
    screen->group->showMatch(place, match, "第1轮");
  }
  return overHomeGround(screen);
}

const Screen cupPieces[] = {{"day scores", &dayChart}, {"cup ranks", &cupRanks}, {"cup group", &cupGroup}};

}  // namespace

/*
 * Draws a group's table from rank records. show() stores the records and gives the list their
 * number, and the list calls showRow() to fill a row by its index. The look comes from kind_, a
 * copy of the constructor's argument, because rows are filled after the constructor has returned.
 */
#include "Scenes/Common/Competition/Standings.h"

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"

namespace {

constexpr float kTableWidth = 625, kTableStep = 71, kTableY = 37;

}  // namespace

Standings::Standings(const StandingsKind& kind) : GroupPage(kind.frame), kind_(kind) {
  add(make<ImageView>(kind.heading), 320, top() - kind.headingDepth);
  const float height = listHeight(kind.listDepth, kind.listHeight);
  list_ = add(make<MixedRowList>(Size{kTableWidth, height}, MixedRowList::Fill(this, &Standings::showRow)),
              kind.listLeft, top() - kind.listDepth - height);
  list_->setName("table");
  list_->setBounces(false);
}

void Standings::show(const Dictionary<LeagueRankVo>& rows) {
  // Compared before rows_ is cleared: while the old records are held, a new one cannot have the
  // same address. If the first record is the same object, the table was only refreshed and keeps
  // its scroll position.
  const bool same = !rows_.empty() && rows_.front().get() == rows.first();
  rows_.clear();
  for (auto [rank, row] : rows) rows_.emplace_back(&row);
  // rows_ must be filled by now, as showRow() uses the index without a check.
  list_->setRows(rows_.size(), kTableStep);
  if (!same) list_->scrollToTop();
}

void Standings::showRow(Widget& row, size_t index) {
  const LeagueRankVo& club = *rows_[index];
  const int rank = club.getRank();
  // The rank decides, not the index. With cut 4 and firstRanks 1, rank 1 gets firstRow, ranks 2 to
  // 4 upperRow and the rest lowerRow.
  const bool lower = rank > kind_.cut;
  const Color color = lower ? kind_.lowerColor : colors::white;
  const auto addNumber = [&](int number, float x) {
    row.add(make<TextView>(std::to_string(number), 20.0f, color), x, kTableY);
  };
  row.add(make<ImageView>(lower                      ? kind_.lowerRow
                          : rank <= kind_.firstRanks ? kind_.firstRow
                                                     : kind_.upperRow),
          kTableWidth / 2, kTableY);
  addNumber(rank, kind_.rankX);
  row.add(makeClubIcon(club.getTeamIcon(), kind_.otherIcon, 48, kind_.icons), kind_.iconX, kTableY);
  if (!club.getTeamName().empty())
    addName(row, club, kind_.marksChampions ? clubNameColor(club.getTeamUid(), color) : color);
  else if (kind_.marksEmpty)
    row.add(make<ImageView>("zx_kong.png"), kind_.emptyX, kTableY)->setName("no club");
  // Must keep the order of StandingsKind::columns, since both are read with the same index.
  const int numbers[] = {club.getScore(),     club.getTotalWin(),    club.getTotalDraw(), club.getTotalLose(),
                         club.getTotalGoal(), club.getTotalShiQiu(), club.getNetGoal()};
  for (size_t column = 0; column < kind_.columns.size(); ++column)
    if (kind_.columns[column] != 0) addNumber(numbers[column], kind_.columns[column]);
}

void Standings::addName(Widget& row, const LeagueRankVo& club, Color color) const {
  if (kind_.centredName)
    return void(keepClear(row.add(make<TextView>(club.getTeamName(), 18.0f, color), kind_.nameX, kTableY)));
  constexpr float kScale = 0.9f, kHalfColumn = 22;
  // The name may reach to 22 before the centre of the points: 297 - 22 - 105 = 170 by default. A
  // name that is not centred therefore needs the points column.
  const float room = kind_.columns.front() - kHalfColumn - kind_.nameX;
  if (!kind_.marksChampions) {
    auto* plain = row.add(make<TextView>(club.getTeamName(), 18.0f, color), kind_.nameX, kTableY);
    plain->setAnchor(0, 0.5f);
    return putName(*plain, club.getTeamName(), room);
  }
  auto* name = row.addNode(make<NewPrivilegeLabel>(club.getTeamName(), 20.0f), kind_.nameX, kTableY);
  name->setHonourInfo(club.honorDic);
  name->setColor(color);
  name->setAnchor(0, 0.5f);
  name->setScale(kScale);
  // The label is drawn at 0.9 of its size, so its own units are larger: 170 / 0.9 is about 189.
  name->setRoom(room / kScale);
}

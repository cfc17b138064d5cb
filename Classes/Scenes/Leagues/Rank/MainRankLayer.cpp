/*
 * Shows one of six rankings as a list and lets the player turn through them in a circle. Every
 * turn changes list_ at once and sends a request, while shown_ follows only when the rows arrive.
 * Until then the titles belong to list_, and the rows with their formats belong to shown_. The
 * "view" button of a row loads that team's honours and opens them on a screen of their own.
 */
#include "Scenes/Leagues/Rank/MainRankLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Campaigns/PlayerCareerCategory.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

namespace {

const Door door{"MainRankLayer", [](int) { return Ref<Layer>(make<MainRankLayer>()); }};

// The order is fixed by its use as a number: list_ + 1 is the type sent to the server, and it also
// picks the title pictures.
enum List { Worth, Level, Career, Power, Fans, AllServers };
constexpr int kLists = 6, kFirstCategory = 500;
constexpr int kLeft = 101, kTitleLeft = 103;  // tags of the left buttons; those of the right buttons are higher by 1

// The division drops the rest: 9999 stays "9999", while 10000 and 19999 both become "1W".
std::string inThousands(long long value) {  // in units of 10,000, marked by "W"
  return value > 9999 ? formatted("%lldW", value / 10000) : std::to_string(value);
}

std::string nameOf(const MainRankVo& rank, bool allServers) {
  return allServers ? nameOnPhones(rank.getTeamName(), rank.getChannel(), rank.getSid(), texts::ladder)
                    : rank.getTeamName();
}

}  // namespace

bool MainRankLayer::init() {
  if (!setUp({.board = ""})) return false;
  panel_ = addLayout("MainRankPanel.json");
  panel_->get<ImageView>("title_bg")->load("awaed_popTitle.png");
  panel_->add(make<PictureTextView>(texts::title("phb"), "title_font.fnt"), panel_->width() / 2, panel_->height() - 40);
  panel_->get<Button>("closeBtn")->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  panel_->get<ImageView>("pageView_Bg")->load("worthy_pur_bkg2.png");
  for (const char* arrow : {"btn_left", "btn_right"})
    panel_->get<Button>(arrow)->load("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png");
  rows_ = panel_->add(make<RowList>("rankRow.json", RowList::Fill(this, &MainRankLayer::showRow)), 86, 137);
  rows_->setSize(470, 470);
  rows_->onButton("view", this, &MainRankLayer::viewBtnEvent);
  panel_->get("closeBtn")->onTap(this, &Pop::close);
  // The names must stay in this order, left before right in each pair, because step() tells the
  // direction from the tags: 101 and 103 turn back, 102 and 104 forward.
  int tag = kLeft;
  for (const char* name : {"btn_left", "btn_right", "panel_title1", "panel_title3"}) {
    panel_->get(name)->setTag(tag++);
    panel_->get(name)->onTap(this, &MainRankLayer::step);
  }
  updateSelsetInfo();
  return true;
}

void MainRankLayer::onEnter() {
  ScreenPop::onEnter();
  // Rows that are already loaded are kept when the pop is entered again.
  if (ranks_.empty()) requestRank();
}

void MainRankLayer::step(Widget* button) {
  const bool back = button->tag() == kLeft || button->tag() == kTitleLeft;
  // Going back adds 5 instead of subtracting 1, so the remainder is never negative: from 0 it
  // leads to 5, and from 5 a step forward leads to 0.
  list_ = (list_ + (back ? kLists - 1 : 1)) % kLists;
  updateSelsetInfo();
  requestRank();
}

void MainRankLayer::updateSelsetInfo() {
  // The three titles show the chosen ranking and the two after it, wrapping round at the end. With
  // list_ at 5 they load pictures 6, 1 and 2.
  for (int i = 0; i < 3; ++i)
    panel_->get(formatted("panel_title%d", i + 1))
        ->get<ImageView>("img")
        ->load(formatted("mian_rank_%d.png", (list_ + i) % kLists + 1));
  panel_->get("tip")->setVisible(list_ == Worth || list_ == AllServers);
}

void MainRankLayer::requestRank() {
  model_.send(this, &MainRankLayer::onRankCb, &MainRankModel::getRankInfo, list_ + 1);
}

void MainRankLayer::onRankCb(MainRankModel& model) {
  // This comes before the check for failure, so that a failed answer for a ranking already left
  // can't turn list_ back.
  if (model.type != list_ + 1) return requestRank();  // the player has turned to another ranking meanwhile
  if (CommonTip::showFailure(model)) {
    list_ = shown_;  // the rows of that ranking are still shown
    return updateSelsetInfo();
  }
  // From here on the rows, their values and the "view" button follow the new ranking. shown_ and
  // ranks_ must both be set before the list is filled, since showRow() reads them.
  shown_ = list_;
  myRank_ = model.getMyRank();
  ranks_ = model.rankDic;
  rows_->setCount(ranks_.count());
  rows_->scrollToTop();
  panel_->get<ImageView>("title3")->load(formatted("main_rank_zi%d.png", list_ == AllServers ? 1 : list_ + 1));
  Widget* mine = panel_->get("myRank");
  auto* number = mine->get<TextView>("num");
  // Rank 0 means that the player isn't in this ranking.
  number->setText(myRank_ ? std::to_string(myRank_) : texts::ladder("no_rank"));
  // The label moves left of 320 by half of its own width, the number's width and a gap of 5. With
  // widths of 95 and 40 it goes to 250. The number's text has to be set before it is measured.
  mine->setX(myRank_ ? 320 - (mine->width() + number->width() + 5) / 2 : 245);
}

// Formats the score for shown_, not list_, because the rows still hold the old ranking while a new
// one loads.
std::string MainRankLayer::valueOf(const MainRankVo& rank) const {
  const long long score = rank.getRankScore();
  switch (shown_) {
    case Level:
      return formatted("Lv%lld", score);
    case Career: {
      // In this ranking the score is the number of a career category, counted from 500. The stage
      // name comes from the career table, and 503 gives "3-" followed by that name.
      CareerMatchVo stage;
      PlayerCareerCategory::getInstance()->getCategoryMatchInfo(AuditUtil::getIdByIcon(rank.getIcon()),
                                                                static_cast<int>(score), stage);
      return formatted("%lld-%s", score - kFirstCategory, stage.getName());
    }
    case Power:
      return std::to_string(score);
    default:
      return inThousands(score);
  }
}

void MainRankLayer::showRow(Widget& row, size_t index) {
  const MainRankVo& rank = *ranks_.at(index);
  // Without the test of myRank_, a row with rank 0 would be marked as the player's own when he has
  // no rank.
  const Color color = myRank_ && rank.getRank() == myRank_ ? colors::orange : colors::white;
  // Ranks 1 to 3 get a medal picture, the others their number. Both widgets are switched each
  // time, so the result doesn't depend on what the row showed before.
  const bool medal = rank.getRank() >= 1 && rank.getRank() <= 3;
  row.get("medal")->setVisible(medal);
  row.get("place")->setVisible(!medal);
  if (medal) row.get<ImageView>("medal")->load(formatted("ph_rank%d.png", rank.getRank()));
  row.get<PictureTextView>("place")->setText(std::to_string(rank.getRank()));
  auto* icon = row.get<ImageView>("icon");
  icon->load(AuditUtil::getInstance()->getClubIcon(rank.getIcon(), "icondefault.png"));
  auto* name = row.get<TextView>("name");
  const float nameX = shown_ == Career || shown_ == AllServers ? 95 : 115;
  icon->setX(nameX - 5);
  name->setX(nameX);
  auto* value = row.get<TextView>("value");
  putName(*name, nameOf(rank, shown_ == AllServers));
  value->setText(valueOf(rank));
  name->setColor(color);
  value->setColor(color);
  auto* unit = row.get<ImageView>("unit");
  unit->setVisible(shown_ == Worth || shown_ == Fans || shown_ == AllServers);
  unit->load(shown_ == Fans ? "ad_fensi_icon.png" : "diamond.png");
  // Placed half the text's width beyond the label's position, so the value must have its text by
  // now.
  unit->setX(value->position().x + value->width() / 2);
}

void MainRankLayer::viewBtnEvent(size_t index) {
  const std::string& uid = ranks_.at(index)->getUid();
  // Teams in the ranking of all servers need a different request from those of the player's own
  // server.
  const auto ask = shown_ == AllServers ? &HonourModel::viewQuanFuFirendHonour : &HonourModel::viewFirendHonour;
  // uid_ changes only if ask() accepts the request, so it keeps matching the honours that
  // onHonourCb() will open.
  if (honour_.ask(this, &MainRankLayer::onHonourCb, ask, uid)) uid_ = uid;
}

void MainRankLayer::onHonourCb(HonourModel& model) { openScreen("CommonHonourLayer", ShownHonours{uid_, Ref(&model)}); }

#include "Scenes/Clans/ClanCompetition/ClanRecordLayer.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/ClanHonourRankPop.h"
#include "Scenes/Clans/ClanCompetition/ClanRankPop.h"
#include "Scenes/Clans/ClanCompetition/MatchLabels.h"
#include "Scenes/Common/Boards/ScoreChart.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"

namespace {

constexpr int kChartMatches = 10;
constexpr float kChartWidth = 390;
constexpr Color kAxisColor{107, 122, 158};

float chartX(long long match) {
  return static_cast<float>(kChartWidth / (kChartMatches - 1.0) * static_cast<double>(match - 1));
}

void addChartText(Widget& to, const std::string& text, Vec place, Vec anchor, Color color = colors::white) {
  to.add(make<TextView>(text, 20.0f, color), place)->setAnchor(anchor);
}

const char* chartDot(const ClanMatchLogVo& match) {
  constexpr int kWon = 1, kLost = 2;
  if (match.getWinStatus() == kWon) return "ladder_green_dot.png";
  return match.getWinStatus() == kLost ? "ladder_red_dot.png" : "";
}

}  // namespace

ClanScoreAxis::ClanScoreAxis(int minScore, int maxScore) {
  constexpr long long kMostRows = 60;  // far more than can be read
  if (minScore == 0 && maxScore == 0) return;
  const auto below = static_cast<long long>(std::floor(static_cast<float>(minScore) / kStep));
  const auto above = static_cast<long long>(std::ceil(static_cast<float>(maxScore) / kStep));
  long long spare = 1;
  if (minScore > kStep) {
    const bool onTick = minScore % kStep == 0;
    spare = onTick ? 3 : 2;
    lowest = kStep * (onTick ? below - 1 : below);
  }
  rows = static_cast<int>(std::clamp(above - below + spare, 1LL, kMostRows));
}

float ClanScoreAxis::y(long long score) const {
  return static_cast<float>(static_cast<double>(score - lowest) * kHeight / rows / kStep + kHeight / rows);
}

bool ClanRecordLayer::init() {
  setUp("zdzj", {.strip = true});
  Widget* root = addLayout("ClanRecordPanel.json", {0, top()}, {0, 1});
  head_ = root->get("top");
  mid_ = root->get("mid");
  area_ = mid_->get("area");
  chart_ = area_->addNode(make<ScoreChart>("clan_record_pop2.png"));
  addMiddleButton("sjpm", {this, &ClanRecordLayer::rankBtnCallback});
  addRightButton("btn_text_zdry.png", {this, &ClanRecordLayer::honourBtnCallback});
  return true;
}

void ClanRecordLayer::onEnter() {
  ClanPage::onEnter();
  request_.ask(this, &ClanRecordLayer::onRecordInfoCb, &ClanModel::clanRecordInfo);
}

void ClanRecordLayer::onRecordInfoCb(ClanModel& model) {
  formation_ = model.getFormation();
  updateTop(*model.clanMainVo);
  mid_->get<TextView>("title")->setText(texts::clanNew("record_title", model.getSeason()));
  const ClanScoreAxis axis(model.getMinScore(), model.getMaxScore());
  updateAxes(axis, model.matchLogDic);
  updateMid(axis, model.matchLogDic);
  updateSliser(axis, model.stageDic);
}

void ClanRecordLayer::updateTop(const ClanMainVo& clan) {
  head_->get<ImageView>("icon")->load(clanEmblem(clan.getCorpsIcon()));
  auto* name = head_->get<TextView>("tname");
  showFormationName(*name, clan.getId(), clan.getName(), formation_);
  constexpr float kNameRoom = 200;  // leaves room for the rank
  putName(*name, std::string(name->text()), kNameRoom);
  const bool hasClub = clan.getCoprsChannel() != 0 && clan.getCorpsSid() != 0;
  putName(*head_->get<TextView>("pname"),
          hasClub ? texts::clanNew("pname",
                                   Util::getStrBySid(clan.getCorpsName(), clan.getCoprsChannel(), clan.getCorpsSid()))
                  : texts::clanNew("pname_none"));

  auto* rank = head_->get<ImageView>("img");
  rank->load(formatted("clan_level%d.png", clan.getRank()));
  putBehind(*rank, *name, 5);
  Widget* members = head_->get("mem");
  members->setX(rank->position().x + 0.8f * rank->width() + 5);
  for (Widget* mark : members->widgets())
    if (auto* figure = as<ImageView>(mark); figure && mark->tag() >= 1 && mark->tag() <= clan.getCount())
      figure->load("clan_p1.png");

  int place = 0;
  for (const int count : {clan.getOneCount(), clan.getTwoCount(), clan.getThreeCount(), clan.getFourCount()})
    head_->get("cup")->get<TextView>(formatted("num%d", ++place))->setText(count);
}

void ClanRecordLayer::updateAxes(const ClanScoreAxis& axis, const Dictionary<ClanMatchLogVo>& matches) {
  constexpr Color kMarked{255, 156, 0};
  Widget *across = mid_->get("di"), *up = mid_->get("score");
  across->removeAll();
  for (int number = 1; number <= kChartMatches; ++number) {
    const ClanMatchLogVo* match = matches.at(number - 1);
    addChartText(*across, std::to_string(number), {chartX(number), -2}, {0.5f, 1},
                 match && match->getFallStatus() == 1 ? kMarked : kAxisColor);
  }
  up->removeAll();
  for (int row = 1; row <= axis.rows; ++row) {
    const float y = axis.y(axis.tick(row));
    addChartText(*up, std::to_string(axis.tick(row)), {-10, y}, {1, 0.5f}, kAxisColor);
    up->add(make<ImageView>("clan_record_line1.png"), 0, y)->setAnchor(0, 0.5f);
  }
}

void ClanRecordLayer::updateMid(const ClanScoreAxis& axis, const Dictionary<ClanMatchLogVo>& matches) {
  area_->removeAll();
  std::vector<ScoreChart::Dot> dots;
  for (auto [place, match] : matches) {
    const Vec dot{chartX(match.getCount()), axis.y(match.getScore())};
    dots.push_back({dot, chartDot(match)});
    if (match.getCount() != matches.count()) continue;
    currentScore_ = match.getScore();
    auto* line = area_->add(make<ImageView>("clan_record_line2.png"), dot);
    line->setAnchor(0, 0.5f);
    line->setPart({0, 0, std::max(1.0f, kChartWidth - dot.x + 45), 1});
    line->setOpacity(100);
    addChartText(*area_, std::to_string(currentScore_), {430, dot.y + 2}, {1, 0});
  }
  chart_->show(dots);
}

void ClanRecordLayer::updateSliser(const ClanScoreAxis& axis, const Dictionary<ClanStageVo>& stages) {
  constexpr float kSliderHeight = 435;
  Widget* names = mid_->get("stage");
  names->removeAll();
  bool anyStage = false;
  for (int row = 0; row <= axis.rows; ++row) {
    const long long score = axis.tick(row);
    const ClanStageVo* stage = stages.at(score > 0 ? score + 1 : 0);
    if (!stage) continue;
    addChartText(*names, stage->getName(), {5, axis.y(score)}, {0, 0.5f});
    anyStage = true;
  }
  mid_->get("label")->setVisible(!anyStage);
  const float percent = std::clamp(axis.y(currentScore_) / kSliderHeight * 100, 0.0f, 100.0f);
  mid_->get<SliderView>("slider")->setPercent(static_cast<int>(percent));
}

void ClanRecordLayer::rankBtnCallback() { ClanRankPop::show(formation_); }
void ClanRecordLayer::honourBtnCallback() { ClanHonourRankPop::show(); }

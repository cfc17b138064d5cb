/*
 * Shows one group of the cup and lets the player switch group by wheels and round by tabs. A place
 * number goes out through request(), and the accepted answer is copied to stage_, from which the
 * table, the round, the matches and the wheels are then filled. Tapping a tab only redraws from
 * stage_, while settling a wheel or a tick of the news clock leads to refresh().
 */
#include "Scenes/Countries/Nation/NationXiaoZuLayer.h"

#include "Control/Doors.h"
#include "Scenes/Common/Competition/GroupPicker.h"
#include "Scenes/Countries/Nation/NationPreviewPop.h"
#include "Scenes/Countries/Nation/NationTexts.h"

namespace {

constexpr int kRounds = 6;

// Tier and group as one number. With 0 the server chooses both.
constexpr int kGroupsOfATier = 10000;
// Tier 2 and group 15 give 20015, and request() splits it again: 20015 / 10000 is 2 and 20015 %
// 10000 is 15. This holds only while group numbers stay below 10000.
constexpr int placeOf(int tier, int group) { return tier * kGroupsOfATier + group; }

const Door groupStageDoor{"NationXiaoZuLayer", [](int) { return make<NationXiaoZuLayer>(); }};

}  // namespace

bool NationXiaoZuLayer::init() {
  matches_.addFrame();
  Sprite* title = add(GmControl::createTitle("ozgjls"));
  title->setPosition(320, top() + 68 - title->height() / 2);
  form_ = addLayout("NationXiaoZuLayer.json", {width() / 2, top() + 68 - title->height() + 9}, {0.5f, 1});
  board_ = make<CupGroupBoard>(*form_, CupGroupKind{.rounds = kRounds, .nameOf = &nationSide, .unrecorded = true});
  board_->onRound = {this, &NationXiaoZuLayer::showRound};
  board_->onOpen = {this, &NationXiaoZuLayer::openMatch};
  picker_ = add(make<GroupPicker>(
      PickerKind{.panel = "nation_bg12.png", .panelY = 143.5f, .toggleY = 100, .wheels = 2, .wheelY = -62}));
  picker_->onChoose = {this, &NationXiaoZuLayer::wheelSettled};
  picker_->wheel(2).onChoose = {this, &NationXiaoZuLayer::wheelSettled};
  add(make<NewsClock>(Call<>(this, &CompetitionHome::refresh)));
  return true;
}

void NationXiaoZuLayer::onEnter() {
  CompetitionHome::onEnter();
  refresh();
}

bool NationXiaoZuLayer::request(int place) {
  return request_.send(this, &NationXiaoZuLayer::onXiaozuInfoCb, &NationModel::getXiaozuInfo, place / kGroupsOfATier,
                       place % kGroupsOfATier);
}

void NationXiaoZuLayer::onXiaozuInfoCb(NationModel& model) {
  // The answer is checked against the place it describes, so stage_ changes only when accepts()
  // agrees to that tier and group.
  if (!accepts(model, placeOf(model.xiaoZuVo.getType(), model.xiaoZuVo.getMatchGroup()))) return;
  stage_ = model.xiaoZuVo;
  board_->showTable(stage_.groupDic);
  // lead() must come before showCurrMatchInfo(), which reads the chosen round from the board.
  board_->lead(stage_.getMatchType(), placeOf(stage_.getType(), stage_.getMatchGroup()));
  showCurrMatchInfo();
  feed();
}

// Fills the wheels for tier and group.
void NationXiaoZuLayer::feed() {
  std::vector<std::string> tiers, groups;
  for (int tier = 1; tier <= stage_.typeGroupDic.count(); ++tier)
    tiers.push_back(texts::nation("nation_gear", cupLetter(tier)));
  // If the tier has no entry, the group wheel gets an empty list.
  if (const auto* ofTier = stage_.typeGroupDic.at(stage_.getType()))
    for (auto [place, group] : *ofTier) groups.push_back(texts::nation("nation_group", group.getMatchGroup()));
  picker_->wheel(1).setEntries(std::move(tiers), stage_.getType());
  picker_->wheel(2).setEntries(std::move(groups), stage_.getMatchGroup());
}

// Both wheels report here, so the new place joins the tier and the group that they show at this
// moment.
void NationXiaoZuLayer::wheelSettled() {
  groupChangeCb(placeOf(picker_->wheel(1).chosen(), picker_->wheel(2).chosen()));
  refresh();
}

// ---- the matches

void NationXiaoZuLayer::showRound(int round) {
  // For a round without an entry in matchDic, the matches already on display stay.
  if (stage_.matchDic.has(round)) showCurrMatchInfo();
}

void NationXiaoZuLayer::showCurrMatchInfo() {
  form_->get<TextView>("lab_title")
      ->setText(texts::nation("nation_gear_group", cupLetter(stage_.getType()), stage_.getMatchGroup()));
  const auto* matches = stage_.matchDic.at(board_->round());
  for (int number = 1; number <= 2; ++number) {
    NationMatchVo* match = matches ? matches->at(number) : nullptr;
    // A missing first match is skipped, so its panel keeps what it shows. A missing second one is
    // passed on as null, and the board then hides its panel.
    if (match || number == 2)
      board_->showMatch(number, Ref<NationMatchVo>(match),
                        match ? texts::nation("nation_lun_chang", match->getMatchType(), match->getMatchNumber()) : "");
  }
}

void NationXiaoZuLayer::openMatch(const Ref<NationMatchVo>& match) {
  matches_.open(match, {NationPreviewPop::Group, stage_.getType(), stage_.getMatchGroup()});
}

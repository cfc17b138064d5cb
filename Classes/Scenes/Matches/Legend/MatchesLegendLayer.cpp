/*
 * Runs the tower screen from run_, its own copy of the player's run, which decides between home,
 * match and result page. onEnter() loads the run when the last copy is old. A match or sweep
 * leaves its answer in result_ through onPlayed(), and updatePage() later applies it to run_ and
 * moves the stages. The pages take turns in page_, so the widgets of the match page last only as
 * long as that page. A quick sweep writes run_ directly and leaves the way on to its popup.
 */
#include "Scenes/Matches/Legend/MatchesLegendLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Campaigns/MatchesLegendMatch.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "Scenes/Matches/Legend/LegendMatches.h"
#include "Scenes/Matches/Legend/LegendPops.h"
#include "Scenes/Matches/Legend/LegendStages.h"
#include "Scenes/Matches/Show/WonCards.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"

namespace {

constexpr int kGroundZ = -2;
constexpr Color kFootYellow{255, 255, 0};

// Heights at the foot are counted from the layout's bottom offset, so these widgets move with it.
Vec overFoot(float x, float distance) { return {x, LayoutHelp::getInstance()->getOffsetBottom() + distance}; }
Vec mainButtonPlace() { return overFoot(320, 32); }

MatchesLegendVo legendStage(int id) {
  MatchesLegendVo stage;
  MatchesLegendMatch::getInstance()->getMatchesLegendInfoById(id, stage);
  return stage;
}

// Returns the awards of the next stage that is a multiple of five; only such stages have them.
GoodsList milestoneAwards(int stage) {
  constexpr int kEvery = 5;
  // Integer division rounds up to the next multiple of five, and a multiple stays as it is: 11
  // gives 15 / 5 * 5 = 15, and 10 gives 14 / 5 * 5 = 10.
  const MatchesLegendVo milestone = legendStage((stage + kEvery - 1) / kEvery * kEvery);
  return std::vector{make<GoodsVo>(milestone.getPropType1(), milestone.getPropId1(), milestone.getPropNum1()),
                     make<GoodsVo>(milestone.getPropType2(), milestone.getPropId2(), milestone.getPropNum2())};
}

void addDiamondPrice(Node& on, int price, Vec place) {
  on.add(make<LabelCoin>(std::to_string(price), 20.0f, Currency::Diamond), place)->setColor(colors::white);
}

ControlButton* addWordButton(Node& on, const Ref<ControlButton>& button, const char* word, const char* name,
                             Vec place) {
  button->add(make<Sprite>(word), button->size().middle());
  button->setName(name);
  return on.add(button, place);
}

const Door legendDoor{"MatchesLegendLayer", [](int) { return make<MatchesLegendLayer>(); }};

}  // namespace

bool MatchesLegendLayer::init() {
  add(make<Sprite>("new_legend_bg.jpg"), Vec{width() / 2, height()}, kGroundZ)->setAnchor(0.5f, 1);
  add(make<Sprite>("new_legend_title.png"), Vec{width() / 2, height() - 190}, kGroundZ);
  add(make<Sprite>("new_legend_line.png"), Vec{width() / 2, height() - 235}, kGroundZ);
  addBackBar(*this);
  return true;
}

void MatchesLegendLayer::onEnter() {
  SubLayer::onEnter();
  observe("updatesaodang", &MatchesLegendLayer::updatePage);
  observe("MatchesLegendLayer", &MatchesLegendLayer::helperCallback);
  observe(LegendKuaiSaoPop::kGoOn, &MatchesLegendLayer::startEvent);
  observe(LegendPop::kViewClub, &MatchesLegendLayer::checkBattleCallback);
  // Read before updatePage(), which empties result_.
  const bool hasPlayed = result_.has_value();
  updatePage();
  // createResultPage() clears stages_, which is how the end of a run is recognised here. Without
  // this test an old copy would be reloaded at once, and the answer would replace the result page
  // before the player has read it.
  const bool isOver = hasPlayed && !stages_;  // the end of the run was shown a moment ago
  if (loadedState_.isOld() && !isOver)
    request_.ask(this, &MatchesLegendLayer::onLegendInfoCb, &MatchesLegendModel::legendInfo);
}

void MatchesLegendLayer::onLegendInfoCb(MatchesLegendModel& model) {
  // Marks the copy as fresh, so that later visits don't ask again until it is old.
  loadedState_.note();
  run_ = model.run;
  ranks_ = model.rankListDic;
  run_.isUnderWay() ? createMatchPage() : createHomePage(model.listDic);
  // The guide points at the main button, so it comes after the page that holds that button.
  if (NewbieHelper& guide = *NewbieHelper::getInstance(); guide.checkCurHelper(lesson::kLegend))
    guide.checkHelpStep(lesson::kLegend, 2, mainButtonPlace());
}

// ---- the pages

Node& MatchesLegendLayer::newPage(const char* name) {
  // Removing the page takes its children along. The plain pointers attempts_, sweep_, challenge_
  // and quickSweep_ may therefore be used only while the match page stands; stages_ is weak and
  // can be tested.
  if (page_) page_->remove();
  page_ = add(make<Node>());
  page_->setName(name);
  return *page_;
}

// Adds a page in front of the stages' background, which is only made once.
Node& MatchesLegendLayer::newStagePage(const char* name) {
  // Belongs to the layer and not to the page, so newPage() leaves it in place.
  if (!stageGround_) stageGround_ = add(make<Sprite>("tx_bg.jpg"), size().middle(), kGroundZ);
  return newPage(name);
}

void MatchesLegendLayer::addStoreButton() {
  page_->add(GmControl::createImageButton("btn_text_cqsc.png", {this, &MatchesLegendLayer::duihuanBtnCallback}),
             overFoot(560, 32));
}

void MatchesLegendLayer::createHomePage(const Dictionary<LegendRankVo>& best) {
  Node& page = newPage("home page");
  page.add(freshArmature("legend_effect1"), size().middle())->play("anim");
  Node& panel = *page.add(make<Sprite>("new_legend_img1.png"), 320, height() - 650);
  addWordButton(panel,
                GmControl::createButton("help_btn_n.png", "help_btn_h.png", {this, &MatchesLegendLayer::paihangEvent}),
                "new_legend_zi1.png", "ranks", {200, 20});
  addQuickSweep(panel);
  int place = 0;
  for (auto [rank, club] : best) {
    // Computed before ++place below: the first club stands at 120 with picture 1, the second at
    // 320 with picture 2, the third at 520 with picture 3.
    const auto x = static_cast<float>(200 * place + 120);
    panel.add(make<Sprite>(formatted("new_legend_%d.png", ++place)), x, 174);
    keepClear(
        addText(panel, club.getName(), {x, 131}, {.size = 24, .color = clubNameColor(club.getUid()), .anchor = 0.5f}));
    addText(panel, texts::match("guan", club.getMatchCount()), {x, 103}, {.anchor = 0.5f});
  }
  const Label* rank = addText(page, texts::match("rank", run_.getRank()), overFoot(10, 95));
  // Placed by the width of the label before it: a rank text 150 wide puts this one at 180, a gap
  // of 20.
  addText(page, texts::match("guan", run_.getMatchCount()), overFoot(rank->width() + 30, 95));
  addText(page, texts::match("tip"), overFoot(630, 95), {.color = kFootYellow, .anchor = 1});
  page.add(GmControl::createTextButton("chuanqi", {this, &MatchesLegendLayer::startEvent}), mainButtonPlace());
  addStoreButton();
}

void MatchesLegendLayer::addQuickSweep(Node& panel) {
  // Without an offer the button stays visible but disabled, with its price; just the line naming
  // the stage is left out.
  const bool offered = run_.getSweepStatus() == 1;
  ControlButton* button = addWordButton(panel,
                                        GmControl::createButton("help_btn1_n.png", "help_btn1_h.png", "help_btn_s.png",
                                                                {this, &MatchesLegendLayer::kuaisudaodangEvent}),
                                        "new_legend_zi2.png", "quick sweep", {440, 20});
  button->setEnabled(offered);
  addDiamondPrice(panel, run_.getKuaiSaoPropNum(), {445 + button->width() / 2, 20});
  if (offered) addText(panel, texts::match("legendkuaisao1", run_.getSweepMatchId()), {440, 60}, {.anchor = 0.5f});
}

void MatchesLegendLayer::createMatchPage() {
  Node& page = newStagePage("match page");
  page.add(freshArmature("legend_effect2"), size().middle())->play("anim");
  stages_ = page.add(make<LegendStages>(), size().middle());
  stages_->show(run_.getNewMatchId(), run_.getNewMatchStar());
  attempts_ = addText(page, "", overFoot(10, 95), {.color = kFootYellow});
  attempts_->setName("attempts");
  addText(page, texts::matchresult("guizu"), overFoot(630, 95), {.color = colors::red, .anchor = 1});
  // Shares its place with the challenge button below. updateMatchPage() makes sure that at most
  // one of them is visible.
  sweep_ =
      page.add(GmControl::createTextButton("saodang", {this, &MatchesLegendLayer::requestSaodang}), mainButtonPlace());
  challenge_ = page.add(GmControl::createTextButton("yingzhan", {this, &MatchesLegendLayer::requestTiaozhan}),
                        mainButtonPlace());
  quickSweep_ = page.add(
      GmControl::createButton("onekey_sd_1t.png", "onekey_sd_2t.png", {this, &MatchesLegendLayer::kuaisudaodangEvent}),
      overFoot(320, 170));
  quickSweep_->setName("quick sweep");
  const auto [width, height] = quickSweep_->size();
  addText(*quickSweep_, texts::match("legendkuaisao1", run_.getSweepMatchId()), {width / 2, height + 12},
          {.anchor = 0.5f});
  addDiamondPrice(*quickSweep_, run_.getKuaiSaoPropNum(), {width + 5, height / 2});
  addStoreButton();
  // Sets the visibility, the attempts and the awards, which the code above leaves open. It needs
  // all the widgets made here, so it comes last.
  updateMatchPage();
}

void MatchesLegendLayer::updateMatchPage() {
  // A stage with all stars can be swept, one with fewer has to be played. Past the last stage
  // neither button shows. The quick sweep is offered up to and including its stage: with 20 it
  // shows at stage 20, but not at 21.
  const bool mastered = run_.getNewMatchStar() >= LegendRun::kAllStars;
  const bool exists = legendStage(run_.getNewMatchId()).getStatus() == 1;
  sweep_->setVisible(exists && mastered);
  challenge_->setVisible(exists && !mastered);
  quickSweep_->setVisible(run_.getNewMatchId() <= run_.getSweepMatchId());
  attempts_->setText(texts::matchresult("left_count", run_.getNewMatchCount()));
  // In a low window the awards are moved up, above the quick sweep.
  const float y = std::max(height() / 2 - 250, quickSweep_->isVisible() ? overFoot(0, 280).y : 0);
  showGoods(*page_, milestoneAwards(run_.getNewMatchId()),
            {.first = {260, y}, .width = 0, .step = 120, .origin = "4-4"});
}

void MatchesLegendLayer::createResultPage() {
  constexpr int kComforts = 5;
  Node& page = newStagePage("result page");
  // Tells updatePage() and onEnter() that there is no match page any more.
  stages_ = nullptr;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  // Moves the page's origin to the middle between the bars, so the places below are offsets from
  // there and may be negative.
  page.setPosition(width() / 2, (area.getMidLayoutBottom() + area.getMidLayoutTop()) / 2);
  page.add(make<Sprite>("legendpannel04.png"), -6.5f, 157.5f);
  const std::string comfort = texts::failed(formatted("string%d", randomNumber(kComforts) + 1));
  page.add(make<Label>(comfort, 24.0f, Size{325, 192}, Align::Left), -70, 125)->setAnchor(0, 0.5f);
  page.add(make<Sprite>("legendpannel05.png"), 0, -152);
  addText(page, std::to_string(run_.getCount()), {24, -122}, {.size = 24, .anchor = 0.5f})->setName("passed");
  // Takes the higher number in case this run beat the stored best: 12 passed with a best of 10
  // shows 12.
  addText(page, std::to_string(std::max(run_.getCount(), run_.getMatchCount())), {50, -179},
          {.size = 24, .anchor = 0.5f})
      ->setName("best");
}

// ---- the buttons

void MatchesLegendLayer::startEvent() { run_.isOver() ? createResultPage() : createMatchPage(); }

void MatchesLegendLayer::paihangEvent() { Pop::overScreen(this, make<LegendPop>(ranks_)); }

void MatchesLegendLayer::checkBattleCallback(Object* uid) {
  // The notification carries a plain Object, so anything but a boxed string is ignored.
  if (const auto* text = as<Box<std::string>>(uid)) HaomenViewLayer::open({ViewedClub::kRival, text->value});
}

void MatchesLegendLayer::duihuanBtnCallback() { openScreen("MatchesLegendStoreLayer"); }

void MatchesLegendLayer::helperCallback(int lesson) {
  constexpr int kStart = 1703, kChallenge = 1705;
  if (lesson == kChallenge) requestTiaozhan();
  if (lesson != kStart) return;
  // The page is built first, since the guide's next step points at a button on it.
  startEvent();
  NewbieHelper::getInstance()->checkHelpStep(lesson::kLegend, 4, mainButtonPlace());
}

// ---- a stage

void MatchesLegendLayer::requestTiaozhan() {
  // Always the stage that run_ stands at, so run_ must not move on before the result has been
  // taken over.
  const int stage = run_.getNewMatchId();
  startLegendPveMatch(this, legendStage(stage).getMatchName(), stage, {this, &MatchesLegendLayer::onPlayed});
}

void MatchesLegendLayer::requestSaodang() {
  const int stage = run_.getNewMatchId();
  startLegendPveMatchSaodang(this, legendStage(stage).getMatchName(), stage, {this, &MatchesLegendLayer::onPlayed});
}

void MatchesLegendLayer::onPlayed(MatchesLegendPveModel& match) {
  // Only keeps the answer. run_ and the page still show the played stage until updatePage() runs.
  result_ = {match.getNewMatchId(), match.getNewMatchStar()};
  if (NewbieHelper& guide = *NewbieHelper::getInstance(); guide.checkCurHelper(lesson::kLegend))
    guide.endCurHelpStep3();
}

void MatchesLegendLayer::updatePage() {
  // Takes the result out, so it counts once although both onEnter() and the "updatesaodang"
  // notification lead here. If there is no match page, it is dropped.
  const std::optional<Result> result = std::exchange(result_, std::nullopt);
  if (!result || !stages_) return;
  // Read before takeResult(), which changes run_. After passing stage 7, the stages move from 7
  // with the stars already held for stage 8.
  const int played = run_.getNewMatchId();
  const LegendRun::Step step = run_.takeResult(result->stage, result->stars);
  // Returns before updateMatchPage(), whose widgets are gone once the result page has replaced the
  // match page.
  if (step == LegendRun::Step::Over) return createResultPage();
  if (step == LegendRun::Step::Advanced)
    stages_->advanceFrom(played, run_.getNewMatchStar());
  else
    stages_->show(played, run_.getNewMatchStar());
  updateMatchPage();
}

// ---- the quick sweep

void MatchesLegendLayer::kuaisudaodangEvent() {
  // Names the price and the stage first; the request is sent only from the callback of this popup.
  CsCommonPop::show({}, texts::match("legendkuaisao2", run_.getKuaiSaoPropNum(), run_.getSweepMatchId()),
                    {this, &MatchesLegendLayer::requestKaisuSaodang}, Align::Left);
}

void MatchesLegendLayer::requestKaisuSaodang() {
  request_.ask(this, &MatchesLegendLayer::onKuaisuSaodang, &MatchesLegendModel::legendKuaisao);
}

void MatchesLegendLayer::onKuaisuSaodang(MatchesLegendModel& model) {
  // The sweep counts as passing everything up to its stage, so a sweep to 30 sets the count to 30.
  // run_ has to be complete before the popup opens, because the popup's button leads to
  // startEvent(), which builds the next page from it.
  run_.setCount(run_.getSweepMatchId());
  run_.setNewMatchId(model.sweep.newMatchId);
  run_.setNewMatchStar(model.sweep.newMatchStar);
  for (auto [place, goods] : model.sweep.propListDic) addWonDrops({Ref<GoodsExVo>(&goods)});
  Pop::show<LegendKuaiSaoPop>(model.sweep);
}

/*
 * Lets the player order sweeps of career levels and claim what they won. request() asks for the
 * career info, and onCareerInfoCb opens the results, a countdown or the order form from the reply.
 * On the form, taps and counters write into helpUser_ or order_ and then call showOrder, which
 * comes back through showChore to redraw the controls. chooseCategory and chooseLevel rely on
 * choosing_ having been set when their list was opened. wire must have stored the widgets before
 * showOrder is called.
 */
#include "Base/Texts.h"
#include "Data/Campaigns/PlayerCareerCategory.h"
#include "Scenes/Common/Pops/HelpCareerInfoPop.h"
#include "Scenes/Home/Assistant/CareerOrder.h"
#include "Scenes/Home/Assistant/ChoreService.h"
#include "Scenes/Home/Help/AwardGrid.h"
#include "Scenes/Home/Help/HelpCounter.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Scenes/Home/Help/HelpSelectLevelPop.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

// Sweeps one normal or elite level of the career. In a quick sweep the server chooses the levels.
class CareerService : public ChoreService {
 public:
  explicit CareerService(NewHelpPop& pop) : ChoreService(pop, kCareer) {}
  void request() override {
    pendingModel().ask(this, &CareerService::onCareerInfoCb, &HelpTrainModel::getCareerMainInfo);
  }

 private:
  // Ties a kind of sweep to its controls. The kind's pointers to members say which fields of
  // helpUser_ the block uses, so the same code serves both blocks. widget and count are null until
  // wire has run.
  struct Block {
    const SweepKind& kind;
    const char* name;
    Widget* widget = nullptr;
    HelpCounter* count = nullptr;
  };

  void onCareerInfoCb(HelpTrainModel& model);
  void showSetup();
  void showResults();
  void wire(Widget& panel);
  void wireBlock(Block& block);
  void showBlock(const Block& block);
  Block* tickedBlock(const Widget* part);  // null if the part's chore is not ticked

  void listCategories(Widget* button);
  void listLevels(Widget* button);
  void chooseCategory(const HelpChoice& category);
  void chooseLevel(const HelpChoice& level);
  void onCareerlevelInfo(HelpTrainModel& model);
  std::optional<HelpCounter::Limit> sweepLimit(const SweepKind& kind) const;
  void minTypeCheckBoxCb(Widget* box, CheckBox::Event event);
  void quickSaodangInfo(Widget* button);

  bool isLocked(int chore) const override { return chore == kQuickSweep && !order_.career().getQuickOpenStatus(); }
  void showChore() override;
  bool isComplete() const override { return order_.isComplete(); }
  long long price() const override { return order_.price(); }
  void claimed(const HelpTrainModel& model) override;

  CareerOrder order_{helpUser_};
  PlayerCareerCategory::Categories categoryDic_;
  Block blocks_[2] = {{kSweepKinds[0], "title1"}, {kSweepKinds[1], "title2"}};
  const SweepKind* choosing_ = nullptr;  // kind of levels whose list was opened last
  HelpCounter* purchases_ = nullptr;
  std::array<CheckBox*, 2> usualOptions_{}, quickOptions_{};  // the tag of each box is the bit of its option
};

const AssistantService::Entry careerEntry{AssistantService::kCareer, std::type_identity<CareerService>()};

void CareerService::onCareerInfoCb(HelpTrainModel& model) {
  const HelpTrainCareerVo& career = model.careerInfo;
  order_.begin(career, model.careerReq);
  // A nonzero award status outranks the sweep status: with both set, the results are shown and the
  // career is no longer busy. setBusy maps each kind of sweep to the same career flag, so
  // kNormalSweep stands for all of them here.
  const bool running = !career.getAwardStatus() && career.getSweepStatus() == kChoreRunning;
  setBusy(kNormalSweep, running);
  if (career.getAwardStatus())
    showResults();
  else if (running)
    panels().showCountdown(model.getMatchTime());
  else
    showSetup();
  showAwardTip(career.getAwardStatus() == 1);
}

// ---- the order

void CareerService::showSetup() {
  // The categories are fetched while the dictionary is empty and then kept, so returning to the
  // form uses the same ones.
  if (categoryDic_.empty())
    PlayerCareerCategory::getInstance()->getNameCareerCategoryDic(user().teamInfo.getClub(),
                                                                  order_.career().getMaxCatergoryId(), categoryDic_);
  panels().show("helpPanel6.json", {this, &CareerService::wire});
  showOrder();
}

void CareerService::wire(Widget& panel) {
  // box1 comes first because levelCheckBoxCb treats the first box apart: ticking it doesn't scroll
  // the list.
  wireOrder(panel, {"box1", "box2", "box3"});
  Widget &chores = *panel.get("scrollview"), &quick = *chores.get("title3"), &foot = *panel.get("btn_saodang");
  // wireBlock captures each block by reference, which holds because blocks_ is a member and not a
  // local copy. It also reads block.widget, so that is set first.
  for (Block& block : blocks_) {
    block.widget = chores.get(block.name);
    wireBlock(block);
  }
  quick.get<Button>("btn_info")->load("fl_btn_info1t.png", "fl_btn_info2t.png", "fl_btn_info1t.png");
  quick.get("btn_info")->onTap(this, &CareerService::quickSaodangInfo);
  quickOptions_ = {quick.get("con1")->get<CheckBox>("box"), quick.get("con2")->get<CheckBox>("box")};
  usualOptions_ = {foot.get("con3")->get<CheckBox>("box"), foot.get("con4")->get<CheckBox>("box")};
  for (const auto& options : {usualOptions_, quickOptions_})
    for (CheckBox* box : options) box->onChange(this, &CareerService::minTypeCheckBoxCb);
  purchases_ = HelpCounter::on(
      *foot.get("con2"), pop().buttonPriority(),
      [this] {
        return HelpCounter::Limit{helpUser_.getMaxBuyCount(), "career_count_tip3", "career_count_tip4"};
      },
      [this](int count) {
        order_.setPurchases(count);
        showOrder();
      });
}

void CareerService::wireBlock(Block& block) {
  block.widget->get("con1")->onTap(this, &CareerService::listCategories);
  block.widget->get("con2")->onTap(this, &CareerService::listLevels);
  block.count = HelpCounter::on(
      *block.widget->get("con4"), pop().buttonPriority(), [this, &block] { return sweepLimit(block.kind); },
      [this, &block](int count) {
        helpUser_.*block.kind.count = count;
        showOrder();
      });
}

void CareerService::showChore() {
  for (const Block& block : blocks_) showBlock(block);
  for (const auto& options : {usualOptions_, quickOptions_})
    for (CheckBox* box : options) box->setSelected(helpUser_.hasOption(box->tag()));
  purchases_->show(helpUser_.getBuyNum());
}

void CareerService::showBlock(const Block& block) {
  using List = HelpSelectLevelPop;
  const SweepKind& kind = block.kind;
  const PlayerCareerCategoryVo* category = categoryDic_.at(helpUser_.*kind.category);
  const std::string nothing = texts::newhelp("career_select_tip");
  block.widget->get("label")->get<TextView>("num")->setText(category ? category->getId() : 0);
  block.widget->get("con1")->get<TextView>("lab_des")->setText(
      category ? List::textOf(List::kCategories, {category->getId(), category->getName()}) : nothing);
  // The match is tested, not the level: chooseCategory clears the match but leaves the old level
  // number, which would otherwise still be shown.
  block.widget->get("con2")->get<TextView>("lab_des")->setText(
      category && helpUser_.*kind.match ? List::textOf(List::kLevels, {helpUser_.*kind.level, ""}) : nothing);
  block.count->show(helpUser_.*kind.count);
  block.count->setTypable(sweepLimit(kind).has_value());
}

// Gives no limit while another chore is ticked or no level is chosen; showBlock then makes the
// counter untypable.
std::optional<HelpCounter::Limit> CareerService::sweepLimit(const SweepKind& kind) const {
  if (helpUser_.getType() != kind.chore || helpUser_.*kind.match == 0) return {};
  // If most is 3 and mostWithStamina is 5, the tip is career_count_tip5; if both are 5, it is
  // career_count_tip1.
  const bool lacksStamina = helpUser_.*kind.most < helpUser_.*kind.mostWithStamina;
  return {{helpUser_.*kind.most, lacksStamina ? "career_count_tip5" : "career_count_tip1", "career_count_tip2"}};
}

CareerService::Block* CareerService::tickedBlock(const Widget* part) {
  for (Block& block : blocks_)
    if (part->isBelow(block.widget) && block.kind.chore == helpUser_.getType()) return &block;
  return nullptr;
}

void CareerService::listCategories(Widget* button) {
  const Block* block = tickedBlock(button);
  if (!block) return;
  // chooseCategory is handed only the choice, so the kind has to be remembered before the list
  // opens.
  choosing_ = &block->kind;
  std::vector<HelpChoice> categories;
  // Normal sweeps offer the whole dictionary, while elite ones stop at the highest elite category:
  // with ids 1 to 5 and a limit of 3, the elite list has 1 to 3.
  for (auto [id, category] : categoryDic_)
    if (choosing_->chore == kNormalSweep || id <= order_.career().getMaxEliteCatergoryId())
      categories.push_back({category.getId(), category.getName(), category.getCategoryId()});
  // The record holds the category's value, while the list wants its id. Without a match the number
  // of categories is passed, so 4 for a list of four.
  const auto chosen = std::ranges::find(categories, helpUser_.*choosing_->category, &HelpChoice::value);
  const int selected = chosen == categories.end() ? static_cast<int>(categories.size()) : chosen->id;
  HelpSelectLevelPop::show(HelpSelectLevelPop::kCategories, *button, selected, categories,
                           {this, &CareerService::chooseCategory});
}

void CareerService::listLevels(Widget* button) {
  const Block* block = tickedBlock(button);
  if (!block) return;
  choosing_ = &block->kind;
  std::vector<HelpChoice> levels;
  for (const HelpCareerLevelVo* level : order_.levelsOf(*choosing_))
    levels.push_back({static_cast<int>(levels.size()) + 1, "", level->getMatchId()});
  HelpSelectLevelPop::show(HelpSelectLevelPop::kLevels, *button, helpUser_.*choosing_->level, levels,
                           {this, &CareerService::chooseLevel});
}

void CareerService::chooseCategory(const HelpChoice& category) {
  if (helpUser_.*choosing_->category == category.value) return;
  helpUser_.*choosing_->category = category.value;
  // The chosen level belonged to the former category; with the match at 0, the block shows the tip
  // and has no sweep limit.
  helpUser_.*choosing_->match = 0;
  showOrder();
}

void CareerService::chooseLevel(const HelpChoice& level) {
  if (helpUser_.*choosing_->match == level.value) return;
  helpUser_.*choosing_->level = level.id;
  helpUser_.*choosing_->match = level.value;
  // The counts arrive later, so showOrder runs now for the new level and again from
  // onCareerlevelInfo.
  pendingModel().send(this, &CareerService::onCareerlevelInfo, &HelpTrainModel::getLevelInfo, level.value);
  showOrder();
}

// If the counts of a level can't be loaded, its price is unknown, and the player has to choose it again.
void CareerService::onCareerlevelInfo(HelpTrainModel& model) {
  // Zeroing the match also lets chooseLevel accept the same level again, since it returns early
  // when the match is unchanged.
  if (CommonTip::showFailure(model))
    helpUser_.*choosing_->match = 0;
  else
    order_.takeCounts(*choosing_, model.levelInfo);
  showOrder();
}

void CareerService::minTypeCheckBoxCb(Widget* box, CheckBox::Event event) {
  // A refused tick leaves helpUser_ as it was, and showOrder below sets the box back from it. The
  // usual options may change under any chore.
  if (helpUser_.getType() != kQuickSweep && std::ranges::count(quickOptions_, box))
    helpToast("career_count_tip6");
  else
    helpUser_.setOption(box->tag(), event == CheckBox::Event::Selected);
  showOrder();
}

void CareerService::quickSaodangInfo(Widget* button) {
  HelpCareerInfoPop::show(button->toWorld(button->size().middle()), HelpCareerInfoPop::kQuickSweep);
}

// ---- the results

void CareerService::showResults() {
  const HelpTrainCareerVo& career = order_.career();
  Widget& panel = panels().show("helpPanel10.json");
  // Stop type 2 takes the text career_stop_tip2; 0 leaves the label empty.
  panel.get<TextView>("lab_tip")->setText(
      career.getStopType() > 0 ? texts::newhelp(formatted("career_stop_tip%d", career.getStopType())) : "");
  ListView& list = *panel.get<ListView>("listView");
  list.removeAll();
  list.append(awardGrid(career.sweepAwardDic, {.byStars = true, .step = 124}));
  panel.get("btn_lingqu")->onTap(this, &CareerService::requestLingqu);
}

// Called by lingquCb before it asks for the career again. The goods go to PropertyUtil by type, id
// and number; the key is not used.
void CareerService::claimed(const HelpTrainModel& model) {
  for (auto [place, goods] : model.propDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
}

}  // namespace

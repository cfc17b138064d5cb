/*
 * Lets the user improve a card through a series of options, each paid for with items and coins.
 * The options come from the card, and buttons_ runs parallel to options_, with selected_ as the
 * index into both. select() is the centre: it clears the chosen value, redraws buttons and costs
 * and shows the option in the view. A value may then be picked in a pop, and the remould button
 * checks the terms, sends the request and, on success, applies the change to the card before
 * moving on to the next option.
 */
#include "Scenes/Cards/Remould/NewRemouldLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Remould/RemouldOptionView.h"
#include "Scenes/Cards/Remould/RemouldTexts.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

namespace {

const Door optionsDoor{"NewRemouldLayer",
                       [](const PlayerWish& wish) { return make<NewRemouldLayer>(wish.id, wish.changed); }};

// The items whose counts are asked for together on entry, so that switching options needs no
// further request.
constexpr int kOptionItems[] = {1096,
                                item::kPotential,
                                item::kRelationWash,
                                item::kSeniorSkillNotes,
                                item::kRemouldDrawing,
                                item::kRiseGem,
                                1098,
                                1106,
                                item::kSeniorRelationWash,
                                item::kUniversalDebris};
// Several options share a title picture; tags 2 and 4, for instance, both use title 2.
constexpr int kOptionTitles[] = {0, 1, 2, 3, 2, 4, 5, 7, 8, 8, 6};  // by RemouldTag
constexpr size_t kOptionsOnPage = 3;
constexpr int kLeftArrow = 200, kRightArrow = 201, kLockTag = 101, kRemouldRule = 106, kDoneBeforeScore = 4;

std::string optionIcon(const RemouldOption& option, int state, bool asDone = false) {
  constexpr int kSkinIcon = 8;
  int icon = option.tag == RemouldTag::Base ? 0 : option.row.getType();
  // The option for the skin bonus has an icon of its own, and takes that of its row only where it
  // is drawn as done. In state 3 it is nr_icon8_3t.png.
  if (option.tag == RemouldTag::SkinBonus && !asDone) icon = kSkinIcon;
  return formatted("nr_icon%d_%dt.png", icon, state);
}

void showControl(Widget& control, bool shown) {
  control.setVisible(shown);
  // Visibility and touch change together, so a hidden control takes no taps.
  control.setTouchable(shown);
}

}  // namespace

// Looked up at each use instead of being stored, since the card can leave the user's dictionary
// while the page is open. The result is then null, and callers check for it.
PlayerInstanceVo* NewRemouldLayer::player() const { return user().playerDic.at(cardId_); }

bool NewRemouldLayer::init() {
  setUp("lp_bg.jpg", "qygz");
  const float buttonsY = barButtonY();
  add(GmControl::createTextButton("gz", {this, &NewRemouldLayer::gaizaoBtnCallback}), Vec{320, buttonsY}, 2);
  add(CommonRulePop::button(kRemouldRule), Vec{560, buttonsY}, 2);

  root_ = addSheetWith(*this, "NewRemouldLayer.json", {width() / 2, top()});
  for (const char* name : {"bg1", "bg2"}) root_->get<ImageView>(name)->load("lp_bg3.png");
  root_->get("btn_select")->onTap(this, &NewRemouldLayer::selectPopBtnCallback);
  initPages();
  view_ = root_->add(make<RemouldOptionView>(), 0, 177);
  bigCard_ = root_->addNode(make<CardItem>(), 320, 780, 2);
  bigCard_->setName("bigCard");
  bigCard_->onTap(this, &NewRemouldLayer::cardItemCb);
  item_ = root_->addNode(make<CostStrip>(CostLook{.fontSize = 0}), 320, 107);
  item_->setCosts({{kOptionItems[0], 0}});
  // The counts arrive after the page is built, so the costs are drawn again when they do.
  item_->onCounts({this, &NewRemouldLayer::updateCost});
  costLabel_ = root_->addNode(make<LabelCoin>("", 18.0f, Currency::Coin, true), 102, 11);
  coinLabel_ = root_->addNode(make<LabelCoin>("", 18.0f, Currency::Coin, false), 635, 11);
  for (LabelCoin* label : {costLabel_, coinLabel_}) label->setColor(colors::green);
  costLabel_->setName("coin cost");
  updateInfo();
  // Comes last because it selects an option, which draws into the view, the cost strip and the
  // labels made above.
  initDefaultPage();
  return true;
}

void NewRemouldLayer::initPages() {
  pages_ = root_->get<PageView>("pageView");
  pages_->onTurn(this, &NewRemouldLayer::pageLogic);
  for (const auto& [name, tag] : {std::pair{"btn_left", kLeftArrow}, {"btn_right", kRightArrow}}) {
    auto* arrow = root_->get<Button>(name);
    arrow->load("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png");
    // Both arrows share one callback, which tells them apart by this tag.
    arrow->setTag(tag);
    arrow->onTap(this, &NewRemouldLayer::btnCallback);
  }
}

void NewRemouldLayer::onEnter() {
  SubLayer::onEnter();
  observe("teaminfo", &NewRemouldLayer::updateCost);
  // Coming back from the card picker skips the request for counts. The exchange clears the flag,
  // so the next ordinary entry asks again.
  if (!std::exchange(backFromPicker_, false)) item_->askCounts(kOptionItems);
  showAgain();
}

// ---- the card and its options

void NewRemouldLayer::cardItemCb() {
  // remouldCb() applies the response to the card shown, so the card may not be changed while a
  // request is under way.
  if (request_.waiting()) return;
  backFromPicker_ = true;
  const auto list = make<ReinforceListLayer>();
  list->setNewRemouldCardId(cardId_);
  list->chooseOne({this, &NewRemouldLayer::setBigCard});
}

void NewRemouldLayer::setBigCard(long long cardId) {
  // Picking the same card again keeps the selection and the chosen value, and a card that has gone
  // is ignored.
  if (cardId == cardId_ || !user().playerDic.has(cardId)) return;
  cardId_ = cardId;
  updateInfo();
  initDefaultPage();
}

void NewRemouldLayer::updateInfo() {
  if (player()) bigCard_->setConfigData(make<ConfigCardItem>(*player()));
}

void NewRemouldLayer::initDefaultPage() {
  options_ = player() ? remouldOptionsOf(*player()) : std::vector<RemouldOption>{};
  buttons_.clear();
  pages_->removeAll();
  for (size_t i = 0; i < options_.size(); ++i) {
    // Every third option opens a new page. Option 4 is the second on page 1, at x 80 + 160 = 240.
    if (i % kOptionsOnPage == 0) pages_->addPage(make<Panel>(480.0f, 140.0f));
    Button* button =
        pages_->page(pages_->count() - 1)
            ->add(make<Button>(), Vec{80 + 160 * static_cast<float>(i % kOptionsOnPage), 70}, 0, options_[i].type);
    button->setName(formatted("option %d", options_[i].tag));
    button->onTap(this, &NewRemouldLayer::selectBtnCallback);
    button->add(make<ImageView>("nr_lock.png"), Vec{}, 0, kLockTag);
    buttons_.push_back(button);
  }
  pages_->jumpToPage(0);
  pageLogic();
  // Starts at the undone option with the lowest tag once something is done. An untouched card, or
  // one with everything done, starts at the first button.
  select(doneCount() > 0 ? firstUndone().value_or(0) : 0);
  // Drops a scroll still waiting from an earlier rebuild, so that only one is pending. The page
  // first jumps to the start and then, after 0.2 seconds, scrolls to the selected option.
  unschedule(&NewRemouldLayer::laterUpdatePage);
  scheduleOnce(&NewRemouldLayer::laterUpdatePage, 0.2f);
}

// Keeps the selected option and the value chosen for it. If the response to a remould was lost, the option is now shown
// as done; with another one selected, the next tap would pay for that one. The value is dropped if the card already has
// it.
void NewRemouldLayer::showAgain() {
  if (!player()) return;
  updateInfo();
  const std::vector<RemouldOption> now = remouldOptionsOf(*player());
  // Compares only the done flags; a different number of options also counts as a change.
  if (!std::ranges::equal(now, options_, {}, &RemouldOption::done, &RemouldOption::done)) {
    // Taken before the rebuild, which replaces options_ and selected_. The tag finds the same
    // option again even if its index has moved; if it is gone, the default selection stands.
    const std::optional<RemouldTag> chosen =
        selected_ < options_.size() ? std::optional(options_[selected_].tag) : std::nullopt;
    initDefaultPage();
    const auto same = std::ranges::find_if(options_, [&](const RemouldOption& option) { return option.tag == chosen; });
    return same != options_.end() ? select(static_cast<size_t>(same - options_.begin())) : void();
  }
  // select() overwrites held_ and choice_, so both are saved first. The choice is put back only if
  // the card still holds what it held before.
  const RemouldHeld before = held_;
  const RemouldChoice choice = choice_;
  select(selected_);
  if (held_ == before && choice.value > 0 && options_[selected_].hasCandidates()) notifyCallback(choice);
}

void NewRemouldLayer::showButtons() {
  for (size_t i = 0; i < buttons_.size(); ++i) {
    const RemouldOption& option = options_[i];
    Button& button = *buttons_[i];
    // The third picture tells done from undone: state 1 for a finished option, state 3 for one
    // still locked.
    button.load(optionIcon(option, 1), optionIcon(option, 2), optionIcon(option, option.done ? 1 : 3, option.done));
    button.setBright(i == selected_);
    button.setHighlighted(i == selected_);
    // The selected option cannot be tapped again, which would discard the value chosen for it.
    button.setTouchable(i != selected_);
    button.get(kLockTag)->setVisible(!option.done);
  }
}

int NewRemouldLayer::doneCount() const {
  return static_cast<int>(std::ranges::count(options_, true, &RemouldOption::done));
}

std::optional<size_t> NewRemouldLayer::firstUndone() const {
  std::optional<size_t> first;
  // Goes by the lowest tag, not by the position in the list, so the order of the buttons does not
  // matter.
  for (size_t i = 0; i < options_.size(); ++i)
    if (!options_[i].done && (!first || options_[i].tag < options_[*first].tag)) first = i;
  return first;
}

void NewRemouldLayer::selectBtnCallback(Widget* button) {
  // While a request is under way the selection must stay, as remouldCb() marks the selected option
  // as done.
  if (!request_.waiting()) select(static_cast<size_t>(std::ranges::find(buttons_, button) - buttons_.begin()));
}

void NewRemouldLayer::select(size_t index) {
  selected_ = index;
  // A value belongs to one option only, so it never carries over to the next.
  choice_ = {};
  showButtons();
  updateCost();
  // With no option or no card there is nothing to choose, and the button that opens the pop is
  // hidden.
  if (index >= options_.size() || !player()) return showControl(*root_->get("btn_select"), false);
  const RemouldOption& option = options_[index];
  root_->get<ImageView>("title")->load(formatted("nr_title%d.png", kOptionTitles[static_cast<size_t>(option.tag)]));
  root_->get("img_arrow")->setVisible(option.tag != RemouldTag::Base);
  showControl(*root_->get("btn_select"), option.hasCandidates());
  held_ = view_->show(*player(), option);
  // These two options offer nothing to pick; their value comes from the row itself. Without it,
  // refusal() would ask the user to choose one.
  if (option.tag == RemouldTag::Position || option.tag == RemouldTag::Score)
    choice_.value = toInt(option.row.getAddValue2());
}

// Three options to a page, so option 4 is on page 1.
void NewRemouldLayer::laterUpdatePage() { pages_->scrollToPage(static_cast<int>(selected_ / kOptionsOnPage)); }

void NewRemouldLayer::btnCallback(Widget* arrow) { heading_.turn(*pages_, arrow->tag() == kLeftArrow ? -1 : 1); }

void NewRemouldLayer::pageLogic() {
  // The arrow is hidden at either end, so there is none to tap where no page follows.
  showControl(*root_->get("btn_left"), pages_->current() > 0);
  showControl(*root_->get("btn_right"), pages_->current() < pages_->count() - 1);
}

void NewRemouldLayer::updateCost() {
  coinLabel_->setText(std::to_string(user().teamInfo.getCoin()));
  // The caption stands to the left of the amount and moves as the number grows wider.
  root_->get("lab_has")->setX(coinLabel_->position().x - coinLabel_->width());
  const RemouldOption* option = selected_ < options_.size() ? &options_[selected_] : nullptr;
  if (option) item_->setCosts({{option->row.getPropId1(), option->row.getPropNum1()}});
  // An option that is not open still shows its item, but its price in coins and items is drawn as
  // 0.
  const bool costs = option && option->isOpen();
  costLabel_->setText(std::to_string(costs ? option->row.getCoin() : 0));
  showCount(*root_->get<TextView>("lab_pro"), costs ? item_->count(option->row.getPropId1()) : 0,
            costs ? option->row.getPropNum1() : 0);
}

// ---- choosing a value, and the remould

void NewRemouldLayer::selectPopBtnCallback() {
  if (selected_ < options_.size() && !request_.waiting())
    Pop::show<NewRemouldSelectPop>(options_[selected_], held_,
                                   RemouldSelectPop::Picked(this, &NewRemouldLayer::notifyCallback));
}

void NewRemouldLayer::notifyCallback(const RemouldChoice& choice) {
  // The pop calls back later, so the option and the card are checked again.
  if (selected_ >= options_.size() || !player()) return;
  choice_ = choice;
  view_->preview(*player(), options_[selected_], choice_);
}

// Returns the key of the reason for refusing, or null if the remould may go ahead. The order
// decides which reason the user sees: the base option has to be done before any other, then come
// options that cannot be repeated, a missing value, the number done and last the items. Score
// needs four finished options, so with three done it gives tip7 even if the items would suffice.
const char* NewRemouldLayer::refusal(const RemouldOption& option) const {
  if (option.tag == RemouldTag::Base)
    return option.done ? "remould_btn_tip2" : !item_->enough() ? "remould_btn_tip3" : nullptr;
  if (std::ranges::none_of(options_, [](const RemouldOption& one) { return one.tag == RemouldTag::Base && one.done; }))
    return "remould_btn_tip1";
  // A finished option may be remoulded again only if its row's status is not 0.
  if (option.done && option.row.getRefromStatus() == 0) return "remould_btn_tip6";
  if (choice_.value < 1) return "remould_btn_tip4";
  if (option.tag == RemouldTag::Score && doneCount() < kDoneBeforeScore) return "remould_btn_tip7";
  return item_->enough() ? nullptr : "remould_btn_tip5";
}

void NewRemouldLayer::gaizaoBtnCallback() {
  if (selected_ >= options_.size()) return;
  const RemouldOption& option = options_[selected_];
  if (const char* key = refusal(option)) return void(CommonTip::show(texts::reinforce(key)));
  // Coins are checked apart from the items and after all other conditions, so the user hears of
  // missing coins only when nothing else stands in the way.
  if (!affordsCoins(option.row.getCoin(), OutOfMoneyPop::Training)) return;
  request_.ask(this, &NewRemouldLayer::remouldCb, &ReinforceModel::newRemouldPlayer, cardId_, option.row.getId(),
               choice_.value, choice_.value2);
}

void NewRemouldLayer::remouldCb(ReinforceModel& model) {
  // Still the option that was paid for, because the handlers that change the card, option or value
  // do nothing while the request is waiting.
  RemouldOption& option = options_[selected_];
  user().playerReformAddDic = model.playerReformAddDic;
  item_->setCount(option.row.getPropId1(), model.getPropNum1());
  option.done = true;
  if (PlayerInstanceVo* card = player()) {
    // Uses choice_, so it has to run before select() clears it.
    applyRemouldOption(*card, option, choice_);
    playerChanged(*card);
  }
  updateInfo();
  select(selected_);
  // select() fills in the value again for some options. Clearing it makes refusal() turn down
  // another tap on the finished option while the animation plays.
  choice_ = {};
  AnimateCommon::show({"nr_gai.png", "nr_zao.png", "skillBreak_cheng.png", "skillBreak_gong.png"},
                      {this, &NewRemouldLayer::selectNext});
  // Boxed because the callback takes an object; the local reference keeps it alive during the
  // call.
  const auto id = make<Box<long long>>(cardId_);
  changed_(id.get());
}

void NewRemouldLayer::selectNext() {
  // A new skin brings a further option.
  if (player() && remouldOptionsOf(*player()).size() > options_.size()) return initDefaultPage();
  const std::optional<size_t> next = firstUndone();
  // With everything done, the option just finished stays selected.
  if (!next) return;
  select(*next);
  laterUpdatePage();
}

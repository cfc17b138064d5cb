// The forecasts for a cup of countries: three groups of questions, each with the country that the club has chosen.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Festivals/AsianCup/AsianCupAwardPop.h"
#include "Scenes/Festivals/AsianCup/AsianCupVotePop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Each answer to requestInfo() rebuilds the whole list from info_, and the phase in it decides
// what can be tapped and what is shown. A choice runs from choose() through the pop to vote(),
// then onVoted(), which asks for the info again.
class AsianCupForecastLayer : public ActivityPanel {
  using Model = AsianCupForecastModel;
  using Info = AsianCupForecastVo;
  using Task = MainCountryInfoVo;
  using Tasks = std::vector<Ref<Task>>;

 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr int kForecastRule = 96;
    constexpr float kListFoot = 5, kListHead = 127;
    addStandingGround("acf_bg.jpg");
    auto* awards = addBarButton("jl", {this, &AsianCupForecastLayer::showAwards});
    awardTip_ = awards->add(make<TipItem>(), Vec{awards->width() - 13, awards->height() - 13}, 10, 1);
    add(CommonRulePop::button(kForecastRule), inBar(560), 2);
    Widget* layout = addLayout("AsianCupForecastLayer.json", {width() / 2, top()}, {0.5f, 1});
    caption_ = layout->get<TextView>("lab_time_desc");
    caption_->setAnchor(0, 0.5f);
    timer_ = addLeftTimer(*layout, caption_->position());
    timer_->thenAsk({this, &AsianCupForecastLayer::phaseOver});
    list_ = add(make<ListView>(), 0, areaBottom() + kListFoot);
    list_->setName("forecasts");
    list_->setSize(640, areaHeight() - kListFoot - kListHead);
    list_->setMargin(24);
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    // The award pop posts this after each claim, so the mark on the button changes without a new
    // request.
    observe(AsianCupAwardPop::kTip, &AsianCupForecastLayer::showTip);
  }

 private:
  void requestInfo() override {
    model_.ask(this, &AsianCupForecastLayer::onMainInfo, &Model::getMainInfo, activityId());
  }
  int phase() const { return info_->getActivityStatus(); }

  // Sorts the tasks by type, 1 to 3, into the groups and leaves out those of other types. The list
  // is built anew each time, so its scroll position is read before removeAll() and set again once
  // the groups are back.
  void onMainInfo(Model& model) {
    constexpr int kGroups = 3;
    info_ = model.mainInfo;
    Tasks groups[kGroups];
    for (auto [place, task] : info_->taskDic)
      if (task.getType() >= 1 && task.getType() <= kGroups) groups[task.getType() - 1].push_back(Ref<Task>(&task));
    const float shown = list_->percent();
    list_->removeAll();
    addFirstGroup(groups[0]);
    addGroup(2, groups[1]);
    addGroup(3, groups[2]);
    list_->scrollTo(shown);
    caption_->setText(texts::activity(formatted("acf_time_type%d", phase()).c_str()));
    showCountdown(*caption_, *timer_, info_->getRemainTime());
    // The phase can change while the vote pop is open, so the pop is told when changes have begun.
    if (votePop_ && phase() == Info::Changes) votePop_->setActivityStatus(phase());
    showTip(info_->getAsianCupStatus());
  }

  void phaseOver() {
    // Once the results are out, the end of the countdown asks for nothing more.
    if (phase() != Info::Results) requestInfo();
  }

  // Called with the status from the main info and with the number from the award pop. Only 1 shows
  // the mark.
  void showTip(int waits) {
    awardTip_->setShown(waits == 1);
    TipUtil::getInstance()->setAsianCupStatus(waits);
  }

  // ---- the groups: three large pictures, and two grids
  void useRanking(Widget& item, int group) {
    auto* button = item.get("btn_forecast");
    button->onTap(this, &AsianCupForecastLayer::showRanking);
    // The tag carries the group to showRanking().
    button->setTag(group);
    button->setVisible(phase() == Info::Results);
  }

  // Shared by the large pictures and the grids. The task travels with its icon as user object,
  // where choose() and onVoted() find it. Icons can be tapped up to and including the phase of
  // changes. The flag needs the results and a chosen country, as id 0 means that none was chosen.
  void showTask(ImageView& icon, ImageView& flag, const Ref<Task>& task) {
    icon.load(AuditUtil::getInstance()->getClubIcon(task->getCountryIcon()));
    icon.setUserObject(task);
    icon.onTap(this, &AsianCupForecastLayer::choose);
    icon.setTouchable(phase() <= Info::Changes);
    flag.setVisible(phase() == Info::Results && task->getCountryId() != 0);
    flag.load(task->getAwardId() == task->getCountryId() ? "acf_correct.png" : "acf_error.png");
  }

  void addFirstGroup(const Tasks& tasks) {
    constexpr size_t kPlaces = 3;
    Widget& item = *list_->append(loadLayout("AsianCupForecastItem1.json"));
    useRanking(item, 1);
    for (size_t i = 0; i < kPlaces; ++i) {
      auto *icon = item.get<ImageView>(formatted("img_icon%d", i + 1)),
           *flag = item.get<ImageView>(formatted("img_flag%d", i + 1));
      // A place without a task never reaches showTask(), so its flag is hidden here.
      flag->setVisible(false);
      if (i < tasks.size()) showTask(*icon, *flag, tasks[i]);
    }
  }

  void addGroup(int group, const Tasks& tasks) {
    constexpr size_t kAcross = 3;
    constexpr float kLine = 123, kHead = 45, kColumns[kAcross] = {148, 320, 492};
    // The division rounds up: 7 tasks give (7 + 2) / 3 = 3 rows and a height of 123 * 3 + 45 =
    // 414. Without tasks only the head of 45 is left.
    const float rows = static_cast<float>((tasks.size() + kAcross - 1) / kAcross), height = kLine * rows + kHead;
    Widget& item = *list_->append(loadLayout("AsianCupForecastItem2.json"));
    item.setSize(640, height);
    useRanking(item, group);
    item.get("btn_forecast")->setY(height - 23);
    item.get("img_bg")->setSize(593, height);
    item.get("img_bg")->setPosition(320, height);
    item.get("img_line")->setPosition(320, height - kHead);
    item.get<ImageView>("img_title")->load(formatted("acf_predict_%d.png", group));
    item.get("img_title")->setPosition(38, height - 23);
    for (size_t i = 0; i < tasks.size(); ++i) {
      // Heights count from the bottom, so the first row gets the largest y. With 3 rows, task 4 is
      // in column 1 and row 1: x is 320, and y is 123 * (3 - 1) - 51 = 195. i / kAcross must stay
      // a whole-number division.
      const Vec place{kColumns[i % kAcross], kLine * (rows - static_cast<float>(i / kAcross)) - 51};
      auto* icon = item.add(make<ImageView>(), place.x, place.y);
      icon->setName(formatted("task %d", tasks[i]->getId()));
      icon->setScale(0.7f);
      auto* name = item.add(make<TextView>(tasks[i]->getName(), 18.0f), place.x, place.y - 57);
      // The name is centred on its column, so half its width leads to its right end, where the
      // flag begins.
      auto* flag = addFromLeft(item, make<ImageView>(), {place.x + name->width() / 2 + 2, place.y - 57});
      showTask(*icon, *flag, tasks[i]);
    }
  }

  // ---- a choice
  void choose(Widget* icon) {
    const auto* task = as<Task>(icon->userObject());
    if (!task) return;
    // Kept for vote() and onVoted(), which run later and are not told which task was tapped.
    pressedIcon_ = as<ImageView>(icon);
    pressedTaskId_ = task->getId();
    votePop_ = Pop::show<AsianCupVotePop>(activityId(), *info_, task->getCountryId(),
                                          AsianCupVotePop::Chosen(this, &AsianCupForecastLayer::vote));
    keepPop(votePop_.get());
  }

  // An id of 0 or less means that no country was picked. The price in diamonds is checked only in
  // the phase of changes. The chosen id and icon are stored only if the request was accepted, as
  // onVoted() takes them for the country of its answer.
  void vote(const ForecastCountryInfoVo& country) {
    keepPop(nullptr);
    if (country.getId() <= 0) return;
    if (phase() == Info::Changes && !affords(info_->getDiamond())) return;
    if (model_.ask(this, &AsianCupForecastLayer::onVoted, &Model::voteCountry, activityId(), pressedTaskId_,
                   country.getId())) {
      chosenId_ = country.getId();
      chosenIcon_ = country.getIcon();
    }
  }

  void onVoted() {
    // A rebuild of the list while the request was open may have removed the icon. Then only the
    // new info shows the choice.
    if (pressedIcon_) {
      pressedIcon_->load(AuditUtil::getInstance()->getClubIcon(chosenIcon_));
      // If requestInfo() fails, the next choice still marks this country, so that nobody pays for it again.
      if (auto* task = as<Task>(pressedIcon_->userObject())) task->setCountryId(chosenId_);
    }
    requestInfo();
  }

  void showAwards() { AsianCupAwardPop::show(activityId()); }
  void showRanking(Widget* button) { AsianCupGodForecastPop::show(activityId(), button->tag()); }

  // Starts as an empty object, so phase() can be called before the first answer.
  Ref<Info> info_ = make<Info>();
  TipItem* awardTip_ = nullptr;
  TextView* caption_ = nullptr;
  CommonTimer* timer_ = nullptr;
  ListView* list_ = nullptr;
  Weak<AsianCupVotePop> votePop_;
  // Weak, because the list owns the icons and removeAll() drops them.
  Weak<ImageView> pressedIcon_;
  int pressedTaskId_ = 0, chosenId_ = 0, chosenIcon_ = 0;
  Pending<Model> model_;
};

const Door forecastDoor{"AsianCupForecastLayer", [](int id) { return make<AsianCupForecastLayer>(id); }};

}  // namespace

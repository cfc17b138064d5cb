// The lineup tab: the team on the pitch, and the list of all players.
#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pages/MainTab.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Lineup/NewLineupImage.h"
#include "Scenes/Lineup/NewLineupList.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"

namespace {

// The first three are also the tags of the tab buttons, counted up from Pitch, so they must keep
// the order of the tabs. Home and Kits are destinations without a tab here. No page may be 0,
// which pending_ uses for none.
enum Page { Pitch = 100, List, Tactics, Home = 104, Kits };
constexpr float kTabs = 68;

// Asks before an arrangement is left that is not saved.
class SaveQuestion : public Pop {
 public:
  bool init() override {
    if (!setUp({.board = "commonpop.png"})) return false;
    addQuestion("", StringHelp::get("lineup.xml", "zhengrongsave"), Align::Center);
    addOkAndCancel({this, &SaveQuestion::saveCallback}, {this, &SaveQuestion::cancelCallback});
    return true;
  }

 private:
  // Saving does not leave yet: NewLineupImage posts "jumplineup" itself once the server has
  // accepted. Cancelling posts it at once, and the arrangement is left unsaved.
  void saveCallback() { answer("savelineup"); }
  void cancelCallback() { answer("jumplineup"); }
  void answer(const char* name) {
    close();
    notifications::post(name);
  }
};

class NewLineupLayer : public MainTab {
 public:
  NewLineupLayer() : MainTab(4) {}
  bool init() override {
    addBars("");
    const char* tabs[] = {"zr", "md", "zs"};
    // Puts the tabs at x 107, 320 and 533 with the tags 100, 101 and 102, which panelCallback
    // takes as pages.
    for (int i = 0; i < 3; ++i)
      add(GmControl::createTitleButton(tabs[i], 3, {this, &NewLineupLayer::panelCallback}),
          Vec{107 + 213 * static_cast<float>(i), top() + kTabs / 2}, 5, Pitch + i);
    // Made before the list, which keeps a reference to its places.
    image_ = make<NewLineupImage>(Tap{this, &NewLineupLayer::kitCallback});
    list_ = make<NewLineupList>(image_->places);
    showPage(Pitch);
    return true;
  }

  void onEnter() override {
    MainTab::onEnter();
    observe("savelineup", &NewLineupLayer::save);
    observe("jumplineup", &NewLineupLayer::goOn);
    observe("lineup", &NewLineupLayer::notificationCallback);
  }

  void leftItemCb(Object*) override { leaveFor(Home); }

 private:
  void panelCallback(Control* tab) { leaveFor(tab->tag()); }
  void kitCallback() { leaveFor(Kits); }

  // The destination is stored first, because the answer to the question arrives later as a
  // notification and goOn has to find it then.
  void leaveFor(int page) {
    pending_ = page;
    if (page_ == Pitch && image_->getLineupChanged())
      Pop::show<SaveQuestion>();
    else
      goOn();
  }
  void save() { image_->requestSaveLineup(); }
  void goOn() {
    // Taken and cleared in one step, so that a "jumplineup" with nothing waiting, as after a save
    // with the page's own button, leads nowhere.
    const int page = std::exchange(pending_, 0);
    if (page == Home) return notifications::post("bottommenu", 1);
    if (page == Kits) return void(openScreen("ClothLayer"));
    if (page == Tactics) return void(openScreen("NewLineupTactics"));
    if (page) showPage(page);
  }

  void showPage(int page) {
    page_ = page;
    image_->remove();
    list_->remove();
    page == Pitch ? add(Ref<Node>(image_)) : add(Ref<Node>(list_));
    // The tab of the open page is highlighted and cannot be pressed again.
    for (int tag : {Pitch, List}) {
      child<ControlButton>(tag)->setEnabled(tag != page);
      child<ControlButton>(tag)->setHighlighted(tag == page);
    }
  }

  // The tutorial has pointed at a tab.
  void notificationCallback(int lesson) {
    constexpr int kToList = 403, kToPitch = 407;
    if (lesson == kToList) showPage(List);
    if (lesson != kToPitch) return;
    // Lesson 5 is the drag lesson of NewLineupImage, so it is set before that page is shown and
    // checks for it.
    NewbieHelper::getInstance()->setHelpStep(5);
    NewbieHelper::getInstance()->setSubHelpStep(1);
    UserData::getInstance()->setHelpStep(5);
    showPage(Pitch);
  }

  // These references keep both pages alive while showPage has one of them removed from the layer.
  Ref<NewLineupImage> image_;
  Ref<NewLineupList> list_;
  int page_ = Pitch, pending_ = 0;
};

const Door door{"NewLineupLayer", [](int) { return Ref<Layer>(make<NewLineupLayer>()); }};

}  // namespace

#pragma once
#include <map>
#include <span>

#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// Describes an icon of an IconHub, and its page. An IconHub is a screen with a strip of icons, and below it the page of
// the chosen icon. Each page is created through its door when it is first chosen, and is kept.
//   constexpr HubEntry kDaily[] = {  // in the order of the strip
//       {.tag = 1000, .type = 200, .icon = "meiri001", .door = "DailyTaskLayer", .fixed = always, .dot = hasGifts},
//       {.tag = 1002, .type = 210, .icon = "resfindback", .door = "ResFindBackLayer", .level = 70, .seen = true}};
//
//   class EveryDayLayer : public IconHub {
//    public:
//     explicit EveryDayLayer(int tag) : IconHub(kDaily, "activityicon", tag) {}
//     void onEnter() override {
//       IconHub::onEnter();
//       observe("EveryDayLayer", &IconHub::turnTo);
//       updateIcons();  // and after each new list
//       selectFirst();
//     }
//
//    private:
//     bool isListed(const HubEntry& entry) const override { return openActivities().has(entry.type); }
//     int pageArgument(const HubEntry& entry) const override { return activityId(entry.type); }
//   };
struct HubEntry {
  int tag;
  int type;          // the entry's number in the server's list of open activities or shops
  const char* icon;  // name of the picture, without "_1t.png" or "_2t.png"
  const char* door;
  int level = 0;                // team level from which a listed entry is shown
  bool (*allowed)() = nullptr;  // a further condition for showing a listed entry
  bool (*fixed)() = nullptr;    // returns whether to show the entry even if the server does not list it
  bool (*dot)() = nullptr;      // returns whether the icon has a red dot; called at each "tips" notification
  bool dotUntilSeen = false;    // also shows a dot until the activity was marked as seen today
  bool seen = false;            // marks the activity as seen today when its page opens
  void (*opened)() = nullptr;   // called each time the page opens

  bool hasDot() const;
  template <class T>
  constexpr HubEntry with(T HubEntry::*field, T value) const {
    HubEntry changed = *this;
    changed.*field = value;
    return changed;
  }
  constexpr HubEntry fromLevel(int least) const { return with(&HubEntry::level, least); }
  constexpr HubEntry onlyIf(bool (*holds)()) const { return with(&HubEntry::allowed, holds); }
  constexpr HubEntry fixedIf(bool (*holds)()) const { return with(&HubEntry::fixed, holds); }
  constexpr HubEntry then(void (*action)()) const { return with(&HubEntry::opened, action); }
};

// Base of hub pages that need to know when their icon is chosen.
class HubPage : public ScreenPage {
 public:
  // Called before onEnter() when the icon is chosen. When the player returns to the hub, only onEnter() is called.
  virtual void opened() { isAnew_ = true; }

 protected:
  // Returns true once after each choice of the icon: the first response may then reset the selection on the page.
  bool takeNewVisit() { return std::exchange(isAnew_, false); }
  float top() const;  // the lower edge of the strip of icons

 private:
  bool isAnew_ = true;
};

// Base of hubs; the comment of HubEntry has an example.
class IconHub : public SubLayer {
 public:
  static constexpr float kStrip = 122;  // height of the strip
  bool init() override;
  void onEnter() override;
  // Shows a page, or the first one if the tag has no icon. If there are no icons yet, the tag is remembered.
  void jumpToTag(int tag);
  void turnTo(int tag);    // like jumpToTag(), for jumps from other features: closes all open pops first
  void openPage(int tag);  // also opens pages that have no icon
  int currentTag() const { return current_; }  // 0: no page is shown

 protected:
  // The icons get the names "<iconName> <tag>". "firstTag" is the page that opens first; 0: the first one with a red
  // dot.
  IconHub(std::span<const HubEntry> entries, const char* iconName, int firstTag);
  virtual bool isListed(const HubEntry& entry) const = 0;
  virtual int pageArgument(const HubEntry& entry) const { return entry.type; }  // argument for the door of the page

  void updateIcons();  // adds and removes icons; if the chosen one is removed, its page closes and no icon is chosen
  void selectFirst();  // opens the page of "firstTag" or of the last jumpToTag(), unless a page is already open
  void renewPages();   // recreates the pages whose argument has changed, unless it is 0 now
  void setTips();
  bool hasIcon(int tag) const { return icons_.contains(tag); }
  int wantedTag() const { return wanted_; }
  const std::map<int, Ref<Layer>>& pages() const { return pages_; }  // the pages that exist already, by tag

 private:
  struct Icon {
    const HubEntry* entry;
    Widget* cell;
    CheckBox* box;
    TipItem* dot;
  };
  bool deservesIcon(const HubEntry& entry) const;
  void addIcon(const HubEntry& entry);
  void removeIcon(int tag);
  void selectedStateEvent(Widget* box);
  void select(int tag);
  void unselect();
  void lightIcon(bool lit);
  void showPage(const HubEntry& entry);
  void scrollToCurrent();
  void uncover(const Widget& cell);

  std::span<const HubEntry> entries_;
  const char* iconName_;
  int wanted_, current_ = 0;
  ListView* strip_ = nullptr;
  std::map<int, Icon> icons_;
  std::map<int, Ref<Layer>> pages_;
  std::map<int, int> arguments_;  // pageArgument() of each page when it was created, by tag
};

#pragma once
#include <map>
#include <span>

#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;

// A screen with a strip of icons, and the page of the chosen one below it. Pages come through their doors when they are
// first chosen, and are kept.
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
  int type;          // by which the server lists it
  const char* icon;  // before "_1t.png" and "_2t.png"
  const char* door;
  int level = 0;                // a listed entry needs this team level,
  bool (*allowed)() = nullptr;  // and this
  bool (*fixed)() = nullptr;    // it has its icon without being listed
  bool (*dot)() = nullptr;      // asked at each "tips" while it has an icon
  bool dotUntilSeen = false;    // a dot also while its activity type lacks the day's mark
  bool seen = false;            // opening it sets the day's mark of its activity type
  void (*opened)() = nullptr;   // after each opening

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

// Base of the pages that want to know more of their hub than that they are on stage.
class HubPage : public ScreenPage {
 public:
  // Its icon was chosen; onEnter() follows, as it does when the player comes back to the hub.
  virtual void opened() { isAnew_ = true; }

 protected:
  // True once after each time that its icon was chosen: for the first answer since then, which chooses anew.
  bool takeNewVisit() { return std::exchange(isAnew_, false); }
  float top() const;  // below the strip

 private:
  bool isAnew_ = true;
};

class IconHub : public SubLayer {
 public:
  static constexpr float kStrip = 122;  // it takes so much of the middle area
  bool init() override;
  void onEnter() override;
  // For a tag without an icon the first of the strip stands in. While the strip is empty the tag is kept for later.
  void jumpToTag(int tag);
  void turnTo(int tag);                        // by a jump from elsewhere: what lies over the hub goes
  void openPage(int tag);                      // also one that has no icon
  int currentTag() const { return current_; }  // 0: none

 protected:
  // The icons are called "<iconName> <tag>". With 0 for "firstTag" it opens on the first red dot.
  IconHub(std::span<const HubEntry> entries, const char* iconName, int firstTag);
  virtual bool isListed(const HubEntry& entry) const = 0;
  virtual int pageArgument(const HubEntry& entry) const { return entry.type; }  // what its door gets

  void updateIcons();  // when the chosen icon goes, so does its page, and nothing is chosen
  void selectFirst();  // nothing while an icon is chosen
  void renewPages();   // those whose argument is another one now; none for an argument of 0
  void setTips();
  bool hasIcon(int tag) const { return icons_.contains(tag); }
  int wantedTag() const { return wanted_; }
  const std::map<int, Ref<Layer>>& pages() const { return pages_; }  // those made so far, by tag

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
  std::map<int, int> arguments_;  // that the pages were made with
};

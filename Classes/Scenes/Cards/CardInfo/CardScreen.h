#pragma once
#include "Scenes/Cards/CardInfo/CardMode.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "engine/ui/widgets.h"

class CardScreen;
class PageCountView;
class PageView;

// A page of a card screen. Its size is set before init() runs, and screen() has the player to show.
class CardPage : public Panel {
 public:
  explicit CardPage(CardScreen& screen);

  virtual void refresh() {}  // called when the screen comes on stage, at first or on return from another screen
  // Called with true when this page becomes the current one, and whenever the screen comes on stage with it; with false
  // when another page is turned to.
  virtual void turned(bool) {}
  virtual void showValues() {}     // see CardScreen::valuesChanged
  virtual void showRelations() {}  // see CardScreen::relationsChanged

 protected:
  CardScreen& screen() const { return screen_; }

 private:
  CardScreen& screen_;
};

// The frame of every screen that shows one player in full: title, pages side by side, dots, bottom row and back bar.
//   struct GuestCardLayer : CardScreen {
//     explicit GuestCardLayer(const ConfigCardItem& card) : CardScreen(kGuestCard, card) {}
//     void addPages() override {
//       addPage(make<EquipPage>(*this));
//       addPage(make<InfoPage>(*this, InfoLook{}));
//     }
//   };
// If there are several pages, the screen opens on the second.
class CardScreen : public SubLayer {
 public:
  CardScreen(const CardMode& mode, const ConfigCardItem& card);  // a ShownCard brings further settings
  bool init() override;
  void onEnter() override;

  // ---- the player shown
  const CardMode& mode() const { return mode_; }
  ShownCard& card() const { return *card_; }  // a copy of what was passed to the constructor
  bool isHonour() const { return card_->playerVo.getHonourStaus() == 1; }
  long long cardId() const { return cardId_; }        // 0: a player of the table, or an honour player who is not bound
  int cardPosition() const { return cardPosition_; }  // position in the saved lineup
  CardPlace place() const;
  // Returns the squad's record of cardId(), or null. Don't keep it: loading the list again replaces every record.
  PlayerInstanceVo* player() const;
  // Returns the record whose values are shown. If it is null, those of card() are shown.
  virtual PlayerInstanceVo* livePlayer() const { return player(); }

  // ---- for the pages
  Size pageSize() const;
  void scrollToPage(int index);
  void scrollTo(const CardPage& page);
  void valuesChanged();     // redraws big card, rating and bars after a change of equipment
  void relationsChanged();  // redraws the relations, which a remould or a bind can change
  // Adds a hidden button to the bottom row. A page that shows its own buttons there hides the screen's with
  // coverScreenButtons().
  static constexpr float kMiddleButton = 320, kRightButton = 560;
  Button* addPageButton(const Ref<Button>& button, float x);
  Button* addScreenButton(const Ref<Button>& button, float x);
  void coverScreenButtons(bool covered);

 protected:
  virtual void addPages() = 0;
  template <class P>
  P* addPage(const Ref<P>& page) {
    append(page);
    return page.get();
  }
  virtual void refresh();          // refreshes every page
  virtual void updateButtons() {}  // called when the screen's buttons are no longer covered
  void standFor(long long cardId, int position) { cardId_ = cardId, cardPosition_ = position; }

 private:
  void append(const Ref<CardPage>& page);
  void pageViewEvent();
  Button* addToRow(Node& row, const Ref<Button>& button, float x);

  const CardMode mode_;
  const Ref<ShownCard> card_;
  long long cardId_;
  int cardPosition_;
  PageView* pageView_ = nullptr;
  PageCountView* dots_ = nullptr;
  Widget* screenButtons_ = nullptr;
  std::vector<CardPage*> pages_;
  int current_ = 0;
};

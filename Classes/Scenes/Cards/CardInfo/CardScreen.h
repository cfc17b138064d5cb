#pragma once
#include "Scenes/Cards/CardInfo/CardMode.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "engine/ui/widgets.h"

class CardScreen;
class PageCountView;
class PageView;

// A page of a card screen. It has its size when init() runs, and asks screen() whom it shows.
class CardPage : public Panel {
 public:
  explicit CardPage(CardScreen& screen);

  virtual void refresh() {}        // the screen has come on stage, at first or back from another
  virtual void turned(bool) {}     // to this page, or away from it; true also after a refresh while it is the current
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
// It opens on the second page, where it has one.
class CardScreen : public SubLayer {
 public:
  CardScreen(const CardMode& mode, const ConfigCardItem& card);  // a ShownCard tells more
  bool init() override;
  void onEnter() override;

  // ---- whom it shows
  const CardMode& mode() const { return mode_; }
  ShownCard& card() const { return *card_; }  // as it was handed over
  bool isHonour() const { return card_->playerVo.getHonourStaus() == 1; }
  long long cardId() const { return cardId_; }        // 0: a card of the table, or an honour player who is not bound
  int cardPosition() const { return cardPosition_; }  // in the saved lineup
  CardPlace place() const;
  // The squad's record of cardId(), or none. Not to be kept: a fresh list replaces every record.
  PlayerInstanceVo* player() const;
  virtual PlayerInstanceVo* livePlayer() const { return player(); }  // whose values are shown; none: those of card()

  // ---- for the pages
  Size pageSize() const;
  void scrollToPage(int index);
  void scrollTo(const CardPage& page);
  void valuesChanged();     // he wears something else: big card, rating and bars are drawn anew
  void relationsChanged();  // a remould or a bind may have given him others
  // In the bottom row, hidden. A page's own buttons take the place of the screen's while it covers those.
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
  virtual void refresh();          // every page
  virtual void updateButtons() {}  // the screen's buttons are uncovered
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

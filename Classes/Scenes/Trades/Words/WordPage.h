/*
 * Leaves to a subclass how a word's icon and a mission's row look, while the base class owns the
 * pages, the list and the way to the market. A subclass calls showInfo(), which in turn calls
 * wordIcon() and createPanel() for the entries of the record.
 */
#pragma once
#include "Model/Trades/Words/WordMarketModel.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pages/PageTarget.h"

class LabelCoin;
struct WordMarket;

// Base of the panels that collect words: pages with five words each, the missions below them, the diamonds, and a
// button for the market.
class WordPage : public ActivityPanel {
 public:
  bool init() override;

 protected:
  WordPage(int activityId, const WordMarket& market, const char* ground, const char* layout)
      : ActivityPanel(activityId), market_(market), ground_(ground), file_(layout) {}
  void showInfo(const WordInfoVo& info);
  // May return null, which leaves the word's place empty. The icon is scaled by its width, so that
  // must not be zero.
  virtual Ref<Node> wordIcon(const GoodsVo& word) const = 0;
  virtual void createPanel(const Ref<AsianCupBusMissionVo>& mission) = 0;

  // Helpers for the rows of the missions:
  static std::string plain(const std::string& text) { return "<t>" + text + "</t>"; }
  static std::string progress(const AsianCupBusMissionVo& mission, bool reached);
  static void addMarkUp(Widget& row, const std::string& text, Vec place, float scale = 1);
  template <class U>
  static void addAction(Widget& row, Vec place, const Ref<AsianCupBusMissionVo>& mission, const char* picture,
                        void (U::*tapped)(Widget*), U* to) {
    auto* button = addActionButton(row, place, picture);
    button->setName(formatted("mission %d", mission->getMissionId()));
    // The handler receives only the button, so the mission travels with it as its user object.
    button->setUserObject(mission);
    button->onTap(to, tapped);
  }
  static void addDone(Widget& row, Vec place);

  const WordMarket& market_;
  Ref<WordList> words_ = make<WordList>();
  Widget* layout_ = nullptr;
  ListView* list_ = nullptr;
  LabelCoin* diamonds_ = nullptr;

 private:
  static Button* addActionButton(Widget& row, Vec place, const char* picture);
  void showWords();
  void pageLogic();
  void leftBtnCallback();
  void rightBtnCallback();
  void exchangeBtnCallback();

  // Only the pointers are kept until init() uses them, so the strings must live at least that
  // long, as literals do.
  const char *ground_, *file_;
  PageView* pages_ = nullptr;
  PageTarget heading_;
};

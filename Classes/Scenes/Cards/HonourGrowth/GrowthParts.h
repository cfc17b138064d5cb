#pragma once
#include "Model/Cards/HonourGrowth/StarMaterials.h"
#include "Scenes/Cards/Reinforce/HeadSlot.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Goods/HeldItems.h"

// What the screens of an honour player's growth share.
namespace honourGrowth {

inline constexpr float kHeadScale = 0.84f;

std::string numberedText(const char* keyFormat, int number);
HeadSlot* addSlot(Node& on, int index, Vec place, float scale, const TapItem::Handler& tap);  // tagged with the index
CardSmallItem* addHead(Node& on, const Card& card, Vec place, float scale = 1);
void addGoods(Node& on, int item, Vec place, float nameBelow);
void showHeld(Label& label, long long held, long long need);
void addBarButtons(Node& page, const Ref<Node>& main, int rule);
void offerCoins();
void playSuccess(const char* first, const char* second, bool touchCloses, const Call<>& done = {});

// The coins and items that a step costs, each with the club's present count.
class CostBoard : public Node {
 public:
  // Removes all costs. "fixedText" is shown in place of every count; "": the counts are shown.
  void clear(std::string fixedText);
  void addCost(int item, int need, float x, float nameBelow);
  void askCounts();  // does nothing until the board is on stage
  void onEnter() override;

  bool hasCoins() const;  // whether the club has more coins than the price; exactly the price is not enough
  bool has(int item) const;
  bool hasGoods() const;

 private:
  struct Entry {
    int item, need;
    Label* count;
  };
  bool covers(const Entry& entry) const;
  void showCounts();

  std::vector<Entry> entries_;
  std::string fixed_;
  HeldItems held_;
};

}  // namespace honourGrowth

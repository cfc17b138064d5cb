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

// The coins and items that a step takes, each with what the club has of it.
class CostBoard : public Node {
 public:
  // A fixed text stands in place of every count; "" shows the counts.
  void clear(std::string fixedText);
  void addCost(int item, int need, float x, float nameBelow);
  void askCounts();  // once on stage
  void onEnter() override;

  bool hasCoins() const;  // more than the price: just as many are too few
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

#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

struct FrameEvent;
struct MovementEvent;
class Armature;
class TapItem;

// Shows what was received:
//   PropertyPop::show(model.awards);
class PropertyPop : public Pop {
 public:
  // "done" runs when the pop is closed.
  static PropertyPop* show(const GoodsList& goods, const Call<>& done = {});
  static PropertyPop* showWithType(const GoodsList& goods, int packageType);  // 9: it comes out of an egg
  // With a text above the goods; over a screen, or over the running scene. A tap on the goods can tell what they are.
  static PropertyPop* showProperty(const std::string& text, const GoodsList& goods, Node* screen = nullptr,
                                   bool tapForInfo = false);

  bool init() override;
  void close() override;

 protected:
  void reveal();  // the board springs out of a flash of light
  void hatch();   // all of it comes out of an egg
  void whenClosed(const Call<>& done) { done_ = done; }
  void setContent(const std::string& text, const GoodsList& goods, bool tapForInfo);  // the text above the goods

 private:
  void addGoods(const GoodsList& goods, bool tapForInfo, float captionHeight, bool captioned);
  void showContent(bool shown);
  void onFrame(const FrameEvent& event);
  void onRevealed(const MovementEvent& event);
  void onHatched(const MovementEvent& event);
  void grow();

  Call<> done_;
  std::vector<Ref<TapItem>> icons_;
  Armature* light_ = nullptr;
  bool isGrown_ = true;
};

// What a claim or a draw has brought: the team has the goods now, and a pop shows them. "done" runs when it is closed;
// without goods there is no pop, and "done" runs at once.
//   gainAndShow(model.awards, {this, &Panel::requestInfo});
void gainAndShow(const GoodsList& goods, const Call<>& done = {});

#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"

struct FrameEvent;
struct MovementEvent;
class Armature;
class TapItem;

// Shows goods that the club has received:
//   PropertyPop::show(model.awards);
class PropertyPop : public Pop {
 public:
  // Calls "done" when the pop is closed.
  static PropertyPop* show(const GoodsList& goods, const Call<>& done = {});
  static PropertyPop* showWithType(const GoodsList& goods, int packageType);  // 9: the goods come out of an egg
  // Shows a text above the goods. Without a screen, the pop is added to the running scene. With "tapForInfo", a tap on
  // the goods shows their description.
  static PropertyPop* showProperty(const std::string& text, const GoodsList& goods, Node* screen = nullptr,
                                   bool tapForInfo = false);

  bool init() override;
  void close() override;

 protected:
  void reveal();  // the board appears in a flash of light
  void hatch();   // everything comes out of an egg
  void whenClosed(const Call<>& done) { done_ = done; }
  void setContent(const std::string& text, const GoodsList& goods, bool tapForInfo);  // "text" is shown above the goods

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

// Adds the goods from a claim or a draw to the club's data, and shows them in a pop. Calls "done" when the pop is
// closed, or at once if there are no goods.
//   gainAndShow(model.awards, {this, &Panel::requestInfo});
void gainAndShow(const GoodsList& goods, const Call<>& done = {});

#pragma once
#include "Model/Matches/Glory/GloryModel.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// The pops of the old glory road.

// Shows how a run has ended. Any tap closes it, and calls "closed" if the screen still exists.
class GloryEndPop : public Pop {
 public:
  GloryEndPop(bool finished, Node* screen, const Call<>& closed)
      : finished_(finished), screen_(screen), closed_(closed) {}
  bool init() override;
  void close() override;

 private:
  bool finished_;
  Weak<Node> screen_;
  Call<> closed_;
};

// Asks whether to take a step. "left" and "right" are the nodes to which it may lead; 0: there is no such node.
class GloryGoForwardPop : public Pop {
 public:
  GloryGoForwardPop(int cost, int left, int right, const PopCallback& yes)
      : cost_(cost), left_(left), right_(right), yes_(yes) {}
  bool init() override;

 private:
  std::string question() const;
  void okBtnCallback();

  const int cost_, left_, right_;
  const PopCallback yes_;
};

class GloryNodeInfoPop : public Pop {
 public:
  struct Info {
    std::string title, probability, conditions;
    GoodsList awards;
  };
  explicit GloryNodeInfoPop(Info info) : info_(std::move(info)) {}
  bool init() override;

 private:
  void addRow(const char* captionKey, const std::string& text, float y);

  Info info_;
};

// Shows the possible ways of a step, and reveals one by one which of them was taken. A tap reveals the rest at once; a
// tap after that closes the pop and posts "GloryLayerRoadChoose".
class GloryRoadPop : public Pop {
 public:
  explicit GloryRoadPop(const Dictionary<GloryRoadVo>& ways) : ways_(ways) {}
  bool init() override;  // fails without ways
  void close() override;

 private:
  struct Row {
    ImageView *plate, *check;
    bool chosen;
  };
  void addRow(const GloryRoadVo& way, float y);
  void revealNext();
  void stopAnimation();

  Dictionary<GloryRoadVo> ways_;
  std::vector<Row> rows_;
  size_t revealed_ = 0;
  bool animating_ = true;
};

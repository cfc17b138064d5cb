#pragma once
#include "Model/Cards/Remould/RemouldTree.h"
#include "engine/ui/widgets.h"

// One stage in the tree: its picture and name, and its level once it is open.
class PlayerRemouldItem : public ImageView {
 public:
  PlayerRemouldItem(const PlayerReformAddVo& stage, RemouldTree::Kind page);
  void setItemSelected(bool selected) { frame_->setVisible(selected); }
  bool hit(Vec world) const override;

 private:
  Node* frame_;
};

// All stages of one tree, with the lines between them.
class RemouldPage : public Panel {
 public:
  static constexpr float kFullHeight = 870;  // on a lower page the tree shrinks

  RemouldPage(Size size, const Call<RemouldPage&, int>& tapped) : Panel(size.width, size.height), tapped_(tapped) {}

  void open(RemouldTree::Kind kind, const PlayerInstanceVo& card);  // selects the default stage
  void update(const PlayerInstanceVo& card);                        // keeps the selection
  void select(int position);

  const RemouldTree& tree() const { return *tree_; }
  int selected() const { return selected_; }
  const PlayerReformAddVo* stage() const { return tree_->stage(selected_); }

 private:
  void addStage(const PlayerReformAddVo& stage);
  void onStage(Widget* item);

  Call<RemouldPage&, int> tapped_;
  std::optional<RemouldTree> tree_;
  Widget* stages_ = nullptr;
  int selected_ = 1;
};

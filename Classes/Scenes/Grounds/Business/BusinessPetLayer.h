#pragma once
#include "Model/Grounds/Business/BusinessPetModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The mascot in use: its level is raised with items, and its attributes with the points that the levels give.
class BusinessPetLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Model = BusinessPetModel;
  void addUpgrade(Node& panel);
  void addAttributes(Node& panel);
  Label* addText(Node& on, float fontSize, Vec place, const char* name);

  void infoCb(Model& model);
  void requestUpgreade();
  void upgreadeCb(Model& model);
  void addBtnCallback(Control* button);
  void distributeCb(Model& model);
  void resetBtnCallback();
  void requestReset();
  void resetCb(Model& model);
  void showLevel(const Model& model);
  void showPoints(const Model& model);
  void updateAttributePanel(const Model& model);
  void showAttribute(const BusinessPetVo& attribute);
  void morePetBtnCallbeck();
  void guizeBtnCallback();

  static constexpr int kAttributes = 7;
  ImageView* picture_ = nullptr;
  Label *level_ = nullptr, *needed_ = nullptr, *held_ = nullptr, *given_ = nullptr, *left_ = nullptr;
  Label* rows_[kAttributes] = {};
  Dictionary<BusinessPetVo> attributes_;  // by type
  Pending<Model> request_;
};

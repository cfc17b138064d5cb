#pragma once
#include "Control/BaseLayer.h"
#include "Model/Start/Login/HwLoginModel.h"
#include "Net/Pending.h"

// Base of the scenes between a store channel's login and the choice of a server. They exchange the channel's result for
// the game's own account and session. UC is the channel of this build.
class ChannelLoginScreen : public BaseLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  virtual void ask() = 0;  // sends the request; also called when the player tries again
  void save(const ChannelLoginModel& model);
  void enter();
  void refuse(const ChannelLoginModel& model);

 private:
  void backToStore();
};

template <class M>
class ChannelLoginScene : public ChannelLoginScreen {
 protected:
  template <class... A>
  void exchange(const A&... parameters) {
    model_.send(this, &ChannelLoginScene::onGetUserInfoCb, &M::getUserInfo, parameters...);
  }
  void onGetUserInfoCb(M& model) {
    if (model.getCode() != code::kSuccess) return refused(model);
    save(model);
    accepted(model);
    enter();
  }
  virtual void accepted(M&) {}
  virtual void refused(M& model) { refuse(model); }
  Pending<M> model_;
};

class UCLoginScene : public ChannelLoginScene<UCLoginModel> {
 public:
  static Ref<Scene> scene() { return sceneOf<UCLoginScene>(); }

 private:
  void ask() override;
  void accepted(UCLoginModel& model) override;
};

class TencentLoginScene : public ChannelLoginScene<TencentLoginModel> {
 public:
  static Ref<Scene> scene() { return sceneOf<TencentLoginScene>(); }

 private:
  void ask() override;
  void refused(TencentLoginModel& model) override;
};

class QihooLoginScene : public ChannelLoginScene<QihooLoginModel> {
 public:
  static Ref<Scene> scene() { return sceneOf<QihooLoginScene>(); }

 private:
  void ask() override;
  void accepted(QihooLoginModel& model) override;
};

class HwLoginScene : public ChannelLoginScene<HwLoginModel> {
 public:
  static Ref<Scene> scene() { return sceneOf<HwLoginScene>(); }

 private:
  void ask() override;
  void accepted(HwLoginModel& model) override;
};

// The other channels differ only in the values that they send.
template <class M>
class PlainLoginScene : public ChannelLoginScene<M> {
 public:
  static Ref<Scene> scene() { return sceneOf<PlainLoginScene>(); }

 private:
  void ask() override;
};
using VivoLoginScene = PlainLoginScene<VivoLoginModel>;
using BaiduLoginScene = PlainLoginScene<BaiduLoginModel>;
using KekeLoginScene = PlainLoginScene<KekeLoginModel>;
using MeizuLoginScene = PlainLoginScene<MeizuLoginModel>;
using MiLoginScene = PlainLoginScene<MiLoginModel>;
using QQLoginScene = PlainLoginScene<QQLoginModel>;
template <>
void VivoLoginScene::ask();
template <>
void BaiduLoginScene::ask();
template <>
void KekeLoginScene::ask();
template <>
void MeizuLoginScene::ask();
template <>
void MiLoginScene::ask();
template <>
void QQLoginScene::ask();

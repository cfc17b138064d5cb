#pragma once
#include <string>
#include <string_view>
#include <type_traits>
#include <unordered_map>
#include <vector>

#include "engine/base/object.h"

struct TextHash {
  using is_transparent = void;
  size_t operator()(std::string_view text) const { return std::hash<std::string_view>{}(text); }
};

// The one compiled body behind every Dictionary with the same kind of key (64-bit numbers or texts).
template <class K>
class DictionaryBase : public Object {
 public:
  using Look = std::conditional_t<std::is_same_v<K, std::string>, std::string_view, K>;

  DictionaryBase() = default;
  DictionaryBase(const DictionaryBase& other);
  DictionaryBase& operator=(const DictionaryBase& other);

  bool has(Look key) const { return find(key) != nullptr; }
  void remove(Look key);
  void clear();
  int count() const { return static_cast<int>(places_.size()); }
  bool empty() const { return places_.empty(); }
  std::vector<K> keys() const;

 protected:
  struct Entry {
    K key;
    Ref<Object> value;  // none: a gap
  };
  // One walk through the entries that were there when it began; entries may come and go meanwhile.
  class Cursor {
   public:
    explicit Cursor(const DictionaryBase& owner) : owner_(owner), end_(owner.entries_.size()) {
      ++owner_.walks_;
      settle();
    }
    ~Cursor() { --owner_.walks_; }
    Cursor(const Cursor&) = delete;
    void step() {
      ++at_;
      settle();
    }
    bool over() const { return at_ >= end_; }
    const K& key() const { return key_; }
    Object* value() const { return value_.get(); }

   private:
    void settle();
    const DictionaryBase& owner_;
    size_t at_ = 0, end_;
    K key_{};
    Ref<Object> value_;
  };

  Object* find(Look key) const;
  void put(K key, Ref<Object> value);

 private:
  struct Hash : std::conditional_t<std::is_same_v<K, std::string>, TextHash, std::hash<K>> {};
  void closeGaps();

  std::vector<Entry> entries_;
  std::unordered_map<K, size_t, Hash, std::equal_to<>> places_;
  mutable int walks_ = 0;
};

extern template class DictionaryBase<long long>;
extern template class DictionaryBase<std::string>;

// Keeps its values, finds them in O(1) and walks them in insertion order; setting a present key replaces the value
// and moves the key to the end. It may be changed while it is walked.
//   for (auto [id, kit] : kits) total += kit.getNum();
template <class V, class K = long long>
class Dictionary : public DictionaryBase<K> {
  using Base = DictionaryBase<K>;

 public:
  using Look = typename Base::Look;

  // None for a missing key.
  V* at(Look key) const { return static_cast<V*>(Base::find(key)); }
  // The value under a key, made when it is missing.
  V& need(Look key) {
    if (V* present = at(key)) return *present;
    Ref<V> made = make<V>();
    set(K(key), made);
    return *made;
  }
  void set(K key, const Ref<V>& value) { Base::put(std::move(key), value); }

  struct Item {
    const K& key;
    V& value;
  };
  struct End {};
  class Walk : Base::Cursor {
   public:
    using Base::Cursor::Cursor;
    Item operator*() const { return {this->key(), static_cast<V&>(*this->value())}; }
    Walk& operator++() {
      this->step();
      return *this;
    }
    bool operator!=(End) const { return !this->over(); }
  };
  Walk begin() const { return Walk(*this); }
  End end() const { return {}; }
  V* first() const {
    Walk walk(*this);
    return walk != End{} ? &(*walk).value : nullptr;
  }
};

// One key made of two numbers, where the tables and answers count by a pair.
constexpr long long pairKey(int first, int second) {
  return static_cast<long long>(first) * (1LL << 32) + static_cast<unsigned>(second);
}
constexpr int firstOf(long long pair) { return static_cast<int>(pair >> 32); }

template <class V>
using TextDictionary = Dictionary<V, std::string>;
using IntDictionary = Dictionary<Box<int>>;  // numberIn(owned.at(id)): 0 for a missing one

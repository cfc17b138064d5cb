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

// The code that all Dictionary types with the same kind of key share (64-bit numbers or texts), so that it is compiled
// once.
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
    Ref<Object> value;  // null: the entry was removed
  };
  // Goes through the entries that existed when it was created. Entries may be added and removed meanwhile.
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

// A map that owns its values. It finds them in O(1), and a loop goes through them in the order in which they were
// added. Setting a present key replaces the value and moves the key to the end. The map may be changed during the loop:
//   for (auto [id, kit] : kits) total += kit.getNum();
template <class V, class K = long long>
class Dictionary : public DictionaryBase<K> {
  using Base = DictionaryBase<K>;

 public:
  using Look = typename Base::Look;

  // Returns null for a missing key. The pointer is valid until this key is set again or removed.
  V* at(Look key) const { return static_cast<V*>(Base::find(key)); }
  // Returns the value of a key, and creates it if it is missing.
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

// Makes one key of two numbers, for data that is identified by a pair.
constexpr long long pairKey(int first, int second) {
  return static_cast<long long>(first) * (1LL << 32) + static_cast<unsigned>(second);
}
constexpr int firstOf(long long pair) { return static_cast<int>(pair >> 32); }

template <class V>
using TextDictionary = Dictionary<V, std::string>;
using IntDictionary = Dictionary<Box<int>>;  // numberIn(owned.at(id)) gives 0 for a missing key

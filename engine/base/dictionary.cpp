/*
 * Keeps values in the order in which they were put, in a vector, with a map from each key to its
 * index. Removing a value leaves an empty entry, so the other indexes stay right and a walk can go
 * on. Cursors skip these gaps, and put() closes them when they are many.
 */
#include "engine/base/dictionary.h"

template <class K>
DictionaryBase<K>::DictionaryBase(const DictionaryBase& other) : Object(other) {
  for (const Entry& entry : other.entries_)
    if (entry.value) put(entry.key, entry.value);
}

template <class K>
DictionaryBase<K>& DictionaryBase<K>::operator=(const DictionaryBase& other) {
  if (this == &other) return *this;
  // Copied before clear(), since destroying the old values may change or destroy "other".
  std::vector<Entry> copied = other.entries_;
  clear();
  for (Entry& entry : copied)
    if (entry.value) put(std::move(entry.key), std::move(entry.value));
  return *this;
}

template <class K>
Object* DictionaryBase<K>::find(Look key) const {
  auto found = places_.find(key);
  return found == places_.end() ? nullptr : entries_[found->second].value.get();
}

// A key that exists moves to the end: after a, b, c, putting a gives b, c, a. A null value only
// removes the key.
template <class K>
void DictionaryBase<K>::put(K key, Ref<Object> value) {
  remove(key);
  if (!value) return;
  closeGaps();
  places_[key] = entries_.size();
  entries_.push_back({std::move(key), std::move(value)});
}

template <class K>
void DictionaryBase<K>::remove(Look key) {
  auto found = places_.find(key);
  if (found == places_.end()) return;
  // Destroyed last, since its destructor may use this dictionary.
  Ref<Object> last = std::move(entries_[found->second].value);
  places_.erase(found);
}

// The values are destroyed on return, when no key can be found any more. During a walk the emptied
// entries stay, since cursors hold indexes into them.
template <class K>
void DictionaryBase<K>::clear() {
  std::vector<Ref<Object>> last;
  last.reserve(entries_.size());
  for (Entry& entry : entries_) last.push_back(std::move(entry.value));
  places_.clear();
  if (walks_ == 0) entries_.clear();
}

template <class K>
std::vector<K> DictionaryBase<K>::keys() const {
  std::vector<K> all;
  all.reserve(places_.size());
  for (const Entry& entry : entries_)
    if (entry.value) all.push_back(entry.key);
  return all;
}

template <class K>
void DictionaryBase<K>::closeGaps() {
  // With 20 entries, gaps are closed at 10 keys or fewer, but not at 11.
  if (walks_ > 0 || entries_.size() < 16 || entries_.size() < 2 * places_.size()) return;
  std::erase_if(entries_, [](const Entry& entry) { return !entry.value; });
  for (size_t i = 0; i < entries_.size(); ++i) places_[entries_[i].key] = i;
}

template <class K>
void DictionaryBase<K>::Cursor::settle() {
  while (at_ < end_ && !owner_.entries_[at_].value) ++at_;
  if (over()) {
    value_ = {};
    return;
  }
  key_ = owner_.entries_[at_].key;
  value_ = owner_.entries_[at_].value;
}

template class DictionaryBase<long long>;
template class DictionaryBase<std::string>;

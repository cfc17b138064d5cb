/*
 * Keeps each secret as a libsecret password that is found by its "key" attribute under kSchema.
 * The three methods call the library synchronously, so they block until the keyring answers, and
 * each passes its error through isFine(), which also frees it.
 */
#include "host/desktop/keyring.h"

#include <libsecret/secret.h>

namespace {

const SecretSchema kSchema = {"com.kestrom.goalmere",
                              SECRET_SCHEMA_NONE,
                              {{"key", SECRET_SCHEMA_ATTRIBUTE_STRING}},
                              0,
                              nullptr,
                              nullptr,
                              nullptr,
                              nullptr,
                              nullptr,
                              nullptr,
                              nullptr};

// Returns whether a call has succeeded. Without a keyring all of them fail; the game then keeps its secrets only until
// it ends.
bool isFine(GError* error) {
  if (error) g_error_free(error);
  return !error;
}

}  // namespace

std::string Keyring::get(const std::string& key) {
  GError* error = nullptr;
  gchar* found = secret_password_lookup_sync(&kSchema, nullptr, &error, "key", key.c_str(), nullptr);
  // A missing entry and a failed lookup both give an empty string, so a caller can't tell them
  // apart.
  const std::string value = isFine(error) && found ? found : "";
  if (found) secret_password_free(found);
  return value;
}

bool Keyring::set(const std::string& key, const std::string& value) {
  GError* error = nullptr;
  // The label is for people who browse their keyring. Storing a key again replaces its old value,
  // since the attributes match.
  secret_password_store_sync(&kSchema, SECRET_COLLECTION_DEFAULT, ("Goalmere: " + key).c_str(), value.c_str(), nullptr,
                             &error, "key", key.c_str(), nullptr);
  return isFine(error);
}

void Keyring::remove(const std::string& key) {
  GError* error = nullptr;
  secret_password_clear_sync(&kSchema, nullptr, &error, "key", key.c_str(), nullptr);
  // Called only to free the error.
  isFine(error);
}

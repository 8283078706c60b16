/*
 * Maps the encryption settings that a device reports; of pubEx, only the member SM is mapped, to
 * the first element.
 */
#include "zqprotocolstack/security/encrypt_info.h"

namespace Quorin {

void Map(Fields f, EncryptInfo& r) {
  f("asymmetric", r.asymmetric);
  f("pub", r.pub);
  f.all("cipher", r.cipher);
  f.all("AESPadding", r.AESPadding);
  f("asymmetricEx", r.asymmetricEx, r.asymmetricExNum);
  f("suggestedAsymmetric", r.suggestedAsymmetric);
  f["pubEx"]("SM", r.pubEx[0]);
}

}  // namespace Quorin

/*
 * Checks how picture headers are read from JSON and how the pictures they describe are
 * authenticated and decrypted. The first test reads a full, an empty and an oversized header, then
 * has the same reader run under Explore and Mistreat. The second builds an encrypted payload by
 * hand, with good and bad entries, and passes it to DecryptPictures and then to CReqRealPicture.
 * That test depends on OpenSSL being loaded, and it unloads and reloads the library in each round.
 */
#include "zqprotocolstack/events/pictures.h"

#include "TPLayer/check_openssl.h"
#include "Utils/base64.h"
#include "Utils/crypto_util.h"
#include "explore.h"
#include "zqprotocolstack/events/notification.h"

// Every call fills a new header, so a value from an earlier text cannot show through when a field
// is missing.
static std::unique_ptr<PictureNotificationHeader> Header(const std::string& info) {
  auto header = std::make_unique<PictureNotificationHeader>();
  Read(Tree(info), *header);
  return header;
}

TEST(Pictures, Header) {
  auto r = Header(R"({"Transfer":"offline","Channel":3,"CountInGroup":258,"IndexInGroup":1,"PictureType":2,"GroupID":9,
      "Ack":true,"PicID":[7,8],"EventUUID":"e1","Time":"2024-03-05 07:08:09","Tag":"atmafterpaste",
      "Resolution":[1920,1080],"Flags":["timing","Event","Event","none"],"FilePath":"/a","Repeat":5,"RecordFile":"/r",
      "FTPPath":"/f","VideoPath":"/v","CameraID":"c","RelatingVideoInfo":[{"VideoPath":"/w"}],"Image":[{"Type":"HeatMap",
      "Offset":10,"Length":20,"Path":"/p","HMAC":"h","EncryptKey":"k","EncryptLKey":"l","EncryptFlag":1,"Width":30,
      "Height":40}]})");
  const EventFileInfo& file = r->FileInfo;
  EXPECT_EQ(Values(r->Channel, r->Transfer, r->Ack, r->PicID[0], r->PicID[1], r->EventUUID, r->Flags, r->Repeat),
            "3 1 1 7 8 e1 18 5");
  // CountInGroup keeps just its low byte: 258 - 256 = 2.
  EXPECT_EQ(Values(file.CountInGroup, file.IndexInGroup, file.PictureType, file.GroupID, file.Tag), "2 1 2 9 2");
  EXPECT_EQ(Values(file.Time.Year, file.Time.Month, file.Time.Day, file.Time.Hour, file.Time.Minute, file.Time.Second),
            "2024 3 5 7 8 9");
  EXPECT_EQ(Values(r->FilePath, r->RecordFile, r->FTPPath, r->VideoPath, r->CameraID, r->RelatingVideoInfoNum,
                   r->RelatingVideoInfo[0].VideoPath, r->Resolution.Width, r->Resolution.Height),
            "/a /r /f /v c 1 /w 1920 1080");
  const NET_IMAGE_INFO_EX3& image = r->Image[0];
  // The HMAC is stored outside the image, in an array of the header with the same index, so moving
  // an image means moving its HMAC too.
  EXPECT_EQ(Values(r->ImageNum, image.Type, image.Offset, image.Length, image.Path, r->HMAC[0]), "1 20 10 20 /p h");
  EXPECT_EQ(Values(image.EncryptKey, image.EncryptLKey, image.EncryptFlag, image.Width, image.Height), "k l 1 30 40");

  // Missing fields get defaults that differ from zero: -1 for Channel and Transfer, 1 for
  // CountInGroup, 255 for PictureType.
  r = Header("{}");
  EXPECT_EQ(Values(r->Channel, r->Transfer, r->FileInfo.CountInGroup, r->FileInfo.PictureType, r->Flags, r->ImageNum),
            "-1 -1 1 255 1 0");
  // An empty Flags list gives 0, while a missing one gives 1. Of 40 images the first 32 fit, and
  // the count is cut to match.
  EXPECT_EQ(Values(Header(R"({"Flags":[]})")->Flags, Header(R"({"Image":)" + ListOf(40, "{}") + "}")->ImageNum),
            "0 32");

  Arena memory;
  Json::Value info = Explore([&](Json::Value& text) {
    const Filling filling(text, memory);
    Read(text, *r);
  });
  Mistreat(info, [&] { Read(info, *r); });
}

static std::string Base64(const std::string& bytes) {
  std::string text;
  // EXPECT is needed here, as the fatal ASSERT macros of GoogleTest compile only in functions that
  // return void.
  EXPECT_TRUE(CBase64Codec().Encode(bytes, text));
  return text;
}

TEST(Pictures, Decipher) {
  ASSERT_TRUE(LoadOpenssl());
  OpensslMgr& ssl = OpensslMgr::Instance();
  const std::string key = "0123456789abcdef0123456789abcdef", iv = "fedcba9876543210";
  for (const char* algorithm : {"AES256-OFB", "SM4-OFB"}) {
    const bool sm = algorithm[0] == 'S';
    const std::unique_ptr<CCryptoUtil> util(CreateCryptoUtil(sm, 1));
    util->SetKey(key);
    util->SetIV(iv);
    util->SetCipherMode(2);
    std::string payload, images;
    for (const std::string picture : {"damaged", "first", "longer", "the second"}) {
      std::string out, digest(32, 0);
      // OFB XORs the data with a key stream, so deciphering the plain text yields the encrypted
      // text.
      ASSERT_TRUE(util->DecryptRaw(picture, out));
      // The digest covers the key followed by the encrypted bytes. SHA-256 and SM3 both produce 32
      // bytes, which is the size of the buffer.
      ssl.EVP_Digest((key + out).data(), key.size() + out.size(), reinterpret_cast<uint8_t*>(digest.data()), nullptr,
                     sm ? ssl.EVP_sm3() : ssl.EVP_sha256(), nullptr);
      // Offsets follow from the payload built so far: 0, 7, 12 and 18 for the four pictures. The
      // extra "A" spoils the HMAC text of "longer" alone.
      images += R"({"Path":")" + picture + R"(","Offset":)" + std::to_string(payload.size()) + R"(,"Length":)" +
                std::to_string(out.size()) + R"(,"HMAC":")" + Base64(digest) + (picture == "longer" ? "A\"}," : "\"},");
      payload += out;
    }
    // Flipping one bit of byte 0 changes "damaged" after its digest was taken, so that picture no
    // longer matches.
    payload[0] ^= 1;
    // In 32 bits 4294967290 + 20 wraps to 14, which would seem to lie inside the 28 bytes of
    // payload. The other entry is within range but has no HMAC.
    const std::string beyond = R"({"Offset":4294967290,"Length":20})", none = R"({"Offset":1,"Length":5})";
    auto header = Header(R"({"Image":[)" + images + beyond + "," + none + "]}");
    const std::string keys = R"({"Algorithm":")" + std::string(algorithm) + R"(","Key":")" + Base64(key) +
                             R"(","IV":")" + Base64(iv) + "\"}";
    PictureEncryptInfo info;
    Read(Tree(keys), info);
    std::string deciphered = "old";
    DecryptPictures(payload.data(), uint32_t(payload.size()), info, *header, deciphered);
    // Two of six entries survive. Their text replaces "old", and their offsets now count from the
    // start of the deciphered text, so "the second" moves from 18 to 5.
    EXPECT_EQ(deciphered, "firstthe second");
    const NET_IMAGE_INFO_EX3* image = header->Image;
    EXPECT_EQ(Values(header->ImageNum, image[0].Path, image[0].Offset, image[0].Length, image[1].Path, image[1].Offset,
                     image[1].Length),
              "2 first 0 5 the second 5 10");

    CReqRealPicture request;
    request.SetPayload(payload.data());
    request.SetPayloadLength(uint32_t(payload.size()));
    request.Deserialize(
        (R"({"params":{"info":{"Image":[)" + images + none + R"(],"EncryptInfo":)" + keys + "}}}").c_str(), 0);
    EXPECT_EQ(request.GetDecryptedPayload(), "firstthe second");
    // Using the request again without images must clear the text left by the previous call.
    request.Deserialize(R"({"params":{"info":{}}})", 0);
    EXPECT_EQ(request.GetDecryptedPayload(), "");

    // An empty or null payload empties the text but leaves the two image entries in the header.
    DecryptPictures(payload.data(), 0, info, *header, deciphered);
    DecryptPictures(nullptr, 5, info, *header, deciphered);
    EXPECT_EQ(Values(header->ImageNum, deciphered.size()), "2 0");
    ssl.UnloadOpenssl();
    DecryptPictures(payload.data(), uint32_t(payload.size()), info, *header, deciphered);
    EXPECT_EQ(header->ImageNum, 0);
    // The next algorithm's round calls the digest functions again, so the library has to be back
    // before the loop goes on.
    ASSERT_TRUE(LoadOpenssl());
  }
}

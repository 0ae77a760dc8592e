/*
 * Takes texts through compression and encryption and back, and checks what happens to input that
 * is not in the expected form. Depending on the call, such input comes back unchanged, gives
 * nullopt with a reported problem, or throws. TakeProblems hands over what has been reported since
 * it was last called.
 */
#include "core/storage/packed_text.h"

#include "engine_test.h"
#include "platform/data/crypto.h"

using Packed_Text = Engine_Test;

TEST_F(Packed_Text, ComesBackFromGzip)
{
	EXPECT_EQ(GzipUtil::Decompress(GzipUtil::Compress("{\"name\":\"Zoë\"}")), "{\"name\":\"Zoë\"}");
	for (const char* plain : {"{}", "", "abcd"})
		EXPECT_EQ(GzipUtil::Decompress(plain), plain);
	// The two leading bytes mark gzip data, so this text is unpacked, fails and is reported,
	// unlike the plain texts above.
	EXPECT_EQ(GzipUtil::Decompress(ToBase64("\x1f\x8b garbage")), std::nullopt);
	EXPECT_EQ(TakeProblems().size(), 1u);
}

TEST_F(Packed_Text, ComesBackFromTheCipher)
{
	const std::string key = "local-play-key-1";
	const auto secret = CryptoUtil::EncryptAes128ToBase64("Zoë", key);
	ASSERT_TRUE(secret);
	EXPECT_EQ(CryptoUtil::EncryptAes128ToBase64("Zoë", key), secret) << "the server expects the same each time";
	EXPECT_EQ(CryptoUtil::DecryptAes128FromBase64(*secret, key), "Zoë");
	EXPECT_EQ(CryptoUtil::DecryptAes128FromHex(CryptoUtil::EncryptAes128ToHex("Zoë", key).value(), key), "Zoë");
	// The odd hex digit at the end makes no whole byte and is left out.
	EXPECT_EQ(CryptoUtil::DecryptAes128FromHex(CryptoUtil::EncryptAes128ToHex("Zoë", key).value() + "7", key), "Zoë");
	// The initialization vector affects only the first 16 bytes.
	const auto twoBlocks = CryptoUtil::EncryptAes128ToBase64("sixteen letters.and the rest", key).value();
	EXPECT_THAT(CryptoUtil::DecryptAes128FromBase64(twoBlocks, key, "another vector.."),
		testing::Optional(AllOf(testing::EndsWith("and the rest"), testing::Not(testing::StartsWith("sixteen")))));
	EXPECT_THROW(CryptoUtil::DecryptAes128FromBase64("{}", key), std::runtime_error);

	// The key has 15 characters where AES-128 needs 16; the next text is valid Base64 but decodes
	// to three bytes, not a whole block.
	EXPECT_EQ(CryptoUtil::EncryptAes128ToBase64("x", "a key too short"), std::nullopt);
	EXPECT_EQ(CryptoUtil::DecryptAes128FromBase64("YWJj", key), std::nullopt);
	EXPECT_THAT(TakeProblems(), testing::ElementsAre(testing::StartsWith("[Orvane] EncryptAes128 std::runtime_error: "),
									testing::StartsWith("[Orvane] DecryptAes128 std::runtime_error: ")));
}

TEST_F(Packed_Text, Base64IsRecognised)
{
	EXPECT_TRUE(CryptoUtil::IsBase64("YWI="));
	for (const char* text : {"", "YWI", "YW I"})
		EXPECT_FALSE(CryptoUtil::IsBase64(text)) << text;
	EXPECT_THAT(TakeProblems(), testing::IsEmpty());
	EXPECT_FALSE(CryptoUtil::IsBase64("{}{}"));
	EXPECT_THAT(TakeProblems(), testing::ElementsAre(testing::StartsWith("[Orvane] IsBase64 ")));
}

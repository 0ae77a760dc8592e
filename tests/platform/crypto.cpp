/*
 * Checks packing, encryption and text encodings against known results, then reads them back.
 * Damaged input must end in a std::runtime_error, never in partial or guessed output.
 */
#include "platform/data/crypto.h"

#include <gtest/gtest.h>

TEST(Crypto, GzipWritesTheAgreedHeaderAndReadsBack)
{
	// The length of 9 is given because the text has a zero byte inside, where a plain literal
	// would end; ë takes two bytes.
	const std::string text = std::string(100'000, 'x') + std::string("Zoë\0 end", 9);
	const std::string packed = Gzip(text);
	EXPECT_EQ(packed.substr(0, 10), std::string("\x1f\x8b\x08\0\0\0\0\0\0\x03", 10));
	EXPECT_EQ(Gunzip(packed), text);
	EXPECT_EQ(Gunzip(Gzip("")), "");

	// In turn: nothing, a right beginning with nonsense after it, a byte too many, a byte too few,
	// and one changed byte.
	for (const std::string& damaged : {std::string(), std::string("\x1f\x8b garbage"), packed + "x",
			 packed.substr(0, packed.size() - 1), packed.substr(0, 30) + "?" + packed.substr(31)})
		EXPECT_THROW(Gunzip(damaged), std::runtime_error) << damaged.size();
}

TEST(Crypto, AesAgreesWithTheStandard)
{
	// The first block of NIST SP 800-38A, F.2.1.
	const std::string key = FromHex("2b7e151628aed2a6abf7158809cf4f3c");
	const std::string vector = FromHex("000102030405060708090a0b0c0d0e0f");
	const std::string plain = FromHex("6bc1bee22e409f96e93d7e117393172a");
	const std::string secret = EncryptAes(plain, key, vector);
	// A full block of 16 bytes gets a second one of padding, so just the first 32 digits are
	// compared with the standard.
	EXPECT_EQ(ToHex(secret).substr(0, 32), "7609A66A658415470FE96FB157F8B904");
	EXPECT_EQ(DecryptAes(secret, key, vector), plain);

	EXPECT_THROW(EncryptAes(plain, key.substr(1), vector), std::runtime_error);
	EXPECT_THROW(DecryptAes(secret, key, key + key), std::runtime_error);
	EXPECT_THROW(DecryptAes(secret.substr(1), key, vector), std::runtime_error);
	EXPECT_THROW(DecryptAes(secret.substr(0, 16), key, vector), std::runtime_error) << "the padding is missing";
	EXPECT_THROW(DecryptAes("", key, vector), std::runtime_error);
}

TEST(Crypto, Base64IsStrict)
{
	for (const auto& [bytes, text] : std::initializer_list<std::pair<const char*, const char*>>{
			 {"", ""}, {"a", "YQ=="}, {"ab", "YWI="}, {"abc", "YWJj"}, {"\xfb\xff", "+/8="}})
	{
		EXPECT_EQ(ToBase64(bytes), text);
		EXPECT_EQ(FromBase64(text), bytes);
	}
	// Missing or excess padding, text after the padding, blanks and the web form of the alphabet
	// are refused, not skipped.
	for (const char* text : {"YQ", "YQ=", "Y===", "=", "====", "YQ==YQ==", "YW Jj", "YWJj\n", " YWJj", "-_8=", "{}{}"})
		EXPECT_THROW(FromBase64(text), std::runtime_error) << text;
	EXPECT_THROW(FromHex("1g"), std::runtime_error);
}

using Tarnwick.Server.Purchases;

namespace Tarnwick.Protocol;

public class ProtocolTests
{
    [Theory]
    [InlineData("", 0)]
    [InlineData("exactly thirty-two bytes of text", 44)]
    [InlineData("exactly thirty-two bytes of text.", 88)]
    [InlineData("떠돌이 이리나 🌙", 44)]
    public void A_text_survives_the_cipher_in_blocks_of_32_bytes(string text, int length)
    {
        var cipher = new CS_Crypto();
        string sealedText = cipher.encrypt(text)!;
        Assert.Equal(length, sealedText.Length);
        Assert.Equal(text, cipher.decrypt(sealedText));
    }

    [Fact]
    public void Only_the_first_line_comes_back_and_without_nulls() =>
        Assert.Equal("ab", new CS_Crypto().decrypt(new CS_Crypto().encrypt("a\0b\nc")!));

    [Fact]
    public void A_wrong_key_enciphers_nothing() => Assert.Null(new CS_Crypto("sixteen letters!", "").encrypt("text"));

    [Fact]
    public void A_field_set_again_keeps_its_place_in_text_and_check_value()
    {
        var fields = new JsonFields();
        fields.Set("gsv", "1");
        fields.Set("name", "이\"리\u0001");
        fields.Set("cvc", 123);
        fields.Set("gsv", "2");
        Assert.Equal("""{"gsv":"2","name":"이\"리\u0001","cvc":123}""", fields.ToJson());
        Assert.Equal(CheckValue.Md5Sum("2이\"리\u0001123salt"), CheckValue.Of(fields, "salt"));

        fields.Set(CheckValue.Name, CheckValue.Of(fields, "salt"));
        Assert.True(JsonFields.TryParse(fields.ToJson(), out var read) && CheckValue.Fits(read, "salt"));
        read.Set("cvc", 124);
        Assert.False(CheckValue.Fits(read, "salt"));
    }

    [Fact]
    public void A_receipt_holds_only_for_what_the_store_signed()
    {
        byte[] key = [1, 2, 3];
        var receipt = StoreReceipt.For("vardolin_dia_01", 7);
        string token = receipt.Sign(key);
        Assert.Equal(receipt, StoreReceipt.Read(token, key));
        Assert.Null(StoreReceipt.Read(token.Replace("dia_01", "dia_06"), key));
        Assert.Null(StoreReceipt.Read(token, [3, 2, 1]));
        Assert.Equal((true, false), (receipt.BelongsTo(7), receipt.BelongsTo(8)));
    }
}

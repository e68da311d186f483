using Tarnwick.Protocol;
using Tarnwick.Server.Purchases;

namespace Tarnwick.Tests.Protocol;

public class ProtocolTests
{
    [Theory]
    [InlineData("", 0)]
    [InlineData("exactly thirty-two bytes of text", 44)]
    [InlineData("exactly thirty-two bytes of text.", 88)]
    [InlineData("떠돌이 이리나 🌙", 44)]
    public void ATextSurvivesTheCipherInBlocksOf32Bytes(string text, int length)
    {
        var cipher = new CS_Crypto();
        string sealedText = cipher.encrypt(text)!;
        Assert.Equal(length, sealedText.Length);
        Assert.Equal(text, cipher.decrypt(sealedText));
    }

    [Fact]
    public void OnlyTheFirstLineComesBackAndWithoutNulls() =>
        Assert.Equal("ab", new CS_Crypto().decrypt(new CS_Crypto().encrypt("a\0b\nc")!));

    [Fact]
    public void AWrongKeyEnciphersNothing() => Assert.Null(new CS_Crypto("sixteen letters!", "").encrypt("text"));

    [Fact]
    public void AFieldSetAgainKeepsItsPlaceInTextAndCheckValue()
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
    public void AReceiptHoldsOnlyForWhatTheStoreSigned()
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

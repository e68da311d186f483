namespace Tarnwick.Game.Features.Platform;

public class ConsentTests
{
    [Theory]
    [InlineData("1111111111", "", true, false, true, true)]
    [InlineData("0100001011", "", true, false, true, false)]
    [InlineData("1011000000", "0100001011", true, true, true, true)]
    [InlineData("0000000000", "1111111111", true, true, true, false)]
    [InlineData("1111111111", "", false, false, false, false)]
    [InlineData("111111111", "", true, false, false, false)]
    public void Ads_need_every_purpose_and_their_network(string consent, string interest, bool vendor, bool vendorInterest, bool ads, bool personal)
    {
        using var game = new HeadlessGame();
        string network = new string('0', 754) + '1';
        DB_Pref.Store.Set("IABTCF_PurposeConsents", consent);
        DB_Pref.Store.Set("IABTCF_PurposeLegitimateInterests", interest);
        DB_Pref.Store.Set("IABTCF_VendorConsents", vendor ? network : "1");
        DB_Pref.Store.Set("IABTCF_VendorLegitimateInterests", vendorInterest ? network : "");
        Assert.Equal((ads, personal, false), (CurrentGDPR.CanAdShow(), CurrentGDPR.CanShowPersonalizedAds(), CurrentGDPR.IsGDPR()));
    }
}

namespace Tarnwick.Game.Core;

/// <summary>
/// What the player has agreed to about ads, read from the strings that a consent service keeps on the device. Without
/// one, as here, no rule applies and nothing is agreed to. Purposes and vendors are counted from 1.
/// </summary>
public static class CurrentGDPR
{
    const int AdNetwork = 755;

    static readonly int[] AdPurposes = [2, 7, 9, 10], PersonalPurposes = [1, 3, 4];

    static string PurposeConsent => Stored("PurposeConsents");
    static string PurposeLI => Stored("PurposeLegitimateInterests");
    static bool HasVendorConsent => HasAttribute(Stored("VendorConsents"), AdNetwork);
    static bool HasVendorLI => HasAttribute(Stored("VendorLegitimateInterests"), AdNetwork);

    public static bool IsGDPR() => DB_Pref.Store.Get("IABTCF_gdprApplies", 0) == 1;

    public static bool IsPurposeConsents() => HasAttribute(PurposeConsent, 1);

    public static bool IsVendorConsents() => HasAttribute(Stored("VendorConsents"), 1);

    public static bool IsPartnerConsent(string partnerID) => Stored("AddtlConsent").Contains(partnerID, StringComparison.Ordinal);

    public static bool CanAdShow() =>
        HasConsentOrLegitimateInterestFor(AdPurposes, PurposeConsent, PurposeLI, HasVendorConsent, HasVendorLI);

    public static bool CanShowPersonalizedAds() => HasConsentFor(PersonalPurposes, PurposeConsent, HasVendorConsent) && CanAdShow();

    public static bool HasAttribute(string input, int index) => input.Length >= index && input[index - 1] == '1';

    public static bool HasConsentFor(IEnumerable<int> purposes, string purposeConsent, bool hasVendorConsent) =>
        hasVendorConsent && purposes.All(purpose => HasAttribute(purposeConsent, purpose));

    public static bool HasConsentOrLegitimateInterestFor(
        IEnumerable<int> purposes, string purposeConsent, string purposeLI, bool hasVendorConsent, bool hasVendorLI) =>
        purposes.All(purpose => hasVendorLI && HasAttribute(purposeLI, purpose) || hasVendorConsent && HasAttribute(purposeConsent, purpose));

    static string Stored(string name) => DB_Pref.Store.Get($"IABTCF_{name}", "");
}

using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>Writes the player's whole state into a cloud save, or only what the server doesn't hold yet.</summary>
public sealed class ZtServerGameDB
{
    const string Marker = "_", ClosingSection = "a12";

    readonly Dictionary<string, string> _held = [];
    int _heldVersion = -1;

    /// <summary>Every save carries everything.</summary>
    public bool cloudSaveAll { get; set; }

    /// <summary>Adds sections and values, and returns the values.</summary>
    public IReadOnlyDictionary<string, string> MakeJsonToSaveDB(JsonFields json)
    {
        var sent = new Dictionary<string, string>();
        string section = "";
        bool open = false;
        foreach (var field in ZtServerGameDBField.All)
        {
            if (field.Section != section)
            {
                section = field.Section;
                open = IsOpen(int.Parse(section.AsSpan(1)));
                json.Set(section, Marker);
            }
            if (open) CheckData(field, json, sent);
        }
        json.Set(ClosingSection, Marker);
        return sent;
    }

    /// <summary>
    /// The server holds these values now. What an older save carried may have been overtaken on its way, so only the
    /// newest answer counts.
    /// </summary>
    public void Accept(IReadOnlyDictionary<string, string> sent, int version)
    {
        if (version <= _heldVersion) return;
        _heldVersion = version;
        foreach (var (key, text) in sent) _held[key] = text;
    }

    void CheckData(ZtServerGameDBField field, JsonFields json, Dictionary<string, string> sent)
    {
        string text = field.CurrentText();
        if (!cloudSaveAll && _held.GetValueOrDefault(field.Key) == text) return;
        json.Set(new JsonFields.Field(field.Key, text, IsText: field.Form != SaveForm.Int));
        sent[field.Key] = text;
        // the server may do without what got lost on its way
        if (ZtGameSetting.Ins.i_server_fail_return != 1) _held[field.Key] = text;
    }

    /// <summary>For one player, named by the settings, sections can be closed to find a fault.</summary>
    static bool IsOpen(int section)
    {
        var setting = ZtGameSetting.Ins;
        return SignedIn.Ins.UN != setting.i_error_log_user_no || setting.i_err_log_db[section] == 1;
    }
}

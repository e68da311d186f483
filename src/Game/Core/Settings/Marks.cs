namespace Tarnwick.Game.Core;

/// <summary>The key a setting is stored under where it isn't the field's name; # stands for the number.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class StoredAsAttribute(string key) : Attribute
{
    public string Key => key;
}

/// <summary>What a load without a stored value gives, where the setting starts with something else.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class LoadsAttribute(object value) : Attribute
{
    public object Value => value;
}

/// <summary>The server's stored set doesn't change this setting.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class NotLoadedAttribute : Attribute;

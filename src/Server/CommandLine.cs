namespace Tarnwick.Server;

/// <summary>
/// What a program was asked for. It is read before any file is opened, since with a misspelt option the program would
/// start on the wrong ones.
/// </summary>
public sealed class CommandLine(string program, string version, params Option[] options)
{
    readonly Dictionary<Option, string> _given = [];

    /// <summary>What the program says instead of starting, and what it ends with.</summary>
    public sealed record Answer(string Words, int Outcome)
    {
        public int Say()
        {
            (Outcome == 0 ? Console.Out : Console.Error).WriteLine(Words);
            return Outcome;
        }
    }

    public bool Has(Option option) => _given.ContainsKey(option);

    public string? Value(Option option) => _given.GetValueOrDefault(option);

    /// <returns>Nothing when the program can start.</returns>
    public Answer? Read(params string[] args)
    {
        if (args.Any(static arg => arg is "--help" or "-h")) return new(Help(), 0);
        if (args.Contains("--version")) return new($"{program} {version}", 0);
        for (int i = 0; i < args.Length; i++)
        {
            if (options.FirstOrDefault(option => option.Name == args[i]) is not { } option) return Refuse($"There is no option '{args[i]}'.");
            string value = "";
            if (option.Value != null)
            {
                if (++i == args.Length || args[i].StartsWith("--", StringComparison.Ordinal)) return Refuse($"{option.Name} needs its {option.Value}.");
                value = args[i];
                if (!option.Takes(value)) return Refuse($"{option.Name} can't be '{value}'.");
            }
            _given[option] = value;
        }
        return null;
    }

    Answer Refuse(string complaint) => new($"{complaint}\n\n{Help()}", 1);

    string Help()
    {
        Option[] all = [.. options, new("--help", null, "show these options"), new("--version", null, "show the version")];
        int width = all.Max(static option => option.Usage.Length);
        return $"{program} can be started with:\n" + string.Join('\n', all.Select(option => $"  {option.Usage.PadRight(width)}  {option.Does}"));
    }
}

/// <param name="Value">What stands behind it, if anything.</param>
public sealed record Option(string Name, string? Value, string Does)
{
    public Func<string, bool> Takes { get; init; } = static value => value != "";

    internal string Usage => Value is null ? Name : $"{Name} {Value}";
}

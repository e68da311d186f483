using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What today's next game brings: coins, later double points in some games, else nothing.</summary>
sealed class GameDay : Panel
{
    static readonly Surface Ground = new(Style.Mint.Lit(.1f), Style.Mint, 22);

    readonly MiniGame _game;
    readonly bool _doubles;
    readonly Label _words = new(Style.BodyLight);
    readonly IconView _icon = new("", 32);

    public GameDay(MiniGame game, bool doubles) : base(Ground)
    {
        (_game, _doubles) = (game, doubles);
        Height = 44;
        Add(new Row { Pad = new(14, 4, 8, 4), Gap = Style.Tight, Content = [_words, _icon] });
    }

    /// <summary>Not by itself: the result tells first.</summary>
    public void Write()
    {
        Active = !_game.IsPaid || _doubles;
        _words.Term = _game.IsPaid ? "MiniGame/Doubles" : "MiniGame/FirstToday";
        _words.Values = [MiniGame.CoinsOfDay];
        _icon.Picture = _game.IsPaid ? IconPictures.Name(Icon.Star) : GoodsKind.Of(_game.Coins).Icon;
    }
}

/*
 * Draws the home scene in a box of fixed size, with the dream node over the cloud and the foot
 * node over everything at the bottom. Show reads grade and equipped friend from the player's data
 * and sets figure, name, land and toys; the caller supplies just the line below the name. Squeak
 * answers a press on the unseen button over the pet.
 */
using Tarnwick.Art.Monsters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The pet at home on its cushion, and what it dreams of.</summary>
sealed class PetStage : Node
{
    const int Meadow = 13, Orchard = 65;
    const float Hop = 70, HopSeconds = .2f, Large = 2.25f;

    readonly LivingFigure _pet = new(zoom: Large) { Pin = new(0, 0, 440, 628) };
    readonly LandView _land = new() { Index = Meadow };
    readonly Node _toys = PetThings.Toys().Placed(780, 590);
    readonly Label _name = new(Style.TitleLight) { Name = "pet" }, _line = new(Style.NoteLight) { Name = "line" };

    /// <param name="dream">Lies over the cloud.</param>
    public PetStage(Node dream, Node foot)
    {
        Add(new RoundedView(20)
        {
            Fills = true,
            Content =
            [
                _land,
                new Node
                {
                    Width = 1182,
                    Height = 840,
                    Pin = new(.5f, 1),
                    Content =
                    [
                        PetThings.Cushion().Placed(100, 575), _toys, _pet,
                        new Button(Surface.None, Squeak) { Name = "stroke", Width = 420, Height = 430, Pin = new(0, 0, 230, 200) },
                        PetThings.Dream().Placed(668, 34),
                        dream.Placed(740, 76),
                    ],
                },
            ],
        });
        Add(new Panel(Style.Hud) { Pin = new(0, 0, 16, 16), Pad = new(20, 12, 24, 14), Content = [new Column { Gap = 2, Content = [_name, _line] }] });
        Add(foot);
    }

    /// <summary>Who sits there: the player's own pet or a friend.</summary>
    public void Show(string line)
    {
        var player = DB_PlayerGameData.Ins;
        var (grade, friend) = (player.petGrade.Value, player.petEquip.Value);
        string picture = WindowPet.PictureOf(grade, friend);
        // An empty picture stays empty, since the suffix alone would name a figure that isn't
        // there.
        _pet.Who = picture == "" ? "" : picture + MonsterPictures.Fine;
        // Grade and friend add up to one running number: grade 3 with friend 2 gives
        // New/Pet_Name_6, and friend 0 leaves the grade's own name.
        _name.Term = $"New/Pet_Name_{grade + friend + 1}";
        _line.Text = line;
        _land.Index = grade >= PetGrade.Grown ? Orchard : Meadow;
        _toys.Active = grade > PetGrade.Egg;
    }

    /// <summary>Whoever strokes it hears from it.</summary>
    public void Squeak()
    {
        SoundManager.instance.Play("Sounds/SFX/Pet_SFX");
        // A second stroke may come in mid-hop. Ending the running tween first keeps its way down
        // from pulling against the new way up, and the last shift to 0, 0 brings the pet back to
        // its place from wherever it was caught.
        _pet.KillTweens();
        _pet.ShiftTo(0, -Hop, HopSeconds, Ease.OutQuad).Then(() => _pet.ShiftTo(0, 0, HopSeconds, Ease.InQuad));
    }
}

/*
 * Shows the grades from egg to grown as a row in which the present one is larger. Show hands the
 * present grade to every Step, which compares it with its own and takes the look of past, present
 * or ahead. Until the first Show the steps have no surface. Both PetsPanel and PetEvolution use
 * it, the latter without the friends.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>All that the pet has been and will be, from the egg on. The friends come after that.</summary>
sealed class PetSteps : Panel
{
    /// <summary>
    /// Both ends count, hence the + 1; without it the grown pet would be missing.
    /// </summary>
    const int Steps = PetGrade.Grown - PetGrade.Egg + 1;
    const float Small = 62, Large = 92, Wider = 1.45f;

    /// <summary>
    /// Positions in PetFriend.All, which must hold at least twelve entries for the last one.
    /// </summary>
    static readonly int[] Waiting = [1, 4, 11];

    readonly Step[] _steps = [.. Enumerable.Range(PetGrade.Egg, Steps).Select(static grade => new Step(grade))];

    /// <param name="showsFriends">There is room for those who come last.</param>
    public PetSteps(bool showsFriends) : base(Style.Window with { Shadow = 12, Radius = 22 })
    {
        Height = 128;
        Add(new Row { Fills = true, Pad = new(14, 0), Gap = 5, Content = [.. _steps, showsFriends ? Friends() : null] });
    }

    public void Show(int grade)
    {
        foreach (var step in _steps) step.Show(grade);
    }

    static Panel Friends()
    {
        var last = new Panel(Style.Well with { Radius = 20 }) { Width = 176, Height = 100 };
        // The pins 0, .5 and 1 come with shifts of 12, 0 and -12, so the outer two are drawn in
        // from the edges by the same amount.
        for (int i = 0; i < Waiting.Length; i++) last.Add(Shadow(PetFriend.All[Waiting[i]].Picture, 60).Pinned(i * .5f, 0, 12 - 12 * i, 5));
        // One less than the list, because the player's own pet is in it too.
        var friends = Words.Term("Pets/Friends", Style.NoteText, values: PetFriend.All.Count - 1);
        last.Add(new Row { Pin = new(.5f, 1, 0, -6), Gap = 4, Content = [new IconView(Icon.Lock, 24), friends] });
        return last;
    }

    static Sprite Shadow(string picture, float size) => new IconView(picture, size) { Color = Style.Unseen, Alpha = .55f };

    /// <summary>Resting on one names it. What is still to come keeps its name.</summary>
    sealed class Step : Panel
    {
        static readonly Surface
            Past = new(Style.Mint.Lit(.82f), Style.Mint.Lit(.62f), 20),
            Present = Style.ChosenCard with { Radius = 28, BorderWidth = 5 },
            Ahead = Style.Well with { Radius = 20 };

        readonly int _grade;
        readonly Sprite _picture;

        public Step(int grade) : base(Surface.None)
        {
            _grade = grade;
            _picture = new IconView(WindowPet.PictureOf(grade, 0), Small).Pinned(.5f, .5f);
            Add(_picture);
        }

        public void Show(int present)
        {
            // If both are false, the step is past. With 3 present, step 2 is past and step 4
            // ahead.
            bool isPresent = _grade == present, isAhead = _grade > present;
            (Grow, Height) = isPresent ? (Wider, 112) : (1, 76);
            _picture.Width = _picture.Height = isPresent ? Large : Small;
            (_picture.Color, _picture.Alpha) = isAhead ? (Style.Unseen, .55f) : (default, 1);
            Surface = isPresent ? Present : isAhead ? Ahead : Past;
            // Set anew on each Show, because the lambda keeps the isAhead of this call. A tip left
            // from before would still hide the name of a grade that has been reached.
            Tip = () => new Panel(Style.Bubble)
            {
                Pad = new(18, 10),
                Content = [isAhead ? Words.Term("Pets/Grade", Style.BodyText, values: [_grade, PetGrade.Grown]) : Words.Term(PetGrade.Of(_grade).Name, Style.BodyText)],
            };
        }
    }
}

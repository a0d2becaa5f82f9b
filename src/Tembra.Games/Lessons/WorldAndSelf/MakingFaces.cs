using static Tembra.Games.Lessons.WorldAndSelf.TreeMood;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child gives a tree a feeling. Eyes and mouths come by turns, among the right answers and the wrong.
/// </summary>
public sealed class MakingFaces(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// The eyes and mouths beside each feeling. With none of them do its own parts show it too, as angry eyes would
    /// above a mouth that turns down.
    /// </summary>
    private static readonly Dictionary<TreeMood, (TreeMood[] Eyes, TreeMood[] Mouths)> Others = new()
    {
        [Happy] = ([Sad, Angry], [Sad, Surprised]),
        [Sad] = ([Happy, Angry], [Happy, Surprised]),
        [Angry] = ([Happy, Surprised], [Happy, Surprised]),
        [Surprised] = ([Angry, Happy], [Sad, Angry]),
        [Sleepy] = ([Angry, Surprised], [Angry, Sad]),
    };

    public override int Months => ByLevel(41, 45, 49, 53);
    public override IReadOnlyList<Lesson> After => [new TreeFaces(level: 1)];
    public override Line Title => new("Making faces", "Formar caras");
    public override Line Invitation => new("Let's talk about feelings!", "¡Vamos a hablar de las emociones!");

    protected override Round MakeRound(Dealer dealer)
    {
        var mood = TreeMood.All[(dealer.Index + Level - 1) % TreeMood.All.Length];
        var (eyes, mouths) = Others[mood];
        var (english, spanish) = mood.Name;
        var look = new Line("Look at the face in the picture.", "Mira la cara del dibujo.");
        return new()
        {
            Question = new(
                $"The tree feels {english}. Find its eyes and its mouth.",
                $"El árbol está {spanish}. Busca sus ojos y su boca."
            ),
            Hint = look,
            Explanation = new($"The tree is {english}.", $"El árbol está {spanish}."),
            Reminder = look,
            Shown = [mood.Whole],
            Right = PartsOf(mood, mood),
            Wrong = [.. eyes.Zip(mouths, PartsOf).SelectMany(parts => parts)],
        };
    }

    private static Choice[] PartsOf(TreeMood eyes, TreeMood mouth) =>
        [
            .. new[] { eyes.Eyes, mouth.Mouth }.Select(part => new Choice(
                part.Name,
                part,
                new("That is a different face.", "Esa es otra cara.")
            )),
        ];
}

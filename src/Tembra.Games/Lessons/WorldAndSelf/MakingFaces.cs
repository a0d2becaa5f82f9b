using static Tembra.Games.Lessons.WorldAndSelf.TreeMood;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child gives a tree a feeling. Eyes and mouths come by turns, among the right answers and the wrong.
/// </summary>
public sealed class MakingFaces(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// The other eyes and the other mouth on offer for each feeling. A face that has either of them does not show it, as
    /// angry eyes would above any mouth but a smile.
    /// </summary>
    public static readonly IReadOnlyDictionary<TreeMood, (TreeMood Eyes, TreeMood Mouth)> Others = new Dictionary<
        TreeMood,
        (TreeMood, TreeMood)
    >
    {
        [Happy] = (Angry, Sad),
        [Sad] = (Happy, Happy),
        [Angry] = (Happy, Happy),
        [Surprised] = (Angry, Sad),
        [Sleepy] = (Surprised, Angry),
    };

    public override int Months => ByLevel(41, 45, 49, 53);
    public override IReadOnlyList<Lesson> After => [new TreeFaces(level: 1)];
    public override Line Title => new("Making faces", "Formar caras");
    public override Line Invitation => new("Let's talk about feelings!", "¡Vamos a hablar de las emociones!");

    protected override Round MakeRound(Dealer dealer)
    {
        var mood = TreeMood.All[(dealer.Index + Level - 1) % TreeMood.All.Length];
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
            Wrong = PartsOf(Others[mood].Eyes, Others[mood].Mouth),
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

/*
 * Shows the tree with one of the moods of TreeMood and asks for the ordinary face with the same
 * feeling. Both pictures come from the same mood, Whole for the tree and Face for the answer, and
 * the other moods supply the wrong faces.
 */
namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child reads the eyes and mouth of a tree, and finds the face that feels the same.</summary>
public sealed class TreeFaces(int level) : Lesson(Strand.Community, level)
{
    public override int Months => ByLevel(37, 41, 45, 49);
    public override IReadOnlyList<Lesson> After => [new Feelings(level: 1)];
    public override Line Title => new("Reading faces", "Leer las caras");
    public override Line Invitation => new("Let's talk about feelings!", "¡Vamos a hablar de las emociones!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Wraps round the five moods, from a start that the level shifts: level 2 at index 4 gives
        // 5 % 5 = 0, the happy tree.
        var mood = TreeMood.All[(dealer.Index + Level - 1) % TreeMood.All.Length];
        // The question leaves the feeling unnamed, while the reminder and the explanation say it.
        return new()
        {
            Question = new(
                "How does the tree feel? Find the face that shows the same feeling.",
                "¿Cómo se siente el árbol? Busca la cara con la misma emoción."
            ),
            Hint = new("Look at its eyes and its mouth.", "Mira sus ojos y su boca."),
            Explanation = new($"The tree is {mood.Name.English}.", $"El árbol está {mood.Name.Spanish}."),
            Reminder = new($"The tree looks {mood.Name.English}.", $"El árbol se ve {mood.Name.Spanish}."),
            Shown = [mood.Whole],
            Right = [Choices.Of(mood.Face)],
            Wrong = Choices.Of(dealer.Some(TreeMood.All.Except([mood])).Select(other => other.Face)),
        };
    }
}

/*
 * Asks what belongs in five spots of a countryside scene. A row of the table holds the question,
 * the thing that fits and two that do not, and MakeRound turns the row at the dealer's index into
 * a round. There is a single level, so nothing shifts the start.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child finishes a picture of the countryside: what belongs in the sky, on the pond, in the tree?
/// </summary>
public sealed class WhereThingsBelong() : Lesson(Strand.Earth, level: 1)
{
    private static readonly (Line Question, Thing Right, Thing[] Wrong)[] Gaps =
    [
        (
            new("What shines in the sky by day?", "¿Qué brilla en el cielo de día?"),
            Pictures.Sun,
            [Pictures.Pumpkin, Pictures.Shoe]
        ),
        (new("What swims on the pond?", "¿Quién vive en el estanque?"), Pictures.Duck, [Pictures.Bike, Pictures.Cake]),
        (
            new("Who lives up in the tree?", "¿Quién vive arriba en el árbol?"),
            Pictures.Owl,
            [Pictures.Cow, Pictures.Fish]
        ),
        (new("What grows in the grass?", "¿Qué crece en el pasto?"), Pictures.Tulip, [Pictures.Spoon, Pictures.Sock]),
        (
            new("What do we see in the sky after the rain?", "¿Qué vemos en el cielo después de la lluvia?"),
            Pictures.Rainbow,
            [Pictures.Carrot, Pictures.Snail]
        ),
    ];

    public override int Months => 43;
    public override Line Title => new("The world outdoors", "El mundo al aire libre");
    public override Line Invitation => new("Let's see where things belong!", "¡Veamos dónde va cada cosa!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The index is used as it is, without wrapping, so it has to stay between 0 and 4. A
        // lesson with more rounds needs more rows.
        var (question, right, wrong) = Gaps[dealer.Index];
        // Serves as both hint and reminder: it tells the child where to look and gives nothing
        // away about the answer.
        var look = new Line("Look at the yellow ring.", "Mira el círculo amarillo.");
        return new()
        {
            Question = question,
            Hint = look,
            Explanation = Named(right),
            Reminder = look,
            Right = [Choices.Of(right)],
            Wrong = Choices.Of(wrong),
        };
    }
}

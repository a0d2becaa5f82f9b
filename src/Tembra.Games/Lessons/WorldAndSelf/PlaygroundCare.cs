/*
 * Asks what a playground needs, for its litter, its dry flower bed and its new swings. Needs
 * reuses the Fact type as plain data, but the class builds on Lesson, so MakeRound picks the fact
 * and fills in the round itself. The right thing becomes the one right choice, and the dealer
 * picks among the wrong ones.
 */
using Tembra.Art.Children;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child finds what a playground needs for its litter, its flowers and its swings. Each level starts at another.
/// </summary>
public sealed class PlaygroundCare(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// Must stand above Needs, which reads it. Static fields are set in the order they are written,
    /// so below Needs it would still be unset when the third fact takes it.
    /// </summary>
    private static readonly Thing GrownUps = new(
        Topic.People,
        "family",
        "la familia",
        Groups.Line(Actor.Woman.Portrait, Actor.Man.Portrait).Fitted(1.6f, 1.6f)
    );

    /// <summary>
    /// The third fact sets a baby, a teddy bear and a duck against the grown-ups, so its clue asks
    /// for somebody who is both big and able to help.
    /// </summary>
    private static readonly Fact[] Needs =
    [
        new(
            new("There is trash on the ground. Where should it go?", "Hay basura en el suelo. ¿Dónde debe ir?"),
            new("Look for the place where we throw things away.", "Busca el lugar donde tiramos la basura."),
            new("Trash goes in the trash can.", "La basura va en el basurero."),
            TrashCan,
            Mailbox,
            Nest,
            Fountain
        ),
        new(
            new(
                "The flower bed is dry. What helps the flowers grow?",
                "La tierra está seca. ¿Qué ayuda a crecer a las flores?"
            ),
            new("Plants need water.", "Las plantas necesitan agua."),
            new("We water the flowers, and they bloom.", "Regamos las flores y florecen."),
            WateringCan,
            Hammer,
            Drum,
            SoccerBall
        ),
        new(
            new(
                "Children have come to try the new swings. Who keeps them safe?",
                "Llegaron niños a probar los columpios nuevos. ¿Quién los cuida?"
            ),
            new("Look for somebody who is big and can help.", "Busca a alguien grande que pueda ayudar."),
            new("Grown-ups keep us safe while we play.", "Los adultos nos cuidan mientras jugamos."),
            GrownUps,
            Baby,
            TeddyBear,
            Duck
        ),
    ];

    /// <summary>
    /// Drawn once, when the class is first set up, and shared by all who read it. MakeRound does
    /// not use it.
    /// </summary>
    public static Sprite Children { get; } =
        Groups.Line(ChildPortrait.Whole(Playmates.Mia), ChildPortrait.Whole(Playmates.Leo));

    public override int Months => ByLevel(53, 57, 61, 65);
    /// <summary>
    /// PlaygroundJobs starts at 51 months and this lesson at 53, so the simpler jobs come first by
    /// age as well.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new PlaygroundJobs(level: 1)];
    public override Line Title => new("Caring for a playground", "Cuidar un parque de juegos");
    public override Line Invitation =>
        new("Let's make it a good place to play!", "¡Vamos a dejar el parque listo para jugar!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 2 with index 2 gives (1 + 2) % 3 = 0, which is the litter again. The sum must not
        // be negative, because the remainder would then be negative too and fall outside the
        // array.
        var need = Needs[(Level - 1 + dealer.Index) % Needs.Length];
        // The clue serves twice, as hint and as reminder, so it has to read well in both places.
        return new()
        {
            Question = need.Question,
            Hint = need.Clue,
            Explanation = need.Explanation,
            Reminder = need.Clue,
            Right = [Choices.Of(need.Right)],
            Wrong = Choices.Of(dealer.Some(need.Wrong)),
        };
    }
}

/*
 * Shows a robot's trouble and asks which part would solve it. Each Problem holds all that a round
 * needs, and MakeRound picks one by level and index, joins its trouble to the shared question and
 * turns its things into choices. The troubles run from rolling and seeing to power, grasping and
 * rising, and a later level starts further along that row.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child finds the part that solves a robot's problem, in the order of its building. Each level starts at another.
/// </summary>
public sealed class RobotNeeds(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// Uses the full battery, while the problem that it solves shows the empty one, so the picture
    /// and the answer can be told apart.
    /// </summary>
    public static readonly Thing Battery = new(Topic.Tools, "battery", "la pila", RobotArt.FullBattery);

    /// <summary>
    /// Gives the thing Hand the robot's own drawing. Like Battery, it must stand above Problems,
    /// since static fields are set in the order they are written and Problems would otherwise take
    /// it unset.
    /// </summary>
    private static readonly Thing RobotsHand = Hand.With(RobotArt.Hand);

    private static readonly Line WhatHelps = new("What does it need?", "¿Qué necesita?");

    /// <summary>
    /// The clue mostly tells what the part does, but for the battery it rules out the wrong answers
    /// instead, which are all food. New wrong things in that row should be food too, or the clue
    /// will not help with them.
    /// </summary>
    private static readonly Problem[] Problems =
    [
        new(
            Road,
            new("The robot cannot go down the road.", "El robot no puede ir por el camino."),
            new("The robot needs something round that rolls.", "El robot necesita algo redondo que ruede."),
            new("Wheels let it roll.", "Con ruedas puede rodar."),
            Wheel,
            [Brick, Spoon, Book]
        ),
        new(
            Moon,
            new("The robot cannot see at night.", "El robot no ve de noche."),
            new("The robot needs something that shines.", "El robot necesita algo que alumbre."),
            new("A light helps it see.", "Con luz puede ver."),
            LightBulb,
            [Sock, Drum, Comb]
        ),
        new(
            RobotArt.EmptyBattery,
            new("The robot is running out of power.", "El robot se está quedando sin energía."),
            new("Robots do not eat food.", "Los robots no comen."),
            new("A battery gives it power.", "La pila le da energía."),
            Battery,
            [Banana, Cookie, Carrot]
        ),
        new(
            Rock,
            new("The robot cannot pick up a rock.", "El robot no puede recoger una piedra."),
            new("The robot needs something with fingers.", "El robot necesita algo con dedos."),
            new("A hand can pick things up.", "Con una mano puede recoger cosas."),
            RobotsHand,
            [Feather, Bell, Leaf]
        ),
        new(
            Cloud,
            new("The robot wants to go up to the clouds.", "El robot quiere subir a las nubes."),
            new("The robot needs something that floats up.", "El robot necesita algo que flote en el aire."),
            new("A balloon lifts it up.", "El globo lo hace subir."),
            Balloon,
            [Anchor, Hammer, Boot]
        ),
    ];

    public override int Months => ByLevel(56, 60, 64, 68);
    public override IReadOnlyList<Lesson> After => [new WhatWorks(level: 1)];
    public override Line Title => new("Solving problems", "Resolver problemas");
    public override Line Invitation => new("Let's find what it needs!", "¡Vamos a buscar lo que necesita!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 4 with index 3 gives (3 + 3) % 5 = 1, which is the robot that cannot see at night.
        var problem = Problems[(Level - 1 + dealer.Index) % Problems.Length];
        // The trouble comes before WhatHelps, because "it" in the shared question refers to the
        // robot just named.
        return new()
        {
            Question = problem.Trouble + WhatHelps,
            Hint = problem.Clue,
            Explanation = problem.Solution,
            Reminder = problem.Clue,
            Shown = [problem.Picture],
            Right = [Choices.Of(problem.Part)],
            Wrong = Choices.Of(dealer.Some(problem.NoHelp)),
        };
    }

    /// <summary>
    /// Picture is a Sprite, so that a problem can show a bare drawing such as the empty battery as
    /// well as a thing such as the moon. Part must not be among NoHelp, or the same thing could be
    /// offered as both right and wrong.
    /// </summary>
    private sealed record Problem(Sprite Picture, Line Trouble, Line Clue, Line Solution, Thing Part, Thing[] NoHelp);
}

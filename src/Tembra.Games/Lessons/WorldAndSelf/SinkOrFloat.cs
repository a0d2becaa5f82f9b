/*
 * Five questions, three about floating and two about sinking, each set one thing against three
 * that do the opposite. Floats and Sinks hold the wording for each kind, so the list needs only
 * the things.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child tells which thing floats, or which one sinks. Each level starts at another.</summary>
public sealed class SinkOrFloat(int level) : FactLesson(Strand.Earth, level)
{
    public override int Months => ByLevel(53, 57, 61, 65);
    public override Line Title => new("Sink or float", "Se hunde o flota");
    public override Line Invitation => new("Let's see what floats!", "¡Vamos a ver qué flota!");

    protected override bool IsStory => true;

    /// <summary>
    /// A thing must behave alike throughout: Ball floats in the first question, so it can only be a
    /// wrong answer in the last, which asks what sinks.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Floats(Ball, Rock, Hammer, Brick),
            Sinks(Anchor, Balloon, Leaf, Feather),
            Floats(Pictures.Log, Coin, Wrench, Rock),
            Floats(Apple, Brick, Nail, Hammer),
            Sinks(Pictures.Key, Feather, Boat, Ball),
        ];

    /// <summary>
    /// The thing that floats comes first, and all after it must sink, or the question would have
    /// two right answers.
    /// </summary>
    private static Fact Floats(Thing thing, params Thing[] sinkers) =>
        new(
            new("Which one will float?", "¿Cuál va a flotar?"),
            new("Things that float stay on top of the water.", "Lo que flota se queda encima del agua."),
            Says($"{thing.English.The} floats.", $"{thing.Spanish.The} flota."),
            thing,
            sinkers
        );

    /// <summary>
    /// The mirror of Floats: here the first thing sinks and the rest must float.
    /// </summary>
    private static Fact Sinks(Thing thing, params Thing[] floaters) =>
        new(
            new("Which one will sink?", "¿Cuál se va a hundir?"),
            new("Things that sink go down to the bottom.", "Lo que se hunde se va al fondo."),
            Says($"{thing.English.The} sinks.", $"{thing.Spanish.The} se hunde."),
            thing,
            floaters
        );
}

/*
 * Leads through the making of a brush in a fixed order: what scrubs, which stick reaches, which
 * parts are needed, what is soft, and which finished brush has both qualities. The round's index
 * alone selects the step, and the rest of the dealer is not used. Ask gives the steps their common
 * form, while TooShort and Brush make the choices for sticks and for finished brushes. The level
 * is fixed, so there is one version of each step.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child designs a brush for a tall animal, step by step. A right choice's naming tells what it is good for.
/// </summary>
public sealed class DesigningABrush() : Lesson(Strand.Classifying, level: 3)
{
    /// <summary>
    /// Shared by the short sticks in the second step and the short sponge brush in the last.
    /// </summary>
    private static readonly Line ShortStick = new("That stick is too short.", "Ese palito es muy corto.");

    public override int Months => 61;
    public override IReadOnlyList<Lesson> After => [new WhatWorks(level: 1), new TallAndLongAnimals(level: 3)];
    public override Line Title => new("Designing a tool", "Diseñar una herramienta");
    public override Line Invitation => new("Let's make something to help!", "¡Vamos a hacer algo para ayudarla!");

    /// <summary>
    /// Indexes 0 to 3 have a step each, and any other index gets the last one. Where a question
    /// says how many to find, that number is written into both languages and must match the length
    /// of the right array: three parts, two soft things, two brushes. In the last step each wrong
    /// brush fails in one way only: the short sponge is soft but does not reach, and the long
    /// cactus reaches but is prickly. So the child has to check both length and softness.
    /// </summary>
    protected override Round MakeRound(Dealer dealer) =>
        dealer.Index switch
        {
            0 => Ask(
                new("What can scrub off the mud?", "¿Con qué se puede quitar el lodo?"),
                new("Look for a brush.", "Busca un cepillo."),
                [new("brush", BrushParts.Scrubber, new("A brush scrubs off mud.", "Un cepillo quita el lodo."))],
                Choices.Of(Fork),
                Choices.Of(Crayon)
            ),
            1 => Ask(
                new("The mud is high up. Which stick can reach it?", "El lodo está muy arriba. ¿Qué palo lo alcanza?"),
                new("Look for the longest one.", "Busca el más largo."),
                [
                    new(
                        BrushParts.Long,
                        BrushParts.Stick(BrushParts.Long),
                        new("A long stick reaches high.", "Un palo largo llega muy alto.")
                    ),
                ],
                TooShort(BrushParts.Short),
                TooShort(BrushParts.Medium)
            ),
            2 => Ask(
                new(
                    "What do we need to make a long brush? Find three.",
                    "¿Qué necesitamos para hacer un cepillo largo? Busca tres."
                ),
                new(
                    "Find something long, something that wipes, and something to tie them together.",
                    "Busca algo largo, algo que limpie y algo que amarre."
                ),
                [
                    new(
                        BrushParts.Long,
                        BrushParts.Stick(BrushParts.Long),
                        new("We hold the brush by the stick.", "El palo es para agarrar el cepillo.")
                    ),
                    new(Sponge, Sponge, new("The sponge wipes the mud away.", "La esponja quita el lodo.")),
                    new(Yarn, Yarn, new("The yarn ties it all together.", "Con el estambre amarramos todo.")),
                ],
                Choices.Of(IceCream)
            ),
            3 => Ask(
                new(
                    "Look at our drawings. The brush must be soft. Find two soft things.",
                    "Mira nuestros dibujos. El cepillo debe ser suave. Busca dos cosas suaves."
                ),
                new("A soft thing has no prickles.", "Las cosas suaves no tienen espinas."),
                [
                    new(Sponge, Sponge, new("A sponge is soft and holds water.", "La esponja es suave y guarda agua.")),
                    new(Sock, Sock, new("A sock is soft and fuzzy.", "El calcetín es suave y calentito.")),
                ],
                Choices.Of(Cactus)
            ),
            _ => Ask(
                new("Which brushes are long and soft? Find two.", "¿Qué cepillos son largos y suaves? Busca dos."),
                new("Look at the stick, and then at the top.", "Mira el palo y luego la punta."),
                [
                    Brush(
                        Sponge,
                        BrushParts.Long,
                        new("The sponge brush reaches the neck!", "¡El cepillo de esponja alcanza el cuello!")
                    ),
                    Brush(
                        Sock,
                        BrushParts.Long,
                        new("The sock brush cleans the back!", "¡El cepillo de calcetín limpia el lomo!")
                    ),
                ],
                Brush(Sponge, BrushParts.Short, ShortStick),
                Brush(Cactus, BrushParts.Long, Choices.Of(Cactus).Naming)
            ),
        };

    /// <summary>
    /// The length serves as the key, as it does for the long stick, so the three sticks differ by
    /// their lengths.
    /// </summary>
    private static Choice TooShort(int length) => new(length, BrushParts.Stick(length), ShortStick);

    /// <summary>
    /// The picture is the head alone, and the length is carried by the key. BrushDesign is a record
    /// and compares by value, so a short and a long sponge brush count as different choices
    /// although they share a picture.
    /// </summary>
    private static Choice Brush(Thing head, int length, Line use) => new(new BrushDesign(head, length), head, use);

    /// <summary>
    /// The first right choice gives the explanation, so the array may not be empty and its most
    /// telling choice belongs in front. In the step with the three parts, the line about holding
    /// the stick is the one used. The hint is used again as the reminder.
    /// </summary>
    private static Round Ask(Line question, Line hint, Choice[] right, params Choice[] wrong) =>
        new()
        {
            Question = question,
            Hint = hint,
            Explanation = right[0].Naming,
            Reminder = hint,
            Right = right,
            Wrong = wrong,
        };
}

/// <summary>A finished brush: its head, and the length of its handle.</summary>
public sealed record BrushDesign(Thing Head, int Length);

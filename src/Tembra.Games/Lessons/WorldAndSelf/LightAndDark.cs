/*
 * Three questions about light are put over a fixed list of facts: which thing gives it, which lets
 * it through, and which blocks it. The first two come up more than once, so their question and
 * clue are shared static lines, while the explanation is written for each right answer. The
 * blocking question appears once and has its wording inline. FactLesson takes the list through
 * Facts.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds what gives light, and what light can or cannot pass through.</summary>
public sealed class LightAndDark(int level) : FactLesson(Strand.Earth, level)
{
    /// <summary>
    /// Five facts use this question, so a change of wording here reaches all five.
    /// </summary>
    private static readonly Line WhatShines = new("Which one gives light?", "¿Cuál da luz?");
    private static readonly Line Shines = new("Look for one that helps us see.", "Busca algo que nos ayude a ver.");
    private static readonly Line WhatPasses = new("Which one lets light through?", "¿Cuál deja pasar la luz?");
    /// <summary>
    /// This clue fits only the facts whose right answer can be seen through, the window and the
    /// glasses. The brick needs the opposite clue and brings its own.
    /// </summary>
    private static readonly Line SeeThrough = new(
        "Look for one that you can see through.",
        "Busca algo que deje ver al otro lado."
    );

    public override int Months => ByLevel(52, 56, 60, 64);
    /// <summary>
    /// Shadows is asked for at level 2 for every level of this lesson.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new Shadows(level: 2)];
    public override Line Title => new("Light and dark", "Luz y oscuridad");
    public override Line Invitation => new("Let's find out about light!", "¡Vamos a aprender sobre la luz!");

    /// <summary>
    /// The list is made on the first read and reused by this object afterwards. Each fact needs
    /// exactly one thing that fits its question: none of the wrong things beside the lamp, sun,
    /// flashlight, candle or fire gives light itself. The same thing may be right in one fact and
    /// wrong in another, as the window is right when light must pass and wrong when it must be
    /// blocked, with the brick the other way round.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                WhatShines,
                Shines,
                new("A lamp lights up a room.", "La lámpara ilumina el cuarto."),
                Lamp,
                Chair,
                Sock,
                Apple
            ),
            new(
                WhatShines,
                Shines,
                new("The sun lights up the day.", "El sol ilumina el día."),
                Sun,
                Tree,
                Rock,
                Cloud
            ),
            new(
                WhatShines,
                Shines,
                new("A flashlight shines in the dark.", "La linterna alumbra en la oscuridad."),
                Flashlight,
                Spoon,
                Hammer,
                Crayon
            ),
            new(
                WhatShines,
                Shines,
                new("A candle's flame gives light.", "La llama de la vela da luz."),
                Candle,
                Pencil,
                Pillow,
                Cup
            ),
            new(
                WhatShines,
                Shines,
                new("A fire gives light and heat.", "El fuego da luz y calor."),
                Fire,
                Rock,
                Leaf,
                Mushroom
            ),
            new(
                WhatPasses,
                SeeThrough,
                new("Light shines through a window.", "La luz pasa por la ventana."),
                Window,
                Door,
                Brick,
                Book
            ),
            new(
                WhatPasses,
                SeeThrough,
                new("Light shines through glasses.", "La luz pasa por los lentes."),
                Glasses,
                Boot,
                Pan,
                Hat
            ),
            new(
                new("Which one blocks the light?", "¿Cuál tapa la luz?"),
                new("Look for one that you cannot see through.", "Busca algo que no deje ver al otro lado."),
                new("Light cannot go through a brick.", "La luz no pasa por el ladrillo."),
                Brick,
                Window,
                Glasses,
                Bubbles
            ),
        ];
}

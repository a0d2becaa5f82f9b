/*
 * Tells five small repairs, each with a broken or dirty thing, one object that helps and three
 * that do not. The facts are a fixed list that the base class FactLesson reads. Most things come
 * from the common pictures, but the cork and the cloth are drawn here, and the full bucket is
 * painted from the common bucket with water added. These drawings are static, so all lessons of
 * this class share them.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child finds what mends something: a chair, a bucket, a lamp, a window and a red cloth, in that order.
/// </summary>
public sealed class FixingThings(int level) : FactLesson(Strand.Community, level)
{
    /// <summary>
    /// The right answer for the leaking bucket. The shapes are placed around a middle at 0, 0, with
    /// negative heights above it.
    /// </summary>
    public static readonly Thing Cork = new(
        Topic.Tools,
        "cork",
        "el corcho",
        Composed.Drawn(
            "cork",
            Thing.Size,
            Thing.Size,
            s =>
            {
                // The turn holds until the end of the lambda, where the using disposes of it. The
                // shapes below can therefore be given upright, and they tilt together as one cork.
                using var _ = s.At(0, 0, degrees: 32);
                // The body narrows from 64 units at the top to 54 near the bottom.
                s.Bold(Curve("M-32-42L-27 44Q0 58 27 44L32-42Z"), Paints.Timber, 5);
                // The end face is 32 to each side and centred at height -42, to meet the upper
                // corners of the body. It comes after the body so as to cover its straight upper
                // edge. A change to one needs the same change in the other.
                s.Bold(Oval(0, -42, 32, 13), Paints.Timber.Light(0.5f), 3);
                s.Flat(Disc(-14, -14, 3) + Disc(10, -6, 3.5f) + Disc(-8, 18, 3) + Disc(14, 30, 2.5f), Paints.Bark);
                s.Flat(Disc(-10, -43, 2.5f) + Disc(9, -40, 2.5f), Paints.Bark);
            }
        )
    );

    /// <summary>
    /// Shown only as the thing to be mended, never among the answers.
    /// </summary>
    private static readonly Thing Cloth = new(
        Topic.Household,
        "cloth",
        "la tela",
        Composed.Drawn(
            "red cloth",
            Thing.Size,
            Thing.Size,
            s =>
            {
                // The upper edge is straight, while the lower one swings down on the right and up
                // on the left, which makes it look like loose fabric.
                s.Bold(Curve("M-56-56H56L58 54Q30 64 0 54T-58 56Z"), Paints.Cherry, 4);
                // The stripes stay a little inside the edges, and must follow the fill, which
                // would hide them.
                s.Line("M-54-42H54M-55 38H55", Paints.Linen, 3);
            }
        )
    );

    private static readonly Sprite FullBucket = Composed.Painted(
        "bucket of water",
        Thing.Size,
        Thing.Size,
        canvas =>
        {
            // The bucket comes first, as the water is laid over it.
            canvas.DrawFitted(Bucket, Composed.Around(0, 0, Thing.Size, Thing.Size));
            var s = new Sketch(canvas);
            // Two equal ovals, 3 units apart in height, are cut down to what they share. Each is
            // 14 high, and the part in common runs from -50.5 to -39.5, so it is 11 high and
            // pointed at both ends.
            s.Flat(Oval(2, -46.5f, 45, 7) & Oval(2, -43.5f, 45, 7), Paints.Water.Light(0.3f));
        }
    );

    /// <summary>
    /// Ends four of the five questions. The window has its own wording, since it is to be cleaned,
    /// not mended.
    /// </summary>
    private static readonly Line Fix = new("What will fix it?", "¿Con qué se puede arreglar?");

    public override int Months => ByLevel(53, 57, 61, 65);
    public override IReadOnlyList<Lesson> After => [new WhatWorks(level: 1)];
    public override Line Title => new("Fixing things", "Arreglar cosas");

    public override Line Invitation => new("Let's fix them!", "¡Vamos a arreglarlas!");

    protected override bool IsStory => true;

    /// <summary>
    /// Built at the first read and then kept by this lesson. Each fact takes the question, the
    /// hint, the explanation, the right answer and then the wrong ones, so moving a thing to the
    /// fourth place makes it the answer.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new Line("A nail is sticking out of the chair.", "A la silla se le sale un clavo.") + Fix,
                new("Look for something hard and heavy.", "Busca algo duro y pesado."),
                new("A hammer knocks the nail back in.", "Con el martillo metemos el clavo."),
                Hammer,
                Feather,
                Sock,
                Banana
            )
            {
                // What the question is about, kept apart from the answers. For the bucket, this is
                // the thing with FullBucket as its picture.
                About = Chair,
            },
            new(
                new Line("Water is leaking out of the bucket.", "A la cubeta se le sale el agua.") + Fix,
                new("Look for something to fill the hole.", "Busca algo que tape el agujero."),
                new("A cork stops the water.", "El corcho no deja salir el agua."),
                Cork,
                Fork,
                Comb,
                Scissors
            )
            {
                About = Bucket.With(FullBucket),
            },
            new(
                new Line("The lamp has gone dark.", "La lámpara ya no enciende.") + Fix,
                new("Look for something that gives light.", "Busca algo que dé luz."),
                new("A new bulb makes the lamp shine.", "Con un foco nuevo, la lámpara alumbra."),
                LightBulb,
                Pear,
                Ball,
                Onion
            )
            {
                About = Lamp,
            },
            new(
                new("The window is muddy. What will clean it?", "La ventana tiene lodo. ¿Con qué se puede limpiar?"),
                new("Look for something to wipe the mud away.", "Busca algo que quite el lodo."),
                new("A sponge cleans the window.", "Con la esponja limpiamos la ventana."),
                Sponge,
                Crayon,
                Brick,
                Saw
            )
            {
                About = Window,
            },
            new(
                new Line("The red cloth is torn.", "La tela roja está rota.") + Fix,
                new("Look for something to sew with.", "Busca algo para coser."),
                new("We sew the cloth with a needle and thread.", "Con aguja e hilo cosemos la tela."),
                Needle,
                Spoon,
                Wrench,
                Shovel
            )
            {
                About = Cloth,
            },
        ];
}

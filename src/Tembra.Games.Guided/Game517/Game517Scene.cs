/*
 * Stages five small troubles, each shown in a picture that changes once the right present is
 * chosen. Needs and Helped are parallel lists by round: Adapted puts the trouble into the round,
 * and Build registers the swap to its helped version. Every solved round also pegs a heart to the
 * line at the top, and the helped pictures come back together at the end. Most of these pictures
 * are composed here by Drawing, on squares of one size.
 */
using SkiaSharp;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.Given;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game517;

/// <summary>
/// At the tree house, the child picks the present that is of use to somebody, and each kindness hangs up a heart.
/// </summary>
public sealed class Game517Scene() : GuidedScene(517, Setting.TreeHouse, new WhatWorks(level: 1))
{
    /// <summary>
    /// The side of the square that the drawings share. Their coordinates start from its centre, so
    /// they reach from -86 to 86.
    /// </summary>
    private const float DrawingSize = 172;
    private const float HeartLine = 3.55f;

    /// <summary>By round, who needs help and what is the matter.</summary>
    private static readonly Sprite[] Needs =
    [
        Greenery.DryPlant,
        Cart(hasBothWheels: false),
        Creatures.SleepyDog,
        AppleTree,
        CatInTheRain,
    ];

    /// <summary>The same once the present has been of use.</summary>
    private static readonly Sprite[] Helped =
    [
        Greenery.WateredPlant,
        Cart(hasBothWheels: true),
        Drawing(
            "dog on a pillow",
            canvas =>
            {
                // The pillow is painted first, so that the dog lies on top of it.
                canvas.DrawFitted(Pictures.Pillow, Composed.Around(0, 28, 168, 168));
                canvas.DrawFitted(Creatures.SleepyDog, Composed.Around(0, 4, 124, 124));
            }
        ),
        Drawing(
            "ladder at a tree full of apples",
            canvas =>
            {
                // The tree is the same drawing as in the trouble, with the ladder painted over it.
                canvas.DrawFitted(AppleTree, Composed.Around(0, 0, DrawingSize, DrawingSize));
                canvas.DrawFitted(Pictures.Ladder, Composed.Around(40, 32, 108, 168));
            }
        ),
        Drawing(
            "cat under an umbrella",
            canvas =>
            {
                // The rain is smaller and higher than in the trouble, which makes room for the
                // umbrella. The cat comes last and stays in front of its handle.
                canvas.DrawFitted(Pictures.Rain, Composed.Around(0, -56, 60, 60));
                canvas.DrawFitted(Pictures.Umbrella, Composed.Around(8, 24, 108, 108));
                canvas.DrawFitted(Pictures.Cat, Composed.Around(0, 50, 70, 70));
            }
        ),
    ];

    /// <summary>
    /// A property and not a field, because the lists above read it while the static fields are
    /// being filled in. That happens in the order of the text, and a field down here would still be
    /// null.
    /// </summary>
    private static Sprite AppleTree =>
        Drawing(
            "tree full of apples",
            canvas =>
            {
                canvas.DrawFitted(Pictures.Tree, Composed.Around(0, 0, 168, 168));
                // The three apples are joined into one shape and painted in a single stroke, over
                // the tree.
                new Sketch(canvas).Bold(Disc(-40, -22, 10) + Disc(36, -34, 10) + Disc(-2, -56, 10), Paints.Cherry, 3);
            }
        );

    /// <summary>
    /// Also read by the list of needs during static initialization, so it has to stay a property.
    /// </summary>
    private static Sprite CatInTheRain =>
        Drawing(
            "cat under a rain cloud",
            canvas =>
            {
                canvas.DrawFitted(Pictures.Cat, Composed.Around(0, 32, 106, 106));
                canvas.DrawFitted(Pictures.Rain, Composed.Around(0, -48, 104, 78));
            }
        );

    protected override Line Story => new("A little help is the best present!", "¡Ayudar es el mejor regalo!");

    /// <summary>
    /// Challenges count from 1 and the list from 0. It holds five needs, so a sixth challenge would
    /// run past its end.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) => round with { Shown = [Needs[challenge - 1]] };

    protected override void Build(Stage stage)
    {
        var pictures = stage.Subjects(
            new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 1.2f), new Vector2(3.2f)) }
        );
        foreach (var round in stage.Rounds)
        {
            var picture = pictures[round.Index][0];
            // Measured while the trouble is still shown, so the helped picture takes up exactly
            // the same room. The subjects must have their sprites by now.
            var size = picture.Sprite!.Size;
            round.FillsGap(
                () => picture.Sprite = Holders.Frame.With(Helped[round.Index]).Fitted(size.X, size.Y),
                at: picture.Owner
            );
        }
        var frames = stage.FramesDemonstrating(
            0,
            FrameProps.Present,
            new()
            {
                Count = 2,
                Size = new(3),
                Layout = Layout.Ground(-3.7f),
            }
        );
        var game = stage.Controller(
            new GP_Game_517_Challenge_Controller { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        // Set before the controller is handed to the stage for directing.
        stage.Keyboard = new GP_Game_517_KeyBoardAccessibility();
        stage.Direct(game);
        stage.Reunites(round => Helped[round.Index], level: -3.3f, size: 2);
        var heart = Shapes.Heart.In(Hue.Pink);
        stage.Line(HeartLine);
        stage.Earns(
            round =>
            {
                // The hearts are spread evenly about the middle, 1.1 apart.
                var at = new Vector2(round.FromMiddle(step: 1.1f), HeartLine);
                // Hangs 0.35 below the line, at 3.2, while its peg sits on the line itself.
                var kindness = stage.Prop(heart, at - Vector2.UnitY * 0.35f, size: 0.8f);
                // The peg is a child of the heart, so returning the heart is enough for both to
                // move as one.
                stage.Prop(WashingDayArt.Peg, at, parent: kindness, order: 1);
                return kindness;
            },
            Sounds.Ding
        );
    }

    private static Sprite Cart(bool hasBothWheels) =>
        Drawing(
            $"bear in a cart with {(hasBothWheels ? "both wheels" : "one wheel")}",
            canvas =>
            {
                var s = new Sketch(canvas);
                // The shadow is painted before the canvas is scaled and tilted, so it stays flat
                // on the ground.
                s.Shadow(0, 82, 74);
                // Shrinks towards the height of the shadow, 82, so what touches the ground still
                // does.
                canvas.Scale(0.9f, 0.9f, 0, 82);
                canvas.Translate(-6, 0);
                // The corner that has lost its wheel lies on the ground.
                if (!hasBothWheels)
                    canvas.RotateDegrees(12.5f, -46, 60);
                s.Bold(Tube("M46 46L78-8M66-14L90-1", 8), Paints.Steel, 2);
                // The bear goes behind the body of the cart, which hides its lower part and makes
                // it sit inside.
                canvas.DrawFitted(Pictures.TeddyBear, Composed.Around(-12, -28, 112, 112));
                s.Bold(Polygon(-80, 10, 56, 10, 46, 62, -70, 62).Rounded(6), Paints.Cherry, 5);
                s.Line("M-68 36H44", Paints.Cherry.Dark(0.3f), 4);
                // The wheel that remains is centred at (-46, 60), the point that the cart tilts
                // about, so it keeps its place. The lower right corner, at (46, 62), sinks to
                // about 82 and meets the shadow.
                foreach (var x in hasBothWheels ? (int[])[-46, 22] : [-46])
                    canvas.DrawFitted(Pictures.Wheel, Composed.Around(x, 60, 46, 46));
            }
        );

    private static Sprite Drawing(string name, Action<SKCanvas> paint) =>
        Composed.Painted(name, DrawingSize, DrawingSize, paint);
}

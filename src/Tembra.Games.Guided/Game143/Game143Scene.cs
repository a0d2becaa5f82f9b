/*
 * Sets up a game in which a bird flies to the nest with the right number of eggs. One bird object
 * lasts through all the rounds, while each round puts its own coloured visitor inside it, in a
 * flying and a perched pose. Preparing a round returns the bird to its hover; solving it turns the
 * visitor, moves the bird to the nest and swaps the poses. Trim dresses every nest with leaves and
 * the shadow that the controller fades in, and Nesting paints the pairs for the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game143;

/// <summary>In the tree house, a bird looks for its nest, and the child finds it by the number of eggs.</summary>
public sealed class Game143Scene() : GuidedScene(143, Setting.TreeHouse, new FindTheGroup(level: 2, Pictures.Egg))
{
    private const double FlightTime = 0.8;
    private static readonly Vector2 Hover = new(0, 2.2f);

    /// <summary>From a nest's middle, where a bird sits on it.</summary>
    private static readonly Vector2 Rim = new(0, 1.5f);

    /// <summary>From a nest's middle, the leaves that are tucked into it.</summary>
    private static readonly Vector2[] Trimmings =
    [
        new(-1.25f, -0.7f),
        new(-0.9f, -1.05f),
        new(0.9f, -1.05f),
        new(1.25f, -0.7f),
    ];

    /// <summary>
    /// The paths use y downwards, unlike the offsets in Rim and Trimmings.
    /// </summary>
    private static readonly Holder Nest = new(
        "round nest",
        250,
        220,
        Composed.Around(0, -8, 176, 150),
        s =>
        {
            s.Bold(Oval(0, 0, 120, 104), Paints.Timber, 8);
            s.Flat(Oval(0, -8, 98, 80), Paints.Bark.Dark(0.25f));
            s.Line(
                "M-108-30Q-92-84-30-96M20-98Q88-86 110-30M-110 24Q-84 82-20 88M10 92Q80 84 108 30M-70 62Q0 96 70 62",
                Paints.Bark,
                5
            );
        }
    );

    public override Sprite Icon => Pictures.Nest;
    protected override Line Story => new("This bird is looking for her nest!", "¡Este pajarito está buscando su nido!");

    protected override void Build(Stage stage)
    {
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        var bird = new SceneObject("Bird", stage.Play) { Position = Hover }.Animated(Motions.Bounce);
        // Kept at hand because the hovering has to be off while the bird sits and on again for the
        // next round.
        var hovering = bird.Require<Animator>();
        stage.Options(
            new()
            {
                On = Nest,
                Layout = Layout.Ground(y: -3.5f),
                Children = [OptionPart.Holder],
                FreshEachRound = true,
            }
        );
        var game = stage.Controller(
            new GP_Game_143ChallengeController { sparkles = stage.SparklesAtOptions(), birdAnim = bird }
        );
        // Replaces the usual reveal, so that the shadows come in at their own strength.
        stage.RevealOptions = game.FadeInOptionSpritesNew;
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        foreach (var round in stage.Rounds)
        {
            round.Options.ForEach(option => Trim(stage, option));
            // Each bird has one nest, so another one comes for the next.
            var visitor = stage.DuringOnly(round, bird);
            // Taken from the round index here and in Nesting, so the bird in the ending has the
            // colour of the one that flew.
            var hue = Hue.At(round.Index);
            var flying = stage.Prop(Creatures.FlyingBirdIn(hue), Hover, size: 2, visitor, order: 30);
            var perched = stage.Prop(Perched(hue), Hover, size: 1.7f, visitor, order: 30).Hidden();
            // The last round left the bird on a nest with its animator off, so both are put back.
            round.Prepare(() => (bird.Position, hovering.Enabled) = (Hover, true));
            // The bird is drawn facing left, so a nest to the right of the hover mirrors the
            // visitor with -1. The wait matches the flight, since the pose may change only once
            // the bird has landed. The hovering is reset and turned off before the perched bird
            // shows, or it would bounce on the nest.
            round
                .Solved.Before.Signal(() => visitor.Scale = new(round.Right.Home.X > Hover.X ? -1 : 1, 1), "look ahead")
                .Move(bird, round.Right.Home + Rim, FlightTime, hop: 0.8f)
                .Sound(Sounds.Chirp)
                .Wait(FlightTime)
                .Hide(flying)
                .Signal(hovering.Reset)
                .Signal(() => hovering.Enabled = false, "sit still")
                .Show(perched);
        }
        stage.Reunites(Nesting, level: -3.6f, step: 2, size: 2.4f);
    }

    /// <summary>The flying bird with its wings folded, facing left. It sits on its pivot.</summary>
    private static Sprite Perched(Hue hue) =>
        Drawn.Sprite(
            $"{hue} perched bird",
            s =>
            {
                var body = new Ink(hue.Color);
                var trunk =
                    Oval(4, -32, 50, 29).Turned(8)
                    + Disc(-36, -62, 24)
                    + Polygon(38, -38, 96, -22, 92, -6, 36, -14).Rounded(4);
                s.Line("M-6-8V0M12-8V0", Paints.Tangerine, 5);
                s.Bold(Polygon(-52, -68, -78, -57, -52, -52).Rounded(2), Paints.Tangerine, 2);
                s.Bold(trunk, body, 5);
                // Cut to the trunk's shape, so the light belly can't spill over the outline.
                s.Flat(Oval(-18, -20, 32, 14).Turned(16) & trunk, body.Light(0.7f));
                s.Bold(Curve("M-20-44Q14-62 78-22Q30-6 2-18Q-16-26-20-44Z"), body.Dark(0.25f), 4);
                s.Flat(Disc(-42, -66, 6), Ink.Dusk);
                s.Flat(Disc(-44, -68, 2), Ink.White);
            }
        );

    /// <summary>The round's bird on the nest that it has found.</summary>
    private static Sprite Nesting(StagedRound round)
    {
        var (bird, nest) = (Perched(Hue.At(round.Index)), round.Answer);
        return Composed.Painted(
            $"{bird.Name} on {nest.Name}",
            250,
            330,
            canvas =>
            {
                // The nest's middle lies at y = 55 in this picture.
                canvas.DrawFitted(nest, Composed.Around(0, 55, 250, 220));
                foreach (var place in Trimmings)
                    canvas.DrawFitted(Pictures.Leaf, Composed.Around(82 * place.X, 55 - 82 * place.Y, 46, 46));
                // Drawn last, so that the bird sits in front of the nest and its leaves.
                canvas.DrawFitted(bird, Composed.Around(0, -95, 160, 140));
            }
        );
    }

    /// <summary>Adds the leaves and the shadow.</summary>
    private static void Trim(Stage stage, StagedOption option)
    {
        var nest = option.Object;
        // Extends the fading list and doesn't replace it, so the nest's own sprites still fade and
        // the leaves and shadow go with them. The shadow's name is what the controller looks it up
        // by.
        option.Data.overrideFadingSprites =
        [
            .. option.Data.overrideFadingSprites,
            .. Trimmings.Select(place => stage.Prop(Pictures.Leaf, nest.Position + place, size: 0.55f, nest, order: 1)),
            stage
                .Prop(
                    Props.Shadow(240).Silhouette(Palette.Text),
                    nest.Position - Vector2.UnitY * 1.2f,
                    parent: nest,
                    order: -2
                )
                .Named(GP_Game_143ChallengeController.Shadow)
                .Veils(stage),
        ];
    }
}

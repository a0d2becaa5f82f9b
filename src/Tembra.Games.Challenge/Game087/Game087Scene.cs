using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game087;

/// <summary>
/// In the city, the child picks the candy machine with more or with fewer, and at last rolls a gumball to the host.
/// </summary>
public sealed class Game087Scene() : ChallengeScene(87, Setting.City, new CompareToTen(level: 3, Gumball))
{
    private const float Pavement = -3.5f;
    private const float GlobeLevel = 1.3f;

    /// <summary>How far the middle of a gumball on the glass is from that of the globe, in pixels.</summary>
    private const float Bowl = 127;

    /// <summary>Where gumballs lie in a globe as it fills: the row, and how many half gumballs to the side.</summary>
    private static readonly (int Row, int Side)[] Places =
    [
        (0, 0),
        (0, -2),
        (0, 2),
        (1, -1),
        (1, 1),
        (1, -3),
        (1, 3),
        (2, 0),
        (2, -2),
        (2, 2),
    ];

    private static readonly Vector2 Inside = new(0, Pavement + 0.4f);

    /// <summary>Where those that were won look out of the bag at the end.</summary>
    private static readonly Vector2[] Brim =
    [
        .. new Vector2[]
        {
            new(-0.36f, 1.3f),
            new(0, 1.3f),
            new(0.36f, 1.3f),
            new(-0.18f, 1.6f),
            new(0.18f, 1.6f),
        }.Select(place => new Vector2(0, Pavement) + place),
    ];

    private static readonly float[] Columns = [-2.5f, 2.5f];
    private static readonly float[] Stops = [0.2f, -2.4f, -4.7f];

    private static readonly Sprite Knob = Drawn.Sprite(
        "candy machine knob",
        s =>
        {
            s.Bold(Disc(0, 0, 36), Paints.Lemon, 5);
            s.Bold(Box(-30, -9, 60, 18, 9), Ink.White, 3);
        }
    );

    /// <summary>The gumballs that have been won are out of sight in it, and nobody counts them along.</summary>
    private static readonly Sprite Bag = Drawn.Sprite(
        "bag for gumballs",
        s =>
        {
            var paper = Polygon(-40, -84, 40, -84, 46, 0, -46, 0).Rounded(5);
            s.Shadow(0, 0, 56);
            s.Bold(paper, Paints.Linen, 5);
            using (s.Within(paper))
                s.Line("M-27-90V4M0-90V4M27-90V4", new Ink(Palette.Pink).Light(0.3f), 11);
            s.Bold(Box(-44, -92, 88, 16, 6), Paints.Linen, 3);
        }
    );

    private static readonly Thing Gumball = new(
        Topic.Food,
        "gumball",
        "el chicle",
        Composed.Drawn(
            "gumball",
            108,
            108,
            s =>
            {
                s.Bold(Disc(0, 0, 48), new Ink(Palette.Pink).Dark(0.25f), 9);
                s.Line("M-30-12Q-26-28-10-32", Ink.White, 8);
            }
        )
    );

    private static readonly Holder Globe = new(
        "glass globe",
        332,
        332,
        Composed.Around(0, 0, 300, 300),
        s => s.Bold(Disc(0, 0, 162), 0xE8F8FF, 10)
    );

    private static readonly AnimationSet Pulsing = new AnimationSet()
        .While(
            Game_087_2A_ChallengeController.PulseFlag,
            new AnimationClip("pulsing", 0.8f, ClipEnd.Loop).Scale("", (0, 1), (0.4f, 1.2f), (0.8f, 1))
        )
        .With(Motions.Spin);

    public override Sprite Icon => Globe.With(Heap(7));

    protected override Line Story => new("Look at these two gumball machines!", "¡Mira estas dos máquinas de chicles!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = [.. round.Right.Select(InTheGlobe)],
            Wrong = [.. round.Wrong.Select(InTheGlobe)],
        };

    protected override void Build(Stage stage)
    {
        SceneObject[] machines =
        [
            .. Columns.Zip(
                [Hue.Red, Hue.Blue],
                (x, hue) => stage.Prop(Sweets.GlobeMachine(hue), new Vector2(x, Pavement), order: -5)
            ),
        ];
        SceneObject[] globes =
        [
            .. Columns.Select(x => stage.Prop(Globe.Sprite, new Vector2(x, GlobeLevel), order: -4)),
        ];
        stage.Options(
            new()
            {
                Count = 2,
                On = Globe,
                Size = Globe.Sprite.Size,
                Layout = Layout.At([.. Columns.Select(x => new Vector2(x, GlobeLevel))]),
            }
        );
        var gum = stage
            .Prop(Gumball, new Vector2(Columns[1], Pavement + 0.5f), size: 0.95f, order: 20)
            .Touchable()
            .Hidden();
        var hand = stage.PointingHand();
        hand.Reparent(gum);
        hand.LocalPosition = new Vector2(0.2f, 0.4f);
        var game = stage.Controller(
            new Game_087_2A_ChallengeController
            {
                sparkes = stage.SparklesAtOptions(),
                knobs =
                [
                    .. Columns.Select(x =>
                        stage.Prop(Knob, new(x, Pavement + 1.85f)).Add(new Animator { States = Pulsing })
                    ),
                ],
                helpingHand = hand,
                gumCandy = gum.Add(new Animator { States = new AnimationSet().With(Motions.Spin) }),
            }
        );
        stage.Prop(Bag, new Vector2(0, Pavement), order: 4);
        foreach (var round in stage.Rounds)
        {
            foreach (var (place, option) in round.Options.Index())
            {
                option.Data.optionId = place;
                // Its knob beckons.
                round.AlsoTappedOn(option, machines[place]);
            }
            round.Question.After.Signal(() => game.PulseKnobs(true));
            var turned = round.Options.IndexOf(round.Right);
            var sweet = stage.Prop(Gumball, default, size: 0.36f);
            round
                .Solved.Story.Trigger(game.knobs[turned].Owner, Motions.Spin.Name)
                .Sound(Sounds.Coin)
                .Signal(() => sweet.Position = new Vector2(Columns[turned], Pavement + 0.6f), "dispense")
                .Show(sweet.Hidden())
                .Move(sweet, Inside, 0.7, hop: 0.8f);
            stage.Ending.Before.Move(sweet, Brim[round.Index], 0.5);
        }
        WriteOutro(stage, game, gum);

        // The machines do not stand empty once the last question has gone.
        foreach (var (globe, option) in globes.Zip(stage.Rounds[^1].Options))
            stage.Encore!.Before.Signal(
                () => globe.Picture().Sprite = Globe.With(option.Choice.Picture),
                "leave the gumballs"
            );
    }

    private static Choice InTheGlobe(Choice amount) => amount with { Picture = Heap((int)amount.Value) };

    /// <summary>
    /// So many gumballs in a globe. The lowest lie on the glass, and each other one between two below it.
    /// </summary>
    private static Sprite Heap(int count) =>
        Composed.Painted(
            $"{count} gumballs in a globe",
            300,
            300,
            canvas =>
            {
                foreach (var (row, side) in Places.Take(count))
                {
                    var x = 31 * (count == 2 ? side + 1 : side);
                    var y = row == 0 ? MathF.Sqrt(Bowl * Bowl - x * x) : 115 - 51 * row;
                    canvas.DrawFitted(Gumball, Composed.Around(x, y, 66, 66));
                }
            }
        );

    private static void WriteOutro(Stage stage, Game_087_2A_ChallengeController game, SceneObject gum)
    {
        Section[] steps = [.. Stops.Select(_ => stage.Script.Section("gumball rolls"))];
        var candy = gum.Add(
            new HelpingHandInteractionHandler
            {
                gumCandyTimestamps = [.. steps.Select(step => step.Start)],
                challengeController = game,
            }
        );
        gum.Require<Collider>().Enabled = false;
        foreach (var (step, x) in steps.Zip(Stops))
        {
            step.Speech.Hide(game.helpingHand).Sound(Sounds.Hop).Trigger(gum, Motions.Spin.Name);
            step.Speech.Move(gum, gum.Position with { X = x }, 0.8, hop: 0.4f).Wait(1).Show(game.helpingHand);
            step.End = candy.OnStepCompleted;
            stage.Key.Ending.Add(new Turn(Move.Tap(gum)) { When = () => candy.startTimer });
        }
        // The host keeps it.
        steps[^1].After.Hide(game.helpingHand).Signal(() => gum.Require<Collider>().Enabled = false).Wait(0.5);
        steps[^1].Then(stage.Ending);
        var outro = stage.InvitesAfterwards(
            new("Tap the gumball to roll it to me!", "¡Toca el chicle para que ruede hasta mí!")
        );
        outro.Before.Sound(Sounds.Drop).Show(gum);
        outro.End = game.OnOutroStart;
    }
}

/*
 * Stages an animal show in which one of four animals is dragged onto a platform that all rounds
 * share. Adapted first resizes the lesson's pictures by kind of animal, and Build then lays out
 * the options and a hidden winner for each round. Game114_OverrideScript closes the platform when
 * the right animal arrives and shows that winner in place of the dragged one. Each round also
 * earns a medal for the rail on the wall.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game114;

/// <summary>
/// At the animal show in the barn, the child leads the one described onto the platform, where it wins a medal.
/// </summary>
public sealed class Game114Scene() : ChallengeScene(114, Setting.Barn, new AnimalBodies(level: 2))
{
    private const float MedalLevel = 3.5f;
    private const float MedalStep = 0.9f;
    private static readonly Vector2 Top = new(0, 0.2f);

    /// <summary>
    /// Matched against a choice's Value in SizeOf, not its picture, so an animal keeps its size
    /// class after its picture has been exchanged.
    /// </summary>
    private static readonly object[] Tiny = [Pictures.Butterfly, Pictures.Snail, Pictures.Worm];

    private static readonly object[] Small =
    [
        Pictures.Cat,
        Pictures.Duck,
        Pictures.Fish,
        Pictures.Rabbit,
        Pictures.Snake,
        Pictures.Turtle,
    ];

    /// <summary>It would not last long on straw.</summary>
    private static readonly Sprite FishInItsBowl = Composed.Painted(
        "fish in its bowl",
        128,
        128,
        canvas =>
        {
            canvas.DrawFitted(Pictures.Fishbowl, Composed.Around(0, 0, 124, 124));
            canvas.DrawFitted(Pictures.TropicalFish, Composed.Around(-4, 6, 78, 78));
        }
    );

    /// <summary>On the wall, with a peg for each medal.</summary>
    private static Sprite Rail =>
        Drawn.Sprite(
            "medal rail",
            s =>
            {
                // The pegs are spaced by MedalStep, as the medals are in Build, so rail and medals
                // have to change together. Five pegs reach from -1.8 to 1.8 units.
                s.Bold(Box(-190, -12, 380, 24, 10), Paints.Timber, 5);
                for (var peg = -2; peg <= 2; peg++)
                    s.Bold(Disc(peg * MedalStep * Screen.PixelsPerUnit, 0, 7), Paints.Bark, 2);
            },
            Posture.Hangs
        );

    private static Sprite Platform =>
        Composed.Drawn(
            "show platform",
            400,
            480,
            s =>
            {
                s.Shadow(0, 206, 170);
                s.Bold(Box(-140, 110, 280, 96, 8), Paints.Cobalt, 8);
                s.Bold(Box(-156, 96, 312, 24, 10), Paints.Lemon, 4);
                s.Flat(Forms.Star(0, 164, 28), Paints.Lemon);
            }
        );

    public override Sprite Icon => Pictures.Medal;

    protected override Line Story => new("Welcome to our animal show!", "¡Empieza nuestro concurso de animales!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = [.. round.Right.Select(InItsPlace)],
            Wrong = [.. round.Wrong.Select(InItsPlace)],
        };

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game114_OverrideScript());
        stage.EndsWith(Kept.LastRound);
        stage.HowToPlay = new Line("Drag the animal onto the stage.", "Arrastra el animal al escenario.");
        var platform = stage.Prop(Platform, Top + Vector2.UnitY * 1.2f, order: -9);
        // The controller disables this collider after a right answer and enables it for the next
        // challenge. It finds it through the drop target, so it has to sit on the platform itself.
        platform.Add(new BoxCollider { Size = new(3.8f, 3.6f), TakesPointer = false });
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(2.1f),
                Layout = Layout.Ground(y: -3.8f),
                DropOn = [platform],
                LeavesPicture = false,
                Children = [],
            }
        );

        foreach (var round in stage.Rounds)
        {
            // The winner stands on the platform from the start but hidden. Its size follows the
            // animal: 2.8 for a large one, 2.8 * 0.75 = 2.1 for a cat and 2.8 * 0.6 = 1.68 for a
            // snail.
            var winner = stage
                .Standing(round.Right.Choice.Picture, Top, 2.8f * SizeOf(round.Right.Choice), round.Group)
                .Hidden();
            // Wrong options get the winner as well, because the controller takes its target from
            // the first option, whichever that is. Were it set on the right one alone, a skip
            // could fail to show the winner.
            round.Options.ForEach(option => option.Record.targetObjData[0].spriteObject = winner);
            // The dragged animal disappears after the answer, since the winner takes its place;
            // otherwise both would be seen.
            round.Right.Data.shouldStayVisible = false;
            round.Correct.Before.Play(winner, Motions.Hop).Effect(Fx.Confetti, platform).Sound(Sounds.Applause);
        }
        stage.Prop(Rail, new Vector2(0, MedalLevel + 0.45f), order: -9);
        stage.Earns(
            round => stage.Prop(Pictures.Medal, new Vector2(stage.InRow(round, MedalStep), MedalLevel), size: 1),
            Sounds.Coin
        );
        // The last round's animal is left out of the reunion, as EndsWith keeps that round in
        // view.
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => round.Right.Choice.Picture),
            level: -3.7f,
            step: 2.3f,
            size: 2.3f,
            isToScale: true
        );
    }

    /// <summary>
    /// Right and wrong choices both pass through here, so size gives no hint of the answer. The
    /// fish is exchanged for the one in its bowl and still counts as small, because its Value stays
    /// the same.
    /// </summary>
    private static Choice InItsPlace(Choice animal) =>
        animal with
        {
            Picture = Mounting.Resized(
                animal.Value.Equals(Pictures.Fish) ? FishInItsBowl : animal.Picture,
                SizeOf(animal)
            ),
        };

    /// <summary>
    /// Animals in neither list keep their full size.
    /// </summary>
    private static float SizeOf(Choice animal) =>
        Tiny.Contains(animal.Value) ? 0.6f
        : Small.Contains(animal.Value) ? 0.75f
        : 1;
}

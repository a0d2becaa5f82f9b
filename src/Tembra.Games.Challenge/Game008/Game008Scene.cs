/*
 * Builds a game of four balloons, each held by a clam, in which one picture does not belong. The
 * clams are made first and handed to the controller as a list of animators, which is then matched
 * by place with each round's options, so that a tap on a clam counts for its balloon. The timeline
 * and the controller's right answers open the clams, and later steps close them. Clam and Balloon
 * draw the props for this.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game008;

/// <summary>
/// On the beach, the child finds the thing that does not belong, and four clams open wide to show their pearls.
/// </summary>
public sealed class Game008Scene() : ChallengeScene(8, Setting.Beach, new OddOneOut(level: 1))
{
    /// <summary>
    /// Has to match the Count of the options: Zip pairs them by place and silently drops any
    /// surplus.
    /// </summary>
    private const int Clams = 4;
    /// <summary>
    /// The Open clip finds the part to move by this name, so the lid prop must carry it.
    /// </summary>
    private const string Lid = "Lid";

    /// <summary>They laugh, and go on smiling.</summary>
    private static AnimationClip Open =>
        new AnimationClip("Open", 1.4f, ClipEnd.Hold).Move(
            Lid,
            (0, 0, 0),
            (0.25f, 0, 0.75f),
            (0.5f, 0, 0.3f),
            (0.75f, 0, 0.75f),
            (1, 0, 0.3f),
            (1.25f, 0, 0.75f),
            (1.4f, 0, 0.68f)
        );

    private static Sprite HeldBalloon => Balloon("held balloon", "M0 130Q-14 190 0 240T0 340");

    /// <summary>
    /// Its cord ends at 196, where that of the held balloon runs on to 340 to reach a clam.
    /// </summary>
    private static Holder FreeBalloon =>
        new(Balloon("free balloon", "M0 130Q-14 150 0 166T-2 196"), Composed.Around(0, -52, 116, 120));

    protected override Line Story =>
        new("These shy clams open for clever friends!", "¡Estas ostras son tímidas! Se asoman cuando contestas bien.");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(1.75f),
                Layout = Layout.Arc(y: 1.2f, rise: 0.8f),
                Children = [],
            }
        );
        // The animators stand in the order of their places in the row, which the pairing with the
        // options below relies on.
        var game = stage.Controller(
            new Game_008_2A_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                fourCharactersAnimator =
                [
                    .. Layout.Row(y: -3.1f, width: 10).Places(Clams, 0).Select((at, place) => Clam(stage, at, place)),
                ],
            }
        );
        stage.Reunites(round => FreeBalloon.With(round.Right.Choice.Picture), level: 0.2f, step: 2.1f, size: 2.9f);
        stage.RevealOptions = game.FadeInAllOptions;
        foreach (var round in stage.Rounds)
        foreach (var (option, clam) in round.Options.Zip(game.fourCharactersAnimator))
        {
            // The options themselves are bare, so the balloon is a separate prop behind each one.
            // As a child of the round's group it belongs to that round alone, while the clams
            // serve all rounds.
            stage.Prop(HeldBalloon, option.Home, parent: round.Group, order: -5);
            round.AlsoTappedOn(option, clam.Owner);
        }
        Steps
            .Together([stage.Intro.After, stage.Ending.Before])
            .Signal(game.FourCharacterGrinning)
            .Sound(Sounds.Giggle);
        // Has to stand between the opening above and the closing below, as steps run in the order
        // they are added. It gives the clams 1.2 seconds of their 1.4 second laugh.
        stage.Intro.After.Wait(1.2);
        // The first question needs no closing, since the end of the intro has done it. Each later
        // one closes the clams that the last right answer opened. Nothing closes them in the
        // ending.
        Steps
            .Together([stage.Intro.After, .. stage.Rounds.Skip(1).Select(round => round.Question.Before)])
            .Signal(game.FourCharactersRest);
    }

    private static Sprite Balloon(string name, string cord) =>
        Drawn.Sprite(
            name,
            s =>
            {
                s.Line(cord, Ink.Dusk.Light(0.35f), 3);
                s.Balloon(0, 10, 1.35f, 0xFFB3C6);
                s.Flat(Oval(0, 0, 76, 80), Paints.Linen);
            },
            Posture.Floats
        );

    /// <summary>
    /// Makes the body of a clam with its lid as a child, and returns the animator that moves the
    /// lid.
    /// </summary>
    private static Animator Clam(Stage stage, Vector2 at, int place)
    {
        var shell = Paints.Bright(place + 3).Light(0.25f);
        var clam = stage.Prop(
            Drawn.Sprite(
                $"clam {place}",
                s =>
                {
                    // Drawn from back to front: the dark inside, the pearl, then the lower shell.
                    // The lid lies one order above them and covers the pearl until the clip raises
                    // it.
                    s.Shadow(0, 34, 82);
                    s.Flat(Oval(0, -34, 68, 46), shell.Dark(0.5f));
                    s.Bold(Disc(0, -20, 24), Ink.White, 5);
                    s.Bold(Curve("M-80-6H80Q70 38 0 38T-80-6Z"), shell, 7);
                }
            ),
            at
        );
        stage
            .Prop(
                Drawn.Sprite(
                    $"clam lid {place}",
                    s =>
                    {
                        s.Bold(Curve("M-82-4Q-84-86 0-86T82-4Q0 8-82-4Z"), shell, 7);
                        s.Line("M0-80V-62M-36-74L-28-60M36-74L28-60M-66-50L-54-40M66-50L54-40", shell.Dark(0.25f), 4);
                        s.Bold(Disc(20, -32, 15).Paired, Ink.White, 0);
                        s.Flat(Disc(19, -34, 7).Paired, Ink.Dusk);
                    }
                ),
                at,
                parent: clam,
                order: 1
            )
            .Name = Lid;
        // Open holds its last frame, with the lid up by 0.68, so a clam stays open until the Close
        // trigger, which has no clip of its own.
        return clam.Add(
            new Animator
            {
                States = new AnimationSet(Motions.Breathe)
                    .With(Open)
                    .OnTrigger(Game_008_2A_ChallengeController.Close, null),
            }
        );
    }
}

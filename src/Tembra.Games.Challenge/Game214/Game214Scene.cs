/*
 * Builds a counting game in which a kite made of tiles flies over a cove and the child taps the
 * whale that bears its number. Build makes three whales once and offers them in every round with
 * other numbers. FlyKite makes each round's kite and strings and moves it through three places:
 * the middle of the sky, a high spot tied to a peg, and the farewell. Return prepares a second
 * whale that waits for the farewell under the same kite. Part names link the whales to the
 * controller, which finds the number and the spout by them.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Challenge.Game214.Game214_ChallengeController;

namespace Tembra.Games.Challenge.Game214;

/// <summary>
/// On the coast, the child counts the pieces of a kite, and the whale with that number spouts it high into the sky.
/// </summary>
public sealed class Game214Scene() : ChallengeScene(214, Setting.Coast, new CountTheTiles(level: 3))
{
    private const int Whales = 3;
    private const double RiseTime = 1.2;

    /// <summary>From kite to kite at the farewell.</summary>
    private const float Step = 2.1f;
    private static readonly Vector2 Sky = new(0, 2.1f);

    /// <summary>
    /// Bears the name of the trigger that the controller sets on a right answer, so the two must
    /// stay the same. It begins and ends at scale 0, so the spout grows out of nothing and is gone
    /// after 1.6 seconds.
    /// </summary>
    private static readonly AnimationClip Spouting = new AnimationClip(SplashTrigger, 1.6f).Scale(
        "",
        (0, 0),
        (0.3f, 0.8f),
        (0.7f, 0.7f),
        (1.2f, 0.8f),
        (1.6f, 0)
    );

    /// <summary>
    /// Keeps the spout at scale 0 while the whale has nothing to spout about.
    /// </summary>
    private static readonly AnimationClip Dry = new AnimationClip("dry", 1, ClipEnd.Loop).Scale("", (0, 0), (1, 0));

    /// <summary>In the grass, where the kites are tied that have risen high.</summary>
    private static readonly Vector2 Peg = new(-4.95f, -1.25f);

    public override Sprite Icon => Pictures.Whale;

    protected override Line Story =>
        new("The whales have come to see our kites!", "¡Las ballenas vinieron a ver nuestros papalotes!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game214_ChallengeController());
        stage.HowToPlay = Patter.TapIt;
        stage.OwnSubjects();
        stage.Prop(CoveArt.Cove, new Vector2(0, -2.6f), parent: stage.Backdrop, order: -12);
        var whales = Array.ConvertAll(
            Layout.Row(y: -2.4f, width: 9.3f).Places(Whales, 0),
            place => Whale(stage, place)
        );
        // One peg holds the strings of all risen kites. It appears with the first of them and goes
        // before the farewell, when the kites leave it.
        var peg = stage.Prop(OutdoorArt.KiteReel, Peg).Hidden();
        stage.Every(round => round.Solved.After).Show(peg);
        stage.Ending.Before.Hide(peg);
        foreach (var round in stage.Rounds)
        {
            foreach (var (whale, choice) in whales.Zip(round.Mixed(Whales)))
            {
                // A whale is right or wrong for this round alone, depending on whether its number
                // is among the lesson's right ones. The fading list names the very parts that
                // Whale makes unseen.
                var data = round.Offer(whale, choice, round.Lesson.Right.Contains(choice)).Data;
                (data.optionSprite, data.overrideFadingSprites) = (
                    choice.Picture.Fitted(0.85f, 0.85f),
                    [whale.Part(Body), whale.Part(Body).Part(OptionPart.Picture), whale.Part(CoveArt.Wake.Name)]
                );
            }
            round.TapsItsAnswer();
            FlyKite(stage, round);
            Return(stage, round);
        }
    }

    private static void FlyKite(Stage stage, StagedRound round)
    {
        // Each kite gets its own line, because StringFrom looks for a corner in the outline of the
        // finished sprite, which differs with the number and kind of tiles.
        var kite = stage.Prop(CoveArt.Kite(round.Lesson.Quantities[0]), Sky).Animated(Motions.Sway).Hidden();
        var line = stage.Prop(StringFrom(kite.Picture().Sprite!), Sky, parent: round.Group, order: -1);
        // A child of the line, so that it goes away with the line when the kite is let up.
        var reel = stage.Prop(OutdoorArt.KiteReel, Sky + new Vector2(6, -5.32f), parent: line);
        reel.Add(new SortingGroup { SortingLayer = SortingLayer.Characters, Order = 1 });
        round.Question.Before.Show(kite).Play(kite, Motions.PopIn).Sound(Sounds.Wind);
        round.Correct.Before.Sound(Sounds.Splash);
        // Two columns, with a new row after every two rounds: round index 0 goes to (-2.9, 3.2),
        // index 1 to (-4.6, 3.2) and index 3 to (-4.6, 2.1).
        var high = new Vector2(-2.9f - 1.7f * (round.Index % 2), 3.2f - 1.1f * (round.Index / 2));
        // The string is drawn from its own origin at the peg, so it takes the way from there to
        // the kite, not the kite's position. It is shown only after the wait for the rise, or it
        // would lead to an empty spot.
        var tied = stage.Prop(Tied(high - Peg), Peg, order: -2).Hidden();
        round
            .Solved.After.Hide(line)
            .Sound(Sounds.Whoosh)
            .Move(kite, high, RiseTime)
            .Scale(kite, 0.25f, RiseTime)
            .Wait(RiseTime)
            .Show(tied);
        stage.Ending.Before.Hide(tied);
        var tether = stage.Prop(Tether(round), KitePlace(stage, round), order: -1);
        // The tether already lies at the kite's last place, so it stays invisible until it fades
        // in while the kite travels there.
        tether.Opacity = 0;
        stage
            .Ending.Before.Move(kite, KitePlace(stage, round), RiseTime)
            .Scale(kite, 0.36f, RiseTime)
            .Fade(tether, 1, RiseTime);
    }

    /// <summary>
    /// Kites of rounds with an odd index fly 1.6 higher, so that neighbours, only 2.1 apart, have
    /// more room. Tether picks its length by the same rule.
    /// </summary>
    private static Vector2 KitePlace(Stage stage, StagedRound round) =>
        new(0.4f + stage.InRow(round, Step), 1.5f + 1.6f * (round.Index % 2));

    /// <summary>From the corner of a kite that is nearest to the child down into her hand.</summary>
    private static Sprite StringFrom(Sprite kite)
    {
        var corner = Screen.PixelsPerUnit * kite.TraceOutline().MaxBy(corner => corner.X);
        // Scene heights grow upwards and drawing heights downwards, hence the minus. The line
        // starts 6 units inside the corner, under the kite: a corner 165 to the right and 20 up
        // gives x 159 and y -20.
        var (x, y) = ((int)corner.X - 6, -(int)corner.Y);
        return Drawn.Sprite(
            $"string of a kite from {x} {y}",
            s => s.Line($"M{x} {y}Q450 {y + 110} 478 404", Ink.White, 4),
            Posture.Floats
        );
    }

    /// <summary>From the peg up to a kite.</summary>
    private static Sprite Tied(Vector2 kite)
    {
        // The curve is pulled towards half of the width but a third of the height, so the string
        // sags below the straight line.
        var (x, y) = ((int)(kite.X * Screen.PixelsPerUnit), -(int)(kite.Y * Screen.PixelsPerUnit));
        return Drawn.Sprite(
            $"string up to {x} {y}",
            s => s.Line($"M0-14Q{x / 2} {y / 3} {x} {y}", Ink.White.Alpha(0.8f), 2.5f),
            Posture.Floats
        );
    }

    /// <summary>From a kite at the farewell down to its whale.</summary>
    private static Sprite Tether(StagedRound round)
    {
        // The longer one is for the higher kites of KitePlace. Both lean 44 to the left on the way
        // down, because a kite hangs a little to the right of its whale.
        var length = round.Index % 2 == 0 ? 272 : 400;
        return Drawn.Sprite(
            $"tether {length}",
            s => s.Line($"M0 0Q4 {length / 2}-44 {length}", Ink.White, 3),
            Posture.Floats
        );
    }

    /// <summary>For the farewell, the whale that has found the number swims under its kite, and holds it.</summary>
    private static void Return(Stage stage, StagedRound round)
    {
        // Uses the same row as KitePlace, which keeps each whale below its own kite. Number and
        // wake are children of the whale and so come in with it.
        var place = new Vector2(stage.InRow(round, Step), -2.4f);
        var whale = stage.Prop(Creatures.Whale, place, size: 2).Animated(Motions.Sway).Hidden();
        stage.Prop(round.Right.Choice.Picture, place, size: 0.6f, whale, order: 1);
        stage.Prop(CoveArt.Wake, place - new Vector2(0, 0.55f), size: 2.05f, whale, order: 2);
        stage.Ending.Before.Enters(whale);
    }

    /// <summary>
    /// Build and the controller look the parts up by name: the body and its picture by the names
    /// given here, the wake and the spout by those of their sprites. Renaming one breaks those
    /// lookups.
    /// </summary>
    private static SceneObject Whale(Stage stage, Vector2 place)
    {
        var whale = new SceneObject("Whale", stage.Play) { Position = place };
        var body = stage.Prop(Creatures.Whale, place, parent: whale).Named(Body).Animated(Motions.Sway).Unseen();
        stage.Prop(Choices.Gap, place, parent: body, order: 1).Named(nameof(OptionPart.Picture)).Unseen();
        stage.Prop(CoveArt.Wake, place - new Vector2(0, 0.8f), parent: whale, order: 2).Unseen();
        stage.Prop(CoveArt.Spout, place + new Vector2(-0.2f, 0.8f), parent: whale, order: -1).Animated(Dry, Spouting);
        // Covers the body only, so neither the wake nor the spout widens the area that can be
        // tapped.
        whale.Add(BoxCollider.Over(body.Picture().LocalBounds));
        whale.Add(new SortingGroup { Order = 10 });
        whale.Add(new InteractionManager());
        return whale.Hidden();
    }
}

/*
 * Sets up rounds in which lettered leaves hang from a bough and a snail eats each one that is
 * found. One set of leaf and letter pairs serves all rounds, matched to the options by index and
 * with its leaves handed to the controller. After a right answer the pair turns invisible and a
 * separate copy, the meal, moves to the snail, which then grows. A wrong answer leads to the "try
 * again" section, whose end jumps back to the prompt.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Leaves;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game080;

/// <summary>
/// By the waterfall, the child finds the leaf with the letter that is named, and a snail grows as it crosses.
/// </summary>
public sealed class Game080Scene() : ChallengeScene(80, Setting.Waterfall, new LetterNames(level: 4))
{
    private const float BranchLevel = 2.5f;

    /// <summary>From the snail's foot.</summary>
    private static readonly Vector2 ToMouth = new(-1.6f, 0.5f);

    /// <summary>It grows from the tree on the right, and ends before the waterfall.</summary>
    private static readonly Sprite Bough = Drawn.Sprite(
        "bough",
        s =>
        {
            // Eleven leaves, from x -360 to 440 in steps of 80, turned by 35 and -35 in turn.
            for (var (x, side) = (-360, 1); x <= 440; (x, side) = (x + 80, -side))
                s.Solid(Oval(0, 0, 30, 13).Turned(side * 35).Moved(x, -26), Paints.Lilac);
            // Drawn after the leaves, so that the wood covers their lower edges.
            s.Solid(
                Curve("M597 140Q589 10 440-14Q100-2-390-12Q-408-4-390 4Q-100 20 436 18Q540 30 573 140Z"),
                Paints.Bark,
                7
            );
            s.Flat(Box(575, 116, 16, 40), Paints.Bark);
        }
    );

    protected override Line Story =>
        new("The snail loves leaves with letters on them!", "¡Al caracol le encantan las hojas con letras!");

    protected override void Build(Stage stage)
    {
        var pairs = stage.LettersOnLeaves(
            Holders.Leaf.Sprite.Fitted(2.6f, 2.6f),
            letterHeight: 1.25f,
            Layout.Row(BranchLevel - 0.85f, width: 10.4f).Places(4, 0)
        );
        var game = stage.Controller(
            new Game_080_2A_ChallangeController
            {
                leaves = [.. pairs.Select(pair => pair.Leaf)],
                sparkle = Fx.Sparkle.Create(),
            }
        );
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.RevealOptions = game.FadeInLeaves;
        stage.KeepsWhatFollows();
        stage.Prop(Bough, new Vector2(0, BranchLevel), order: -8);
        var snail = stage.Standing(Pictures.Snail, new Vector2(2.6f, -3.7f), size: 1.8f).Animated(Motions.Breathe);
        stage.Travels(snail, new Vector2(-1.5f, -3.7f), Sounds.SlideUp);
        // All others that were found hang on the bough once more.
        stage.Exhibits(
            stage.Rounds.SkipLast(1).Select(round => Holders.Leaf.With(round.Right.Choice.Picture)),
            new Vector2(-0.2f, BranchLevel - 0.8f),
            step: 2.3f
        );
        foreach (var round in stage.Rounds)
        {
            // An option's fade has to take in both its letter and its leaf, or one would be left
            // hanging alone.
            foreach (var (option, pair) in round.Options.Zip(pairs))
                option.Data.overrideFadingSprites = [pair.Letter, pair.Leaf];
            var (leaf, letter) = pairs[round.Options.IndexOf(round.Right)];
            // Each round has its own copy to feed to the snail, since the pair on the bough is
            // needed again in the next round.
            var meal = stage
                .Prop(Holders.Leaf.With(round.Right.Choice.Picture), default, size: 1.6f, order: 30)
                .Hidden();
            // The positions are read when each step runs, not while the scene is built, because
            // the snail moves during the game. With the snail at x 2.6, the meal goes to x 1.
            round
                .Solved.After.Signal(() => meal.Position = round.Right.Object.Position, "the leaf falls")
                .Signal(() => (leaf.Picture().Alpha, letter.Picture().Alpha) = (0, 0), "leave the bough")
                .Show(meal)
                .Signal(() => meal.MoveTo(snail.Position + ToMouth, 0.7), "to the snail")
                .Wait(0.7)
                .Signal(() => game.Enlarge(snail), nameof(game.Enlarge))
                .Sound(Sounds.Munch)
                .Wait(0.4);
            // It is still at the last one when the game ends.
            if (round != stage.Rounds[^1])
                round.Solved.After.Hide(meal);
            var again = round.Section("try again", _ => game.JumpToThePrompt);
            again.Speech.Say(Patter.TryAgain);
            // PromptAfterWrongAnswer jumps to this time, so without it a wrong answer would not
            // reach the section above.
            round.Data.challangeData.challangeSkiptTime = again.Start;
        }
    }
}

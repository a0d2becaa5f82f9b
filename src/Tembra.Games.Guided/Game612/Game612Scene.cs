/*
 * Builds a subtraction scene in which each round hangs lemons in a tree, moves some to a basket
 * and asks for the rest. Build makes the props and then the controller, whose fruitsAndEqations
 * come from Harvest, one record per round. Ask runs after that, because it reads those records to
 * write one shake and one spoken number for each lemon left. The gap's own action and the
 * controller's ShowAnswer both put the same sprite in the label's gap.
 */
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Guided.Game612;

/// <summary>
/// In the orchard, lemons are picked into a basket, and the child tells how many are left on the tree.
/// </summary>
public sealed class Game612Scene() : GuidedScene(612, Setting.Orchard, new TakingAway(level: 3, Pictures.Lemon))
{
    /// <summary>
    /// Serves both as a lemon's flight time and as the wait after it, so four lemons take 1.6
    /// seconds, one after another.
    /// </summary>
    private const double PickTime = 0.4;
    /// <summary>
    /// Scales the tree's picture and the twig offsets alike, so the lemons keep their place on the
    /// branches when it changes.
    /// </summary>
    private const float TreeSize = 0.82f;

    private static readonly Vector2 TreeFoot = new(-2.8f, -1.4f);
    private static readonly Vector2 BasketFoot = new(2.8f, -1.4f);

    /// <summary>
    /// Static fields are set from top to bottom, so BasketFoot has to stand before this, and this
    /// before Gap. The label comes to (2.8, 3.1) and the gap to (4.3, 3.1).
    /// </summary>
    private static readonly Vector2 Label = BasketFoot + new Vector2(0, 4.5f);

    /// <summary>The place of the answer on the label.</summary>
    private static readonly Vector2 Gap = Label + new Vector2(1.5f, 0);

    /// <summary>Where the lemons lie in the basket.</summary>
    private static readonly Vector2[] InBasket =
    [
        .. new[] { -0.41f, 0.41f, -1.23f, 1.23f }.Select(x => BasketFoot + new Vector2(x, 1.8f)),
    ];

    /// <summary>On top of those, once the whole tree has been picked.</summary>
    private static readonly Vector2[] Heaped =
    [
        .. new[] { 0, -0.82f, 0.82f }.Select(x => BasketFoot + new Vector2(x, 2.3f)),
        BasketFoot + new Vector2(0, 2.8f),
    ];

    /// <summary>From the foot of the tree. The last are picked first.</summary>
    private static readonly Vector2[] Twigs =
    [
        new(-1.1f, 4.3f),
        new(1.1f, 4.2f),
        new(-1.7f, 3.2f),
        new(0.7f, 3.1f),
        new(0, 4.7f),
        new(-0.5f, 3.3f),
        new(1.8f, 3.1f),
        new(0, 2.3f),
    ];

    private static readonly Line CountTheRest = new(
        "Count the lemons that are still on the tree.",
        "Cuenta los limones que quedan en el árbol."
    );

    public override Sprite Icon => Pictures.Lemon;

    protected override Line Story =>
        new("Let's pick lemons for lemonade!", "¡Hay que cortar limones para hacer limonada!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Mounting.Resized(Greenery.LemonTree, TreeSize), TreeFoot, order: -8);
        stage.Standing(stage.Furniture.DeepBasket, BasketFoot, size: 4.4f, order: -2);
        // The same place and size as the whole basket, but in front of it, so that lemons drawn
        // between the two orders look as if they lie inside.
        stage.Prop(stage.Furniture.DeepBasketFront.OnItsFeet(), BasketFoot, size: 4.4f, order: 3);
        var game = stage.Controller(
            new Override_GP_Game_612_ChallengeController
            {
                tutorialId = 0,
                continuouslyOptionRotationId = 2,
                doScale = true,
                fruitsAndEqations = stage.Each(round => Harvest(stage, round)),
                answerAnimator = new Poof(Gap, size: 0.6f),
                sparkleForAnswer = Fx.Sparkle.Create(),
            }
        );
        stage.HintedOptions(
            game,
            new()
            {
                On = Holders.Crate,
                Size = new(2.4f, 2.1f),
                Layout = Layout.Ground(-3.9f, width: 9),
            }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        foreach (var round in stage.Rounds)
            Ask(round, game);
        // Eight lemons, listed from the top of the heap down, stay hidden until the ending, which
        // shows the basket full.
        foreach (var place in (Vector2[])[.. Heaped.Reverse(), .. InBasket])
            stage.Ending.Before.Show(stage.Prop(Pictures.Lemon, place, size: 0.9f).Hidden());
        stage.Reunites([Refreshments.Lemonade], level: -2.15f, size: 2.2f, middle: -0.7f);
        stage.PutsUpSigns("−", stage.Each(NumbersOf), level: -3.9f);
    }

    private static int[] NumbersOf(StagedRound round) =>
        [.. round.Lesson.Quantities.Select(group => group.Count), (int)round.Right.Choice.Value];

    /// <summary>Hangs a round's lemons in the tree, and picks some of them as its question begins.</summary>
    private static GP_Game_566_TreeFruitsAndEquations Harvest(Stage stage, StagedRound round)
    {
        // With 7 and 3, seven lemons hang, the last three are picked and four are left. At most
        // eight can hang and four be picked, as that is how many places Twigs and InBasket have;
        // Take and Zip stop there without an error.
        var (count, taken) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        SceneObject[] lemons =
        [
            .. Twigs
                .Take(count)
                .Select(twig => stage.Prop(Pictures.Lemon, TreeFoot + TreeSize * twig, size: 0.9f, round.Group)),
        ];
        var label = stage.Board(350, 100, Label, parent: round.Group, order: 4).Hidden();
        stage.Prop(
            Lettering.Of($"{count} − {taken} =", size: 72),
            Label - new Vector2(0.45f, 0),
            parent: label,
            order: 5
        );
        var mark = stage.Prop(Mounting.Resized(Choices.Gap, 0.75f), Gap, parent: label, order: 5);

        var picking = round.Question.Speech.Clear();
        foreach (var (lemon, place) in lemons[^taken..].Zip(InBasket))
            picking.Move(lemon, place, PickTime, hop: 1).Sound(Sounds.Pop).Wait(PickTime);
        picking.Enters(label).Say(round.Lesson.Question);
        var answer = Lettering.Of(count - taken, size: 72);
        round.FillsGap(() => mark.Picture().Sprite = answer, at: mark);
        return new(mark.Picture(), answer, lemons[..^taken]);
    }

    private static void Ask(StagedRound round, Override_GP_Game_612_ChallengeController game)
    {
        round.Prompt.Speech.Clear().Say(round.Lesson.Question + CountTheRest);
        round.FailedPrompt.Speech.Clear().Say(CountTheRest);
        foreach (var wrong in round.Options.Where(option => !option.IsRight))
            wrong.Feedback.Speech.Clear().Say(wrong.Choice.Naming + CountTheRest);
        // Each signal shakes the next lemon as its number is said. With four left the child hears
        // one to four; with none left the range is empty and nothing is added.
        foreach (var count in Enumerable.Range(1, game.fruitsAndEqations[round.Index].fruitsleftOnTree.Length))
            round.Correct.Before.Signal(game.WiggleFruits).Say(Patter.Count(count));
    }
}

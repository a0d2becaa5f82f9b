using static Tembra.Games.Guided.Game612.Override_GP_Game_612_ChallengeController;

namespace Tembra.Games.Guided.Game612;

/// <summary>In the orchard, lemons are picked into a basket, and the child tells how many are left on the tree.</summary>
public sealed class Game612Scene() : GuidedScene(612, Setting.Orchard, new TakingAway(level: 3, Pictures.Lemon))
{
    private const int SlidingRound = 3;
    private const float TreeSize = 0.82f;

    private static readonly Vector2 TreeFoot = new(-2.8f, -1.4f);
    private static readonly Vector2 BasketFoot = new(2.8f, -1.4f);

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
        new("Let's pick lemons for lemonade!", "¡Vamos a cortar limones para hacer limonada!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = stage.ClearsForEnding = false;
        var label = stage.Board(350, 100, BasketFoot + new Vector2(0, 4.5f), order: 4);
        var gap = label.Position + new Vector2(1.5f, 0);
        var harvests = stage.Each(round => Harvest(stage, round));
        var game = stage.Controller(
            new Override_GP_Game_612_ChallengeController
            {
                tutorialId = 0,
                continuouslyOptionRotationId = 2,
                shouldScaleAfterCorrectAnswer = true,
                fruitsAndEqations = harvests,
                questionMark = Mounting.Resized(Choices.Gap, 0.75f),
                eqation = stage.Prop(Choices.Gap, label.Position - new Vector2(0.45f, 0), order: 5).Unseen(),
                questionmark = stage.Prop(Choices.Gap, gap, order: 5).Unseen(),
                answerAnimator = new Poof(gap, size: 0.6f),
                sparkleForAnswer = Fx.Sparkle.Create(),
                opp3TreeFruits = Picked(harvests[SlidingRound - 1]),
                lemonsPositionInBasket =
                [
                    .. new[] { -0.41f, 0.41f, -1.23f, 1.23f }.Select(x => BasketFoot + new Vector2(x, 1.8f)),
                ],
                basketAndTree =
                [
                    label,
                    stage.Prop(Mounting.Resized(Greenery.LemonTree, TreeSize), TreeFoot, order: -8),
                    stage.Standing(stage.Furniture.DeepBasket, BasketFoot, size: 4.4f, order: -2),
                    stage.Prop(stage.Furniture.DeepBasketFront.OnItsFeet(), BasketFoot, size: 4.4f, order: 3),
                ],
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
            Pick(round, game);
    }

    private static GP_Game_566_TreeFruitsAndEquations Harvest(Stage stage, StagedRound round)
    {
        var (count, taken) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        SceneObject[] lemons =
        [
            .. Twigs
                .Take(count)
                .Select(twig =>
                    stage.Prop(Pictures.Lemon, TreeFoot + TreeSize * twig, size: 0.9f, round.Group).Unseen()
                ),
        ];
        return new(
            [.. lemons.Select(lemon => lemon.Picture())],
            Lettering.Of($"{count} − {taken} =", size: 72),
            Lettering.Of(count - taken, size: 72),
            lemons[..^taken]
        );
    }

    private static SceneObject[] Picked(GP_Game_566_TreeFruitsAndEquations harvest) =>
        [.. harvest.fruits.Select(lemon => lemon.Owner).Except(harvest.fruitsleftOnTree)];

    private static void Pick(StagedRound round, Override_GP_Game_612_ChallengeController game)
    {
        var harvest = game.fruitsAndEqations[round.Index];
        var opening = round.Question.Before.Signal(() => game.FadeFruits(FruitFade.In), "show the lemons").Wait(1.2);
        if (round.Number == SlidingRound)
            opening.Signal(game.StartAnimatingOpp3Fruits);
        foreach (var (lemon, place) in Picked(harvest).Zip(game.lemonsPositionInBasket))
        {
            if (round.Number != SlidingRound)
                opening.Move(lemon, place, PickTime, hop: 1);
            opening.Sound(Sounds.Pop).Wait(PickTime);
        }
        opening.Signal(() => game.FadeEqation(FruitFade.In), "show the equation");

        round.Prompt.Speech.Clear().Say(round.Lesson.Question + CountTheRest);
        round.FailedPrompt.Speech.Clear().Say(CountTheRest);
        foreach (var wrong in round.Options.Where(option => !option.IsRight))
            wrong.Feedback.Speech.Clear().Say(wrong.Choice.Naming + CountTheRest);
        for (var lemon = 1; lemon <= harvest.fruitsleftOnTree.Length; lemon++)
            round.Correct.Before.Signal(game.WiggleFruits).Say(Patter.Count(lemon));
        round.Correct.After.Signal(game.FadeOutCorrectOption);
    }
}

/*
 * Stages a round in two parts: fruit is dragged from a branch into two baskets, and a question
 * about the amounts follows. A dropped fruit does not stay in the basket itself; the controller
 * hides it and shows the next picture of that basket's row in its place. Which kind a basket holds
 * is settled by the child's drops, so code that needs to know asks the controller. The same fruits
 * and rows serve all rounds, and each round's Prepare lays them out anew for its counts. Once the
 * sorting is over, the controller jumps to the question, and options and baskets can be tapped.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Challenge.Game343.Game343_InteractionManagerOverride;
using static Tembra.Games.Lessons.Mathematics.SortAndCompare;

namespace Tembra.Games.Challenge.Game343;

/// <summary>
/// In the orchard, the child picks two kinds of fruit into two baskets, and then tells of which there are more, or
/// fewer.
/// </summary>
public sealed class Game343Scene() : ChallengeScene(343, Setting.Orchard, new SortAndCompare(level: 3))
{
    private const float BranchHeight = 3.3f;
    private const float FruitHeight = BranchHeight - 0.7f;
    /// <summary>
    /// This is slightly more than the 0.84 from one fruit to the next in a basket, so the frames of
    /// neighbours overlap there by 0.04.
    /// </summary>
    private const float FruitSize = 0.88f;
    /// <summary>
    /// A hanging fruit is 0.88 * 1.35, or about 1.19, wide, so this step leaves a small gap between
    /// two of them.
    /// </summary>
    private const float Step = 1.35f;

    /// <summary>From one fruit to the next in a basket, whose rim they leave free.</summary>
    private const float InBasket = 0.84f;

    /// <summary>How much larger the fruit hangs than it lies in a basket.</summary>
    private const float OnBranch = 1.35f;
    private const float BasketHeight = -0.5f;

    private static readonly Line SortThem = new(
        "Pick the fruit. Put each kind in its own basket.",
        "Recoge las frutas. Pon cada una en su canasta."
    );
    /// <summary>
    /// It starts and ends at 0, so the fruit comes to rest upright. The middle stretch lasts twice
    /// as long because it covers 24 degrees instead of 12.
    /// </summary>
    private static readonly AnimationClip Wiggling = new AnimationClip(Wiggle, 0.4f).Rotate(
        "",
        (0, 0),
        (0.1f, 12),
        (0.3f, -12),
        (0.4f, 0)
    );

    private static readonly Sprite Stalk = Drawn.Sprite("stalk", s => s.Line("M0 0Q3 9 0 22", Paints.Bark, 5));

    public override Sprite Icon => Pictures.Apple;

    protected override Line Story => new("The fruit is ripe!", "¡La fruta está madura!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Layout.Branch().Furniture!(stage.Scene.Setting), new Vector2(0, BranchHeight), order: -8);
        stage.Options(
            new()
            {
                Count = 2,
                Size = new(1.95f),
                Layout = Layout.Ground(y: -3.95f, width: 8.3f),
                Mark = Marks.Chosen,
                RightAt = SideOfAnswer,
                Input = () => Script(InteractionType.OptionObj),
            }
        );
        stage.Reunites(stage.Found(), level: -3.95f, step: 2, size: 1.6f);
        var (left, right) = (Basket(stage, -2.7f), Basket(stage, 2.8f));
        var game = stage.Controller(
            new Game343_ChallengeOverride
            {
                LeftTarget = left,
                RightTarget = right,
                DraggedObj1 = Hang(stage),
                DraggedObj2 = Hang(stage),
                LeftTargetObj = Row(stage, left),
                RightTargetObj = Row(stage, right),
                QuestionStartTime = stage.Each(round => stage.AskAfterActivity(round).Start),
                TargetList = stage.Each(round => Kinds(round.Lesson.Quantities)),
            }
        );
        foreach (var fruit in game.LeftTargetObj.Concat(game.RightTargetObj))
            fruit.Tag = FocusTags.ExtraOptionsOS;

        (left.Tag, right.Tag) = (Scenery.PointerOnly, Scenery.PointerOnly);
        // The pictures lie on top of the basket, so they need the same tap as the basket itself.
        // The round is looked up when the tap comes, which lets one registration serve all rounds;
        // ChallengeId counts from 1. Until the sorting is complete, a tap does nothing.
        foreach (var (basket, fruits) in new[] { (left, game.LeftTargetObj), (right, game.RightTargetObj) })
        foreach (var part in fruits.Prepend(basket))
            part.OnTap(
                () => Choose(stage.Rounds[game.ChallengeId - 1], game, basket),
                when: () => game.draggedComplete
            ).Sound = null;
        // Hang leaves the fruit hidden and in one spot. For the intro it is first spread out with
        // the first challenge's counts, and the next signal then makes that many visible.
        stage.Intro.Before.Signal(() => SpreadOut(game, game.TargetList[0]), "hang them side by side");
        stage.Intro.Before.Signal(game.DraggedObjEnable);
        foreach (var (round, kinds) in stage.Rounds.Zip(game.TargetList))
        {
            round.Prepare(() =>
            {
                SpreadOut(game, kinds);
                Center(game.LeftTargetObj, left, kinds.draggedObjLeft);
                Center(game.RightTargetObj, right, kinds.draggedObjRight);
            });
            round.Question.Speech.Say(SortThem);
            // Until the sorting is done, the controller's PromptTime is the failed prompt's, so
            // this prompt has to repeat the sorting task.
            round.FailedPrompt.Speech.Clear().Say(SortThem);
            // OppIntro pauses the timeline and opens input. Without it the timeline would run on
            // while the fruit is still hanging.
            round.Question.End = round.FailedPrompt.End = game.OppIntro;
            // The drags go in front of the turns already listed, since the question can be
            // answered only after the sorting. With three and two fruits, five drags come first.
            round.Turns.InsertRange(
                0,
                [
                    .. Picking(game.DraggedObj1, kinds.draggedObjLeft, left),
                    .. Picking(game.DraggedObj2, kinds.draggedObjRight, right),
                ]
            );
        }
    }

    /// <summary>Each kind is offered under the basket that it usually fills.</summary>
    private int? SideOfAnswer(int number)
    {
        // The number counts from 1, the rounds from 0. The result is 0 for the left side, when the
        // answer is the first kind, and 1 for the right.
        var round = Rounds[number - 1];
        return round.Right[0].Value.Equals(round.Quantities[0].Thing) ? 0 : 1;
    }

    /// <summary>Who taps the full basket that is the answer has found it. In the other one she may just be counting.</summary>
    private static void Choose(StagedRound round, Game343_ChallengeOverride game, SceneObject basket)
    {
        // The child may have filled the baskets the other way round, so the group is found by the
        // picture in the basket, not by its side. If the second kind lies on the left, the left
        // basket stands for group 1.
        var group = round.Lesson.Quantities[game.KindIn(basket) == game.TargetList[round.Index].LSprite ? 0 : 1];
        // The tap is passed on to the right option, so it is handled like a tap on that option. A
        // tap on the other basket is not passed on and does not count as a wrong answer.
        if (round.Right.Choice.Value.Equals(group.Thing))
            round.Right.Object.Require<InteractionManager>().Tap();
    }

    private static IEnumerable<Turn> Picking(SceneObject[] fruits, int count, SceneObject basket) =>
        fruits.Take(count).Select(fruit => new Turn(Move.Drag(fruit, basket)));

    /// <summary>
    /// Sort and Choose tell the kinds apart by comparing these sprites. They are fitted once per
    /// round and handed on from here, and the two kinds need different ones.
    /// </summary>
    private static TargetInfoHolder Kinds(IReadOnlyList<Quantity> groups) =>
        new(
            groups[0].Thing.Sprite.Fitted(FruitSize, FruitSize),
            groups[1].Thing.Sprite.Fitted(FruitSize, FruitSize),
            groups[0].Count,
            groups[1].Count
        );

    private static SceneObject Basket(Stage stage, float x)
    {
        var basket = stage.Prop(stage.Furniture.Basket(400, 136), new Vector2(x, BasketHeight), order: -5).Touchable();
        // While the child sorts, the basket is only a place to drop on. The controller lets it
        // take the pointer once the question has been asked.
        basket.Require<Collider>().TakesPointer = false;
        stage.Prop(stage.Furniture.Handle(300), basket.Position + new Vector2(0, 0.75f), order: -6);
        return basket;
    }

    /// <summary>A basket fills from its middle to both sides.</summary>
    private static int FromMiddle(int place) => place % 2 == 0 ? place / 2 : -(place + 1) / 2;

    /// <summary>
    /// The array order is the filling order, as the controller shows the next index for each fruit.
    /// FromMiddle turns 0, 1, 2, 3, 4 into 0, -1, 1, -2, 2.
    /// </summary>
    private static SceneObject[] Row(Stage stage, SceneObject basket) =>
        [
            .. Enumerable
                .Range(0, Most)
                .Select(FromMiddle)
                .Select(place =>
                    stage
                        .Prop(Pictures.Apple, basket.Position + new Vector2(InBasket * place, 0), FruitSize)
                        .AsOption(Script(InteractionType.TouchObj))
                        .Animated(null, Wiggling)
                        .Hidden()
                ),
        ];

    /// <summary>An even number leaves the middle of the basket free.</summary>
    private static void Center(SceneObject[] row, SceneObject basket, int count)
    {
        // Four fruits have places 0, -1, 1 and -2; half a step more makes them 0.5, -0.5, 1.5 and
        // -1.5, which is even on both sides. Three fruits need no shift. The whole row is moved,
        // including pictures that stay hidden.
        foreach (var (place, fruit) in row.Index())
            fruit.Position =
                basket.Position + new Vector2(InBasket * (FromMiddle(place) + (count % 2 == 0 ? 0.5f : 0)), 0);
    }

    /// <summary>One kind, each on its stalk.</summary>
    private static SceneObject[] Hang(Stage stage)
    {
        var fruits = new SceneObject[Most];
        // The ref variable writes each new fruit straight into the array.
        foreach (ref var fruit in fruits.AsSpan())
        {
            fruit = stage
                .Prop(Pictures.Apple, new Vector2(0, FruitHeight), FruitSize)
                .AsOption(Script(InteractionType.DraggedObj))
                .Hidden();
            fruit.Scale = new Vector2(OnBranch);
            // As a child of the fruit, the stalk goes along when SpreadOut moves the fruit or the
            // child drags it.
            stage.Prop(Stalk, new Vector2(0, BranchHeight - 0.1f), parent: fruit, order: -1);
        }
        return fruits;
    }

    /// <summary>The two kinds take turns along the middle of the branch.</summary>
    private static void SpreadOut(Game343_ChallengeOverride game, TargetInfoHolder kinds)
    {
        var (one, other) = (game.DraggedObj1.Take(kinds.draggedObjLeft), game.DraggedObj2.Take(kinds.draggedObjRight));
        // The sort is stable, so at equal index the first kind comes before the second. Three and
        // two fruits hang as first, second, first, second, first; what one kind has in excess ends
        // up at the right.
        var hung = one.Index().Concat(other.Index()).OrderBy(fruit => fruit.Index).ToList();
        // Dividing by 2f keeps the half for an even number. Five fruits hang at -2.7, -1.35, 0,
        // 1.35 and 2.7, while six start at 1.35 * -2.5.
        foreach (var (place, (_, fruit)) in hung.Index())
            fruit.Position = new Vector2(Step * (place - (hung.Count - 1) / 2f), FruitHeight);
    }

    private static Game343_InteractionManagerOverride Script(InteractionType type) =>
        new() { objInteractionType = type };
}

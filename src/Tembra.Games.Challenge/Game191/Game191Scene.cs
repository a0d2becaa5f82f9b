/*
 * Builds a market game in which the things of one kind go into either of two baskets, but all into
 * the same one. Pack gives each right option a hidden copy in both baskets, and the controller
 * shows the copy in the basket that is used. Between rounds a truck fetches the copies that are
 * showing, which Goods tells by their Active flag. For the ending, the last round but one fills
 * the basket left empty, and earlier rounds hang on the line again.
 */
namespace Tembra.Games.Challenge.Game191;

/// <summary>
/// At the market, the child packs the three things of one kind into one basket, and a truck makes its round.
/// </summary>
public sealed class Game191Scene() : ChallengeScene(191, Setting.Market, new AllOfAKind(level: 1))
{
    private const float BasketLevel = -2.1f;
    private const float BasketSize = 4.2f;
    private const float PackedScale = 0.75f;
    private const float LoadedScale = 0.25f;
    private const double LoadingTime = 0.7;
    private const double DrivingTime = 1.2;

    private static readonly Vector2 OutOfSight = new(9.5f, -1);

    private static readonly Line OneBasket = new(
        "Choose a basket, and drag them all into it.",
        "Elige una canasta y arrastra ahí todo lo que encuentres."
    );

    public override Sprite Icon => Pictures.Basket;

    private static readonly Line Together = new("They all go in one basket.", "Usa una sola canasta.");

    protected override Line Story =>
        new("It is market day, and everything is mixed up!", "¡Es día de mercado y todo está revuelto!");

    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1 ? round : round with { Question = round.Question + OneBasket };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        var game = stage.Controller(new Game191_ChallengeController { leafRusting = Sounds.Rustle });
        stage.HowToPlay = OneBasket;
        // Left, then right. Pack keeps this order in targetObjData, and FillOtherBasket relies on
        // it.
        SceneObject[] baskets = [Basket(stage, -2.65f), Basket(stage, 2.65f)];
        stage.Options(
            new()
            {
                Count = 5,
                OnHue = FrameProps.Photo,
                Layout = Layout.WashingLine(y: 3.1f),
                Size = new(1.9f, 2.2f),
                Motion = Motions.Sway,
                DropOn = baskets,
                LeavesPicture = false,
            }
        );
        var truck = stage.Standing(Pictures.Truck, OutOfSight, size: 1.5f, order: -12);
        // The controller jumps to this section when a wanted thing is dropped into the basket that
        // its partners are not in.
        game.otherBasketTime = stage.Saying("the other basket", Together, game.IncorrectAnswerFinished).Start;
        foreach (var round in stage.Rounds)
        {
            var packed = Pack(stage, round, baskets);
            // The controller jumps to challengeSpecialAnimTime once everything is packed, so the
            // section for a right answer has to end as a special animation does.
            round.Data.challangeData.challengeSpecialAnimTime = round.Correct.Start;
            round.Correct.End = game.SpecialAnimationFinished;
            round.Correct.Before.Signal(() => game.FadeWrongOptions(true), "clear the rest");
            round.StillToDo = _ => round.Lesson.Reminder + Together;
            round.FailedPrompt.Speech.Clear().Say(round.Lesson.Reminder + Together);
            // What was packed last is still there for the farewell.
            if (round == stage.Rounds[^1])
                continue;
            // The truck has left on the other side after the round before, so it is put back
            // first. Goods is called inside the signals because only then is it known which copies
            // are showing: while the stage is built, they are all hidden.
            round
                .Solved.After.Signal(() => truck.Position = OutOfSight, "the truck comes round")
                .Sound(Sounds.Horn)
                .Signal(
                    () => truck.MoveTo(truck.Position with { X = Goods(packed)[0].Position.X }, DrivingTime),
                    "stop"
                )
                .Wait(DrivingTime)
                .Sound(Sounds.Whoosh)
                .Signal(() => Load(Goods(packed), truck), "load the truck")
                .Wait(LoadingTime)
                .Signal(() => DriveOff([truck, .. Goods(packed)]), "drive off")
                .Wait(DrivingTime);
        }
        FillOtherBasket(stage, baskets);
        // What the truck has fetched before hangs on the line again, kind by kind.
        foreach (var round in stage.Rounds.SkipLast(2))
        foreach (var (place, option) in round.Options.Where(option => option.IsRight).Index())
        {
            // The round sets the group and the place sets the thing within it. Round index 0 puts
            // its three at -4.37, -3.35 and -2.33, and round index 1 is centred on 0.
            var hung = stage
                .Prop(
                    option.Look!.Whole.WithPivot(0.5f, 1),
                    new Vector2(3.35f * (round.Index - 1) + 1.02f * (place - 1), 3.22f),
                    size: 1.2f
                )
                .Hidden();
            stage.Ending.Before.Enters(hung);
        }
    }

    /// <summary>
    /// Each thing has a copy in both baskets, and the hidden ones are left behind.
    /// </summary>
    private static SceneObject[] Goods(SceneObject packed) => [.. packed.Children.Where(thing => thing.Active)];

    private static void Load(SceneObject[] goods, SceneObject truck)
    {
        foreach (var (place, thing) in goods.Index())
        {
            // Three things land at -0.1, 0.25 and 0.6 from the middle of the truck, shrinking on
            // the way so that they fit side by side.
            thing.ArcTo(truck.Position + new Vector2(0.35f * place - 0.1f, 0.75f), 0.8f, LoadingTime);
            thing.ScaleTo(LoadedScale, LoadingTime);
        }
    }

    /// <summary>
    /// Truck and goods all go 19 units to the left in the same time, so the load keeps its place on
    /// the truck. From a stop at 1.5, the truck ends at -17.5.
    /// </summary>
    private static void DriveOff(SceneObject[] load)
    {
        foreach (var thing in load)
            thing.MoveTo(thing.Position - new Vector2(2 * OutOfSight.X, 0), DrivingTime);
    }

    /// <summary>For the farewell, the basket that the last round has left empty holds what was packed before.</summary>
    private static void FillOtherBasket(Stage stage, SceneObject[] baskets)
    {
        // One right option is enough to tell which basket the last round used, since they all
        // share it.
        var (packed, last) = (
            new SceneObject("Packed before", stage.Play),
            stage.Rounds[^1].Options.Find(option => option.IsRight)!.Record.targetObjData
        );
        // The copies are built in the left basket and moved as a group. If the last round used the
        // left one, they shift by 2.65 + 2.65 = 5.3 to the right one, and otherwise they stay.
        // This can be decided only when the ending plays.
        stage.Ending.Before.Signal(
            () => packed.Position = last[0].spriteObject!.Active ? baskets[1].Position - baskets[0].Position : default,
            "choose the other basket"
        );
        // Needs at least two rounds.
        foreach (var (place, option) in stage.Rounds[^2].Options.Where(option => option.IsRight).Index())
            stage.Ending.Before.Enters(PutIn(stage, option, baskets[0], place, packed).Hidden());
    }

    private static SceneObject PutIn(
        Stage stage,
        StagedOption option,
        SceneObject basket,
        int place,
        SceneObject packed
    )
    {
        // Places 0, 1 and 2 lie at -1.15, 0 and 1.15 from the middle of the basket.
        var thing = stage.Prop(
            option.Look!.Whole,
            basket.Position + new Vector2(1.15f * (place - 1), 0.75f),
            parent: packed
        );
        thing.Scale = new Vector2(PackedScale);
        return thing;
    }

    private static SceneObject Basket(Stage stage, float x)
    {
        // What is let go over the rim falls in.
        var basket = stage
            .DropZone(new Vector2(x, BasketLevel), stage.Furniture.DeepBasket, BasketSize)
            .ReachingUp(heights: 1.4f);
        // The front is a prop of its own, ordered above the basket, so that what is packed shows
        // between the two.
        stage.Prop(stage.Furniture.DeepBasketFront, basket.Position, BasketSize, basket, order: 3).OnlyHolds(stage);
        return basket.OnlyHolds(stage);
    }

    /// <summary>
    /// Gives every option a place in both baskets.
    /// </summary>
    private static SceneObject Pack(Stage stage, StagedRound round, SceneObject[] baskets)
    {
        var packed = new SceneObject("Packed", round.Group);
        // Each round needs at least one option that does not belong, or First throws.
        var (wanted, stray) = (
            round.Options.FindAll(option => option.IsRight),
            round.Options.First(option => !option.IsRight)
        );
        foreach (var option in round.Options)
        {
            // One entry for each basket, in the order of baskets, so that an index means the same
            // basket for every option. A stray has entries too, but no copy to show.
            option.Record.targetObjData = Array.ConvertAll(
                baskets,
                basket => new TargetObjData
                {
                    targetObject = basket,
                    spriteObject = option.IsRight
                        ? PutIn(stage, option, basket, wanted.IndexOf(option), packed).Hidden()
                        : null,
                }
            );
            if (!option.IsRight)
                option.Feedback.Speech.Clear();
        }
        // The turns written for a round use the left basket for even indexes and the right for odd
        // ones. Each wanted thing makes one turn, paired with dragging the stray there as the
        // wrong move.
        var chosen = baskets[round.Index % 2];
        round.Turns.Clear();
        round.Turns.AddRange(
            wanted.Select(option => new Turn(Move.Drag(option.Object, chosen), Move.Drag(stray.Object, chosen)))
        );
        return packed;
    }
}
